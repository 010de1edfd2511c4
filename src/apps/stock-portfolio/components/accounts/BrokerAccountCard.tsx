import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { useEffect } from 'react';
import { StockAccount } from '@/core/constants/stock';
import { useHideBalance } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useWSAssets, useWSNavigationEKYCFlow } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useBrokerOption } from '../../logic/useStockAccounts';
import { AccountCard, Pill } from './AccountCard';

const openDetail = () =>
  navigate('STPortfolioDetailScreen', { accountType: StockAccount.WS, accountId: 'broker', tabIndex: 0 });

/** The account at the broker, or the way to one. `round` counts the visits: on each it is read anew. */
export const BrokerAccountCard = ({ round }: { round: number }) => {
  const { t } = useTranslation();
  const isOff = useAppSelector(({ stock }) => !!stock.disabledStockFeatures.disableACBS);
  const isKnown = useAppSelector(({ stock }) => !!stock.wsAccount.status);
  const hasAccount = useBrokerOption().length > 0;
  const { isHidden } = useHideBalance();
  const openAccount = useWSNavigationEKYCFlow();
  const { isRead, totalAmount, fetchData } = useWSAssets();
  useEffect(() => {
    if (hasAccount && !isOff) void fetchData();
  }, [hasAccount, isOff, round, fetchData]);
  if (isOff || !isKnown) return null;
  const card = {
    label: t('stock.main_portfolio.broker_account'),
    accessibilityLabel: 'account-broker',
    logo: <BankIcon size={24} color={themeColors.primary100} />,
  };
  if (hasAccount)
    return (
      <AccountCard
        {...card}
        note={t('stock.main_portfolio.not_in_total')}
        figures={{ money: isRead ? totalAmount : undefined, hasNoGrowth: true, hide: isHidden }}
        onPress={openDetail}
      />
    );
  return (
    <AccountCard {...card} note={t('stock.main_portfolio.have_no_account')}>
      <Pill label={t('stock.main_portfolio.open_account')} id="open-broker-account" onPress={openAccount} />
    </AccountCard>
  );
};
