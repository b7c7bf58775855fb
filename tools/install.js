// Installs the packages where they are missing or older than the lockfile. Plain JavaScript: it runs before anything is there.
import { execSync } from 'node:child_process';
import { statSync } from 'node:fs';

const time = (file) => statSync(new URL(`../${file}`, import.meta.url), { throwIfNoEntry: false })?.mtimeMs ?? 0;

if (time('node_modules/.package-lock.json') < time('package-lock.json')) execSync('npm ci --include=dev --ignore-scripts', { stdio: 'inherit' });
