import { useEffect, useState } from 'react';
import { useSending } from '@/core/hooks';
import { replaceSteps, goBack, useRouteParams } from '@/core/navigation';
import { useReferralCode } from '@/core/referrals';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showFailure, showSuccessToast } from '@/core/toast';
import { useLatest } from '@/core/utils';
import { useRemindInvitation } from '../../api/changes';
import { useInvitedGroup } from '../../api/groups';
import { useJoining } from '../../logic/useJoining';

/** Whoever has brought that friend, or has saved here before, expects nothing from the link's code. */
const EXPECTED: readonly string[] = ['ref_code_error_referee', 'ref_code_error_saver'];

/** The code of whoever shared the group: it is checked at once, and applied when the customer joins. */
const useInvitersCode = (code = '') => {
  const user = useAppSelector((state) => state.user);
  const { check, apply } = useReferralCode({ isFromLink: true, location: 'join_gs_group' });
  const [verdict, setVerdict] = useState<Awaited<ReturnType<typeof check>>>();
  // Friends bring new customers only, and once.
  const isReferred = !!code && !user?.referred_code && user?.status !== 'invested';

  const latest = useLatest(() => check(code));
  useEffect(() => {
    if (isReferred) void latest.current().then(setVerdict);
  }, [isReferred, code, latest]);

  const applyCode = async () => {
    if (isReferred && (verdict ?? (await check(code)))?.isValid) await apply(code);
  };
  const reason = verdict?.reason;
  const group = reason === 'ref_code_error_default' ? 'join_group' : 'input_referral_code';
  return {
    /** The key of the text that says why the code brings nothing. */
    codeError: isReferred && reason && !EXPECTED.includes(reason) ? `${group}.${reason}` : undefined,
    applyCode,
  };
};

/** The group that a link, a code or a notification names, and who shared it. */
export const useInvitation = () => {
  const { t } = useTranslation();
  const route = useRouteParams('GSJoinGroupByInvitationScreen');
  const { groupPid = '', inviterUid, method = '', referralCode, isFromOnboarding } = route;
  const { data: group, ...reading } = useInvitedGroup(groupPid);
  const joining = useJoining();
  const { codeError, applyCode } = useInvitersCode(referralCode);

  const [join, isJoining] = useSending(async () => {
    const { name, campaign } = group ?? {};
    const openGroup = await joining.join({
      groupPid,
      groupName: name ?? '',
      campaignPid: campaign?.pid ?? '',
      campaignName: campaign?.name ?? '',
      method,
    });
    if (openGroup) void applyCode();
    return openGroup;
  });

  const close = () =>
    isFromOnboarding ? replaceSteps(['GSJoinGroupByInvitationScreen'], 'GSCampaignListScreen') : goBack();

  const remindInvitation = useRemindInvitation();
  /** The customer decides later, and is reminded. */
  const [putOff, isPuttingOff] = useSending(async () => {
    const { data, error } = await remindInvitation({ variables: { input: { groupPid, inviterUid } } });
    if (!data?.gs_remind_invitation) return showFailure(error);
    showSuccessToast(t('join_group.reminder_set'));
    return close;
  });

  return {
    group,
    ...reading,
    inviter: group?.members?.find(({ uid }) => uid === inviterUid),
    codeError,
    join,
    isJoining,
    explanation: joining.explanation,
    close,
    putOff,
    isPuttingOff,
  };
};
