import {
  getDCUserFundPortfolio,
  getMFFund,
  inUnits,
  proceedsOf,
  unitsTaken,
  useGetBankInfoDc,
} from '@/core/funds';
import { useFocusedRead } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { accountText } from '@/core/session';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { deductedDong, formatDayInVietnam, inDong } from '@/core/utils';
import {
  Box,
  GroupTitle,
  MFPaymentMethodItem,
  MFPopupMessage,
  MFSellFooter,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  UnreadFund,
  WFacts,
} from '@/libs/ui';
import { getBankTransferFee, getDCFeeForPlacingOrder } from '../../api/orders';
import { SmartOTP } from '../../components/SmartOTP';
import { UnclearOrder } from '../../components/UnclearOrder';
import { MFDCConfirmSellModal } from './MFDCConfirmSellModal';
import { useDCPlaceFlexibleRedemptionOrder } from './useDCPlaceFlexibleRedemptionOrder';

const ID = 'mf_dc_sell_confirm_screen';

/** The fund, and what the sale brings at today's price as far as it is known. */
const readSale = async (id: string, units: number) => {
  const [fund, fee, holding] = await Promise.all([
    getMFFund(id),
    getDCFeeForPlacingOrder(id, units),
    getDCUserFundPortfolio(id),
  ]);
  if (!fund) return undefined;
  const taken = unitsTaken(holding?.available_quantity ?? 0, units);
  if (!fund.nav || fee === undefined) return { fund };
  const sale = proceedsOf(taken * fund.nav, fee);
  const transferFee = await getBankTransferFee(sale.value, sale.fee);
  if (transferFee === undefined) return { fund };
  return { fund, estimate: { ...sale, transferFee, received: sale.received - transferFee } };
};

/** The sale at a glance, and where its money goes. */
export const MFDCSellConfirmScreen = () => {
  const { t } = useTranslation();
  const { accountId, amount } = useRouteParams('MFDCSellConfirmScreen');
  const { data, state, retry } = useFocusedRead(() => readSale(accountId, amount));
  const { fund, estimate } = data ?? {};
  const code = fund?.code ?? '';
  const bank = useGetBankInfoDc();
  const sale = useDCPlaceFlexibleRedemptionOrder(code);
  const title = t('mf_dc_order.sell_confirm_title');
  if (sale.isUnclear) return <UnclearOrder title={title} seeOrders={sale.seeOrders} testIDScreen={ID} />;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <UnreadFund state={state} onRetry={retry} testIDScreen={ID} />
        <WFacts
          facts={[
            [t('common.product'), fund?.code],
            [t('mf_dc_order.units'), inUnits(amount)],
            [t('mf_dc_order.estimated_value'), inDong(estimate?.value)],
            [t('mf_dc_order.estimated_fee'), deductedDong(estimate?.fee)],
            [t('mf_dc_order.estimated_tax'), deductedDong(estimate?.tax)],
            [t('mf_dc_order.transfer_fee'), deductedDong(estimate?.transferFee)],
            [t('mf_buy_confirm.smart_otp'), <SmartOTP key="code" />],
            [
              t('mf_sell_order_detail.estimated_receive_cash_date'),
              formatDayInVietnam(fund?.cash_date) || '--',
            ],
          ]}
        />
        <GroupTitle marginTop={24} marginBottom={12}>
          {t('common.withdraw_source')}
        </GroupTitle>
        <MFPaymentMethodItem
          title={t('mf_sell_confirm.source_bank_title')}
          subtitle={accountText(bank) || '--'}
        />
        <Text marginTop={16} size={12} lineHeight={18} color={themeColors.text60}>
          {t('mf_dc_order.sell_note')}
        </Text>
      </ScrollView>
      <MFSellFooter
        receivedLabel={t('mf_dc_order.estimated_received')}
        received={estimate?.received}
        label={t('mf_dc_order.sell')}
        testIDScreen={ID}
        loading={sale.isPlacing}
        disabled={!fund}
        onPress={sale.ask}
      />
      <MFDCConfirmSellModal
        isVisible={sale.question === 'sure'}
        content={t('mf_sell_confirm.confirm_modal_content', { units: inUnits(amount), code })}
        toggleConfirmModal={sale.dismiss}
        handleConfirmPress={sale.confirm}
      />
      <MFPopupMessage
        visible={sale.question === 'over limit'}
        title={t('mf_dc_order.over_limit_title')}
        description={t('mf_dc_order.over_limit_content')}
        buttonLabel={t('mf_dc_order.raise_limit')}
        onPressButton={sale.upgrade}
        onClose={sale.dismiss}
      />
    </Box>
  );
};
