/*
 * Shows one order inside the frame of STTransHeaderSection and leaves the facts and the footer to
 * the caller's render functions. What useFocusedRead brings feeds the header, the facts, the
 * footer and the notice of a cancellation. Its retry is shared: the repeated reading of a pending
 * order, the cancellation hook and the placeholder's retry all go through it.
 */
import type { ReactNode } from 'react';
import { FRS_TRANSACTION_STATUS, PENDING_LETTERS } from '@/core/constants/stock';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { push } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { STTooltipLayout, WListState, WPlaceholderFacts } from '@/libs/ui';
import { readTransaction, type Transaction } from '../../api/transactions';
import { useCancelled } from '../../logic/useCancelled';
import { STTransHeaderSection } from './STTransHeaderSection';

interface TransactionDetailProps {
  /** The order's number. */
  orderId: string;
  fromScreen: string;
  /**
   * Called only with an order that has been read, so it need not deal with a missing one.
   */
  renderFacts: (order: Transaction) => ReactNode;
  renderFooter?: (order: Transaction) => ReactNode;
}

/** The page of an order that the older service keeps. */
export const TransactionDetail = ({
  orderId,
  fromScreen,
  renderFacts,
  renderFooter,
}: TransactionDetailProps) => {
  const { t } = useTranslation();
  const { data, state, retry } = useFocusedRead(() => readTransaction(orderId));
  // A null doc becomes undefined, so an unread order and one that doesn't exist take the same
  // branch below; there WListState tells them apart by state.
  const order = data?.doc ?? undefined;
  // The condition is worked out anew at each render, so a read that brings a status outside
  // PENDING_LETTERS turns it off.
  useWhile(PENDING_LETTERS.includes(order?.status ?? ''), retry);
  const notice = useCancelled(order?.id, retry);
  const code = order?.stock_code ?? '';
  return (
    <STTransHeaderSection
      stockCode={code}
      status={FRS_TRANSACTION_STATUS[order?.status ?? '']}
      onWatchStockPress={() => push('STStockDetailScreen', { code, fromScreen })}
      footer={order && renderFooter?.(order)}
    >
      {order ? (
        renderFacts(order)
      ) : (
        <WListState
          state={state}
          what={t('stock.transaction_detail.order')}
          emptyMessage={t('stock.transaction_detail.not_found')}
          placeholder={<WPlaceholderFacts />}
          onRetry={retry}
          testIDScreen="st_transaction_detail"
        />
      )}
      <STTooltipLayout
        {...notice}
        title={t('stock.cancel_order_alert.cancel_order_success_label')}
        description={t(
          order?.bidask_type === 'B'
            ? 'stock.cancel_order_alert.cancel_buy_order_success_label'
            : 'stock.cancel_order_alert.cancel_sell_order_success_label',
          { code, session: order?.matching_type ?? '' },
        )}
      />
    </STTransHeaderSection>
  );
};
