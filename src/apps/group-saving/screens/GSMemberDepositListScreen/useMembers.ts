import { useCallback, useState } from 'react';
import { useDisclosure, useSending, useVisits } from '@/core/hooks';
import { popToTop, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { t } from '@/core/texts';
import { showError, showSuccessToast, showToast } from '@/core/toast';
import { useChangeAdmin, useRemoveMember } from '../../api/changes';
import { useGroupMembers, type GroupMember } from '../../api/groups';

/** The members, their administrator first; whoever is a member no longer is sent away. */
export const useMembers = () => {
  const { groupPid = '' } = useRouteParams('GSMemberDepositListScreen');
  const userId = useAppSelector(({ user }) => user?.id);
  const { data: group, ...reading } = useGroupMembers(groupPid);
  const changeAdmin = useChangeAdmin();
  const removeMember = useRemoveMember();
  const [selected, setSelected] = useState<GroupMember>();
  const transferQuestion = useDisclosure();
  const removalQuestion = useDisclosure();

  const own = group?.members?.find((member) => member.userId === userId);
  const isStranger = !!group && !own;
  // Whoever has gone on to another screen stays there, and is sent away on coming back.
  const sendAway = useCallback(() => {
    if (!isStranger) return;
    popToTop();
    showToast(t('gs_member_deposit_list.you_are_no_longer_a_member'));
  }, [isStranger]);
  useVisits(sendAway);

  const isAdmin = (member: GroupMember) => member.uid === group?.admin;
  const members = group?.members?.toSorted((one, other) => Number(isAdmin(other)) - Number(isAdmin(one)));
  const uid = selected?.uid ?? '';

  const tell = (isDone: boolean, text: string) => {
    if (isDone) showSuccessToast(text);
    else showError(t('gs_member_deposit_list.something_wrong'));
    void reading.refresh();
  };
  const [transfer, isTransferring] = useSending(async () => {
    transferQuestion.onHide();
    const { data } = await changeAdmin({ variables: { input: { groupPid, admin: uid } } });
    tell(data?.update_gs_group?.message === 'success', t('gs_member_deposit_list.update_success'));
  });
  const [remove, isRemoving] = useSending(async () => {
    removalQuestion.onHide();
    const { data } = await removeMember({ variables: { input: { groupPid, kickedMemberUid: uid } } });
    tell(!!data?.kick_member_from_gs_group, t('gs_member_deposit_list.remove_success'));
  });

  return {
    members,
    ...reading,
    isAdmin,
    canManage: !!own && isAdmin(own),
    selected,
    select: setSelected,
    transferQuestion,
    transfer,
    removalQuestion,
    remove,
    isBusy: isTransferring || isRemoving,
  };
};
