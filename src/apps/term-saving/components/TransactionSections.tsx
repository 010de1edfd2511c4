import { useCallback, useMemo } from 'react';
import { useWhile } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { convertGroupedDataToSections, createdAtFormat, groupDataByMonth } from '@/core/utils';
import { usePagedList, WHistoryItem, WTitledList, type ListPages, type TSTransaction } from '@/libs/ui';
import { isUnderWay } from '../logic/movements';

interface TransactionSectionsProps {
  /** Nothing until they have been read. */
  rows?: readonly TSTransaction[];
  pages: ListPages & { renew: () => unknown };
  testIDScreen: string;
}

/** Transactions month by month, followed until all of them have ended. */
export const TransactionSections = ({ rows, pages, testIDScreen }: TransactionSectionsProps) => {
  const { t } = useTranslation();
  useWhile(!!rows?.some(isUnderWay), pages.renew);
  const list = usePagedList({ pages, what: t('common.history'), isWide: true, testIDScreen });
  const sections = useMemo(
    () =>
      convertGroupedDataToSections(groupDataByMonth(rows ?? [], createdAtFormat)).map(
        ({ data, ...month }) => ({ title: t('ts_history_tab.section_title', month), data }),
      ),
    [rows, t],
  );
  const renderRow = useCallback(
    (item: TSTransaction, index: number) => (
      <WHistoryItem item={item} index={index} testIDScreen={testIDScreen} />
    ),
    [testIDScreen],
  );
  return (
    <WTitledList
      {...list}
      sections={sections}
      keyOf={({ pid }) => pid ?? ''}
      renderRow={renderRow}
      isWide
      testID={`${testIDScreen}.transactions`}
    />
  );
};
