import { PENDING_LETTERS, PENDING_ORDER_STATUES, STOrderMatchingType } from '@/core/constants/stock';
import type { OrderParams } from './order';

/** An order as either service of the own account tells of it when it was placed. */
interface Placed {
  status?: string | null;
  price?: number | null;
  matching_price?: number | null;
  total_pending_amount?: number | null;
  total_amount_placed?: number | null;
  quantity?: number | null;
  reward_amount?: number | null;
  tax_amount?: number | null;
  matching_type?: string | null;
}

type Wish = Pick<OrderParams, 'orderType' | 'type' | 'logo' | 'rewardBalance'> & { stock_code: string };

/** What the result screen shows of the order. */
export const placedResult = (placed: Placed, { stock_code, ...wish }: Wish) => {
  const isPending = [...PENDING_LETTERS, ...PENDING_ORDER_STATUES].includes(placed.status ?? '');
  return {
    kindOfOrder: 'MP',
    stockCode: stock_code,
    stockPrice: (isPending ? placed.price : placed.matching_price) ?? 0,
    amount: (isPending ? placed.total_pending_amount : placed.total_amount_placed) ?? 0,
    stockQuantity: placed.quantity ?? 0,
    orderType: wish.orderType,
    type: wish.type,
    buyType: wish.type,
    logo: wish.logo,
    bidaskType: wish.orderType === 'Buy' ? 'B' : 'S',
    rewardBalance: wish.rewardBalance,
    usingRewardBalance: placed.reward_amount ?? 0,
    taxAmount: placed.tax_amount ?? 0,
    matchingType: placed.matching_type ?? STOrderMatchingType.MP,
  } as const;
};
