import type { RodizoOpenWebviewVariant } from '@/core/constants/stock';
import { defineParts, defineRoutes, type RouteName } from '@/core/navigation';
import type { OrderPage } from '@/core/securities';
import type { PDFViewerScreenParams } from '@/screens/PDFViewerScreen';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    /**
     * `warningWhenCancel`: an order that belongs to a move of assets; leaving it has to be confirmed.
     */
    STRodizoWebview: {
      url: string;
      variant: RodizoOpenWebviewVariant;
      expiredAt?: string | null;
      warningWhenCancel?: boolean;
      order?: OrderPage;
    };
    STRodizoIntroductionScreen: { from?: 'onboarding' } | undefined;
    STRodizoBindingPinCodeScreen: { phone: string; type?: 'binding' | 'login' };
    STRodizoTermAndCondition: PDFViewerScreenParams;
    STRodizoCreateAccountAHaMomentScreen: { variant?: 'create' | 'link' | 'failed' } | undefined;
    /** `page`: the address of the order's page, which has told its end. */
    STRodizoPlaceOrderResultScreen:
      { variant?: 'success' | 'failure'; from?: RouteName; page?: string } | undefined;
    STRodizoAccountProcessScreen: undefined;
    STRodizoCreateMarginSubAccountSuccessScreen: undefined;
  }

  interface PartProps {
    STRodizoOpenAccountCard: object;
    STOpenRodizoMarginBanner: object;
  }
}

export const securitiesRoutes = defineRoutes(texts, {
  STRodizoWebview: {
    screen: () => import('./screens/STRodizoWebview').then((m) => m.STRodizoWebview),
    // A swipe over the page would take the customer out of unfinished work.
    gestureEnabled: false,
    subject: 'url',
  },
  STRodizoIntroductionScreen: () =>
    import('./screens/STRodizoIntroductionScreen').then((m) => m.STRodizoIntroductionScreen),
  STRodizoTermAndCondition: {
    screen: () => import('@/screens/PDFViewerScreen').then((m) => m.PDFViewerScreen),
    subject: 'uri',
  },
  STRodizoBindingPinCodeScreen: () =>
    import('./screens/STRodizoBindingPinCodeScreen').then((m) => m.STRodizoBindingPinCodeScreen),

  STRodizoAccountProcessScreen: () =>
    import('./screens/STRodizoAccountProcessScreen').then((m) => m.STRodizoAccountProcessScreen),
  STRodizoCreateAccountAHaMomentScreen: () =>
    import('./screens/STRodizoCreateAccountAHaMomentScreen').then(
      (m) => m.STRodizoCreateAccountAHaMomentScreen,
    ),
  STRodizoCreateMarginSubAccountSuccessScreen: () =>
    import('./screens/STRodizoCreateMarginSubAccountSuccessScreen').then(
      (m) => m.STRodizoCreateMarginSubAccountSuccessScreen,
    ),
  STRodizoPlaceOrderResultScreen: () =>
    import('./screens/STRodizoPlaceOrderResultScreen').then((m) => m.STRodizoPlaceOrderResultScreen),
});

/** What other features' screens show of this one. */
export const securitiesParts = defineParts(texts, {
  STRodizoOpenAccountCard: () =>
    import('./components/STRodizoOpenAccountCard').then((m) => m.STRodizoOpenAccountCard),
  STOpenRodizoMarginBanner: () =>
    import('./components/STOpenRodizoMarginBanner').then((m) => m.STOpenRodizoMarginBanner),
});
