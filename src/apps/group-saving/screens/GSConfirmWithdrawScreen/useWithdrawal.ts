import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useDisclosure, useFocusedRead, usePlacing } from '@/core/hooks';
import { leaveSteps, replaceSteps, useRouteParams, type RouteName } from '@/core/navigation';
import { showApiError, showFailure } from '@/core/toast';
import { createWithdrawal, usePreviewWithdrawal } from '../../api/money';

/** Whoever has withdrawn is in the group no longer. */
const STEPS: readonly RouteName[] = ['GSConfirmWithdrawScreen', 'GSActiveGroupDetailsScreen'];

/** The withdrawal of everything that the customer has in a group. */
export const useWithdrawal = () => {
  const { groupPid = '', accountPid = '', withdrawalAmount = 0 } = useRouteParams('GSConfirmWithdrawScreen');
  const readPreview = usePreviewWithdrawal();
  const question = useDisclosure();
  /** The pid of the withdrawal, once it is made. */
  const [done, setDone] = useState<string>();
  const [isUnclear, setIsUnclear] = useState(false);
  const { data, state, retry } = useFocusedRead(async () => {
    const answer = await readPreview({ variables: { groupPid, accountPid, withdrawalAmount } });
    // It is read anew when the money has left, too, and refused then.
    if (answer.error && !data) showApiError(answer.error);
    return answer.data?.preview_gs_withdrawal ? answer.data : undefined;
  });

  const send = async () => {
    const { answer, refusal } = await createWithdrawal({
      accountPid,
      withdrawalAmount,
      platform: Platform.OS,
      receiveMethod: 'flexible_savings',
      withdrawalReason: 'gs_early_withdraw',
    });
    if (answer) setDone(answer.pid ?? '');
    else if (refusal) showFailure(refusal);
    else setIsUnclear(true);
  };
  const [placeOnce, isPlacing] = usePlacing(send);

  const navigation = useNavigation();
  const isOver = done !== undefined;
  // The result stands on this screen: a swipe would lead back into the group. `usePlacing` allows it when it has ended.
  useEffect(() => {
    if (isOver) navigation.setOptions({ gestureEnabled: false });
  }, [navigation, isOver, isPlacing]);

  return {
    accountPid,
    withdrawalAmount,
    product: data?.gs_group?.campaign?.product,
    accounts: data?.gs_group?.accounts,
    preview: data?.preview_gs_withdrawal ?? undefined,
    state,
    retry,
    question,
    withdraw: () => {
      question.onHide();
      void placeOnce();
    },
    isPlacing,
    done,
    isUnclear,
    close: () => leaveSteps(STEPS),
    seeTransactions: () => replaceSteps([...STEPS, 'GSHomeScreen'], 'GSHomeScreen', { tab: 'history' }),
  };
};
