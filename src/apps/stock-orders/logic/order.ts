import type { TradingSession } from '@/core/stock';

/** What is ordered, from the entry to the PIN. */
export interface OrderParams {
  code: string;
  /** What the customer has typed: a number of shares, or an amount of dong. */
  type: 'quantity' | 'amount';
  orderType: 'Buy' | 'Sell';
  /** Dong a share, as it was at the entry. */
  price: number;
  value: number;
  /** The other one of shares and dong. */
  estimate: number;
  /** What the reward may pay of it, and what it is to pay. */
  rewardBalance: number;
  usingRewardBalance: number;
  logo: string;
  kindOfOrder: TradingSession;
  fromScreen: string;
  /** In dong; not there when the rate was not known. */
  feeAmount?: number;
}

/** Shares and dong of an order, whichever was typed. */
export const sizeOf = ({ type, value, estimate }: Pick<OrderParams, 'type' | 'value' | 'estimate'>) =>
  type === 'amount' ? { quantity: estimate, amount: value } : { quantity: value, amount: estimate };

/** The screens between the choice of a stock and the order's result: nobody goes back into them. */
export const ORDER_STEPS = [
  'STFRSBuyInput',
  'STFRSSellInput',
  'STFRSConfirmOrder',
  'STFRSOrderMSInputPinCode',
  'STFRSOrderInputPinCode',
] as const;
