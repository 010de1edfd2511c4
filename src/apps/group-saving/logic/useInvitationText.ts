import { useInterestRateString } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';

interface Invitation {
  link: string;
  groupName: string;
  interestRate?: number | null;
  /** A text's key, or a text of the campaign's own. */
  sharingContent?: string | null;
}

/** What the customer sends to friends with the link. */
export const useInvitationText = ({ link, groupName, interestRate, sharingContent }: Invitation) => {
  const { tx } = useTranslation();
  const user = useAppSelector((state) => state.user);
  const rate = useInterestRateString(interestRate);
  return tx(sharingContent || 'gs_invite.message_invite_friend', {
    name: user?.first_name ?? '',
    link_invitation: link,
    interest_rate: rate,
    inviter_phone: user?.phone ?? '',
    group_name: groupName,
  });
};
