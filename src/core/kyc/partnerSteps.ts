/** A step of a partner's account opening that a screen of the app stands for. */
export interface PartnerIntegrationStep {
  /** Whose account is being opened. */
  partnerCode: 'dc' | 'kafi' | 'rodizo';
  stepId: string;
}

/** How a partner's account opening holds a screen as one of its steps. */
export interface AsPartnerStep {
  /** The opening draws the header itself. */
  useAsTemplate?: boolean;
  partnerIntegrationStep?: PartnerIntegrationStep;
}

type StepName = 'EKYC' | 'BANK_ACCOUNT' | 'EMAIL' | 'PHONE';

/**
 * Tells a partner that a step of its account opening is done, and answers what opens the next one, for `useSending`; nothing
 * where the customer stays, and reads why.
 */
type FinishStep = (step: {
  stepId: string;
  name: StepName;
  payload?: string;
}) => Promise<(() => void) | void>;

/** By partner; the feature of each brings its own. */
const partnerSteps: Partial<Record<'dc' | 'kafi', FinishStep>> = {};

export const registerPartnerSteps = (given: typeof partnerSteps) => {
  Object.assign(partnerSteps, given);
};

/** How a screen ends that stands for a partner's step; undefined for one that is on its own. */
export const partnerStepOf = (step: PartnerIntegrationStep | undefined, name: StepName) => {
  if (step?.partnerCode !== 'kafi' && !(step?.partnerCode === 'dc' && step.stepId)) return undefined;
  const finish = partnerSteps[step.partnerCode];
  return finish && ((payload?: string) => finish({ stepId: step.stepId, name, payload }));
};
