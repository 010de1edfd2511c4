import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { useRef } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { dayjs, serverNow } from '@/core/utils';
import {
  Text,
  TouchArea,
  WInfoBoxItem,
  WMFTradeScheduleSheet,
  type BottomSheetRef,
  type TradeSchedule,
} from '@/libs/ui';

interface ProcessingTimeProps {
  /** When an order that is placed now has its result. */
  confirmedAt?: string | null;
  schedule?: TradeSchedule | null;
  testIDScreen: string;
}

/** How long an order will take. A press explains the steps. */
export const ProcessingTime = ({ confirmedAt, schedule, testIDScreen }: ProcessingTimeProps) => {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const days = confirmedAt ? dayjs.utc(confirmedAt).diff(serverNow(), 'day') : undefined;
  const text =
    days === undefined
      ? '--'
      : days > 0
        ? t('mf_buy_confirm.estimated_processing_time_value', { days, count: days })
        : t('mf_buy_confirm.estimated_processing_time_value_zero');
  return (
    <>
      <WInfoBoxItem
        leftComponent={{ top: { text: t('mf_buy_confirm.estimated_processing_time') } }}
        rightComponent={{
          children: (
            <TouchArea
              label={t('common.trade_schedule')}
              testID={`${testIDScreen}.trade_schedule.touch_area`}
              flexDirection="row"
              alignItems="center"
              gap={4}
              disabled={!schedule}
              onPress={() => sheet.current?.present()}
            >
              <Text bold>{text}</Text>
              {schedule ? <CaretRightIcon size={14} color={themeColors.text60} /> : null}
            </TouchArea>
          ),
        }}
      />
      <WMFTradeScheduleSheet ref={sheet} trade_schedule={schedule} testIDScreen={testIDScreen} />
    </>
  );
};
