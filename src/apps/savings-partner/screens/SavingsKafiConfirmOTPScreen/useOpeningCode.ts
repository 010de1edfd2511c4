import { tellStock } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { getSavingsKafiAccountInfo } from '@/core/partner-savings';
import { store } from '@/core/state';
import { showFailure } from '@/core/toast';
import { SAVING_CHECK_OTP, savingsSendOTP } from '../../api/opening';
import { outcomeOf, showCodeError } from '../../api/outcome';
import { isStepDone, SavingsKafiOpenAccountStepCode, updateKafiSteps } from '../../logic/openingFlow';
import { showDecision } from '../../logic/openingResult';

/** The partner has decided on most accounts by then. */
const DECISION_TIME = 5000;

const ownAccount = async () =>
  store.getState().savingKafiPartner.kafiAccount?.id ?? (await getSavingsKafiAccountInfo())?.id;

/** The partner counts the step only when the code was right: that answers for a check that got no answer. */
const isConfirmedAtPartner = async () => {
  const steps = await updateKafiSteps([{ code: SavingsKafiOpenAccountStepCode.OTP, status: 'SUCCESS' }]);
  return isStepDone(steps[SavingsKafiOpenAccountStepCode.OTP]);
};

/** Sends the code, checks it, and shows what the partner has decided soon after. */
export const useOpeningCode = () => {
  const [confirm, isConfirming] = useSending(async (otp: string) => {
    const account_id = await ownAccount();
    if (!account_id) return showFailure();
    const outcome = outcomeOf(
      await tellStock(SAVING_CHECK_OTP, { input: { account_id, otp } }),
      (data) => data.savings_check_otp,
    );
    if (outcome.kind === 'refused') return showCodeError(outcome.code);
    const isConfirmed = await isConfirmedAtPartner();
    if (outcome.kind === 'unclear' && !isConfirmed) return showFailure();
    await new Promise((resolve) => setTimeout(resolve, DECISION_TIME));
    showDecision(await getSavingsKafiAccountInfo());
  });

  const send = async () => {
    const accountId = await ownAccount();
    if (accountId && (await savingsSendOTP(accountId))) return;
    showFailure();
    throw new Error('The code was not sent');
  };

  return { send, confirm, isConfirming };
};
