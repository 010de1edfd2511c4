import type { Ref } from 'react';
import { useTranslation } from '@/core/texts';
import type { BottomSheetRef } from '../../molecules/BottomSheet';
import { FundSheet } from './FundSheet';
import { WMFFeeTable, type WMFFeeTableProps } from './WMFFeeTable';

export interface WMFFeeTableSheetProps extends Pick<
  WMFFeeTableProps,
  'buy_fee_rate' | 'sell_fee_rate' | 'testIDScreen'
> {
  ref?: Ref<BottomSheetRef | null>;
}

/** What buying and selling a fund costs. */
export const WMFFeeTableSheet = ({ ref, testIDScreen = '', ...fees }: WMFFeeTableSheetProps) => {
  const { t } = useTranslation();
  return (
    <FundSheet
      ref={ref}
      title={t('mf_fee_table_sheet.title')}
      understood={t('mf_fee_table_sheet.understood')}
      name="fee_table_sheet"
      accessibilityLabel="mf_fee_sheet_understood"
      testIDScreen={testIDScreen}
    >
      <WMFFeeTable {...fees} testIDScreen={testIDScreen} />
    </FundSheet>
  );
};
