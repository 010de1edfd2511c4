import { useState } from 'react';
import { allowsContacts } from '@/core/contacts';
import { usePlacing } from '@/core/hooks';
import { goBack, replaceSteps, useRouteParams } from '@/core/navigation';
import { t } from '@/core/texts';
import { showFailure, showSuccessToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { permissions } from '@/platform/permissions';
import { createGroup, useSendInvitation, useUpdateGroup, type NewGroup } from '../../api/changes';
import { useCovers } from './useCovers';
import { useFriends } from './useFriends';

const USUAL_SIZE = 5;

/** What a new group is made of; the same for a group that gets another name or picture. */
export const useGroupForm = () => {
  const route = useRouteParams('GSCreateGroupScreen');
  const { isCreate = true, campaign_id = '', campaign_name = '', groupPid = '' } = route;
  const logEvent = useLogEvent();
  const updateGroup = useUpdateGroup();
  const sendInvitation = useSendInvitation();
  const [name, setName] = useState(route.groupName ?? '');
  const covers = useCovers({ campaignPid: campaign_id, currentCover: route.groupImage ?? '' });
  const friends = useFriends((covers.groupSize ?? USUAL_SIZE) - 1, isCreate);
  const [isUnclear, setIsUnclear] = useState(false);

  const openGroup = async ({ pid, invitationUrl, campaign }: NewGroup) => {
    const newPid = pid ?? '';
    const members = friends.picked.map((phone) => ({ phone }));
    const details = { group_id: newPid, group_name: name, campaign_id, campaign_name };
    logEvent('create_group_success', details);
    const status = await permissions.check('contacts').catch(() => 'unavailable' as const);
    if (!allowsContacts(status)) {
      return () =>
        replaceSteps(['GSCreateGroupScreen'], 'GSInviteFriendToGroupScreen', {
          link: invitationUrl ?? '',
          groupPid: newPid,
          groupName: name,
          interestRate: campaign?.product?.matureInterestRate?.interestRate ?? undefined,
          sharingContent: campaign?.sharingContent ?? undefined,
        });
    }
    void sendInvitation({ variables: { input: { groupPid: newPid, members } } });
    logEvent('start_invite_group', { method: 'phone', ...details });
    return () => replaceSteps(['GSCreateGroupScreen'], 'GSCreateGroupSuccessScreen', { groupPid: newPid });
  };

  const create = async () => {
    const campaignPid = campaign_id || undefined;
    const { answer, refusal } = await createGroup({ name, image: covers.cover, campaignPid });
    if (answer) return openGroup(answer);
    if (refusal) showFailure(refusal);
    // There may be a group: another press must not form a second one.
    else setIsUnclear(true);
  };

  const change = async () => {
    const { data, error } = await updateGroup({
      variables: { input: { groupPid, name, image: covers.cover } },
    });
    if (data?.update_gs_group?.message !== 'success') return showFailure(error);
    showSuccessToast(t('create_group.changed'));
    return goBack;
  };

  const [placeOnce, isPlacing] = usePlacing(isCreate ? create : change);
  return {
    isCreate,
    name,
    setName,
    /** Blanks name nothing. */
    isNameInvalid: !!name && !name.trim(),
    covers,
    friends,
    submit: placeOnce,
    isSubmitting: isPlacing,
    /** A photo that is still on its way would be lost: who waits for friends can't change the group. */
    canSubmit: !!name.trim() && !!covers.cover && !covers.isAwaited,
    isUnclear,
    seeGroups: () =>
      replaceSteps(
        ['GSLandingPageScreen', 'GSGroupFriendsSelectionScreen', 'GSCreateGroupScreen'],
        'GSHomeScreen',
      ),
  };
};
