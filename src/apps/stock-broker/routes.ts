import type { EKYCStatus } from '@/core/constants/stock';
import { defineRoutes } from '@/core/navigation';
import type { Side } from './logic/limitOrders';
import { texts } from './texts';

interface OrderInput {
  code: string;
  fromScreen?: string;
  /** The market's phase when the screen was opened. */
  orderType?: string;
  stockDetailTabName?: string;
}

declare module '@/core/navigation' {
  interface RouteParams {
    STWSBuyInput: OrderInput;
    STWSSellInput: OrderInput;
    STWSConfirmOrder: {
      stockCode: string;
      /** Dong a share. */
      price: number;
      /** What the order is worth. */
      estimateAmount: number;
      quantity: number;
      stockName: string;
      buyingPower: number;
      orderType: Side;
      logo: string;
      fromScreen: string;
      account_id: string;
    };
    STWSOrderInputOTP: {
      bidask_type: 'B' | 'S';
      stock_code: string;
      price: number;
      quantity: number;
      buying_power: number;
      fromScreen: string;
      logo: string;
      account_id: string;
    };
    /** `successIndex` after a passed check: the contract comes next (2), the last signature (4), or the account (3). */
    STWSResultEKYC: { ekycStatus?: EKYCStatus; successIndex?: 2 | 3 | 4; refId?: string | null };
    /** `refId` names the signature that the broker waits for. */
    STACBSDelegacyWebView: { refId: string };
    STWSPrerequisiteEKYC: undefined;
    STACBSWebView: undefined;
    STWSOpenAccountRejected: undefined;
    STWSOpenAccountSucceed: undefined;
    STWSDeposit: undefined;
    STWSWithdrawal: undefined;
  }
}

export const stockBrokerRoutes = defineRoutes(texts, {
  STWSBuyInput: {
    screen: () => import('./screens/orderInputs').then((m) => m.STWSBuyInput),
    subject: 'code',
  },
  STWSSellInput: {
    screen: () => import('./screens/orderInputs').then((m) => m.STWSSellInput),
    subject: 'code',
  },
  STWSConfirmOrder: {
    screen: () => import('./screens/STWSConfirmOrder').then((m) => m.STWSConfirmOrder),
    subject: 'stockCode',
  },
  STWSOrderInputOTP: {
    screen: () => import('./screens/STWSOrderInputOTP').then((m) => m.STWSOrderInputOTP),
    subject: 'stock_code',
  },
  STWSPrerequisiteEKYC: {
    screen: () => import('./screens/STWSPrerequisiteEKYC').then((m) => m.STWSPrerequisiteEKYC),
    button: 'st_chat',
  },
  STACBSWebView: {
    screen: () => import('./screens/STACBSWebView').then((m) => m.STACBSWebView),
    // A swipe over the page would take the customer out of unfinished work.
    gestureEnabled: false,
    button: 'st_chat',
  },
  STWSResultEKYC: {
    screen: () => import('./screens/STWSResultEKYC').then((m) => m.STWSResultEKYC),
    button: 'st_chat',
    subject: 'refId',
  },
  STACBSDelegacyWebView: {
    screen: () => import('./screens/STACBSDelegacyWebView').then((m) => m.STACBSDelegacyWebView),
    gestureEnabled: false,
    button: 'st_chat',
    subject: 'refId',
  },
  STWSOpenAccountRejected: {
    screen: () => import('./screens/STWSOpenAccountRejected').then((m) => m.STWSOpenAccountRejected),
    button: 'st_chat',
  },
  STWSOpenAccountSucceed: {
    screen: () => import('./screens/STWSOpenAccountSucceed').then((m) => m.STWSOpenAccountSucceed),
    button: 'st_chat',
  },
  STWSDeposit: {
    screen: () => import('./screens/STWSDeposit').then((m) => m.STWSDeposit),
    button: 'st_full',
  },
  STWSWithdrawal: {
    screen: () => import('./screens/STWSWithdrawal').then((m) => m.STWSWithdrawal),
    button: 'st_full',
  },
});
