import { useDisclosure } from '@/core/hooks';
import { useWQuery } from '@/core/graphql';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { readStateOf } from '@/core/utils';
import { GET_FS_WITHDRAW_FEE } from '../../api/withdrawals';

/** The withdrawal as it stands. Until the fee is known, nobody can say what the customer receives. */
export const useWithdrawal = () => {
  const { amount, reason } = useRouteParams('FSWithdrawConfirmScreen');
  const hasPin = useAppSelector(({ user }) => !!user?.has_pin_code);
  const question = useDisclosure();
  const pinAlert = useDisclosure();
  const { data, loading, refetch } = useWQuery(GET_FS_WITHDRAW_FEE, { variables: { amount } });
  const fee = data?.savings_fee;
  const immediateFee = fee?.immediate_paid_amount ?? 0;
  const receiveAmount = fee ? amount - immediateFee : undefined;

  const goOn = () => {
    if (!amount || receiveAmount === undefined) return;
    question.onHide();
    navigate('FSWithdrawInputPinCodeScreen', { amount, reason, receiveAmount });
  };

  return {
    receiveAmount,
    immediateFee,
    futureFee: fee?.future_paid_amount ?? 0,
    isFeeUnread: readStateOf(fee, loading) === 'failed',
    readFee: () => void refetch(),
    confirm: hasPin ? question.onShow : pinAlert.onShow,
    question,
    pinAlert,
    goOn,
  };
};
