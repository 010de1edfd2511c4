import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { StockAccount } from '@/core/constants/stock';
import { useHideBalance } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useWSNavigationEKYCFlow } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { AccountCard, Pill } from './AccountCard';

const openDetail = () =>
  navigate('STPortfolioDetailScreen', { accountType: StockAccount.WS, accountId: 'broker', tabIndex: 0 });

interface BrokerAccountCardProps {
  hasAccount: boolean;
  /** In dong; missing while not known. */
  total?: number;
}

/** The account at the broker, or the way to one. */
export const BrokerAccountCard = ({ hasAccount, total }: BrokerAccountCardProps) => {
  const { t } = useTranslation();
  const { isHidden } = useHideBalance();
  const openAccount = useWSNavigationEKYCFlow();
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
        figures={{ money: total, hasNoGrowth: true, hide: isHidden }}
        onPress={openDetail}
      />
    );
  return (
    <AccountCard {...card} note={t('stock.main_portfolio.have_no_account', { accountName: card.label })}>
      <Pill label={t('stock.main_portfolio.open_account')} id="open-broker-account" onPress={openAccount} />
    </AccountCard>
  );
};
