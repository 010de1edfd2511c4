import { useRef, useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { showFailure } from '@/core/toast';
import { confirmByCode, getLastRequest, isConfirmed, type Requested } from '../../api/withdrawals';
import { savingsWithdrawContract } from '../../logic/savingsWithdrawContract';

export interface RequestCodeOptions {
  contractId: string;
  /** What was asked for. */
  amount: number;
  /** The customer comes back to the request: its code is old. */
  resendRequest?: boolean;
  /** Shows what the partner says of a wrong code. */
  showRefusal: (code: string) => void;
  onConfirmed: (request: Requested) => void;
}

/** The code that the partner has sent for a request, and what becomes of it. */
export const useSavingsConfirmWithdrawalContract = ({
  contractId,
  amount,
  resendRequest = false,
  showRefusal,
  onConfirmed,
}: RequestCodeOptions) => {
  const [isUnclear, setIsUnclear] = useState(false);
  /** A code got no answer. It may still arrive and count: whatever comes next, the request is looked up first. */
  const isInDoubt = useRef(false);
  /** The partner has sent one with the request. */
  const isCodeNew = useRef(!resendRequest);

  const lookUp = async () => {
    const request = await getLastRequest(contractId);
    return { request, isDone: isConfirmed(request), goOn: () => request && onConfirmed(request) };
  };

  const sendCode = async () => {
    if (isCodeNew.current) {
      isCodeNew.current = false;
      return;
    }
    // To ask again for what is on its way would take the money twice.
    if (isInDoubt.current) {
      const { request, isDone, goOn } = await lookUp();
      if (isDone) return void goOn();
      if (!request) return setIsUnclear(true);
    }
    if (!(await savingsWithdrawContract(contractId, amount))) throw new Error('The code was not sent');
  };

  const [savingsConfirmWithdrawalContract, isConfirming] = usePlacing(async (otp: string) => {
    const outcome = await confirmByCode(contractId, amount, otp);
    const transaction = outcome.kind === 'done' && outcome.reply.transaction;
    if (transaction) return () => onConfirmed(transaction);
    if (outcome.kind === 'refused' && !isInDoubt.current) return showRefusal(outcome.code);
    isInDoubt.current = true;
    const { request, isDone, goOn } = await lookUp();
    if (isDone) return goOn;
    if (!request) setIsUnclear(true);
    else if (outcome.kind === 'refused') showRefusal(outcome.code);
    // What still waits for its code was not confirmed: the customer enters it again.
    else showFailure();
  });

  return { sendCode, savingsConfirmWithdrawalContract, isConfirming, isUnclear };
};
