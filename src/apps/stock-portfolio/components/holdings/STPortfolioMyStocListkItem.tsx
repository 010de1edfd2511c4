import { memo } from 'react';
import { DECIMAL_NUMBER, PortfolioMyStockMode, StockAccount } from '@/core/constants/stock';
import { HIDDEN_SHORT, useHideBalance } from '@/core/hooks';
import { push } from '@/core/navigation';
import { store } from '@/core/state';
import { setOpenedShare } from '@/core/state/slices/stock';
import {
  formatAmount,
  formatStockPrice,
  formatStockQuantity,
  type OwnStock,
  type PartnerStock,
  withShareUnit,
} from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, SCREEN_WIDTH, STListTile, STText } from '@/libs/ui';
import { asDong } from '../../logic/figures';
import { ShareRing } from './ShareRing';

/** The unit stays with its number, unless a narrow screen would have to break the number for it. */
const BEFORE_UNIT = SCREEN_WIDTH < 380 ? ' ' : '\u00a0';

export type HeldStock = OwnStock | PartnerStock;

interface STPortfolioMyStocListkItemProps {
  mode: PortfolioMyStockMode;
  item: HeldStock;
  type: StockAccount;
  /** Of the sub-account that holds it. */
  subAccountNo?: string;
  /** Takes the place of the way to the stock's page. */
  onPress?: (code: string, subAccountNo?: string) => void;
}

const openStock = (code: string, subAccountNo?: string) => {
  store.dispatch(setOpenedShare(subAccountNo ? { code, subAccountNo } : undefined));
  push('STStockDetailScreen', { code, fromScreen: 'STPortfolioMyStock' });
};

const Price = ({ label, price }: { label: string; price?: number | null }) => (
  <STText size={12} lineHeight={18}>
    {`${label}  `}
    <STText bold size={12} lineHeight={18}>
      {formatStockPrice(price)}
    </STText>
  </STText>
);

const Prices = ({ item }: { item: HeldStock }) => {
  const { t } = useTranslation();
  return (
    <Box alignItems="flex-end">
      <Price
        label={t('stock.portfolio_proportion_tab.frs_my_stock_market_price')}
        price={item.price_data?.latest_price}
      />
      <Price
        label={t('stock.portfolio_proportion_tab.frs_my_stock_capital_price')}
        price={item.average_price}
      />
    </Box>
  );
};

const inOwnShares = (quantity?: number | null) => formatStockQuantity(quantity, true, DECIMAL_NUMBER);

/** The tile's arrow and colour tell a gain from a loss. */
const growthOf = ({ average_price, price_data }: HeldStock, isHidden: boolean) => {
  const { growth_amount: amount, growth_rate: rate } = price_data?.total_growth ?? {};
  const dong = formatNumber(Math.abs(amount ?? 0), { showCurrency: true });
  const percent = `${Math.abs(rate ?? 0).toFixed(1)}%`;
  return {
    rightTitle: isHidden ? HIDDEN_SHORT : asDong(price_data?.total_current_value),
    // What cost nothing has no rate.
    rightSubtitle: average_price === 0 ? (isHidden ? '' : dong) : isHidden ? percent : `${dong} (${percent})`,
    isNegative: (rate ?? 0) < 0,
  };
};

const aside = (mode: PortfolioMyStockMode, item: HeldStock, isHidden: boolean) => {
  if (mode === PortfolioMyStockMode.Proportion)
    return { rightComponent: <ShareRing percentage={item.proportion?.percentage ?? 0} /> };
  if (mode === PortfolioMyStockMode.LastPriceAndAveragePrice)
    return { rightComponent: <Prices item={item} /> };
  return growthOf(item, isHidden);
};

/** One stock that the customer holds, seen in one of three ways. */
export const STPortfolioMyStocListkItem = memo((props: STPortfolioMyStocListkItemProps) => {
  const { mode, item, type, subAccountNo, onPress = openStock } = props;
  const inShares = type === StockAccount.FRS ? inOwnShares : formatAmount;
  const code = item.code ?? '';
  const { isHidden } = useHideBalance();
  // The unit follows the language.
  useTranslation();
  return (
    <STListTile
      accessibilityLabel={`my-stock-${code}`}
      logo={item.logo}
      leftTitle={code}
      leftSubtitle={
        <STText size={12} lineHeight={16}>
          {inShares(item.sellable_quantity)}
          <STText size={12} lineHeight={16} color={themeColors.text40}>
            {` | ${withShareUnit(inShares(item.quantity)).replace(' ', BEFORE_UNIT)}`}
          </STText>
        </STText>
      }
      {...aside(mode, item, isHidden)}
      onPress={() => onPress(code, subAccountNo)}
    />
  );
});
