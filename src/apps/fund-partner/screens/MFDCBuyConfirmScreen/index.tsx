import { useRef } from 'react';
import { getMFFund } from '@/core/funds';
import { useFocusedRead } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatDayInVietnam, inDong } from '@/core/utils';
import {
  Box,
  GroupTitle,
  MFPaymentMethodItem,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  UnreadFund,
  WFacts,
  WLink,
  WMFTradeScheduleSheet,
  WSubmitButton,
  WTotalLine,
  type BottomSheetRef,
} from '@/libs/ui';
import { SmartOTP } from '../../components/SmartOTP';
import { UnclearOrder } from '../../components/UnclearOrder';
import { useDCPlaceFlexibleSubcriptionOrder } from './useDCPlaceFlexibleSubcriptionOrder';

const ID = 'mf_dc_buy_confirm_screen';
const TIME = { format: 'HH:mm' };

/** The order for a fund at the partner, with the code that confirms it. */
export const MFDCBuyConfirmScreen = () => {
  const { t } = useTranslation();
  const { id } = useRouteParams('MFDCBuyConfirmScreen');
  const { data: fund, state, retry } = useFocusedRead(() => getMFFund(id));
  const { amount, place, isPlacing, isUnclear, seeOrders } = useDCPlaceFlexibleSubcriptionOrder(
    fund?.code ?? '',
  );
  const schedule = useRef<BottomSheetRef>(null);
  const title = t('mf_dc_order.confirm_title');
  if (isUnclear) return <UnclearOrder title={title} seeOrders={seeOrders} testIDScreen={ID} />;

  const steps = [
    {
      title: t('mf_buy_confirm.cut_off_order_time'),
      text: t('mf_buy_confirm.cut_off_order_time_content', {
        cutOffTime: formatDate(fund?.cut_off_time, TIME),
        cutOffDate: formatDate(fund?.cut_off_time),
      }),
    },
    {
      title: t('mf_buy_confirm.trading_date'),
      text: t('mf_buy_confirm.trading_date_content', { tradingDate: formatDayInVietnam(fund?.trading_date) }),
    },
    {
      title: t('mf_buy_confirm.receive_mf_to_account_date'),
      text: t('mf_buy_confirm.receive_mf_to_account_date_content', {
        mfDate: formatDayInVietnam(fund?.ccq_date),
      }),
    },
  ];
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <UnreadFund state={state} onRetry={retry} testIDScreen={ID} />
        <WFacts
          facts={[
            [t('common.product'), fund?.code],
            [t('mf_dc_order.amount'), inDong(amount)],
            [t('mf_buy_confirm.smart_otp'), <SmartOTP key="code" />],
            [
              t('mf_buy_confirm.get_date'),
              fund?.ccq_date ? (
                <WLink
                  key="date"
                  label={formatDayInVietnam(fund.ccq_date)}
                  testID={`${ID}.schedule.touch_area`}
                  onPress={() => schedule.current?.present()}
                />
              ) : undefined,
            ],
          ]}
        />
        <GroupTitle marginTop={24} marginBottom={12}>
          {t('mf_buy_confirm.method_title')}
        </GroupTitle>
        <MFPaymentMethodItem
          title={t('mf_dc_order.bank_transfer')}
          subtitle={t('mf_dc_order.bank_transfer_subtitle')}
        />
      </ScrollView>
      <WSubmitButton
        separateLine
        header={
          <WTotalLine
            label={t('mf_dc_order.payment_amount')}
            amount={inDong(amount)}
            testID={`${ID}.amount.text`}
          />
        }
        label={t('mf_dc_order.place')}
        accessibilityLabel="place_order"
        testIDScreen={ID}
        loading={isPlacing}
        disabled={!fund}
        onPress={place}
      />
      <WMFTradeScheduleSheet ref={schedule} trade_schedule={{ data: steps }} testIDScreen={ID} />
    </Box>
  );
};
