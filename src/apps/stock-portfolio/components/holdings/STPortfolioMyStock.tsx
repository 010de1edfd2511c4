import type { Icon } from 'phosphor-react-native';
import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { ChartPieSliceIcon } from 'phosphor-react-native/src/icons/ChartPieSlice';
import { MoneyIcon } from 'phosphor-react-native/src/icons/Money';
import { TrendUpIcon } from 'phosphor-react-native/src/icons/TrendUp';
import { useEffect, useState } from 'react';
import { PortfolioMyStockMode, StockAccount } from '@/core/constants/stock';
import { useDisclosure } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  STBottomMenuItem,
  STBottomSheet,
  STHeaderSection,
  STPriceExplain,
  STText,
  WPlaceholderRows,
} from '@/libs/ui';
import { STPortfolioEmptyMyStock } from './STPortfolioEmptyMyStock';
import { STPortfolioMyStocListkItem, type HeldStock } from './STPortfolioMyStocListkItem';

interface ModeLook {
  event: string;
  icon: Icon;
  label: TextKey;
  /** In the choice, where it has more room. */
  title?: TextKey;
}

const MODES: Record<PortfolioMyStockMode, ModeLook> = {
  ProfitAndLoss: {
    event: 'stock_view_tamv_and_pnl',
    icon: TrendUpIcon,
    label: 'stock.portfolio_proportion_tab.frs_my_stock_mode_profit_and_loss',
  },
  LastPriceAndAveragePrice: {
    event: 'stock_view_market_and_avg',
    icon: MoneyIcon,
    label: 'stock.portfolio_proportion_tab.frs_my_stock_mode_last_price_and_average_price',
    title: 'stock.portfolio_proportion_tab.frs_my_stock_mode_last_price_and_average_price_des',
  },
  Proportion: {
    event: 'stock_view_tamv_weight',
    icon: ChartPieSliceIcon,
    label: 'stock.portfolio_proportion_tab.frs_my_stock_mode_proportion',
  },
};
const CHOICE = Object.entries(MODES) as [PortfolioMyStockMode, ModeLook][];

interface STPortfolioMyStockProps {
  stocks?: readonly HeldStock[];
  type: StockAccount;
  /** Of the sub-account that holds them. */
  subAccountNo?: string;
  loading?: boolean;
  /** In place of the account's own. */
  title?: string;
  /** On a page that isn't the portfolio's; nobody has looked at that. */
  isPartOfPage?: boolean;
}

/** What an account holds, stock by stock; the customer chooses what is told of each. */
export const STPortfolioMyStock = ({
  stocks = [],
  type,
  subAccountNo,
  loading,
  title,
  isPartOfPage,
}: STPortfolioMyStockProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const [mode, setMode] = useState<PortfolioMyStockMode>(PortfolioMyStockMode.ProfitAndLoss);
  const { isVisible, onShow, onHide } = useDisclosure();
  const isUnsupported = useAppSelector(({ stock }) => stock.disabledStockFeatures.displayWarningNotSupport);
  useEffect(() => {
    if (!isPartOfPage) logEvent(MODES[mode].event);
  }, [logEvent, mode, isPartOfPage]);

  const isOwn = type === StockAccount.FRS;
  if (!loading && !stocks.length) {
    return isOwn && isUnsupported ? null : <STPortfolioEmptyMyStock hideBuyStockButton={isOwn} />;
  }
  const choose = (chosen: PortfolioMyStockMode) => {
    setMode(chosen);
    onHide();
  };
  return (
    <Box gap={16}>
      <STHeaderSection
        title={title ?? t('stock.portfolio_proportion_tab.frs_my_shared_title')}
        visibleRightComponent
        rightComponent={
          <Box flexDirection="row" alignItems="center" gap={4}>
            <STText semiBold color={themeColors.primary100}>
              {t(MODES[mode].label)}
            </STText>
            <CaretDownIcon size={14} weight="bold" color={themeColors.primary100} />
          </Box>
        }
        onPress={onShow}
      />
      {loading ? (
        <WPlaceholderRows count={5} />
      ) : (
        <Box>
          {stocks.map((stock) => (
            <STPortfolioMyStocListkItem
              key={stock.code}
              mode={mode}
              item={stock}
              type={type}
              subAccountNo={subAccountNo}
            />
          ))}
          {mode === PortfolioMyStockMode.LastPriceAndAveragePrice && <STPriceExplain />}
        </Box>
      )}
      <STBottomSheet
        visible={isVisible}
        title={t('stock.portfolio_proportion_tab.frs_my_stock_selection_mode_title')}
        onClose={onHide}
      >
        {CHOICE.map(([one, { icon: ModeIcon, label, title = label }]) => (
          <STBottomMenuItem
            key={one}
            icon={<ModeIcon size={20} color={themeColors.primary100} />}
            title={t(title)}
            onPress={() => choose(one)}
          />
        ))}
      </STBottomSheet>
    </Box>
  );
};
