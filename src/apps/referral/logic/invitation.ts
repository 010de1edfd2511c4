import { Platform } from 'react-native';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { openUrl } from '@/platform/open-url';

interface Inviter {
  firstName?: string | null;
  referralUrl?: string | null;
}

/** What a friend is sent. */
export const useReferralMessage = ({ firstName, referralUrl }: Inviter) => {
  const { t } = useTranslation();
  return `${t('referral.message_sharing', { name: firstName ?? '' })}\n${referralUrl ?? ''}`;
};

/** The same for the signed-in customer. */
export const useOwnReferralMessage = () => {
  const firstName = useAppSelector(({ user }) => user?.first_name);
  const referralUrl = useAppSelector(({ user }) => user?.referral_url);
  return useReferralMessage({ firstName, referralUrl });
};

/** Opens the phone's message composer with a text; without a number the customer chooses the receiver there. */
export const smsLink = (message: string, phone = '') => {
  const separator = Platform.OS === 'ios' ? '&' : '?';
  return `sms:${phone.replace(/[^\d+]/g, '')}${separator}body=${encodeURIComponent(message)}`;
};

export const composeInvitation = (message: string, phone?: string) => openUrl(smsLink(message, phone));
