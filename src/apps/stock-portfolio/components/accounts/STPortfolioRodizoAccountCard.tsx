import { RodizoRoundLogo } from '@/assets/icons/RodizoRoundLogo';
import { ST_PARTNER_MAIN_ACCOUNT_STATUS, type RodizoSubAccountType } from '@/core/constants/stock';
import { partnerOpening } from '@/core/securities';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { Box, Center, STText, underWhite } from '@/libs/ui';
import { AccountCard, Pill, type AccountFigures } from './AccountCard';

interface STPortfolioRodizoAccountCardProps extends AccountFigures {
  label: string;
  /** The customer has no such account yet. */
  disabled?: boolean;
  /** The login at the partner has run out. */
  needLogin?: boolean;
  /** Shows the kind of a sub-account in place of the partner's logo. */
  textAvatar?: boolean;
  accountType?: RodizoSubAccountType;
  onPress?: () => void;
  onPressOpenAccount?: () => void;
  accessibilityLabel?: string;
}

const Kind = ({ kind }: { kind: RodizoSubAccountType }) => (
  <Center
    width={40}
    height={40}
    backgroundColor={underWhite(kind === 'NM' ? colorSet.opulentBlue80 : colorSet.purple100)}
  >
    <STText bold color={themeColors.white}>
      {kind}
    </STText>
  </Center>
);

const Badge = ({ text }: { text: string }) => (
  <Box paddingHorizontal={8} borderRadius={8} backgroundColor={underWhite(themeColors.warning100)}>
    <STText size={12} lineHeight={18} color={themeColors.white}>
      {text}
    </STText>
  </Box>
);

/** An account at the partner, or how far its opening has come. */
export const STPortfolioRodizoAccountCard = (props: STPortfolioRodizoAccountCardProps) => {
  const { label, disabled, needLogin, textAvatar, accountType = 'NM', onPress, onPressOpenAccount } = props;
  const { t } = useTranslation();
  const status = useAppSelector(({ stock }) => stock.rodizoAccount?.status);
  const review = useAppSelector(({ user }) => user?.kyc?.manual_review);
  const { content, cta, waiting } = partnerOpening(status, review);
  const isOpened = status === ST_PARTNER_MAIN_ACCOUNT_STATUS.ACCOUNT_OPENED;
  const isMissing = !!disabled || !!needLogin;

  const missing = needLogin
    ? t('stock.main_portfolio.need_login')
    : t('stock.main_portfolio.have_no_account', { accountName: label });
  const open = needLogin ? 'stock.main_portfolio.login' : 'stock.main_portfolio.open_account';
  const button = (
    <Pill label={t(cta ?? open)} id={needLogin ? 'login' : 'open-account'} onPress={onPressOpenAccount} />
  );
  const hasFigures = !isMissing && !isOpened && !waiting;
  return (
    <AccountCard
      accessibilityLabel={props.accessibilityLabel}
      logo={textAvatar ? <Kind kind={accountType} /> : <RodizoRoundLogo width={40} height={40} />}
      label={label}
      badge={waiting && <Badge text={t(waiting)} />}
      note={content ? t(content) : isMissing ? missing : undefined}
      figures={hasFigures ? props : undefined}
      onPress={isMissing ? undefined : onPress}
    >
      {isOpened || (isMissing && !waiting) ? button : null}
    </AccountCard>
  );
};
