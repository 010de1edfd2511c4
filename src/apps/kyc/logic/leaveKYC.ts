import { setCompletedEKYC } from '@/apps/stock/state';
import { navigate, popTo, popToTop, type RouteName } from '@/core/navigation';
import { store } from '@/core/state';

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

const toContractOr = (start: RouteName, isVerified: boolean) => {
  if (!isVerified || store.getState().user?.confirm_contract) return popTo(start);
  return navigate('ContractScreen', { preventGoBack: false, backToScreen: 'HomeScreen' });
};

const toStockPortfolio = () => {
  popToTop();
  navigate('StockApp', { screen: 'STPortfolioScreen' });
};

/** Who waits there for the check to go on with something of their own. */
const SCREENS_THAT_GO_ON = ['STRodizoIntroductionScreen', 'KYCStatusDetail'];

/** Brings the customer back to where an identity check began, or on to what follows it there. */
export const leaveKYC = (status: 'success' | 'pending'): void => {
  const { startFromScreen, nextScreen } = store.getState().kyc;
  const start = startFromScreen as RouteName | undefined;
  const isVerified = status === 'success';
  if (!start) return popTo('HomeTabBar');
  if (SCREENS_TO_SIGN_CONTRACT.includes(start)) return toContractOr(start, isVerified);
  if (SCREENS_THAT_GO_ON.includes(start) && isVerified) store.dispatch(setCompletedEKYC(true));
  if (start === 'STRodizoIntroductionScreen' && !isVerified) return toStockPortfolio();
  if (nextScreen && isVerified) navigate(nextScreen.name as RouteName, nextScreen.params);
  else popTo(start);
};
