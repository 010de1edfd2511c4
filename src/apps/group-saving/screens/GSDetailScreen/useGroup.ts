import { useDisclosure, useSending } from '@/core/hooks';
import { goBack, navigate, returnTo, useRouteParams } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { updateGSDepositInformation } from '@/core/state/slices/gs';
import { t } from '@/core/texts';
import { showFailure, showSuccessToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { useRemoveMember } from '../../api/changes';
import { useWaitingGroup } from '../../api/groups';
import { rateOf, saversAmong } from '../../logic/tiers';
import { useMovedOn } from '../../logic/useMovedOn';

const USUAL_SIZE = 5;

/** The group with what the customer can do in it: pay in, or leave while nothing is paid. */
export const useGroup = () => {
  const { groupPid = '', nextScreen } = useRouteParams('GSDetailScreen');
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const userId = useAppSelector(({ user }) => user?.id);
  const { data: group, ...reading } = useWaitingGroup(groupPid);
  useMovedOn(groupPid, group, 'new');
  const removeMember = useRemoveMember();
  const question = useDisclosure();
  const { campaign, members } = group ?? {};
  const product = campaign?.product;
  const own = members?.find((member) => member.userId === userId);
  const savers = saversAmong(members, userId);
  const rate = rateOf(campaign, savers);

  const close = () => (nextScreen ? returnTo(nextScreen) : goBack());

  const startDeposit = () => {
    logEvent('start_deposit_group', {
      group_id: groupPid,
      group_name: group?.name ?? '',
      campaign_id: campaign?.pid ?? '',
      campaign_name: campaign?.name ?? '',
    });
    dispatch(
      updateGSDepositInformation({
        groupPid,
        productPid: product?.pid ?? '',
        groupSize: group?.size || USUAL_SIZE,
        campaignStartDate: campaign?.startDate ?? '',
        amount: 0,
        campaignName: campaign?.name ?? '',
        interestRate: rate ?? 0,
        maxDeposit: product?.maxDepositAmount ?? 0,
        minDeposit: product?.minDepositAmount ?? 0,
        campaignPid: campaign?.pid ?? '',
        groupName: group?.name ?? '',
        groupCreationEndDate: campaign?.groupCreationEndDate ?? '',
      }),
    );
    navigate('GSDepositGuideScreen');
  };

  const [leave, isLeaving] = useSending(async () => {
    question.onHide();
    const input = { groupPid, kickedMemberUid: own?.uid ?? '' };
    const { data, error } = await removeMember({ variables: { input } });
    if (!data?.kick_member_from_gs_group) return showFailure(error);
    showSuccessToast(t('group_details.left'));
    return close;
  });

  return { groupPid, group, ...reading, own, rate, savers, close, startDeposit, question, leave, isLeaving };
};
