import { useRodizoRequestOrder } from '@/core/securities';
import type { ConversionRequest } from '../api/conversions';

interface BuyBack {
  symbol: string;
  /** Dong a share. */
  price: number;
  quantity: number;
}

/** Opens the partner's page for buying back what was sold, in the account that has received the money. */
export const useBuyBack = () => {
  const { openOrderWebview } = useRodizoRequestOrder();
  return ({ logo, partner_sub_account_code: account }: ConversionRequest, order: BuyBack) =>
    openOrderWebview({
      ...order,
      subAccountNo: account ?? undefined,
      orderType: 'buy',
      orderPlaceType: 'LO',
      stockIcon: logo ?? undefined,
      warningWhenCancel: true,
    });
};
