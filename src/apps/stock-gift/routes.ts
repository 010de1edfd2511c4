import { defineRoutes, type RouteName } from '@/core/navigation';
import type { ChosenStock, GiftTracking } from './logic/claim';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    STListOfAllStockGift: undefined;
    STSelectFreeStockGift: { giftId: string; idType: 'gift_received_id' | 'gift_asset_id' };
    STShakeFreeStockGift: {
      stockInfo: ChosenStock;
      giftReceivedId: string;
      specifiedStockId: string;
      trackingInfo: GiftTracking;
    };
    STFreeStockGiftCelebration: {
      stockInfo: ChosenStock;
      giftQuantity: number;
      giftAmount: number;
      receivedStatus: string;
      giftAssetId: string;
    };
    STOpenStockGift: { fromScreen?: RouteName };
    STStockGiftCelebration: {
      amount: number;
      /** A text key. */
      description: string;
      fromScreen?: RouteName;
      directToCreatePin?: boolean;
    };
  }
}

export const stockGiftRoutes = defineRoutes(texts, {
  STListOfAllStockGift: () => import('./screens/STListOfAllStockGift').then((m) => m.STListOfAllStockGift),
  STSelectFreeStockGift: {
    screen: () => import('./screens/STSelectFreeStockGift').then((m) => m.STSelectFreeStockGift),
    subject: 'giftId',
  },
  STShakeFreeStockGift: {
    screen: () => import('./screens/STShakeFreeStockGift').then((m) => m.STShakeFreeStockGift),
    subject: 'giftReceivedId',
  },
  STFreeStockGiftCelebration: {
    screen: () => import('./screens/STFreeStockGiftCelebration').then((m) => m.STFreeStockGiftCelebration),
    gestureEnabled: false,
    subject: 'giftAssetId',
  },
  STOpenStockGift: () => import('./screens/STOpenStockGift').then((m) => m.STOpenStockGift),
  STStockGiftCelebration: {
    screen: () => import('./screens/STStockGiftCelebration').then((m) => m.STStockGiftCelebration),
    gestureEnabled: false,
  },
});
