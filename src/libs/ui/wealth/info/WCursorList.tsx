import { useMemo, type ReactElement, type ReactNode } from 'react';
import type { CursorList } from '@/core/hooks';
import { usePagedList } from './usePagedList';
import { WTitledList, type TitledSection } from './WTitledList';

export interface WCursorListProps<Entry> {
  list: CursorList<Entry>;
  /** A function that stays the same: a new one draws every row again. */
  renderRow: (entry: Entry) => ReactElement;
  /** Puts the rows under titles, which stay in sight while their rows pass. */
  sectionsOf?: (rows: readonly Entry[]) => readonly TitledSection<Entry>[];
  header?: ReactElement;
  /** What a failure names: "Chưa tải được {{what}}". */
  what: string;
  emptyMessage?: string;
  /** In the shape of the rows. */
  placeholder?: ReactNode;
  /** In place of the message that there is nothing. */
  empty?: ReactElement;
  testIDScreen: string;
}

const asOneSection = <Entry,>(data: readonly Entry[]): readonly TitledSection<Entry>[] => [{ data }];

/** A list that is read from a cursor on. */
export const WCursorList = <Entry extends { id: string }>(props: WCursorListProps<Entry>) => {
  const { list: pages, renderRow, sectionsOf = asOneSection, header, empty, ...state } = props;
  const list = usePagedList({ ...state, pages });
  const { rows } = pages;
  const sections = useMemo(() => (rows?.length ? sectionsOf(rows) : []), [rows, sectionsOf]);
  return (
    <WTitledList
      {...list}
      sections={sections}
      keyOf={({ id }) => id}
      renderRow={renderRow}
      ListHeaderComponent={header}
      ListEmptyComponent={pages.state === 'read' && empty ? empty : list.ListEmptyComponent}
    />
  );
};
