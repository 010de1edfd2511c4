import type { RodizoSubAccountType } from '@/core/constants/stock';
import { defineParts, defineRoutes } from '@/core/navigation';
import type { PartnerOrder, TradingTime } from '@/core/stock';
import type { OrderParams } from './logic/order';
import type { OrderResult } from './logic/result';
import { texts } from './texts';

interface OrderInput {
  code: string;
  fromScreen?: string;
  /** The kind of order when the screen was opened: for the analytics. */
  orderType?: string;
  stockDetailTabName?: string;
}

interface Listing {
  /** LO for the broker's account; the market's phase for the own one. */
  orderType?: string;
  tradingTime?: string;
}

interface PartnerListing extends Listing {
  accountType?: RodizoSubAccountType;
  subAccountNo?: string;
}

declare module '@/core/navigation' {
  interface RouteParams {
    STBuyListing: Listing;
    STSellListing: Listing;
    STRodizoBuyListing: PartnerListing;
    STRodizoSellListing: PartnerListing;
    STFRSBuyInput: OrderInput;
    STFRSSellInput: OrderInput;
    STFRSConfirmOrder: OrderParams;
    STFRSOrderMSInputPinCode: Omit<OrderParams, 'code' | 'price' | 'feeAmount'> & {
      stock_code: string;
      buying_power: number;
      with_reward: boolean;
      /** As far as the fee rate was known. */
      commission?: number;
      /** The market's phase that the customer has read of, if any. */
      tradingTime?: TradingTime;
    };
    STFRSOrderInputPinCode: Omit<RouteParams['STFRSOrderMSInputPinCode'], 'commission' | 'tradingTime'>;
    STFRSCancelOrderMSPincode: { orderId: string; orderStatus?: string | null };
    /** `orderType`: GTC, or anything else for the orders of auctions. */
    STFRSCancelOrderPincode: { orderId: string; orderType: string };
    STCancelOTPScreen: {
      orderId: string;
      stockCode?: string;
      bidaskType?: 'B' | 'S';
      stockQuantity?: number;
      /** In dong. */
      stockPrice?: number;
      amount?: number;
    };
    STOrderSuccess: OrderResult;
    /** The price is in dong. */
    STOrderMSSuccess: OrderResult;
    STOrderDetail: { orderId: string };
    STMPTransDetailScreen: { orderId: string };
    STATOorATCTransDetailScreen: { orderId: string };
    STGTCTransDetailScreen: { orderId: string };
    STWSTransDetailScreen: { orderId: string };
    STThemeTransDetailScreen: { orderId?: string; themeId?: string };
    STRodizoOrderDetail: Partial<PartnerOrder>;
    /** `initialIndex`: 0 for the own account, 1 for the broker's. */
    STOrderMSHistoryScreen: { code: string; initialIndex?: number };
    STOrderHistoryScreen: { code: string; initialIndex?: number };
    STOnboardingStockListing:
      | {
          /** Back leads to the start of the stock section. */
          shouldRedirectToStock?: boolean;
          shouldFocusSearch?: boolean;
          /** A pick opens the stock's page. */
          isFromOnboarding?: boolean;
        }
      | undefined;
    /** `perChangeY`: within a year, in percent. */
    STOnboardingFomo: { code: string; perChangeY?: number };
    STFRSTAndC: { from_screen?: string };
  }

  interface PartProps {
    STFABMenu: object;
    STGroupOrderButton: object;
  }
}

