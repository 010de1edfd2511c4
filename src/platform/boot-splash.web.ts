import type { HideBootSplash } from './boot-splash';

/** A page has no launch image. */
export const hideBootSplash: HideBootSplash = () => undefined;
