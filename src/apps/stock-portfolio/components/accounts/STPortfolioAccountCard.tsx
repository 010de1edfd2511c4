import { MaveloRoundLogo } from '@/assets/icons/MaveloRoundLogo';
import { useTranslation } from '@/core/texts';
import { AccountCard, Pill, type AccountFigures } from './AccountCard';

interface STPortfolioAccountCardProps extends AccountFigures {
  label: string;
  /** The customer has no such account yet. */
  disabled?: boolean;
  onPress?: () => void;
  onPressOpenAccount?: () => void;
  accessibilityLabel?: string;
}

/** The own account, or the invitation to open it. */
export const STPortfolioAccountCard = (props: STPortfolioAccountCardProps) => {
  const { label, disabled, onPress, onPressOpenAccount, accessibilityLabel, ...figures } = props;
  const { t } = useTranslation();
  const card = { label, accessibilityLabel, logo: <MaveloRoundLogo width={40} height={40} /> };
  if (!disabled) return <AccountCard {...card} figures={figures} onPress={onPress} />;
  return (
    <AccountCard {...card} note={t('stock.main_portfolio.have_no_account', { accountName: label })}>
      <Pill label={t('stock.main_portfolio.open_account')} id="open-account" onPress={onPressOpenAccount} />
    </AccountCard>
  );
};
