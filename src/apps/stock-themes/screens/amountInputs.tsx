import { useRouteParams } from '@/core/navigation';
import { formatDong } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STButton, STBuyingPowerButton, STText } from '@/libs/ui';
import { AmountForm } from '../components/AmountForm';
import { useBuying, useSelling } from '../logic/useValidateThematicOrderInput';

export const STThematicBuyInput = () => {
  const { t } = useTranslation();
  const { theme, limit, retry, error, change, goOn, isSubmitting, maintenanceAlert } = useBuying(
    useRouteParams('STThematicBuyInput').theme_id,
  );
  return (
    <AmountForm
      title={t('stock.thematic_buy_input.title')}
      name={theme?.name}
      means={<STBuyingPowerButton frsUserBP={limit} fromScreen="STThematicBuyInput" />}
      onRetry={retry}
      error={error}
      onChange={change}
    >
      <STButton
        title={t('stock.thematic_buy_input.continue')}
        accessibilityLabel="thematic-buy-input.continue"
        loading={isSubmitting}
        onPress={() => void goOn(false)}
      />
      {maintenanceAlert}
    </AmountForm>
  );
};

export const STThematicSellInput = () => {
  const { t } = useTranslation();
  const { theme, limit, retry, error, change, goOn, isSubmitting, maintenanceAlert } = useSelling(
    useRouteParams('STThematicSellInput').theme_id,
  );
  return (
    <AmountForm
      title={t('stock.thematic_sell_input.title')}
      name={theme?.name}
      means={
        <STText color={themeColors.text70}>
          {t('stock.thematic_sell_input.sellable_value', { amount: formatDong(limit) })}
        </STText>
      }
      onRetry={retry}
      error={error}
      onChange={change}
    >
      <STButton
        variation="secondary"
        title={t('stock.thematic_sell_input.sell_all')}
        accessibilityLabel="thematic-sell-input.sell-all"
        disabled={isSubmitting}
        onPress={() => void goOn(true)}
      />
      <STButton
        title={t('stock.thematic_sell_input.continue')}
        accessibilityLabel="thematic-sell-input.continue"
        loading={isSubmitting}
        onPress={() => void goOn(false)}
      />
      {maintenanceAlert}
    </AmountForm>
  );
};
