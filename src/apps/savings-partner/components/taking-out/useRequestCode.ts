import { useState } from 'react';
import { tellStock } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { showFailure } from '@/core/toast';
import { outcomeOf } from '../../api/outcome';
import { getLastRequest, SAVINGS_CONFIRM_WITHDRAWAL_CONTRACT } from '../../api/withdrawals';
import { askForMoney } from '../../logic/askForMoney';

export interface RequestCodeOptions {
  contractId: string;
  /** What was asked for. */
  amount: number;
  /** Shows what the partner says of a wrong code. */
  showRefusal: (code: string) => void;
  onConfirmed: (transactionId: string) => void;
}

/** The code that the partner has sent for a request, and what becomes of it. */
export const useRequestCode = ({ contractId, amount, showRefusal, onConfirmed }: RequestCodeOptions) => {
  const [isUnclear, setIsUnclear] = useState(false);

  const sendAgain = async () => {
    if (!(await askForMoney(contractId, amount))) throw new Error('The code was not sent');
  };

  const [confirm, isConfirming] = useSending(async (otp: string) => {
    const outcome = outcomeOf(
      await tellStock(SAVINGS_CONFIRM_WITHDRAWAL_CONTRACT, { input: { contract_id: contractId, otp } }),
      (data) => data.savings_confirm_withdrawal_contract,
    );
    if (outcome.kind === 'refused') return showRefusal(outcome.code);
    if (outcome.kind === 'done' && outcome.reply.transaction)
      return onConfirmed(outcome.reply.transaction.id);
    const request = await getLastRequest(contractId);
    if (!request) setIsUnclear(true);
    // What still waits for its code was not confirmed: the customer enters it again.
    else if (request.status === 'NEW') showFailure();
    else onConfirmed(request.id);
  });

  return { sendAgain, confirm, isConfirming, isUnclear };
};
