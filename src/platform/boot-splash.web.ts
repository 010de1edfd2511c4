import type { HideBootSplash } from './boot-splash';

/** The page itself shows the launch image (public/index.html). */
export const hideBootSplash: HideBootSplash = () => globalThis.document?.getElementById('splash')?.remove();
