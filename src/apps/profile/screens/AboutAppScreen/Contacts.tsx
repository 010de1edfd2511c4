import { EnvelopeSimpleIcon } from 'phosphor-react-native/src/icons/EnvelopeSimple';
import { CirclePhoneIcon } from '@/assets/icons/CirclePhoneIcon';
import { MessengerIcon } from '@/assets/icons/MessengerIcon';
import { Config } from '@/core/config';
import { MESSENGER_URL } from '@/core/constants';
import { themeColors } from '@/core/theme';
import { Box, Text, WMenuItem } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';

/** "0123456789" as people read it: 01 2345 6789. */
const readable = (number: string) => number.replace(/^(\d{2})(\d{4})(\d{4})$/, '$1 $2 $3');

/** The ways to talk to the makers. */
export const Contacts = ({ testIDScreen }: { testIDScreen: string }) => {
  const { SUPPORT_HOTLINE, SUPPORT_EMAIL } = Config;
  const rows = [
    {
      accessibilityLabel: 'call_hotline',
      icon: <CirclePhoneIcon width={24} height={24} />,
      lead: 'Hotline:',
      value: readable(SUPPORT_HOTLINE),
      url: `tel:${SUPPORT_HOTLINE}`,
    },
    {
      accessibilityLabel: 'send_email',
      icon: <EnvelopeSimpleIcon size={24} color={themeColors.primary100} />,
      lead: 'Email:',
      value: SUPPORT_EMAIL,
      url: `mailto:${SUPPORT_EMAIL}`,
    },
    {
      accessibilityLabel: 'to_messenger',
      icon: <MessengerIcon width={24} height={24} />,
      lead: 'Messenger:',
      value: MESSENGER_URL,
      url: MESSENGER_URL,
    },
  ];
  return rows.map(({ icon, lead, value, url, accessibilityLabel }) => (
    <WMenuItem
      key={accessibilityLabel}
      accessibilityLabel={accessibilityLabel}
      icon={icon}
      iconSize={24}
      label={
        <Box flex={1}>
          <Text size={12} lineHeight={18} color={themeColors.text60}>
            {lead}
          </Text>
          <Text semiBold numberOfLines={1} adjustsFontSizeToFit color={themeColors.primary100}>
            {value}
          </Text>
        </Box>
      }
      onPress={() => openUrl(url)}
      testIDScreen={testIDScreen}
    />
  ));
};
