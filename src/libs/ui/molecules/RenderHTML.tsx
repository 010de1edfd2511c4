import { lazy, Suspense } from 'react';
import type { HtmlContentProps } from './html/HtmlContent';

const HtmlContent = lazy(() =>
  import('./html/HtmlContent').then((module) => ({ default: module.HtmlContent })),
);

export type RenderHTMLProps = HtmlContentProps;
export type { HtmlRenderer } from './html/HtmlContent';
export type { HtmlElement } from './html/parseHtml';

/** HTML as texts and pictures of the app's own. No page runs in it. */
export const RenderHTML = (props: RenderHTMLProps) => (
  <Suspense fallback={null}>
    <HtmlContent {...props} />
  </Suspense>
);
