import { useSending } from '@/core/hooks';
import { replaceSteps, goBack, useRouteParams } from '@/core/navigation';
import { useReferralCode } from '@/core/referrals';
import { useAppSelector } from '@/core/state';
import { useInvitedGroup } from '../../api/groups';
import { useJoining } from '../../logic/useJoining';

/** The group that a link, a code or a notification names, and who shared it. */
export const useInvitation = () => {
  const route = useRouteParams('GSJoinGroupByInvitationScreen');
  const { groupPid = '', inviterUid, method = '', referralCode, isFromOnboarding } = route;
  const { data: group, ...reading } = useInvitedGroup(groupPid);
  const joining = useJoining();
  const user = useAppSelector((state) => state.user);
  const { check, apply } = useReferralCode({ isFromLink: true, location: 'join_gs_group' });
  // Friends bring new customers only, and once.
  const isReferred = !!referralCode && !user?.referred_code && user?.status !== 'invested';

  const [join, isJoining] = useSending(async () => {
    const { name, campaign } = group ?? {};
    const isIn = await joining.join({
      groupPid,
      groupName: name ?? '',
      campaignPid: campaign?.pid ?? '',
      campaignName: campaign?.name ?? '',
      method,
    });
    if (isIn && isReferred && (await check(referralCode))?.isValid) await apply(referralCode);
  });

  return {
    group,
    ...reading,
    inviter: group?.members?.find(({ uid }) => uid === inviterUid),
    join,
    isJoining,
    explanation: joining.explanation,
    close: () =>
      isFromOnboarding ? replaceSteps(['GSJoinGroupByInvitationScreen'], 'GSCampaignListScreen') : goBack(),
  };
};