export const stockOrdersRoutes = defineRoutes(texts, {
  STFRSBuyInput: {
    screen: () => import('./screens/STFRSBuyInput').then((m) => m.STFRSBuyInput),
    subject: 'code',
  },
  STFRSSellInput: {
    screen: () => import('./screens/STFRSSellInput').then((m) => m.STFRSSellInput),
    subject: 'code',
  },
  STFRSConfirmOrder: {
    screen: () => import('./screens/STFRSConfirmOrder').then((m) => m.STFRSConfirmOrder),
    subject: 'code',
  },
  STFRSOrderMSInputPinCode: {
    screen: () => import('./screens/STFRSOrderMSInputPinCode').then((m) => m.STFRSOrderMSInputPinCode),
    subject: 'stock_code',
  },
  STFRSOrderInputPinCode: {
    screen: () => import('./screens/STFRSOrderInputPinCode').then((m) => m.STFRSOrderInputPinCode),
    subject: 'stock_code',
  },
  STFRSCancelOrderMSPincode: {
    screen: () => import('./screens/STFRSCancelOrderMSPincode').then((m) => m.STFRSCancelOrderMSPincode),
    subject: 'orderId',
  },
  STFRSCancelOrderPincode: {
    screen: () => import('./screens/STFRSCancelOrderPincode').then((m) => m.STFRSCancelOrderPincode),
    subject: 'orderId',
  },
  STCancelOTPScreen: {
    screen: () => import('./screens/STCancelOTPScreen').then((m) => m.STCancelOTPScreen),
    subject: 'orderId',
  },
  STOrderSuccess: {
    screen: () => import('./screens/STOrderSuccess').then((m) => m.STOrderSuccess),
    subject: ['orderId', 'stockCode'],
  },
  STOrderMSSuccess: {
    screen: () => import('./screens/STOrderMSSuccess').then((m) => m.STOrderMSSuccess),
    subject: ['orderId', 'stockCode'],
  },
  STOrderDetail: {
    screen: () => import('./screens/STOrderDetail').then((m) => m.STOrderDetail),
    button: 'st_full',
    subject: 'orderId',
  },
  STMPTransDetailScreen: {
    screen: () => import('./screens/transactionDetails').then((m) => m.STMPTransDetailScreen),
    button: 'st_full',
    subject: 'orderId',
  },
  STATOorATCTransDetailScreen: {
    screen: () => import('./screens/transactionDetails').then((m) => m.STATOorATCTransDetailScreen),
    button: 'st_full',
    subject: 'orderId',
  },
  STGTCTransDetailScreen: {
    screen: () => import('./screens/transactionDetails').then((m) => m.STGTCTransDetailScreen),
    button: 'st_full',
    subject: 'orderId',
  },
  STWSTransDetailScreen: {
    screen: () => import('./screens/STWSTransDetailScreen').then((m) => m.STWSTransDetailScreen),
    button: 'st_full',
    subject: 'orderId',
  },
  STThemeTransDetailScreen: {
    screen: () => import('./screens/STThemeTransDetailScreen').then((m) => m.STThemeTransDetailScreen),
    button: 'st_chat',
    subject: ['orderId', 'themeId'],
  },
  STRodizoOrderDetail: {
    screen: () => import('./screens/STRodizoOrderDetail').then((m) => m.STRodizoOrderDetail),
    subject: 'order_id',
  },
  STOrderMSHistoryScreen: {
    screen: () => import('./screens/STOrderMSHistoryScreen').then((m) => m.STOrderMSHistoryScreen),
    button: 'st_chat',
    subject: 'code',
  },
  STOrderHistoryScreen: {
    screen: () => import('./screens/STOrderHistoryScreen').then((m) => m.STOrderHistoryScreen),
    button: 'st_chat',
    subject: 'code',
  },
  STOnboardingStockListing: () =>
    import('./screens/STOnboardingStockListing').then((m) => m.STOnboardingStockListing),
  STOnboardingFomo: {
    screen: () => import('./screens/STOnboardingFomo').then((m) => m.STOnboardingFomo),
    subject: 'code',
  },
  STFRSTAndC: () => import('./screens/STFRSTAndC').then((m) => m.STFRSTAndC),

  STBuyListing: {
    screen: () => import('./screens/STBuyListing').then((m) => m.STBuyListing),
    button: 'st_chat',
    subject: 'orderType',
  },
  STSellListing: {
    screen: () => import('./screens/STSellListing').then((m) => m.STSellListing),
    button: 'st_chat',
    subject: 'orderType',
  },
  STRodizoBuyListing: {
    screen: () => import('./screens/partnerListings').then((m) => m.STRodizoBuyListing),
    subject: 'subAccountNo',
  },
  STRodizoSellListing: {
    screen: () => import('./screens/partnerListings').then((m) => m.STRodizoSellListing),
    subject: 'subAccountNo',
  },
});

/** What other features' screens show of this one. */
export const stockOrdersParts = defineParts(texts, {
  STFABMenu: () => import('./components/STFABMenu').then((m) => m.STFABMenu),
  STGroupOrderButton: () => import('./components/STGroupOrderButton').then((m) => m.STGroupOrderButton),
});
