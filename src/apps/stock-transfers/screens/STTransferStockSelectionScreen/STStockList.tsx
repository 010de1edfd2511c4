import { createElement } from 'react';
import { PortfolioMyStockMode, StockAccount } from '@/core/constants/stock';
import { navigate, useRouteScreen } from '@/core/navigation';
import type { OwnStock } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { Box, STText } from '@/libs/ui';
import { useWhileTrading } from '../../components/conversion/useWhileTrading';

/** The shares that can move: one stock at a time, while the market trades. */
export const STStockList = ({ stocks }: { stocks: readonly OwnStock[] }) => {
  const { t } = useTranslation();
  const { start, notice } = useWhileTrading();
  const row = useRouteScreen('STPortfolioMyStocListkItem');
  const onPress = (code: string) => start(() => navigate('STTransferStockConfirmScreen', { code }));
  return (
    <Box>
      <STText bold size={16} lineHeight={24} marginBottom={8}>
        {t('stock.transfer_stock_selection.choose_stock')}
      </STText>
      {stocks.map((item) =>
        createElement(row, {
          key: item.code,
          item,
          mode: PortfolioMyStockMode.ProfitAndLoss,
          type: StockAccount.FRS,
          onPress,
        }),
      )}
      {!stocks.length && <STText marginTop={8}>{t('stock.transfer_stock_selection.no_stocks')}</STText>}
      {notice}
    </Box>
  );
};
