import { defineRoutes } from '@/core/navigation';
import type { STThemeSubcriptionPeriod } from '@/core/constants/stock';
import type { Theme } from './api/theme';
import type { ThematicOrderParams } from './logic/basketOrder';
import type { Rebalance } from './logic/rebalances';
import type { SubscriptionContent } from './logic/subscription';
import { texts } from './texts';

interface Paying {
  theme: Theme;
  subscriptionContent: SubscriptionContent;
}

declare module '@/core/navigation' {
  interface RouteParams {
    STThemeDetail: { themeId: string; fromScreen?: string };
    STThematicBuyInput: { theme_id: string };
    STThematicSellInput: { theme_id: string };
    STThematicOrderConfirm: ThematicOrderParams;
    STThematicOrderInputPinCode: ThematicOrderParams;
    STThematicOrderResult: ThematicOrderParams & { groupOrderId: string };
    STThematicSubscribeConfirmScreen: { theme: Theme; subscriptionPlan?: STThemeSubcriptionPeriod };
    STThematicSubscribeInputPinCode: Paying;
    STThematicSubscribeStatus: Paying & { transactionId: string };
    /** An entry of the theme's history, or only its id. */
    STThematicRebalanceDetail: { rebalanceData?: Rebalance; rebalanceScheduleIdFromDeepLink?: string };
    /** `initialIndex`: 0 for the orders, 1 for the payments. */
    STThemeOrderHistory: { themeId: string; initialIndex?: number };
    STThematicIntroductionScreen: undefined;
  }
}

export const stockThemesRoutes = defineRoutes(texts, {
  STThemeDetail: {
    screen: () => import('./screens/STThemeDetail').then((m) => m.STThemeDetail),
    button: 'st_chat',
    subject: 'themeId',
  },
  STThematicBuyInput: {
    screen: () => import('./screens/amountInputs').then((m) => m.STThematicBuyInput),
    subject: 'theme_id',
  },
  STThematicSellInput: {
    screen: () => import('./screens/amountInputs').then((m) => m.STThematicSellInput),
    subject: 'theme_id',
  },
  STThematicOrderConfirm: {
    screen: () => import('./screens/STThematicOrderConfirm').then((m) => m.STThematicOrderConfirm),
    subject: 'theme',
  },
  STThematicOrderInputPinCode: {
    screen: () => import('./screens/pins').then((m) => m.STThematicOrderInputPinCode),
    subject: 'theme',
  },
  STThematicOrderResult: {
    screen: () => import('./screens/STThematicOrderResult').then((m) => m.STThematicOrderResult),
    subject: 'groupOrderId',
  },
  STThematicSubscribeConfirmScreen: {
    screen: () =>
      import('./screens/STThematicSubscribeConfirmScreen').then((m) => m.STThematicSubscribeConfirmScreen),
    subject: 'theme',
  },
  STThematicSubscribeInputPinCode: {
    screen: () => import('./screens/pins').then((m) => m.STThematicSubscribeInputPinCode),
    subject: 'theme',
  },
  STThematicSubscribeStatus: {
    screen: () => import('./screens/STThematicSubscribeStatus').then((m) => m.STThematicSubscribeStatus),
    gestureEnabled: false,
    subject: 'transactionId',
  },
  STThematicRebalanceDetail: {
    screen: () => import('./screens/STThematicRebalanceDetail').then((m) => m.STThematicRebalanceDetail),
    button: 'st_chat',
    subject: ['rebalanceData', 'rebalanceScheduleIdFromDeepLink'],
  },
  STThemeOrderHistory: {
    screen: () => import('./screens/STThemeOrderHistory').then((m) => m.STThemeOrderHistory),
    button: 'st_chat',
    subject: 'themeId',
  },
  STThematicIntroductionScreen: {
    screen: () =>
      import('./screens/STThematicIntroductionScreen').then((m) => m.STThematicIntroductionScreen),
    button: 'st_chat',
  },
});
