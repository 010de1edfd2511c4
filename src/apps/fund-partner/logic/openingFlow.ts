// Which screen the account opening goes on with, and what the partner is told of each step.
import { getMFPartnerIntegrationSteps, MFIntegrationStepStatus, type StepsMap } from '@/core/funds';
import { tellStock } from '@/core/graphql';
import { registerPartnerSteps } from '@/core/kyc';
import { navigate, type RouteName } from '@/core/navigation';
import { store } from '@/core/state';
import { initSteps } from '@/core/state/slices/openROVOV';
import { t } from '@/core/texts';
import { showError, showFailure } from '@/core/toast';
import { UPDATE_MF_PARTNER_INTEGRATION_STEPS } from '../api/opening';

export const MFDCIntegrationStepCode = {
  EKYC: 'EKYC',
  BANK_ACCOUNT: 'BANK_ACCOUNT',
  EMAIL: 'EMAIL',
  PHONE: 'PHONE',
  FACE_MATCHING: 'FACE_MATCHING',
  SIGN_CONTRACT: 'SIGN_CONTRACT',
} as const;
type StepCode = keyof typeof MFDCIntegrationStepCode;

const SCREENS: [code: StepCode, screen: RouteName][] = [
  ['EKYC', 'KYCGuide'],
  ['BANK_ACCOUNT', 'UpdateBankScreen'],
  ['EMAIL', 'UpdateEmailInputScreen'],
  ['PHONE', 'UpdatePhoneInputScreen'],
  ['FACE_MATCHING', 'MFOpenDCAccountLiveSelfie'],
];

export const isDone = (steps: StepsMap, code: StepCode) =>
  steps[code]?.integration_step_user?.status === MFIntegrationStepStatus.SUCCESS;

/** The screen of the first step that is not done. */
export const getNextStepScreen = (steps: StepsMap): RouteName =>
  SCREENS.find(([code]) => !isDone(steps, code))?.[1] ?? 'MFOpenDCAccountSignContract';

const STAGES = [
  { label: 'mf_open_dc_account.ekyc', isOver: (steps: StepsMap) => isDone(steps, 'EKYC') },
  { label: 'mf_open_dc_account.more_info', isOver: (steps: StepsMap) => isDone(steps, 'FACE_MATCHING') },
  { label: 'mf_open_dc_account.contract', isOver: () => false },
];

/** The stages of the bar. The first one with something left to do is under way. */
export const openingStages = (steps: StepsMap) => {
  const current = STAGES.findIndex(({ isOver }) => !isOver(steps));
  return STAGES.map(({ label }, index) => {
    if (index < current) return { label, status: 'DONE' };
    return { label, status: index === current ? 'IN_PROGRESS' : 'WAITING' };
  });
};

/** Has the partner look at a step, and answers all of them as they stand then; nothing when the partner hasn't heard of it. */
export const updateDCStep = async (code: StepCode, payload?: string): Promise<StepsMap | undefined> => {
  const step = store.getState().openROVOV.stepsMap[code];
  if (!step) return getMFPartnerIntegrationSteps();
  const args = [{ integration_step_id: step.id, payload }];
  const { data } = await tellStock(UPDATE_MF_PARTNER_INTEGRATION_STEPS, { args });
  const reply = data?.mf_partner_integration_step_user;
  const [result] = reply?.integration_user_steps ?? [];
  if (!result) {
    // The answer alone may have been lost: the partner tells how far the customer is.
    const steps = await getMFPartnerIntegrationSteps();
    return steps && (reply || isDone(steps, code)) ? steps : undefined;
  }
  const updated = {
    ...store.getState().openROVOV.stepsMap,
    [code]: { ...step, integration_step_user: result },
  };
  store.dispatch(initSteps({ stepsMap: updated }));
  return updated;
};

/** The identity check and the screens of contacts and bank come back here when they are steps of the opening. */
registerPartnerSteps({
  dc: async ({ name, payload }) => {
    const steps = await updateDCStep(name, payload);
    // The next press reports the step once more.
    if (!steps) return showFailure();
    const next = getNextStepScreen(steps);
    if (name === 'BANK_ACCOUNT' && next === 'UpdateBankScreen')
      return showError(t('mf_open_dc_account.bank_not_confirmed'));
    return () => {
      navigate(next);
      // Else the customer would be asked for the same contact again without a word.
      if ((name === 'EMAIL' || name === 'PHONE') && !isDone(steps, name)) showError(t('common.error'));
    };
  },
});
