/** The stage is always seen whole, as large as the window allows, also after the window was turned. */
import type { Stage } from '../stage/index.ts';

const finest = 2; // screens with more dots than that show no difference

export function keepFitting(stage: Stage, elements: readonly HTMLElement[]): void {
  const fit = () => {
    const { innerWidth, innerHeight, devicePixelRatio = 1 } = window;
    const scale = Math.min(innerWidth / stage.width, innerHeight / stage.height);
    for (const { style } of elements) {
      style.width = `${stage.width * scale}px`;
      style.height = `${stage.height * scale}px`;
    }
    stage.resize(scale, Math.min(finest, devicePixelRatio));
  };
  window.addEventListener('resize', fit);
  fit();
}
