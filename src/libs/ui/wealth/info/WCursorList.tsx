import type { ReactElement } from 'react';
import type { CursorList } from '@/core/hooks';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { SectionList } from '../../atoms/SectionList';
import { Text } from '../../atoms/Text';
import { usePagedList } from './usePagedList';

interface Section<Entry> {
  title?: string;
  data: readonly Entry[];
}

export interface WCursorListProps<Entry> {
  list: CursorList<Entry>;
  renderRow: (entry: Entry) => ReactElement;
  /** Puts the rows under titles, which stay in sight while their rows pass. */
  sectionsOf?: (rows: readonly Entry[]) => readonly Section<Entry>[];
  header?: ReactElement;
  /** What a failure names: "Chưa tải được {{what}}". */
  what: string;
  emptyMessage?: string;
  /** In place of the message that there is nothing. */
  empty?: ReactElement;
  testIDScreen: string;
}

const asOneSection = <Entry,>(data: readonly Entry[]): readonly Section<Entry>[] => [{ data }];

const Title = ({ text }: { text: string }) => (
  <Box paddingVertical={12} backgroundColor={themeColors.background700}>
    <Text bold>{text}</Text>
  </Box>
);

/** A list that is read from a cursor on. */
export const WCursorList = <Entry extends { id: string }>(props: WCursorListProps<Entry>) => {
  const { list: pages, renderRow, sectionsOf = asOneSection, header, empty, ...state } = props;
  const list = usePagedList({ ...state, pages });
  const sections = pages.rows?.length ? sectionsOf(pages.rows) : [];
  return (
    <SectionList
      {...list}
      sections={sections.map(({ title, data }) => ({ title, data: [...data] }))}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => renderRow(item)}
      renderSectionHeader={({ section: { title } }) => (title ? <Title text={title} /> : null)}
      stickySectionHeadersEnabled
      ListHeaderComponent={header}
      ListEmptyComponent={pages.state === 'read' && empty ? empty : list.ListEmptyComponent}
    />
  );
};
