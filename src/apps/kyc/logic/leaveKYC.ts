import { isOpen, navigate, popTo, popToTop, type RouteName } from '@/core/navigation';
import { store } from '@/core/state';
import { setCompletedEKYC } from '@/core/state/slices/stock';

/** From here only the selfie is taken again. */
export const SCREENS_TO_UPDATE_FACE_ID: readonly string[] = [
  'STRodizoIntroductionScreen',
  'KYCStatusDetail',
  'HomeScreen',
];

/** From here the customer goes on to the service contract, unless it is signed. */
export const SCREENS_TO_SIGN_CONTRACT: readonly string[] = [
  'HomeTabBar',
  'SavingsHomeScreen',
  'PaymentInfoScreen',
  'TSBankMethodInfoScreen',
  'TSPaymentResultScreen',
  'GSTransactionResultScreen',
  'GSBankMethodInfoScreen',
  'GSHomeScreen',
];

/** Back to where the check was opened; home when that has been closed since, as a payment is before the check. */
export const backToStart = () => {
  const start = store.getState().kyc.startFromScreen as RouteName | undefined;
  popTo(start && isOpen(start) ? start : 'HomeTabBar');
};

/** The contract opens above the start: whoever doesn't sign it yet gets back there, not to the check that is over. */
const toContractOrBack = (isVerified: boolean) => {
  backToStart();
  if (isVerified && !store.getState().user?.confirm_contract)
    navigate('ContractScreen', { preventGoBack: false, backToScreen: 'HomeScreen' });
};

const toStockPortfolio = () => {
  popToTop();
  navigate('StockApp', { screen: 'STPortfolioScreen' });
};

/** Who waits there for the check to go on with something of their own. */
const SCREENS_THAT_GO_ON = ['STRodizoIntroductionScreen', 'KYCStatusDetail'];

/** Brings the customer back to where an identity check began, or on to what follows it there. */
export const leaveKYC = (status: 'success' | 'pending'): void => {
  const { startFromScreen: start, nextScreen } = store.getState().kyc;
  const isVerified = status === 'success';
  if (!start) return backToStart();
  if (SCREENS_TO_SIGN_CONTRACT.includes(start)) return toContractOrBack(isVerified);
  if (SCREENS_THAT_GO_ON.includes(start) && isVerified) store.dispatch(setCompletedEKYC(true));
  if (start === 'STRodizoIntroductionScreen' && !isVerified) return toStockPortfolio();
  if (nextScreen && isVerified) navigate(nextScreen.name as RouteName, nextScreen.params);
  else backToStart();
};
