import type { AfterFrame } from './frame';

/** In ms. No frame is drawn while nobody sees the page, so that it can't be waited for there. */
const LONGEST_WAIT = 200;

/** A browser draws what has changed once no code runs: what can wait until then doesn't hold the frame up. */
export const afterFrame: AfterFrame = () =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, LONGEST_WAIT);
    requestAnimationFrame(() => {
      clearTimeout(timer);
      setTimeout(resolve);
    });
  });
