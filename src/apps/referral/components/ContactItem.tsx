import { themeColors } from '@/core/theme';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { Box, Center, Text, WButton } from '@/libs/ui';
import type { PhoneContact } from '@/platform/contacts';
import { phoneOf } from '../logic/contacts';
import { composeInvitation, useReferralMessage } from '../logic/invitation';

interface ContactItemProps {
  contact: PhoneContact;
  /** The customer who invites. */
  firstName: string;
  referralUrl: string;
}

const fullName = ({ name, givenName = '', familyName = '' }: PhoneContact) =>
  name || `${givenName} ${familyName}`.trim();

/** Somebody from the phone book, with a button that opens an invitation to them. */
export const ContactItem = ({ contact, firstName, referralUrl }: ContactItemProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const message = useReferralMessage({ firstName, referralUrl });
  const phone = phoneOf(contact);
  const invite = () => {
    logEvent('invite_friend');
    void composeInvitation(message, phone);
  };
  return (
    <Box flexDirection="row" alignItems="center">
      <Center width={40} height={40} borderRadius={20} backgroundColor={themeColors.primary10}>
        <Text bold color={themeColors.primary100}>
          {[...(contact.name || contact.givenName || '')][0]}
        </Text>
      </Center>
      <Box flex={1} marginHorizontal={12}>
        <Text semiBold numberOfLines={1}>
          {fullName(contact)}
        </Text>
        <Text size={12} lineHeight={18} color={themeColors.text60} numberOfLines={1}>
          {phone}
        </Text>
      </Box>
      <WButton
        minWidth={56}
        paddingHorizontal={12}
        label={t('referral_screen.contact.invite')}
        accessibilityLabel="referral_screen.contact_item.invite"
        onPress={invite}
      />
    </Box>
  );
};
