import { createElement } from 'react';
import { PortfolioMyStockMode, StockAccount } from '@/core/constants/stock';
import { useDisclosure } from '@/core/hooks';
import { navigate, useRouteScreen } from '@/core/navigation';
import type { OwnStock, TradingTime } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { Box, STText } from '@/libs/ui';
import { TradingHoursNotice } from '../../components/conversion/TradingHoursNotice';

interface STStockListProps {
  stocks: readonly OwnStock[];
  tradingTime?: TradingTime;
}

/** The shares that can move: one stock at a time, while the market trades. */
export const STStockList = ({ stocks, tradingTime = 'out-of-trading' }: STStockListProps) => {
  const { t } = useTranslation();
  const { isVisible, onShow, onHide } = useDisclosure();
  const row = useRouteScreen('STPortfolioMyStocListkItem');
  const onPress = (code: string) =>
    tradingTime === 'in-hour' ? navigate('STTransferStockConfirmScreen', { code }) : onShow();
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
      <TradingHoursNotice visible={isVisible} onClose={onHide} />
    </Box>
  );
};
