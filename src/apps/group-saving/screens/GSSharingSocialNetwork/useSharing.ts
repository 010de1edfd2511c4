import { useRef } from 'react';
import type { HostInstance } from 'react-native';
import { useSending } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { t } from '@/core/texts';
import { showSuccessToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { dayjs } from '@/core/utils';
import { clipboard } from '@/platform/clipboard';
import { share } from '@/platform/share';
import { captureView } from '@/platform/view-capture';
import { useSharedGroup } from '../../api/groups';
import { useInvitationText } from '../../logic/useInvitationText';

/** The group as a picture to share; one that still takes members comes with its invitation. */
export const useSharing = () => {
  const { groupPid = '' } = useRouteParams('GSSharingSocialNetwork');
  const { data: group, ...reading } = useSharedGroup(groupPid);
  const logEvent = useLogEvent();
  const userId = useAppSelector(({ user }) => user?.id);
  const card = useRef<HostInstance>(null);
  const { campaign, members } = group ?? {};
  const link = group?.invitationUrl ?? '';
  const invitation = useInvitationText({
    link,
    groupName: group?.name ?? '',
    interestRate: campaign?.product?.matureInterestRate?.interestRate,
    sharingContent: campaign?.sharingContent,
  });

  const [send, isSharing] = useSending(async () => {
    if (!link) return;
    await clipboard.copy(link);
    showSuccessToast(t('w_box.copy_message'));
    logEvent('start_invite_group', {
      method: 'link',
      group_id: groupPid,
      group_name: group?.name ?? '',
      campaign_id: campaign?.pid ?? '',
      campaign_name: campaign?.name ?? '',
    });
    const name = `qr_${groupPid}_${dayjs().format('YYYYMMDD-HHmmss')}`;
    const file = await captureView(card, { format: 'jpg', quality: 1, name }).catch(() => undefined);
    const message = group?.status === 'active' && file ? '' : invitation;
    await share({ message, ...(file && { file, type: 'image/jpeg' }) }).catch(() => undefined);
  });

  return {
    groupPid,
    group,
    ...reading,
    link,
    own: members?.find((member) => member.userId === userId),
    card,
    send,
    isSharing,
  };
};
