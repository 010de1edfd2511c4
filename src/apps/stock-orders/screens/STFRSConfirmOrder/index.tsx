import { formatDong } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { STConfirmOrderTemplate, STInfoItem, STInfoTable, STWarningBox } from '@/libs/ui';
import { STATOATCBuyWarning } from '../../components/STATOATCBuyWarning';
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
  return {
    screenTitle,
    titleValue,
    ...useContentTable(content),
    ...useWarningDescription(tradingTime, side),
  };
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
        <STInfoItem label={t('stock.frs_confirm.temporary_fee', { rate })} value={formatDong(commission)} />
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
  const confirmation = useConfirmation();
  const words = useWords(confirmation);
  const { order, isLoading, isSending, isMarketStatusKnown, confirm } = confirmation;
  // Until the market's phase is known, nobody can say when the order is matched.
  const note = !isLoading && isMarketStatusKnown && words.warningDescription;
  return (
    <>
      <STConfirmOrderTemplate
        logo={order.logo}
        title={words.screenTitle}
        value={words.titleValue}
        confirmLabel="stock.frs_confirm.confirm_label"
        isLoading={isLoading}
        isSending={isSending}
        onConfirm={confirm}
      >
        <Rows confirmation={confirmation} words={words} />
        {note ? <STWarningBox content={note} /> : null}
      </STConfirmOrderTemplate>
      <STATOATCBuyWarning {...confirmation.warning} />
    </>
  );
};
