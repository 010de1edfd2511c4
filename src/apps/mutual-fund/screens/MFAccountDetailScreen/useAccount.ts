import { useSellOwnUnits } from '@/core/funds';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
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
  const sellOwnUnits = useSellOwnUnits(NAME);
  const sell = () => sellOwnUnits({ accountId, code: account?.asset?.code });
  return { account, read, buy: () => account?.asset && buy(account.asset), sell, existingPopup };
};
