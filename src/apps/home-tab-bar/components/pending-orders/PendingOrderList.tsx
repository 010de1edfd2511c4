import type { ReactElement } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, FlashList, NavigationBar, usePagedList, type ListPages } from '@/libs/ui';

interface PendingOrderListProps {
  title: string;
  /** What a failure names. */
  what?: string;
  emptyMessage: string;
  pages: ListPages;
  /** One card an order, each with a key. */
  cards: ReactElement[];
  testIDScreen: string;
}

/** The screen of orders that are unfinished or have expired. */
export const PendingOrderList = (props: PendingOrderListProps) => {
  const { title, what, emptyMessage, pages, cards, testIDScreen } = props;
  const { t } = useTranslation();
  const list = usePagedList({
    pages,
    what: what ?? t('portfolio.orders'),
    emptyMessage,
    isWide: true,
    testIDScreen,
  });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      <FlashList
        {...list}
        data={cards}
        renderItem={({ item }) => item}
        keyExtractor={(card) => String(card.key)}
      />
    </Box>
  );
};
