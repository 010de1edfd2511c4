/** Tells a partner that the identity check of its account opening is done, and opens the opening's next step. */
type FinishStep = (stepId: string) => Promise<unknown>;

/** By partner; the feature of each brings its own. */
export const partnerSteps: Partial<Record<'dc' | 'kafi', FinishStep>> = {};

export const registerPartnerSteps = (given: typeof partnerSteps) => {
  Object.assign(partnerSteps, given);
};
