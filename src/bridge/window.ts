/** How large the stage would be if it covered the whole window. */
export function getDeviceMatrix() {
  const viewportScaleX = window.innerWidth / 1024, viewportScaleY = window.innerHeight / 768;
  const scale = (window.devicePixelRatio || 1) * Math.max(viewportScaleX, viewportScaleY);
  return { width: 1024 * scale, height: 768 * scale, scaleX: scale, scaleY: scale, viewportScaleX, viewportScaleY };
}
