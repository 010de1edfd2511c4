import { useRef } from 'react';
import { tellStock } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { getSavingsKafiAccountInfo, SavingsKafiAccountStatus } from '@/core/partner-savings';
import { store } from '@/core/state';
import { showFailure } from '@/core/toast';
import { wait } from '@/core/utils';
import { SAVING_CHECK_OTP, savingsSendOTP } from '../../api/opening';
import { outcomeOf, showCodeError } from '../../api/outcome';
import {
  isConfirmedAtPartner,
  SavingsKafiOpenAccountStepCode,
  updateKafiSteps,
} from '../../logic/openingFlow';
import { showDecision } from '../../logic/openingResult';

/** The partner has decided on most accounts by then. */
const DECISION_TIME = 5000;

const ownAccount = async () =>
  store.getState().savingKafiPartner.kafiAccount?.id ?? (await getSavingsKafiAccountInfo())?.id;

/** The partner decides once the code was right; then it counts no step of an account that it has refused. */
const readDecision = async () => {
  const account = await getSavingsKafiAccountInfo();
  const isDecided = account?.status && account.status !== SavingsKafiAccountStatus.PROCESSING;
  return isDecided ? account : undefined;
};

/** Sends the code, checks it, and shows what the partner has decided soon after. */
export const useSavingsCheckOTP = () => {
  /** A code got no answer. It may still arrive and count, and is refused when it is entered again. */
  const isInDoubt = useRef(false);

  const [savingsCheckOTP, isConfirming] = useSending(async (otp: string) => {
    const account_id = await ownAccount();
    if (!account_id) return showFailure();
    const outcome = outcomeOf(
      await tellStock(SAVING_CHECK_OTP, { input: { account_id, otp } }),
      (data) => data.savings_check_otp,
    );
    if (outcome.kind === 'refused' && !isInDoubt.current) return showCodeError(outcome.code);
    if (outcome.kind === 'done') {
      void updateKafiSteps([{ code: SavingsKafiOpenAccountStepCode.OTP, status: 'SUCCESS' }]);
    } else {
      const decided = await readDecision();
      if (decided) return () => showDecision(decided);
      if (!(await isConfirmedAtPartner())) {
        if (outcome.kind === 'refused') return showCodeError(outcome.code);
        isInDoubt.current = true;
        return showFailure();
      }
    }
    await wait(DECISION_TIME);
    const account = await getSavingsKafiAccountInfo();
    return () => showDecision(account);
  });

  const send = async () => {
    const accountId = await ownAccount();
    if (accountId && (await savingsSendOTP(accountId))) return;
    showFailure();
    throw new Error('The code was not sent');
  };

  return { send, savingsCheckOTP, isConfirming };
};
