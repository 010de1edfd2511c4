import type { FollowScrolling } from './scrolling';

/** Wheels, keys and what rolls on after a finger: a browser's lists tell of none of these. */
export const followScrolling: FollowScrolling = (tell) => {
  if (typeof document === 'undefined') return () => undefined;
  const options = { capture: true, passive: true };
  document.addEventListener('scroll', tell, options);
  return () => document.removeEventListener('scroll', tell, options);
};
