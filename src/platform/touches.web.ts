import type { TakeTouches } from './touches';

const take = (touch: Event) => touch.preventDefault();

/** While a touch may still become a gesture of the browser's, no answer of a server comes through for 100 ms. */
export const takeTouches: TakeTouches = (view) => {
  const element = view as unknown as HTMLElement | null;
  element?.addEventListener?.('touchstart', take, { passive: false });
  return () => element?.removeEventListener?.('touchstart', take);
};
