import { memo } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { BoxProps } from '@/libs/ui';
import type { HistoryRow } from '../api/history';
import { getAmountType, profitMonth } from '../logic/movements';
import { FSTransactionListItem } from './FSTransactionListItem';

export interface FSTransactionHistoryItemProps extends Omit<BoxProps, 'children'> {
  row: HistoryRow;
  accessibilityLabel?: string;
  testIDScreen?: string;
}

const statusColour = (status: string) => {
  if (status === 'failed') return themeColors.destructiveText;
  return status === 'success' ? themeColors.positive100 : themeColors.warning100;
};

/** A movement as the history shows it: what it was, and how it ended. */
export const FSTransactionHistoryItem = memo((props: FSTransactionHistoryItemProps) => {
  const { row, accessibilityLabel = '', ...card } = props;
  const { tx } = useTranslation();
  const description = row.description ?? '';
  const status = (row.status ?? '').toLowerCase();
  return (
    <FSTransactionListItem
      {...card}
      title={tx(`transaction_description.${description}`, { month: profitMonth(row.created_at) })}
      movement={row}
      amountType={getAmountType(description)}
      bottomRight={tx(`fs_transaction_detail.${status}`)}
      bottomRightColor={statusColour(status)}
      accessibilityLabel={`${description}_${accessibilityLabel}`}
    />
  );
});
