import type { FollowDragging, FollowScrolling } from './scrolling';

/** Wheels, keys and what rolls on after a finger: a browser's lists tell of none of these. */
export const followScrolling: FollowScrolling = (tell) => {
  if (typeof document === 'undefined') return () => undefined;
  const options = { capture: true, passive: true };
  document.addEventListener('scroll', tell, options);
  return () => document.removeEventListener('scroll', tell, options);
};

const canScroll = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

const isInList = (target: EventTarget | null) => {
  let element = target instanceof Element ? target : null;
  while (element && !canScroll(element)) element = element.parentElement;
  return !!element;
};

/** In ms: a wheel that has been still for so long has stopped. */
const STILL = 200;

/** The app scrolls by itself, too: only a wheel and a finger are the customer's. */
export const followDragging: FollowDragging = (tell) => {
  if (typeof document === 'undefined') return () => undefined;
  let end: ReturnType<typeof setTimeout> | undefined;
  const stop = () => {
    end = undefined;
    tell(false);
  };
  const move = ({ target }: Event) => {
    if (!end && !isInList(target)) return;
    if (!end) tell(true);
    clearTimeout(end);
    end = setTimeout(stop, STILL);
  };
  const options = { capture: true, passive: true };
  const moves = ['wheel', 'touchmove'];
  for (const name of moves) document.addEventListener(name, move, options);
  return () => {
    clearTimeout(end);
    for (const name of moves) document.removeEventListener(name, move, options);
  };
};
