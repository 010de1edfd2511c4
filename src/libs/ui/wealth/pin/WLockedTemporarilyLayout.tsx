import { EnvelopeSimpleIcon } from 'phosphor-react-native/src/icons/EnvelopeSimple';
import { HeadsetIcon } from 'phosphor-react-native/src/icons/Headset';
import type { Icon } from 'phosphor-react-native';
import { useEffect, useMemo } from 'react';
import { BlockedTemporarilyImage } from '@/assets/images/BlockedTemporarilyImage';
import { findPlace } from '@/platform/dialogs';
import { openUrl } from '@/platform/open-url';
import { Config } from '@/core/config';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { MessageText } from '../../atoms/MessageText';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { Center } from '../../molecules/Center';
import { timeLeftOfBlock } from './blockedTime';

export interface WLockedTemporarilyLayoutProps {
  /** When the block ends; without it only support can lift the block. */
  unlockAt?: string | null;
  /** Hours that a block lasts. */
  blockingDuration?: number;
}

/** What is left when the layout opens; it does not run down while it is shown. */
const useLockedMessage = (unlockAt: string | null | undefined, blockingDuration: number) => {
  const { t } = useTranslation();
  const left = useMemo(() => timeLeftOfBlock(unlockAt, blockingDuration), [unlockAt, blockingDuration]);
  if (!left) return t('verify_pin.locked_message');
  const hours = left.hours ? [`${left.hours} ${t('verify_pin.hours', { count: left.hours })}`] : [];
  const minutes =
    left.minutes || !left.hours
      ? [`${left.minutes} ${t('verify_pin.minutes', { count: left.minutes })}`]
      : [];
  return t('verify_pin.locked_message_with_unlock_time', { time: [...hours, ...minutes].join(' ') });
};

const Contact = ({ icon: ContactIcon, label, link }: { icon: Icon; label: string; link: string }) => (
  <TouchArea flex={1} label={label} onPress={() => openUrl(link)}>
    <Box flexDirection="row" alignItems="center" justifyContent="center" paddingVertical={8}>
      <ContactIcon size={20} color={themeColors.primary100} />
      <Text semiBold marginLeft={8} color={themeColors.primary100}>
        {label}
      </Text>
    </Box>
  </TouchArea>
);

const SupportContacts = () => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" alignSelf="stretch" marginTop={12}>
      <Contact icon={HeadsetIcon} label={t('verify_pin.phone')} link={`tel:${Config.SUPPORT_HOTLINE}`} />
      <Box width={1} height={20} backgroundColor={themeColors.breakLine} />
      <Contact
        icon={EnvelopeSimpleIcon}
        label={t('verify_pin.email')}
        link={`mailto:${Config.SUPPORT_EMAIL}`}
      />
    </Box>
  );
};

/** Stands in the PIN pad's place while the customer's PIN is blocked. */
export const WLockedTemporarilyLayout = ({
  unlockAt,
  blockingDuration = 0,
}: WLockedTemporarilyLayoutProps) => {
  const { t } = useTranslation();
  const maxAttempts = useAppSelector((state) => state.user?.pin_allowed_attempts ?? 0);
  const lockedMessage = useLockedMessage(unlockAt, blockingDuration);
  useEffect(findPlace, []);
  return (
    <Center flex={1} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
      <BlockedTemporarilyImage width={180} height={180} />
      <MessageText
        semiBold
        size={18}
        lineHeight={26}
        textAlign="center"
        marginTop={24}
        color={themeColors.text100}
      >
        {t('verify_pin.your_account_has_been_locked_temporarily')}
      </MessageText>
      <Text textAlign="center" marginTop={12} color={themeColors.text70}>
        {t('verify_pin.your_account_has_been_locked_temporarily_description', {
          max_attempts: maxAttempts,
          lockedMessage,
        })}
      </Text>
      <Box height={1} alignSelf="stretch" marginVertical={24} backgroundColor={themeColors.breakLine} />
      <Text semiBold>{t('verify_pin.contact_info')}</Text>
      <SupportContacts />
    </Center>
  );
};
