import { RodizoSubAccountType, StockAccount } from '@/core/constants/stock';
import { useDisclosure, useHideBalance } from '@/core/hooks';
import { push } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { subAccountWorth } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, serverNow } from '@/core/utils';
import { Box, STBottomSheetAccountDepositSelector, STText, type STAccountOption } from '@/libs/ui';
import { STPortfolioAccountCard } from '../../components/accounts/STPortfolioAccountCard';
import { STPortfolioRodizoAccountCard } from '../../components/accounts/STPortfolioRodizoAccountCard';
import { watchDetail } from '../../components/accounts/STPortfolioTabView';
import { STTotalAssetsCard } from '../../components/STTotalAssetsCard';
import type { Portfolio } from './usePortfolio';

/** What each of several accounts is of the whole. */
const Parts = ({ totals, options, own, partner }: Portfolio) => {
  const { isHidden: hide } = useHideBalance();
  const figuresOf = ({ id, type }: STAccountOption) => {
    if (type === StockAccount.FRS) {
      const { total_account_balance: money, growth_amount: growthValue } = own.balance.balance;
      return own.balance.isRead ? { money, growthValue } : {};
    }
    const account = partner.listAccount.find(({ sub_account_no }) => sub_account_no === id);
    return { money: account && subAccountWorth(account), growthValue: account?.gain_loss_value };
  };
  return options.map((option) => {
    const { id, name, type, accountType = RodizoSubAccountType.NM } = option;
    const figures = figuresOf(option);
    const isWhole = !totals?.totalBalance || figures.money === undefined;
    const card = {
      label: name,
      ...figures,
      assetPercents: isWhole ? 0 : ((figures.money ?? 0) / totals.totalBalance) * 100,
      hide,
      accessibilityLabel: `account-${option.accountType ?? type}`,
      onPress: () => watchDetail({ type, tabId: id }),
    };
    return type === StockAccount.FRS ? (
      <STPortfolioAccountCard key={id} {...card} />
    ) : (
      <STPortfolioRodizoAccountCard key={id} {...card} textAvatar accountType={accountType} />
    );
  });
};

/** What a total names that is without some accounts. */
const whatLacks = ({ own, partner }: Portfolio['without']) => {
  if (own) return partner ? 'without_both' : 'without_own';
  return partner && 'without_partner';
};

/** What all accounts are worth together. */
export const Totals = (portfolio: Portfolio) => {
  const { accounts, totals, options, without } = portfolio;
  const { t } = useTranslation();
  const { isVisible, onShow, onHide } = useDisclosure();
  // The choice also says that it takes no more money.
  const isOwnClosed = useAppSelector(({ stock }) => stock.disabledStockFeatures.disableFRSDeposit);
  const hasPartnerTold = !without.partner && (accounts.isPartnerKnown || !accounts.isPartnerAccessible);
  const isOnlyOwn = hasPartnerTold && options.length === 1 && options[0]?.type === StockAccount.FRS;
  const lacking = totals && whatLacks(without);
  const deposit = () =>
    isOnlyOwn && !isOwnClosed ? push('STFRSDepositInfo', { from_screen: 'STPortfolioScreen' }) : onShow();
  return (
    <Box gap={8}>
      <STText size={12} lineHeight={16} color={themeColors.text60}>
        {t('stock.main_portfolio.update_at', { date: formatDate(serverNow()) })}
      </STText>
      <STTotalAssetsCard
        totalBalance={totals?.totalBalance}
        growthValue={totals?.totalGrowthValue}
        note={lacking && t(`stock.main_portfolio.${lacking}`)}
        onDeposit={options.length ? deposit : undefined}
      />
      {options.length > 1 && <Parts {...portfolio} />}
      <STBottomSheetAccountDepositSelector visible={isVisible} accounts={options} onClose={onHide} />
    </Box>
  );
};
