/** Behind the stage lie two layers that can give way to each other: the room, and over it the night sky. */
export function layRoomAndSky(): void {
  const layer = (id: string, file: string, opacity: 0 | 1) =>
    `<div id="${id}" data-background="${file}" style="position: absolute; inset: 0; width: 100vw; opacity: ${opacity}"></div>`;
  document.getElementById('bgImage')?.parentElement?.remove(); // the page may be shown again
  document.body.insertAdjacentHTML('afterbegin', `<div style="width: 100vw; height: 100%; background: #2C3064">${ // dusk, while both are half there
    layer('bgImageOriginal', 'ModuleStory4eBg.jpg', 1)}${layer('bgImage', 'calmSpaceSky.jpg', 0)}</div>`);
  delete document.body.dataset.background;
}
