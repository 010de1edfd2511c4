import { formatAmount, shareUnitOf, withShareUnit } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { STInputNumberWithKeyboard } from '@/libs/ui';
import { OrderEntryFrame } from '../../components/OrderEntryFrame';
import { SellableQtyCard } from '../../components/SellableQtyCard';
import { useSellInput } from './useSellInput';

/** How many shares of a stock to sell from the own account. */
export const STFRSSellInput = () => {
  const { t } = useTranslation();
  const input = useSellInput();
  return (
    <OrderEntryFrame
      title={t('stock.frs_sell.sell_stock_label')}
      code={input.code}
      price={input.latestPrice}
      priceLabel={(values) => t('stock.frs_sell.market_price_label', values)}
      means={<SellableQtyCard sellableQty={input.sellable} />}
      onRetry={input.retry}
      valueLabel={t('stock.frs_sell.temporary_match_value')}
      value={input.value}
      submitLabel={t('stock.frs_sell.continue_label')}
      isSubmitting={input.isSubmitting}
      onSubmit={input.goOn}
      maintenanceAlert={input.maintenanceAlert}
    >
      <STInputNumberWithKeyboard
        onlyInteger
        unit={shareUnitOf}
        minValue={0}
        maxValue={Math.min(input.sellable ?? 0, 99)}
        suggestionData={input.suggestions}
        formatSuggestionData={(shares) => withShareUnit(formatAmount(shares))}
        error={input.error}
        onChangeText={input.change}
      />
    </OrderEntryFrame>
  );
};
