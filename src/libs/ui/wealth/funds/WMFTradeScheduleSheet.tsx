import { useImperativeHandle, useRef, type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { BottomSheet, type BottomSheetRef } from '../../molecules/BottomSheet';
import { RichText } from '../../molecules/RichText';
import { WButton } from '../controls/WButton';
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
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  useImperativeHandle<BottomSheetRef | null, BottomSheetRef | null>(ref, () => sheet.current, []);
  return (
    <BottomSheet ref={sheet}>
      <Box
        testID={`${testIDScreen}.trade_schedule_sheet_container.safe_area_view`}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingBottom={bottom + 16}
      >
        <Text
          bold
          size={18}
          lineHeight={26}
          textAlign="center"
          marginBottom={12}
          testID={`${testIDScreen}.trade_schedule_sheet_title.text`}
        >
          {t('common.trade_schedule')}
        </Text>
        <WMFTradeSchedule trade_schedule={trade_schedule} testIDScreen={testIDScreen} />
        {note ? (
          <Box marginTop={16} padding={12} borderRadius={12} backgroundColor={themeColors.warning10}>
            <RichText text={note} testID={`${testIDScreen}.trade_schedule_sheet_note.text`} />
          </Box>
        ) : null}
        <WButton
          marginTop={24}
          minHeight={46}
          label={t('mf_buy_confirm.understood')}
          accessibilityLabel="mf_trade_schedule_sheet_understood"
          onPress={() => sheet.current?.close()}
        />
      </Box>
    </BottomSheet>
  );
};
