import { useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { usePaginatedList } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { dayjs } from '@/core/utils';
import {
  Box,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  SectionList,
  Text,
  WHistoryItem,
  type TSTransaction,
} from '@/libs/ui';
import { convertGroupedDataToSections, createdAtFormat, groupDataByMonth } from '../logic/months';
import { NothingListed, Spinner } from './ListStates';

type Pages = Omit<ReturnType<typeof usePaginatedList>, 'data'>;

interface TransactionSectionsProps {
  /** Nothing until they have been read. */
  rows?: readonly TSTransaction[];
  pages: Pages;
  testIDScreen: string;
}

const Gap = () => <Box height={8} />;

const Month = ({ first }: { first?: TSTransaction }) => {
  const { t } = useTranslation();
  const date = dayjs(first?.createdAt, createdAtFormat);
  return (
    <Box
      paddingVertical={12}
      paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
      backgroundColor={themeColors.background700}
    >
      <Text bold>{t('ts_history_tab.section_title', { month: date.month() + 1, year: date.year() })}</Text>
    </Box>
  );
};

/** Transactions month by month. The next page loads when the end comes into sight. */
export const TransactionSections = ({ rows, pages, testIDScreen }: TransactionSectionsProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const sections = useMemo(
    () => convertGroupedDataToSections(groupDataByMonth(rows ?? [], createdAtFormat)),
    [rows],
  );
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ pid }, index) => pid ?? String(index)}
      renderItem={({ item, index }) => <WHistoryItem item={item} index={index} testIDScreen={testIDScreen} />}
      renderSectionHeader={({ section }) => <Month first={section.data[0]} />}
      ItemSeparatorComponent={Gap}
      stickySectionHeadersEnabled
      ListEmptyComponent={
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <NothingListed
            isLoading={pages.firstTimeLoading}
            isRead={!!rows}
            message={t('common.empty_list_message')}
            onRetry={() => void pages.loadFirstTime()}
            testIDScreen={testIDScreen}
          />
        </Box>
      }
      ListFooterComponent={pages.loadingMore ? <Spinner /> : undefined}
      contentContainerStyle={{ paddingBottom: 24 + bottom }}
      onScroll={pages.onScroll}
      onEndReached={() => void pages.loadMore()}
      onEndReachedThreshold={0.01}
      refreshControl={<RefreshControl refreshing={pages.refreshing} onRefresh={() => void pages.refresh()} />}
      testID={`${testIDScreen}.transactions`}
    />
  );
};
