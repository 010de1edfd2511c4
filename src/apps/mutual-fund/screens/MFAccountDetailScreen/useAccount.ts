import { useFocusedRead, useWhile } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useUserCanWithdraw } from '@/core/session';
import { useLogEvent } from '@/core/tracking';
import { readAccount } from '../../api/accounts';
import { useBuyFund } from '../../logic/useBuyFund';

const NAME = 'MFAccountDetailScreen';

export type AccountDetail = NonNullable<Awaited<ReturnType<typeof readAccount>>>;

/** A holding, and the ways to more and to less of it. */
export const useAccount = () => {
  const { accountId } = useRouteParams(NAME);
  const { data: account, ...read } = useFocusedRead((isRepeated) => readAccount(accountId, isRepeated));
  const orders = [...(account?.orders_waiting?.docs ?? []), ...(account?.orders_history?.docs ?? [])];
  // A sale stands among the finished orders while its money is on its way.
  useWhile(
    orders.some(({ status }) => status !== 'success'),
    read.repeat,
  );
  const { buy, existingPopup } = useBuyFund(NAME, { isHeldHere: true });
  const canWithdraw = useUserCanWithdraw();
  const logEvent = useLogEvent();

  const sell = () => {
    logEvent('start_sell', {
      product_type: 'mf',
      asset_code: account?.asset?.code ?? '',
      package_id: account?.id ?? '',
      partner: 'mavelo',
    });
    if (canWithdraw) return navigate('MFSellInputScreen', { accountId });
    const nextScreen = 'MFSellInputScreen';
    return navigate('WithdrawConditionsScreen', { nextScreen, fromScreen: NAME, otherParams: { accountId } });
  };
  return { account, read, buy: () => account?.asset && buy(account.asset), sell, existingPopup };
};
