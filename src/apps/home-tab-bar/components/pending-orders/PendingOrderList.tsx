import type { ReactElement } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, FlashList, NavigationBar, usePagedList } from '@/libs/ui';
import type { PendingOrderPages } from '../../logic/usePendingOrderPages';

interface PendingOrderListProps {
  title: string;
  pages: PendingOrderPages;
  /** One card an order, each with a key. */
  cards: ReactElement[];
  testIDScreen: string;
}

/** The screen of unfinished orders. */
export const PendingOrderList = ({ title, pages, cards, testIDScreen }: PendingOrderListProps) => {
  const { t } = useTranslation();
  const list = usePagedList({ pages, what: t('portfolio.orders'), isWide: true, testIDScreen });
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
