/** How long after a drag's release its click may come, in ms. */
const CLICK_DELAY = 50;

const ignore = (click: MouseEvent) => {
  click.stopPropagation();
  click.preventDefault();
};

/** To be called when a drag ends. A browser makes a click of the release, which would press what was dragged. */
export const endDrag = (): void => {
  window.addEventListener('click', ignore, { capture: true });
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }), CLICK_DELAY);
};
