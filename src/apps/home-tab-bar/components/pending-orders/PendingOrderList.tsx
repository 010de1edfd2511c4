import type { ReactElement } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, FlashList, NavigationBar, usePagedList, type ListPages } from '@/libs/ui';

interface PendingOrderListProps {
  title: string;
  /** What a failure names. */
  what?: string;
  pages: ListPages;
  /** One card an order, each with a key. */
  cards: ReactElement[];
  testIDScreen: string;
}

/** The screen of orders that are unfinished or have expired. */
export const PendingOrderList = ({ title, what, pages, cards, testIDScreen }: PendingOrderListProps) => {
  const { t } = useTranslation();
  const list = usePagedList({ pages, what: what ?? t('portfolio.orders'), isWide: true, testIDScreen });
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
