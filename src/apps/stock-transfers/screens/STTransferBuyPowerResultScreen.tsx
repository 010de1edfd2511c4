import { useCallback } from 'react';
import { askFRS } from '@/core/graphql';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { popTo, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { GET_FRS_CASH_HOLDINGS } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { dayjs } from '@/core/utils';
import { STCheckSuccess } from '@/libs/ui';
import { readConversion } from '../api/conversions';
import { ErrorMark } from '../components/ErrorMark';
import { MoveResult } from '../components/MoveResult';
import { money } from '../logic/money';
import { nameOfSubAccount } from '../logic/subAccounts';

const text = 'stock.confirm_transfer_buy_power';

/** All cash of the own account is on its way to the partner, or has stayed. */
export const STTransferBuyPowerResultScreen = () => {
  const { t } = useTranslation();
  const { transactionId = '', variant = 'success' } = useRouteParams('STTransferBuyPowerResultScreen');
  const account = useAppSelector(({ stock }) => stock.subAccountToTransfer);
  const announced = useAppSelector(({ stock }) => stock.totalTransferAmount);
  const read = useCallback(async () => {
    const [request, own] = await Promise.all([
      transactionId ? readConversion(transactionId) : undefined,
      askFRS(GET_FRS_CASH_HOLDINGS),
    ]);
    const shares = own.data?.get_frs_stock_account?.cash_holdings?.total_available_market_value ?? 0;
    return { request, shares };
  }, [transactionId]);
  const { data, retry } = useFocusedRead(read);
  useWhile(!!transactionId && !data?.request, retry);

  const isDone = variant === 'success';
  // All cash moves, also what has come in since the preview. A server may say 0 until it has moved.
  const amount = data?.request?.total_transfer_amount || announced;
  const createdAt = data?.request?.created_at;
  return (
    <MoveResult
      mark={isDone ? <STCheckSuccess /> : <ErrorMark />}
      title={t(isDone ? `${text}.transfer_transaction_is_in_process` : `${text}.error`)}
      {...(isDone && {
        description: t(`${text}.transfer_transaction_description`),
        amount: amount ? money(amount) : '----',
      })}
      rows={[
        {
          label: t(`${text}.create_date`),
          value: createdAt ? dayjs(createdAt).format('DD/MM/YYYY HH:mm:ss') : '----',
        },
        { label: t(`${text}.received_sub_account`), value: nameOfSubAccount(account) },
        { label: t(`${text}.source`), value: t(`${text}.stock_buy_power`) },
        { label: t(`${text}.code`), value: data?.request?.code ?? '------' },
      ]}
      button={
        isDone ? { label: t('common.complete'), id: 'complete' } : { label: t('common.return'), id: 'return' }
      }
      // Shares that are left can move, too.
      onLeave={() => popTo(data?.shares ? 'STFRSTransferMethodScreen' : 'STPortfolioScreen')}
    />
  );
};
