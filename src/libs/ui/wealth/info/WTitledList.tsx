import type { FlashListProps } from '@shopify/flash-list';
import { useCallback, useMemo, type ReactElement } from 'react';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { FlashList } from '../../atoms/FlashList';
import { Text } from '../../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';

export interface TitledSection<Row> {
  title?: string;
  data: readonly Row[];
}

/** Stands among the rows. */
class Title {
  constructor(readonly text: string) {}
}

type Entry<Row> = Row | Title;

export interface WTitledListProps<Row> extends Omit<
  FlashListProps<Entry<Row>>,
  'data' | 'renderItem' | 'keyExtractor'
> {
  sections: readonly TitledSection<Row>[];
  keyOf: (row: Row) => string;
  /** A function that stays the same: a new one draws every row again. */
  renderRow: (row: Row, index: number) => ReactElement;
  /** The rows bring their own distance to the edges. */
  isWide?: boolean;
}

const kindOf = (entry: unknown) => (entry instanceof Title ? 'title' : 'row');

/** Rows under titles that stay in sight while their rows pass. Made for thousands of rows. */
export const WTitledList = <Row,>(props: WTitledListProps<Row>) => {
  const { sections, keyOf, renderRow, isWide, ItemSeparatorComponent: Gap, ...list } = props;
  const entries = useMemo(
    () =>
      sections.flatMap(({ title, data }): Entry<Row>[] => (title ? [new Title(title), ...data] : [...data])),
    [sections],
  );
  const titles = useMemo(
    () => entries.flatMap((entry, index) => (entry instanceof Title ? [index] : [])),
    [entries],
  );
  const draw = useCallback(
    ({ item, index }: { item: Entry<Row>; index: number }) =>
      item instanceof Title ? (
        <Box
          paddingVertical={12}
          paddingHorizontal={isWide ? SCREEN_PADDING_HORIZONTAL : 0}
          backgroundColor={themeColors.background700}
        >
          <Text bold>{item.text}</Text>
        </Box>
      ) : (
        renderRow(item, index)
      ),
    [renderRow, isWide],
  );
  const Between = useCallback(
    ({ leadingItem, trailingItem }: { leadingItem: Entry<Row>; trailingItem: Entry<Row> }) =>
      Gap && !(leadingItem instanceof Title) && !(trailingItem instanceof Title) ? (
        <Gap leadingItem={leadingItem} trailingItem={trailingItem} />
      ) : null,
    [Gap],
  );
  return (
    <FlashList
      {...list}
      data={entries}
      keyExtractor={(entry) => (entry instanceof Title ? entry.text : keyOf(entry))}
      getItemType={kindOf}
      renderItem={draw}
      ItemSeparatorComponent={Between}
      stickyHeaderIndices={titles}
    />
  );
};
