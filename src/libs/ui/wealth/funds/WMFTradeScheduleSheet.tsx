import type { Ref } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import type { BottomSheetRef } from '../../molecules/BottomSheet';
import { RichText } from '../../molecules/RichText';
import { FundSheet } from './FundSheet';
import { WMFTradeSchedule, type TradeSchedule } from './WMFTradeSchedule';

export interface WMFTradeScheduleSheetProps {
  trade_schedule?: TradeSchedule | null;
  /** A text's key; may mark bold stretches. */
  note?: string;
  testIDScreen?: string;
  ref?: Ref<BottomSheetRef | null>;
}

export const WMFTradeScheduleSheet = (props: WMFTradeScheduleSheetProps) => {
  const { trade_schedule, note, testIDScreen = '', ref } = props;
  const { t } = useTranslation();
  return (
    <FundSheet
      ref={ref}
      title={t('common.trade_schedule')}
      understood={t('mf_buy_confirm.understood')}
      name="trade_schedule_sheet"
      accessibilityLabel="mf_trade_schedule_sheet_understood"
      testIDScreen={testIDScreen}
    >
      <WMFTradeSchedule trade_schedule={trade_schedule} testIDScreen={testIDScreen} />
      {note ? (
        <Box marginTop={16} padding={12} borderRadius={12} backgroundColor={themeColors.warning10}>
          <RichText text={note} testID={`${testIDScreen}.trade_schedule_sheet_note.text`} />
        </Box>
      ) : null}
    </FundSheet>
  );
};
