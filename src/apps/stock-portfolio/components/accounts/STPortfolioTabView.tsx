import type { Icon } from 'phosphor-react-native';
import { ChartPieSliceIcon } from 'phosphor-react-native/src/icons/ChartPieSlice';
import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { MoneyIcon } from 'phosphor-react-native/src/icons/Money';
import { TrendDownIcon } from 'phosphor-react-native/src/icons/TrendDown';
import { TrendUpIcon } from 'phosphor-react-native/src/icons/TrendUp';
import { FRSPortfolioTabIndex, RodizoPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { HIDDEN_SHORT, useHideBalance } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { setSubAccountNoToBuyStock } from '@/core/state/slices/stock';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, type ReadState } from '@/core/utils';
import { Box, Center, RichText, STText, TouchArea, WListState, WPlaceholder } from '@/libs/ui';
import { useDong } from '../../logic/useDong';
import { RewardLine } from '../assets/RewardLine';
import { STPortfolioMyStock } from '../holdings/STPortfolioMyStock';
import type { HeldStock } from '../holdings/STPortfolioMyStocListkItem';

type Figure = number | null | undefined;

export interface STPortfolioTabViewProps {
  type: StockAccount;
  /** A sub-account's number. */
  tabId?: string;
  loading?: boolean;
  /** In dong; missing while not known. */
  total: Figure;
  cashValue: Figure;
  pendingValue: Figure;
  stockValue: Figure;
  growValue: Figure;
  stocks: readonly HeldStock[];
  stocksState: ReadState;
  /** Reads the stocks again. */
  onRetry: () => void;
}

/** Opens an account's page. */
export const watchDetail = ({ type, tabId }: Pick<STPortfolioTabViewProps, 'type' | 'tabId'>) => {
  if (type === StockAccount.FRS)
    return navigate('STPortfolioDetailScreen', { accountType: type, tabIndex: FRSPortfolioTabIndex.assets });
  // The next orders go there. The page itself chooses nothing: deposits lead there, too, and the account may lend.
  store.dispatch(setSubAccountNoToBuyStock(tabId));
  return navigate('STPortfolioDetailScreen', {
    accountType: StockAccount.RODIZO,
    tabIndex: RodizoPortfolioTabIndex.assets,
    accountId: tabId,
  });
};

interface FigureBoxProps {
  label: TextKey;
  value: string;
  icon: Icon;
  color: string;
  ground: string;
  valueColor?: string;
}

const FigureBox = ({ label, value, icon: FigureIcon, color, ground, valueColor }: FigureBoxProps) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" gap={8} width="48%">
      <Center width={32} height={32} borderRadius={16} backgroundColor={ground}>
        <FigureIcon size={16} weight="fill" color={color} />
      </Center>
      <Box flex={1}>
        <STText size={12} lineHeight={16} color={themeColors.text60}>
          {t(label)}
        </STText>
        <STText bold size={12} lineHeight={18} numberOfLines={1} adjustsFontSizeToFit color={valueColor}>
          {value}
        </STText>
      </Box>
    </Box>
  );
};

const Summary = (props: STPortfolioTabViewProps) => {
  const { type, tabId, total, cashValue, pendingValue, stockValue, growValue } = props;
  const { t } = useTranslation();
  const { isHidden } = useHideBalance();
  const show = useDong(HIDDEN_SHORT);
  const isLoss = (growValue ?? 0) < 0;
  const growth = isLoss ? themeColors.destructiveText : themeColors.positive100;
  const signed =
    growValue && !isHidden ? formatNumber(growValue, { showCurrency: true, showSign: 'always' }) : null;
  return (
    <Box gap={12} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
      <Box
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="space-between"
        columnGap={12}
        paddingBottom={12}
        borderBottomWidth={1}
        borderBottomColor={themeColors.primary10}
      >
        <RichText
          text="stock.portfolio_tab_view.asset"
          values={{ asset: show(total) }}
          size={16}
          lineHeight={24}
        />
        <TouchArea accessibilityLabel="watch-detail" onPress={() => watchDetail({ type, tabId })}>
          <STText semiBold color={themeColors.primary100}>
            {t('stock.portfolio_tab_view.watch_detail')}
          </STText>
        </TouchArea>
      </Box>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" rowGap={12}>
        <FigureBox
          label="stock.portfolio_tab_view.cash"
          value={show(cashValue)}
          icon={MoneyIcon}
          color={themeColors.primary100}
          ground={themeColors.primary10}
        />
        <FigureBox
          label="stock.portfolio_tab_view.pending_buy_order"
          value={show(pendingValue)}
          icon={ClockIcon}
          color={themeColors.warning100}
          ground={themeColors.warning10}
        />
        <FigureBox
          label="stock.portfolio_tab_view.stock"
          value={show(stockValue)}
          icon={ChartPieSliceIcon}
          color={themeColors.purple100}
          // Like the others it lets the card through, also on the gold look.
          ground={`${themeColors.purple100}1A`}
        />
        <FigureBox
          label="stock.portfolio_tab_view.profit-loss"
          value={signed ?? show(growValue)}
          icon={isLoss ? TrendDownIcon : TrendUpIcon}
          color={growth}
          ground={isLoss ? themeColors.destructive10 : themeColors.positive10}
          valueColor={isHidden ? undefined : growth}
        />
      </Box>
      {type === StockAccount.FRS && <RewardLine />}
    </Box>
  );
};

/** One account in short, what it holds, and the way to all about it. */
export const STPortfolioTabView = (props: STPortfolioTabViewProps) => {
  const { type, tabId, loading, stocks, stocksState, onRetry } = props;
  const { t } = useTranslation();
  return (
    <Box gap={16}>
      {loading ? <WPlaceholder height={161} radius={16} /> : <Summary {...props} />}
      {stocksState === 'failed' && !loading ? (
        <WListState
          state="failed"
          what={t('stock.portfolio_tab_view.your_shares')}
          onRetry={onRetry}
          testIDScreen="STPortfolioScreen"
        />
      ) : (
        <STPortfolioMyStock
          stocks={stocks}
          type={type}
          subAccountNo={tabId}
          loading={loading || stocksState === 'loading'}
        />
      )}
    </Box>
  );
};
