import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STNumberInput, STText, MessageText } from '@/libs/ui';
import { Recommendation } from '../components/alerts/Recommendation';
import { STCreatePriceAlertLayout } from '../components/alerts/STCreatePriceAlertLayout';
import { STPriceAlertFrequency } from '../components/alerts/STPriceAlertFrequency';
import { STPriceAlertSelectRangeTime } from '../components/alerts/STPriceAlertSelectRangeTime';
import { ALERT_KINDS, type AlertKind } from '../logic/alertKinds';
import { useNewAlert } from '../logic/useNewAlert';

/** One value, for a change its period, and how often the customer wants to hear of it. */
const CreatePriceAlert = ({ kind }: { kind: AlertKind }) => {
  const { t } = useTranslation();
  const alert = useNewAlert(kind);
  const { message } = alert;
  const { type } = ALERT_KINDS[kind];
  const texts = `stock.stock_price_alert.create_alert_${kind}` as const;
  // The placeholder, which names it, goes with the first digit.
  const priceUnit = alert.isEmpty ? undefined : t('common.price_unit');
  return (
    <STCreatePriceAlertLayout
      disabledCreate={alert.isDisabled}
      isCreating={alert.isCreating}
      onCreateAlert={() => void alert.create()}
    >
      <STText bold size={20} lineHeight={28} marginBottom={8}>
        {t(`${texts}.description`, { code: alert.code })}
      </STText>
      <STNumberInput
        autoFocus
        accessibilityLabel="alert-value"
        placeholder={t(`${texts}.input_placeholder`)}
        initialValue={alert.initialText}
        digit={type === 'PRICE' ? 2 : 1}
        unit={type === 'PRICE' ? priceUnit : '%'}
        errorMessage={type === 'PERCHANGE' ? undefined : message?.text}
        errorType={message?.type}
        onChangeNumber={alert.change}
        handleBlur={alert.finishTyping}
      />
      <Recommendation kind={kind} alert={alert} />
      {type === 'PERCHANGE' && (
        <Box marginBottom={8} gap={8}>
          <STPriceAlertSelectRangeTime period={alert.period} onSelectRangeTime={alert.choosePeriod} />
          {message && (
            <MessageText
              size={12}
              lineHeight={16}
              color={message.type === 'error' ? themeColors.destructiveText : themeColors.warning100}
            >
              {message.text}
            </MessageText>
          )}
        </Box>
      )}
      <STPriceAlertFrequency setAlertFrequencyValue={alert.chooseFrequency} />
    </STCreatePriceAlertLayout>
  );
};

export const STCreatePriceAlertRiseAbove = () => <CreatePriceAlert kind="rise_above" />;
export const STCreatePriceAlertDropBelow = () => <CreatePriceAlert kind="drop_below" />;
export const STCreatePriceAlertMoveAbove = () => <CreatePriceAlert kind="move_above" />;
export const STCreatePriceAlertMoveBelow = () => <CreatePriceAlert kind="move_below" />;
export const STCreatePriceAlertProfitAt = () => <CreatePriceAlert kind="profit_at" />;
export const STCreatePriceAlertLossAt = () => <CreatePriceAlert kind="loss_at" />;
