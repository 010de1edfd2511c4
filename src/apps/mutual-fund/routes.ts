import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    MFListingScreen: undefined;
    /** `fromSection`: the list in which the fund was pressed. */
    MFDetailScreen: { id: string; fromSection?: string };
    MFBuyInputScreen: { id?: string } | undefined;
    /** `amount`: in dong. */
    MFBuyConfirmScreen: { id?: string; amount?: number } | undefined;
    MFBuySuccessScreen: {
      mfCode: string;
      amount: number;
      createdAt: string;
      orderCode: string;
      source: 'reward' | 'fs';
    };
    MFBuyOrderDetailScreen: { orderId: string };
    MFSellInputScreen: { accountId: string };
    /** `amount`: units; `percent` is there when they were chosen as a part of what is held. */
    MFSellConfirmScreen: { accountId: string; amount: number; percent?: number };
    MFSellSuccessScreen:
      | {
          assetCode?: string;
          orderCode?: string;
          createdAt?: string;
          /** "bank_transfer", else the flexible savings. */
          receivingSource?: string;
          units?: number;
          hideDescription?: boolean;
        }
      | undefined;
    MFSellOrderDetailScreen: { orderId: string };
    MFAccountListingScreen: undefined;
    MFAccountDetailScreen: { accountId: string; partnerId?: string };
    MFAccountOrderHistoryScreen: { accountId: string };
  }
}

export const mutualFundRoutes = defineRoutes(texts, {
  MFListingScreen: () => import('./screens/MFListingScreen').then((m) => m.MFListingScreen),
  MFDetailScreen: {
    screen: () => import('./screens/MFDetailScreen').then((m) => m.MFDetailScreen),
    subject: 'id',
  },
  MFBuyInputScreen: {
    screen: () => import('./screens/MFBuyInputScreen').then((m) => m.MFBuyInputScreen),
    subject: 'id',
  },
  MFBuyConfirmScreen: {
    screen: () => import('./screens/MFBuyConfirmScreen').then((m) => m.MFBuyConfirmScreen),
    subject: 'id',
  },
  MFBuySuccessScreen: {
    screen: () => import('./screens/MFBuySuccessScreen').then((m) => m.MFBuySuccessScreen),
    animation: 'slide_from_bottom',
    subject: 'orderCode',
  },
  MFBuyOrderDetailScreen: {
    screen: () => import('./screens/MFBuyOrderDetailScreen').then((m) => m.MFBuyOrderDetailScreen),
    subject: 'orderId',
  },
  MFSellInputScreen: {
    screen: () => import('./screens/MFSellInputScreen').then((m) => m.MFSellInputScreen),
    subject: 'accountId',
  },
  MFSellConfirmScreen: {
    screen: () => import('./screens/MFSellConfirmScreen').then((m) => m.MFSellConfirmScreen),
    subject: 'accountId',
  },
  MFSellSuccessScreen: {
    screen: () => import('./screens/MFSellSuccessScreen').then((m) => m.MFSellSuccessScreen),
    animation: 'slide_from_bottom',
    subject: 'orderCode',
  },
  MFSellOrderDetailScreen: {
    screen: () => import('./screens/MFSellOrderDetailScreen').then((m) => m.MFSellOrderDetailScreen),
    subject: 'orderId',
  },
  MFAccountListingScreen: () =>
    import('./screens/MFAccountListingScreen').then((m) => m.MFAccountListingScreen),
  MFAccountDetailScreen: {
    screen: () => import('./screens/MFAccountDetailScreen').then((m) => m.MFAccountDetailScreen),
    subject: 'accountId',
  },
  MFAccountOrderHistoryScreen: {
    screen: () => import('./screens/MFAccountOrderHistoryScreen').then((m) => m.MFAccountOrderHistoryScreen),
    subject: 'accountId',
  },
});
