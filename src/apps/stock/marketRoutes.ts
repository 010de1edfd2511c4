import { defineRoutes } from '@/core/navigation';
import type { PDFViewerScreenParams } from '@/screens/PDFViewerScreen';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    STCategoryScreen:
      | {
          /** The list as its opener knows it. */
          item?: { id: string | null; name?: string | null; description?: string | null };
          categoryId?: string;
          hotCategory?: boolean;
        }
      | undefined;
    STMaintenanceScreen: undefined;
    STPDFViewerScreen: PDFViewerScreenParams;
    STRcmdDetail: { code: string; fromScreen?: string; price_alert_type?: string };
    STRcmdList: undefined;
    STStockIndexExplain: undefined;
  }
}

/** Lists of stocks, and what is written about them. */
export const stockMarketRoutes = defineRoutes(texts, {
  STCategoryScreen: {
    screen: () => import('./screens/STCategoryScreen').then((m) => m.STWSCategoryScreen),
    button: 'st_full',
    subject: ['item', 'categoryId'],
  },
  STMaintenanceScreen: () => import('./screens/STMaintenanceScreen').then((m) => m.STMaintenanceScreen),
  STPDFViewerScreen: {
    screen: () => import('./screens/STPDFViewerScreen').then((m) => m.STPDFViewerScreen),
    button: 'st_chat',
    subject: 'uri',
  },
  STRcmdDetail: {
    screen: () => import('./screens/STRcmdDetail').then((m) => m.STRcmdDetail),
    button: 'st_chat',
    subject: 'code',
  },
  STRcmdList: { screen: () => import('./screens/STRcmdList').then((m) => m.STRcmdList), button: 'st_full' },
  STStockIndexExplain: {
    screen: () => import('./screens/STStockIndexExplain').then((m) => m.STStockIndexExplain),
    button: 'st_chat',
  },
});
