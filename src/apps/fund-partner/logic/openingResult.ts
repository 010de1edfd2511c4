import { hasSignedContract, MFDCRegisterAction, openDCAccountFlow } from '@/core/funds';
import { goBack, isOpen, navigate, popTo, replaceSteps, type RouteName } from '@/core/navigation';
import { store } from '@/core/state';

const STEPS: readonly RouteName[] = [
  'MFOpenDCAccountIntroduce',
  'MFOpenDCAccount',
  'MFOpenDCAccountWaitingScreen',
];

/** Shows that the account is open, in place of the steps. */
export const showOpenAccount = () => replaceSteps(STEPS, 'MFOpenDCAccountSuccess');

/** Shows that the account is open, or that the partner still looks at it, in place of the steps; answers whether. */
export const showOpeningResult = () => {
  const state = store.getState();
  if (hasSignedContract(state)) showOpenAccount();
  else if (state.dcAccount.user?.register_action === MFDCRegisterAction.PENDING)
    replaceSteps(STEPS, 'MFOpenDCAccountWaitingScreen');
  else return false;
  return true;
};

/** The partner has decided: what is left to do comes next. */
export const goOnWithOpening = () =>
  replaceSteps(STEPS, 'MFOpenDCAccount', { fromScreen: openDCAccountFlow.startScreen ?? 'MFListingScreen' });

/** Back to where the opening was begun, unless that was one of its own steps: a notice leads on from there, too. */
export const leaveOpening = () => {
  const { startScreen } = openDCAccountFlow;
  if (startScreen && isOpen(startScreen)) popTo(startScreen);
  else goBack();
};

/** Back there, and on to the fund that it was begun for. */
export const startTrading = () => {
  const { startScreen, startFromMFId: id } = openDCAccountFlow;
  leaveOpening();
  if (startScreen === 'MFDetailScreen' && id) navigate('MFDCBuyInputScreen', { id });
};
