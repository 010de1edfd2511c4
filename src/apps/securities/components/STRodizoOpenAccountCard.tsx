import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { GiftIcon } from 'phosphor-react-native/src/icons/Gift';
import type { ReactNode } from 'react';
import { RodizoRoundLogo } from '@/assets/icons/RodizoRoundLogo';
import { useCheckRodizoAccessible, useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import {
  partnerOpening,
  useConversionConfig,
  usePartnerAccount,
  useRodizoLoginRequest,
} from '@/core/securities';
import { useAppSelector } from '@/core/state';
import { useAccountStates } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, SCREEN_PADDING_HORIZONTAL, STText, underWhite } from '@/libs/ui';

const FROM = 'STRodizoOpenAccountCard';

interface CardProps {
  title: string;
  badge?: string;
  text?: string;
  children?: ReactNode;
  action?: { label: string; id: string; isBusy?: boolean; onPress: () => void };
}

const Card = ({ title, badge, text, children, action }: CardProps) => (
  <Box
    marginHorizontal={SCREEN_PADDING_HORIZONTAL}
    marginVertical={8}
    padding={16}
    gap={12}
    borderRadius={16}
    backgroundColor={themeColors.surfacePrimary}
  >
    <Box flexDirection="row" alignItems="center" gap={12}>
      <RodizoRoundLogo width={40} height={40} />
      <Box flex={1}>
        <STText bold>{title}</STText>
        {text ? <STText color={themeColors.text70}>{text}</STText> : null}
      </Box>
      {badge ? (
        <Box paddingHorizontal={8} borderRadius={8} backgroundColor={underWhite(themeColors.warning100)}>
          <STText size={12} lineHeight={18} color={themeColors.white}>
            {badge}
          </STText>
        </Box>
      ) : null}
    </Box>
    {children}
    {action && (
      <Button
        label={action.label}
        accessibilityLabel={action.id}
        loading={action.isBusy}
        onPress={action.onPress}
      />
    )}
  </Box>
);

const toOpening = () => navigate('STRodizoIntroductionScreen');

const Ticked = ({ children }: { children: string }) => (
  <Box flexDirection="row" gap={8}>
    <CheckCircleIcon size={20} weight="fill" color={themeColors.positive100} />
    <STText flex={1}>{children}</STText>
  </Box>
);

/** The offer to whoever has no account at the partner. */
const STRodizoNewCard = () => {
  const { t } = useTranslation();
  const { enabled_mavelo_conversion_promo: hasPromotion } = useConversionConfig();
  return (
    <Card
      title={t('stock.open_rodizo_new_card.title')}
      action={{ label: t('stock.open_rodizo_new_card.open_rodizo'), id: 'open-rodizo', onPress: toOpening }}
    >
      <Box gap={8}>
        {([1, 2, 3] as const).map((number) => (
          <Ticked key={number}>{t(`stock.open_rodizo_new_card.desc_${number}`)}</Ticked>
        ))}
      </Box>
      {hasPromotion && (
        <Box gap={8}>
          <Box flexDirection="row" alignItems="center" gap={8}>
            <GiftIcon size={20} color={themeColors.primary100} />
            <STText bold flex={1}>
              {t('stock.open_rodizo_new_card.promotion')}
            </STText>
          </Box>
          <Ticked>{t('stock.open_rodizo_new_card.promotion_desc_1')}</Ticked>
          <Ticked>{t('stock.open_rodizo_new_card.promotion_desc_2')}</Ticked>
        </Box>
      )}
    </Card>
  );
};

/** Where the customer's account at the partner stands, and the next step. */
export const STRodizoOpenAccountCard = () => {
  const { t } = useTranslation();
  const isAccessible = useCheckRodizoAccessible();
  const { custodyCode } = usePartnerAccount();
  const { partner } = useAccountStates(['partner']);
  const status = useAppSelector(({ stock }) => stock.rodizoAccount?.status);
  const hasExpired = useAppSelector(({ stock }) => stock.rodizoAccount?.tokenExpired);
  // Also without the account's number: the login is what is missing.
  const needsLogin = status === 'APPROVED' && !!hasExpired && isAccessible;
  const review = useAppSelector(({ user }) => user?.kyc?.manual_review);
  const { openRodizoLoginWebView } = useRodizoLoginRequest();
  const [logIn, isBusy] = useSending((type: 'LOGIN' | 'BINDING') =>
    openRodizoLoginWebView({ custodyCode, type, from: FROM }),
  );
  const isOpened = status === 'ACCOUNT_OPENED';
  const goOn = () => {
    if ((needsLogin || isOpened) && custodyCode) void logIn(isOpened ? 'BINDING' : 'LOGIN');
    else toOpening();
  };

  if (needsLogin)
    return (
      <Card
        title={t('stock.create_account_cta.login_rodizo')}
        text={t('stock.create_account_cta.login_rodizo_description')}
        action={{ label: t('stock.create_account_cta.login'), id: 'login', isBusy, onPress: goOn }}
      />
    );
  // Customers who may have an account are not offered one.
  if (partner === 'unknown' || status === 'APPROVED' || !isAccessible) return null;
  if (!status) return <STRodizoNewCard />;
  const {
    content = 'stock.create_account_cta.free_trading',
    waiting,
    ...next
  } = partnerOpening(status, review);
  const cta = next.cta ?? 'stock.create_account_cta.open_account';
  const isWaiting = !isOpened && (!!waiting || review === 'new');
  const id = isOpened ? 'linking-account' : `create-account-${status}`;
  return (
    <Card
      title={t('stock.create_account_cta.rodizo')}
      badge={waiting && t(waiting)}
      text={t(content)}
      action={isWaiting ? undefined : { label: t(cta), id, isBusy, onPress: goOn }}
    />
  );
};
