import { useMemo } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { convertGroupedDataToSections, createdAtFormat, dayjs, groupDataByMonth } from '@/core/utils';
import {
  Box,
  SCREEN_PADDING_HORIZONTAL,
  SectionList,
  Text,
  usePagedList,
  WHistoryItem,
  type ListPages,
  type TSTransaction,
} from '@/libs/ui';

interface TransactionSectionsProps {
  /** Nothing until they have been read. */
  rows?: readonly TSTransaction[];
  pages: ListPages;
  testIDScreen: string;
}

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

/** Transactions month by month. */
export const TransactionSections = ({ rows, pages, testIDScreen }: TransactionSectionsProps) => {
  const { t } = useTranslation();
  const list = usePagedList({ pages, what: t('common.history'), isWide: true, testIDScreen });
  const sections = useMemo(
    () => convertGroupedDataToSections(groupDataByMonth(rows ?? [], createdAtFormat)),
    [rows],
  );
  return (
    <SectionList
      {...list}
      sections={sections}
      keyExtractor={({ pid }, index) => pid ?? String(index)}
      renderItem={({ item, index }) => <WHistoryItem item={item} index={index} testIDScreen={testIDScreen} />}
      renderSectionHeader={({ section }) => <Month first={section.data[0]} />}
      stickySectionHeadersEnabled
      testID={`${testIDScreen}.transactions`}
    />
  );
};
