import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { KafiRoundLogo } from '@/assets/images/KafiRoundLogo';
import { KafiTransparentLogo } from '@/assets/images/KafiTransparentLogo';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  Card,
  SavingsKafiMaintenanceModal,
  Text,
  TouchArea,
  WButton,
  WListState,
  WPlaceholder,
} from '@/libs/ui';
import { useOpenAccountCard, type OpeningState } from './useOpenAccountCard';

const REASONS = ['desc_1', 'desc_2', 'desc_3'] as const;

const Offer = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Card testID="sc_lending_home_screen.open_account_card">
      <Box marginLeft={-8}>
        <KafiTransparentLogo />
      </Box>
      <Text bold size={16} lineHeight={24} marginTop={8}>
        {t('sc_lending_home_screen.open_account_card.title')}
      </Text>
      <Box gap={8} marginTop={12} marginBottom={16}>
        {REASONS.map((reason) => (
          <Box key={reason} flexDirection="row" alignItems="center" gap={8}>
            <CheckCircleIcon size={18} weight="fill" color={themeColors.positive100} />
            <Text flex={1}>{t(`sc_lending_home_screen.open_account_card.${reason}`)}</Text>
          </Box>
        ))}
      </Box>
      <Button
        label={t('sc_lending_home_screen.open_account_card.cta')}
        accessibilityLabel="open_sc_lending_account"
        onPress={onPress}
      />
    </Card>
  );
};

const StatusCard = ({ tag, content, button }: OpeningState) => {
  const { t } = useTranslation();
  return (
    <Box padding={16} borderRadius={16} backgroundColor={themeColors.primary5}>
      <Box flexDirection="row" gap={12}>
        <KafiRoundLogo width={44} height={44} />
        <Box flex={1}>
          <Box flexDirection="row" alignItems="center" gap={8}>
            <Text bold size={16} lineHeight={24}>
              {t('sa_home.kafi_open_account_card.title')}
            </Text>
            {tag ? (
              <Box paddingHorizontal={8} paddingVertical={2} borderRadius={12} backgroundColor={tag.color}>
                <Text semiBold size={12} lineHeight={16} color={themeColors.white}>
                  {t(tag.text)}
                </Text>
              </Box>
            ) : null}
          </Box>
          <Text marginTop={4} color={themeColors.text70}>
            {t(content)}
          </Text>
        </Box>
      </Box>
      {button ? (
        <WButton
          alignSelf="flex-end"
          minHeight={36}
          marginTop={12}
          variation={button.variation}
          label={t(button.text)}
          accessibilityLabel={button.accessibilityLabel}
          onPress={button.onPress}
        />
      ) : null}
    </Box>
  );
};

const Status = ({ onPress, ...card }: OpeningState) =>
  onPress ? (
    <TouchArea accessibilityLabel="press-open-account-card" onPress={onPress}>
      <StatusCard {...card} />
    </TouchArea>
  ) : (
    <StatusCard {...card} />
  );

/** Where the customer's account at the partner stands, and what comes next. */
export const OpenAccountCard = () => {
  const { t } = useTranslation();
  const { state, retry, unread, opening, isHidden, notice } = useOpenAccountCard();
  if (isHidden) return null;
  if (!opening) {
    return (
      <WListState
        state={state}
        what={t(`sa_kafi_open_account.${unread}`)}
        onRetry={retry}
        placeholder={<WPlaceholder height={180} radius={16} />}
        testIDScreen="sc_lending_home_screen.open_account_card"
      />
    );
  }
  return (
    <>
      {opening.isOffer ? <Offer onPress={opening.start} /> : <Status {...opening.status} />}
      <SavingsKafiMaintenanceModal visible={notice.isVisible} onClose={notice.onHide} />
    </>
  );
};
