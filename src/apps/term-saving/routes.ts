import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    /** `id` is a term transaction's `pid` or a flexible package's id. */
    TSBankMethodInfoScreen: { id: string; type: string; canGoBack?: boolean };
    TSPaymentResultScreen: { id: string; productType: string };
  }
}

export const termSavingRoutes = defineRoutes(texts, {
  TSBankMethodInfoScreen: () =>
    import('./screens/TSBankMethodInfoScreen').then((m) => m.TSBankMethodInfoScreen),
  TSPaymentResultScreen: () => import('./screens/TSPaymentResultScreen').then((m) => m.TSPaymentResultScreen),
});
