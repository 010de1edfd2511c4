import type { AfterFrame } from './frame';

/** No frame is drawn while nobody sees the page. */
const LONGEST_WAIT = 200;

let coming: Promise<void> | undefined;

/** A browser draws what has changed once no code runs: what can wait until then doesn't hold the frame up. */
export const afterFrame: AfterFrame = () =>
  (coming ??= new Promise<void>((resolve) => {
    const go = () => {
      coming = undefined;
      resolve();
    };
    const timer = setTimeout(go, LONGEST_WAIT);
    requestAnimationFrame(() => {
      clearTimeout(timer);
      setTimeout(go);
    });
  }));
