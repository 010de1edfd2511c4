import { navigate, type RouteName } from '@/core/navigation';
import { handleSelectProductOnBoard } from '@/core/onboarding/select';
import { store } from '@/core/state';

/** Whoever was invited into a group saves there; everybody else chooses what to begin with. */
export const takeNextStep = () => {
  if (store.getState().onboarding.groupPid) handleSelectProductOnBoard('SAVING');
  else navigate('ProductTypeSelectionScreen');
};

interface Trial {
  fromScreen: RouteName;
  /** The friend's code lets the customer try a rank. */
  hasTrial: boolean;
  referrerName: string;
}

/** A rank to try is shown first: the next step lies below it. */
export const takeNextStepWith = ({ hasTrial, ...trial }: Trial) => {
  takeNextStep();
  if (hasTrial && store.getState().userTier.customerTieringEnableFlag) navigate('TierTrialScreen', trial);
};
