import { navigate } from '@/core/navigation';
import { handleSelectProductOnBoard } from '@/core/onboarding/select';
import { store } from '@/core/state';

/** Whoever was invited into a group saves there; everybody else chooses what to begin with. */
export const takeNextStep = () => {
  if (store.getState().onboarding.groupPid) handleSelectProductOnBoard('SAVING');
  else navigate('ProductTypeSelectionScreen');
};
