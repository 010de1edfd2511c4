import { navigate, type RouteName } from '../navigation';
import { useUserCanWithdraw } from '../session';
import { useLogEvent } from '../tracking';

interface OwnHolding {
  accountId: string;
  /** The fund's. */
  code?: string | null;
}

/** Opens the sale of units that are held with us, after what the customer has to do before money can leave. */
export const useSellOwnUnits = (fromScreen: RouteName) => {
  const canWithdraw = useUserCanWithdraw();
  const logEvent = useLogEvent();
  return ({ accountId, code }: OwnHolding) => {
    logEvent('start_sell', {
      product_type: 'mf',
      asset_code: code ?? '',
      package_id: accountId,
      partner: 'mavelo',
    });
    if (canWithdraw) return navigate('MFSellInputScreen', { accountId });
    const nextScreen = 'MFSellInputScreen';
    return navigate('WithdrawConditionsScreen', { nextScreen, fromScreen, otherParams: { accountId } });
  };
};
