import { memo, useCallback, useEffect, useMemo } from 'react';
import { TRANSACTION_PAGE_SIZE } from '@/core/constants/stock';
import { useLazyFRSQuery } from '@/core/graphql';
import { useCursorList, useWhile } from '@/core/hooks';
import {
  formatDong,
  GET_CASH_TRANSACTION,
  groupByTimeCashTransactions,
  type FrsCashTransaction,
} from '@/core/stock';
import { useTranslation, type TextKey } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { MovementRow, outcomeLooks, usePagedList, WTitledList } from '@/libs/ui';
import { cashFacts } from '../../logic/cashMovements';

type Row = FrsCashTransaction & { title: TextKey; code?: string; rowKey: string };

const STFRSCashTransactionItem = memo((row: Row) => {
  const { t } = useTranslation();
  const { basket: themeName, isDeposit, id, outcome, statusText } = cashFacts(row);
  return (
    <MovementRow
      isIncoming={isDeposit}
      title={
        themeName
          ? t('stock.portfolio_cash_history_tab.register_theme_label', { themeName })
          : `${t(row.title)} ${row.code ?? ''}`.trim()
      }
      id={id}
      amount={`${isDeposit ? '+' : '-'}${formatDong(Math.trunc(row.amount ?? 0))}`}
      look={outcomeLooks()[outcome]}
      status={t(statusText)}
    />
  );
});

const drawRow = (row: Row) => <STFRSCashTransactionItem {...row} />;
const keyOf = ({ rowKey }: Row) => rowKey;

/** Not every movement has an identifier, and several may have come at one moment: equal ones are numbered. */
const withKeys = (movements: readonly FrsCashTransaction[]) => {
  const counts = new Map<string, number>();
  return movements.map((movement) => {
    const { deposit_transaction_id, withdraw_transaction_id, created_at } = movement;
    const name = deposit_transaction_id || withdraw_transaction_id || created_at || '';
    const count = counts.get(name) ?? 0;
    counts.set(name, count + 1);
    return { ...movement, rowKey: `${name} ${count}` };
  });
};

/** Pages are asked for by how many movements come before them. */
const useCashMovements = () => {
  const [ask] = useLazyFRSQuery(GET_CASH_TRANSACTION);
  const read = useCallback(
    async (after = '0') => {
      const skip = Number(after);
      const { data } = await ask({ variables: { input: { limit: TRANSACTION_PAGE_SIZE, skip } } });
      const answer = data?.get_cash_transactions;
      if (!answer) return undefined;
      const nodes = answer.docs ?? [];
      return {
        nodes,
        page_info: { end_cursor: String(skip + nodes.length), has_next_page: answer.has_next },
      };
    },
    [ask],
  );
  return useCursorList(read);
};

/** The money that came into the own account and left it, by day. */
export const STFRSCashHistory = () => {
  const { t, tx } = useTranslation();
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_portfolio_frs_transaction'), [logEvent]);
  const pages = useCashMovements();
  const { rows = [] } = pages;
  // Whoever has gone on to further pages keeps them.
  const isFollowed =
    rows.length <= TRANSACTION_PAGE_SIZE && rows.some((row) => cashFacts(row).outcome === 'pending');
  useWhile(isFollowed, pages.renew);
  const {
    contentContainerStyle: _,
    ItemSeparatorComponent: __,
    ...list
  } = usePagedList({
    pages,
    isWide: true,
    what: t('stock.history_screen.money'),
    emptyMessage: t('stock.portfolio_cash_history_tab.empty_cash_history_label'),
    testIDScreen: 'stock_cash',
  });
  const sections = useMemo(
    () =>
      groupByTimeCashTransactions(withKeys(pages.rows ?? [])).map(({ title, data }) => ({
        title: tx(title),
        data,
      })),
    [pages.rows, tx],
  );
  return <WTitledList {...list} isWide sections={sections} keyOf={keyOf} renderRow={drawRow} />;
};
