/*
 * Shows the result of a move into savings, with amount and transaction id taken from the route.
 * Leaving goes back to the portfolio, past the steps in between.
 */
import { useState } from 'react';
import { STTimeIcon } from '@/assets/icons/STTimeIcon';
import { DEFAULT_DATE_TIME_FORMAT } from '@/core/constants/stock';
import { popTo, useRouteParams } from '@/core/navigation';
import { formatDong } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { dayjs, serverNow } from '@/core/utils';
import { MoveResult } from '../components/MoveResult';

/** The money is on its way into the flexible savings. */
export const STFRSWithdrawToFSSuccess = () => {
  const { t } = useTranslation();
  const { amount, transactionId } = useRouteParams('STFRSWithdrawToFSSuccess');
  // The initializer runs once, on the first render, so the time stands still when the screen
  // renders again. It is the moment this screen opened, by `serverNow()`, not a time sent with the
  // transaction.
  const [createdAt] = useState(() => dayjs(serverNow()).format(DEFAULT_DATE_TIME_FORMAT));
  // Stem of the text keys: with `created_at` it gives
  // `stock.frs_withdraw_to_fs_success.created_at`.
  const text = 'stock.frs_withdraw_to_fs_success';
  return (
    <MoveResult
      mark={<STTimeIcon />}
      title={t(`${text}.screen_title`)}
      amount={formatDong(amount)}
      rows={[
        { label: t(`${text}.created_at`), value: createdAt },
        { label: t(`${text}.transaction_id`), value: transactionId },
        { label: t(`${text}.source`), value: t(`${text}.stock_bp`) },
        { label: t(`${text}.target`), value: t(`${text}.fs`) },
      ]}
      tableId="success-withdraw-to-fs-info"
      button={{ label: t(`${text}.completed`), id: 'completed-withdraw-to-fs' }}
      onLeave={() => popTo('STPortfolioScreen')}
    />
  );
};
