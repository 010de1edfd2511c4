import { useMemo, type ReactElement } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import {
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  STPriceExplain,
  WListState,
  WTitledList,
  type TitledSection,
} from '@/libs/ui';

interface HistoryListProps<Row> {
  /** Answers nothing when it fails. */
  read: () => Promise<readonly Row[] | undefined>;
  /** Functions that stay the same. */
  sectionsOf: (rows: readonly Row[]) => readonly TitledSection<Row>[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** The rows tell prices. */
  hasPrices?: boolean;
  /** The list is pulled down: what stands beside it is read anew, too. */
  onRefresh?: () => void;
  /** What a failure names. */
  what: string;
  emptyMessage: string;
}

/** Two equal orders that are filled at once bring two movements that nothing tells apart: each is a row of its own. */
const numbered = <Row,>(rows: readonly Row[], keyOf: (row: Row) => string) => {
  const counts = new Map<string, number>();
  return new Map(
    rows.map((row) => {
      const key = keyOf(row);
      const count = counts.get(key) ?? 0;
      counts.set(key, count + 1);
      return [row, `${key} ${count}`] as const;
    }),
  );
};

/** A history that comes in one answer, by day. */
export const HistoryList = <Row,>(props: HistoryListProps<Row>) => {
  const { read, sectionsOf, keyOf, renderRow, hasPrices, onRefresh, what, emptyMessage } = props;
  const { tx } = useTranslation();
  const { data, state, refreshing, refresh, retry } = useFocusedRead(read);
  const pull = () => {
    void refresh();
    onRefresh?.();
  };
  const sections = useMemo(
    () => sectionsOf(data ?? []).map(({ title, data: rows }) => ({ title: title && tx(title), data: rows })),
    [data, sectionsOf, tx],
  );
  const keys = useMemo(
    () =>
      numbered(
        sections.flatMap(({ data: rows }) => rows),
        keyOf,
      ),
    [sections, keyOf],
  );
  return (
    <WTitledList
      isWide
      sections={sections}
      keyOf={(row) => keys.get(row) ?? ''}
      renderRow={renderRow}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={pull} />}
      contentContainerStyle={{ paddingBottom: 96 }}
      ListFooterComponent={hasPrices && sections.length ? <STPriceExplain /> : null}
      ListEmptyComponent={
        <WListState
          state={state}
          what={what}
          emptyMessage={emptyMessage}
          onRetry={retry}
          marginHorizontal={SCREEN_PADDING_HORIZONTAL}
          testIDScreen="partner_history"
        />
      }
    />
  );
};
