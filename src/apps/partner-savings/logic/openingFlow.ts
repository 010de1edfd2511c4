// Which screen the opening of an account goes on with.
import { tellStock } from '@/core/graphql';
import { registerPartnerSteps } from '@/core/kyc';
import { navigate, type RouteName } from '@/core/navigation';
import { partnerId } from '@/core/partner-savings';
import { store } from '@/core/state';
import { updateOpenAccountSteps, type SavingsOpenAccountStep } from '@/core/state/slices/savingKafiPartner';
import {
  getSavingOpenAccountSteps,
  UPDATE_SAVING_OPEN_ACCOUNT_STEPS,
  type StepData,
  type StepsMap,
} from '../api/opening';
import { outcomeOf, showKafiError } from '../api/outcome';

export const SavingsKafiOpenAccountStepCode = {
  EKYC: 'EKYC',
  PHONE: 'PHONE',
  EMAIL: 'EMAIL',
  SIGN_CONTRACT: 'SIGN_CONTRACT',
  OTP: 'OTP',
} as const;

/** The opening's own stack holds these beside the screens of the identity check. */
type StepScreen = Extract<
  RouteName,
  'SelectKYCMethodScreen' | 'UpdatePhoneInputScreen' | 'UpdateEmailInputScreen'
>;

const SCREENS: [code: string, screen: StepScreen][] = [
  [SavingsKafiOpenAccountStepCode.EKYC, 'SelectKYCMethodScreen'],
  [SavingsKafiOpenAccountStepCode.PHONE, 'UpdatePhoneInputScreen'],
  [SavingsKafiOpenAccountStepCode.EMAIL, 'UpdateEmailInputScreen'],
];

export const isStepDone = (step?: SavingsOpenAccountStep) => step?.user_data?.status === 'SUCCESS';

export const KafiOpenAccountFlow = {
  /** The screen of the first step that is not done. The contract's screen leads on to the code by itself. */
  getNextStepScreen: (steps: StepsMap) =>
    SCREENS.find(([code]) => !isStepDone(steps[code]))?.[1] ?? 'SavingsKafiSignContractScreen',
};

const { EKYC, EMAIL, SIGN_CONTRACT, OTP } = SavingsKafiOpenAccountStepCode;

const STAGES = [
  { label: 'sa_kafi_open_account.ekyc', needs: [EKYC] },
  { label: 'sa_kafi_open_account.more_info', needs: [EKYC, EMAIL] },
  { label: 'sa_kafi_open_account.contract', needs: [EKYC, EMAIL, SIGN_CONTRACT] },
];

/** The stages of the bar. The first one with something left to do is under way. */
export const openingStages = (steps: StepsMap = {}) => {
  const isDone = (needs: string[]) => needs.every((code) => isStepDone(steps[code]));
  const current = STAGES.findIndex(({ needs }) => !isDone(needs));
  return STAGES.map(({ label }, index) => {
    if (current < 0 || index < current) return { label, status: 'DONE' };
    return { label, status: index === current ? 'IN_PROGRESS' : 'WAITING' };
  });
};

/** Stores what the customer has done with the partner, and answers the steps as they stand then. */
export const updateKafiSteps = async (step_data: StepData): Promise<StepsMap> => {
  const steps = store.getState().savingKafiPartner.stepsMap ?? {};
  const partner_id = await partnerId();
  if (!partner_id) return steps;
  const outcome = outcomeOf(
    await tellStock(UPDATE_SAVING_OPEN_ACCOUNT_STEPS, { partner_id, step_data }),
    (data) => data.savings_store_open_account_step_data,
  );
  if (outcome.kind === 'refused') showKafiError(outcome.code);
  const known = steps[step_data[0]?.code ?? ''];
  const result = outcome.kind === 'done' ? outcome.reply.open_account_step_user?.[0] : undefined;
  // Without an answer the partner tells how far the customer is.
  if (!known || !result) return (await getSavingOpenAccountSteps()) ?? steps;
  const stepsMap = { ...steps, [known.code]: { ...known, user_data: result } };
  store.dispatch(updateOpenAccountSteps({ stepsMap }));
  return stepsMap;
};

const timeOf = (step?: SavingsOpenAccountStep) => Date.parse(step?.user_data?.updated_at ?? '');

/** Whether the code was for an account that the partner had refused before the customer agreed to this contract. */
export const isCodeOutdated = ({ [OTP]: code, [SIGN_CONTRACT]: contract }: StepsMap) =>
  timeOf(code) < timeOf(contract);

/** Whether the partner has counted a right code for this account. */
export const isConfirmedAtPartner = async () => {
  const steps = (await getSavingOpenAccountSteps()) ?? {};
  return isStepDone(steps[OTP]) && !isCodeOutdated(steps);
};

/** The identity check and the contact screens come back here when they are steps of the opening. */
const finishStep = async ({ name }: { name: string }) => {
  const next = KafiOpenAccountFlow.getNextStepScreen(
    await updateKafiSteps([{ code: name, status: 'SUCCESS' }]),
  );
  return () => navigate(next);
};

registerPartnerSteps({ kafi: finishStep });
