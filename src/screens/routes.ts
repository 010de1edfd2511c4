import { defineRoutes } from '@/core/navigation';
import { texts } from '@/libs/ui/texts';
import type { PDFViewerScreenParams } from './PDFViewerScreen';
import type { WebViewScreenParams } from './WebViewScreen';

declare module '@/core/navigation' {
  interface RouteParams {
    WebViewScreen: WebViewScreenParams;
    PDFViewerScreen: PDFViewerScreenParams;
  }
}

export const sharedRoutes = defineRoutes(texts, {
  WebViewScreen: () => import('./WebViewScreen').then((module) => module.WebViewScreen),
  PDFViewerScreen: () => import('./PDFViewerScreen').then((module) => module.PDFViewerScreen),
});
