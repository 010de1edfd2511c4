import { goBack } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  ScrollView,
  STButton,
  STHeader,
  STInfoItem,
  STInfoTable,
  STSafeAreaView,
  STStockLogo,
  STText,
  STWarningBox,
} from '@/libs/ui';
import { STATOATCBuyWarning } from '../../components/STATOATCBuyWarning';
import { wholeDong } from '../../logic/amounts';
import { frsConfirmOrderLogic } from '../../logic/confirmation';
import { useConfirmation } from './useConfirmation';

type Confirmation = ReturnType<typeof useConfirmation>;

const useWords = ({ order, marketStatus, tradingTime }: Confirmation) => {
  const { orderType: side, type, value, estimate, price, usingRewardBalance: reward } = order;
  const isAuction = tradingTime === 'ato-hour' || tradingTime === 'atc-hour';
  const isGtc = tradingTime === 'gtc-hour';
  const { useScreenTitle, useTitleValue, useContentTable, useWarningDescription } = frsConfirmOrderLogic;
  const { screenTitle } = useScreenTitle(side, type, isAuction);
  const { quantity, amount, titleValue } = useTitleValue(value, estimate, side, type, isAuction);
  const content = { amount, reward, isGtc, isAuction, side, type, quantity, marketStatus, price };
  return { screenTitle, titleValue, ...useContentTable(content), ...useWarningDescription(tradingTime) };
};

const Rows = ({
  confirmation,
  words,
}: {
  confirmation: Confirmation;
  words: ReturnType<typeof useWords>;
}) => {
  const { t } = useTranslation();
  const { order, commission, feeRate } = confirmation;
  const rate = feeRate === undefined ? '--' : Number((feeRate * 100).toFixed(4));
  return (
    <STInfoTable>
      <STInfoItem label={t('stock.frs_confirm.stock_code')} value={order.code} />
      {commission !== 0 && (
        <STInfoItem label={t('stock.frs_confirm.temporary_fee', { rate })} value={wholeDong(commission)} />
      )}
      <STInfoItem label={t('stock.frs_confirm.amount_label')} value={words.volumnValue} />
      <STInfoItem label={words.priceLabel} value={words.marketValue} />
      {order.usingRewardBalance > 0 && (
        <>
          <STInfoItem label={t('stock.frs_confirm.minus_from_bonus')} value={words.minusFromReward} />
          <STInfoItem label={t('stock.frs_confirm.minus_from_buying_power')} value={words.minusFromBPStr} />
        </>
      )}
    </STInfoTable>
  );
};

/** The order as it will be placed, before the PIN. */
export const STFRSConfirmOrder = () => {
  const { t } = useTranslation();
  const confirmation = useConfirmation();
  const words = useWords(confirmation);
  const { order, isLoading, isSending, confirm } = confirmation;
  return (
    <STSafeAreaView>
      <STHeader roundBackIcon onBackPress={goBack} paddingHorizontal={24} />
      <ScrollView contentContainerStyle={{ padding: 24, gap: 24 }}>
        <Center>
          <STStockLogo logo={order.logo} size={64} />
          <STText marginTop={16} color={themeColors.text70}>
            {words.screenTitle}
          </STText>
          <STText bold size={32} lineHeight={44} color={themeColors.primary100}>
            {words.titleValue}
          </STText>
        </Center>
        <Rows confirmation={confirmation} words={words} />
        {!isLoading && words.warningDescription ? <STWarningBox content={words.warningDescription} /> : null}
      </ScrollView>
      <Box paddingHorizontal={24} paddingVertical={12}>
        <STButton
          title={t('stock.frs_confirm.confirm_label')}
          accessibilityLabel="confirm-order"
          loading={isSending || isLoading}
          disabled={isLoading}
          onPress={confirm}
        />
      </Box>
      <STATOATCBuyWarning {...confirmation.warning} />
    </STSafeAreaView>
  );
};
