import { useRef, useState } from 'react';
import { tellStock } from '@/core/graphql';
import { usePlacing } from '@/core/hooks';
import { showFailure } from '@/core/toast';
import { outcomeOf } from '../../api/outcome';
import { getLastRequest, SAVINGS_CONFIRM_WITHDRAWAL_CONTRACT } from '../../api/withdrawals';
import { savingsWithdrawContract } from '../../logic/savingsWithdrawContract';

export interface RequestCodeOptions {
  contractId: string;
  /** What was asked for. */
  amount: number;
  /** Shows what the partner says of a wrong code. */
  showRefusal: (code: string) => void;
  onConfirmed: (transactionId: string) => void;
}

/** The partner has the right code, whatever it has decided since. */
const CONFIRMED: readonly unknown[] = ['PENDING', 'SUCCESS', 'FAILED'];

/** The code that the partner has sent for a request, and what becomes of it. */
export const useSavingsConfirmWithdrawalContract = ({
  contractId,
  amount,
  showRefusal,
  onConfirmed,
}: RequestCodeOptions) => {
  const [isUnclear, setIsUnclear] = useState(false);
  /** A code got no answer. It may still arrive and count: whatever comes next, the request is looked up first. */
  const isInDoubt = useRef(false);

  const lookUp = async () => {
    const request = await getLastRequest(contractId);
    const isConfirmed = CONFIRMED.includes(request?.status);
    return { request, isConfirmed, goOn: () => request && onConfirmed(request.id) };
  };

  const sendAgain = async () => {
    // To ask again for what is on its way would take the money twice.
    if (isInDoubt.current) {
      const { request, isConfirmed, goOn } = await lookUp();
      if (isConfirmed) return void goOn();
      if (!request) return setIsUnclear(true);
    }
    if (!(await savingsWithdrawContract(contractId, amount))) throw new Error('The code was not sent');
  };

  const [savingsConfirmWithdrawalContract, isConfirming] = usePlacing(async (otp: string) => {
    const outcome = outcomeOf(
      await tellStock(SAVINGS_CONFIRM_WITHDRAWAL_CONTRACT, { input: { contract_id: contractId, otp } }),
      (data) => data.savings_confirm_withdrawal_contract,
    );
    const transaction = outcome.kind === 'done' && outcome.reply.transaction;
    if (transaction) return () => onConfirmed(transaction.id);
    if (outcome.kind === 'refused' && !isInDoubt.current) return showRefusal(outcome.code);
    isInDoubt.current = true;
    const { request, isConfirmed, goOn } = await lookUp();
    if (isConfirmed) return goOn;
    if (!request) setIsUnclear(true);
    else if (outcome.kind === 'refused') showRefusal(outcome.code);
    // What still waits for its code was not confirmed: the customer enters it again.
    else showFailure();
  });

  return { sendAgain, savingsConfirmWithdrawalContract, isConfirming, isUnclear };
};
