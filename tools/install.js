// Installs the packages that the lockfile names, where one is missing or has another version. Plain JavaScript: it runs before anything is there.
import { execSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

const read = (file) => JSON.parse(readFileSync(new URL(`../${file}`, import.meta.url)));
function isThere([folder, { version, optional }]) {
  try {
    return optional || read(`${folder}/package.json`).version === version;
  } catch {
    return false;
  }
}

if (!Object.entries(read('package-lock.json').packages).every(isThere)) execSync('npm install --no-save --include=dev --ignore-scripts', { stdio: 'inherit' });
