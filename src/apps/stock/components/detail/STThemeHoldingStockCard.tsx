import { STAngleRightIcon } from '@/assets/icons/STAngleRightIcon';
import { formatStockQuantity } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, RemoteDrawing, STText, TouchArea, useExplanation, type BoxProps } from '@/libs/ui';
import type { StockBasket } from '../../api/baskets';
import { Holding } from './Holding';

export interface STThemeHoldingStockCardProps {
  data: StockBasket;
  /** Takes the theme's id. */
  onPressThemeTransactionHistory: (themeId: string) => void;
  onLayout?: BoxProps['onLayout'];
}

const LABEL = 'stock.stock_detail.holding_section.quantity_label';
const shares = (quantity?: number | null) => formatStockQuantity(quantity, true, 2);

/** What one of the customer's baskets holds of a stock. */
export const STThemeHoldingStockCard = ({
  data,
  onPressThemeTransactionHistory,
  onLayout,
}: STThemeHoldingStockCardProps) => {
  const { t } = useTranslation();
  const { explain, explanation } = useExplanation();
  const theme = data.theme && 'id' in data.theme ? data.theme : undefined;
  const held = data.basket_portfolio_items?.[0];
  return (
    <Box padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary} onLayout={onLayout}>
      {theme && (
        <Box flexDirection="row" alignItems="center" gap={12} marginBottom={8}>
          {theme.logo_url ? <RemoteDrawing url={theme.logo_url} size={40} /> : null}
          <STText bold flex={1}>
            {theme.name}
          </STText>
        </Box>
      )}
      <Holding
        quantityLabel={t(LABEL)}
        sellable={shares(held?.sellable_quantity)}
        total={shares(held?.quantity)}
        value={held?.performance?.total_current_value}
        averagePrice={held?.average_price}
        growth={held?.performance?.growth_amount}
        growthRate={held?.performance?.growth_rate}
        onExplain={() => explain(LABEL, 'stock.stock_detail.holding_section.frs_sellable_description')}
      />
      {theme ? (
        <TouchArea
          accessibilityLabel="view-transaction-history"
          flexDirection="row"
          alignItems="center"
          justifyContent="center"
          gap={4}
          marginTop={8}
          onPress={() => onPressThemeTransactionHistory(theme.id ?? '')}
        >
          <STText semiBold color={themeColors.primary100}>
            {t('stock.stock_detail.holding_section.show_theme_detail')}
          </STText>
          <STAngleRightIcon width={12} height={12} color={themeColors.primary100} />
        </TouchArea>
      ) : null}
      {explanation}
    </Box>
  );
};
