import { defineRoutes, type RouteName } from '@/core/navigation';
import type { OrderReference } from '@/core/savings';
import { texts } from './texts';

/** "copy" leads through the details of the transfer, every other value through the QR code. */
export type PaymentRoad = 'qr' | 'copy';

declare module '@/core/navigation' {
  interface RouteParams {
    OnboardingSAPaymentDetailScreen: OrderReference & { method: PaymentRoad };
    OnboardingSAPaymentResultScreen: OrderReference;
    OnboardingSASignContractScreen: undefined;
    PaymentInfoScreen: OrderReference & {
      /** Where closing the screen leads, in place of going back. */
      nextScreen?: RouteName;
      nextScreenParams?: object;
    };
    OnboardingSAPaymentScreen: OrderReference;
  }
}

export const savingsPaymentRoutes = defineRoutes(texts, {
  OnboardingSAPaymentScreen: {
    screen: () => import('./screens/OnboardingSAPaymentScreen').then((m) => m.OnboardingSAPaymentScreen),
    gestureEnabled: false,
    subject: 'id',
  },
  OnboardingSAPaymentDetailScreen: {
    screen: () =>
      import('./screens/OnboardingSAPaymentDetailScreen').then((m) => m.OnboardingSAPaymentDetailScreen),
    animation: 'slide_from_bottom',
    // Its steps are closed one by one, and not by a swipe that takes them all along.
    gestureEnabled: false,
    subject: 'id',
  },
  OnboardingSAPaymentResultScreen: {
    screen: () =>
      import('./screens/OnboardingSAPaymentResultScreen').then((m) => m.OnboardingSAPaymentResultScreen),
    animation: 'slide_from_bottom',
    gestureEnabled: false,
    subject: 'id',
  },
  OnboardingSASignContractScreen: {
    screen: () =>
      import('./screens/OnboardingSASignContractScreen').then((m) => m.OnboardingSASignContractScreen),
    gestureEnabled: false,
  },
  PaymentInfoScreen: {
    screen: () => import('./screens/PaymentInfoScreen').then((m) => m.PaymentInfoScreen),
    animation: 'slide_from_bottom',
    subject: 'id',
  },
});
