import { RE_KYC_IN_REVIEW, ReKycReason } from '../constants';
import { navigate, type RouteName } from '../navigation';
import { getKYCState } from '../session/customer';
import { store } from '../state';
import { setStartFromScreen } from '../state/slices/kyc';
import { answerInTime } from '../utils';
import { checkReKyc } from './demand';

export { checkReKyc, useMustRepeatKyc } from './demand';
export { partnerChecks } from './partnerChecks';
export {
  partnerStepOf,
  registerPartnerSteps,
  type AsPartnerStep,
  type PartnerIntegrationStep,
} from './partnerSteps';

/** The first identity check; it leads back to `fromScreen`. */
export const startKyc = (fromScreen: RouteName = 'HomeTabBar') => {
  store.dispatch(setStartFromScreen(fromScreen));
  navigate('KYCGuide', { useAsTemplate: false });
};

/** The part of the identity check that the server wants again, and then home; a reason that is not known leads nowhere. */
export const handleUpdateKyc = (reason?: string | null) => {
  switch (reason) {
    case ReKycReason.SELFIE_REJECTED:
      store.dispatch(setStartFromScreen('HomeScreen'));
      navigate('KYCFaceIdGuide', { from: 'HomeScreen', useAsTemplate: false });
      break;
    case ReKycReason.BASIC_INFO_REJECTED:
    case ReKycReason.IDCARD_EXXPIRED:
    case ReKycReason.IDCARD_TYPE_NOT_SUPPORT:
      // An earlier check may have been opened by somebody who still waits for one of their own.
      store.dispatch(setStartFromScreen(undefined));
      navigate('KYCGuide', { useAsTemplate: false });
      break;
    case RE_KYC_IN_REVIEW:
      navigate('KYCStatusDetail');
  }
};

const openNext = () => {
  const { user, kyc } = store.getState();
  const status = user?.kyc?.status;
  if (kyc.needReKyc?.reason) handleUpdateKyc(kyc.needReKyc.reason);
  else if (status === 'approved' || status === 'pending') navigate('KYCStatusDetail');
  else startKyc();
};

/** Opens what comes next in the customer's identity check, by what is known of it, and reads that anew. */
export const openKyc = () => {
  openNext();
  void getKYCState();
  void checkReKyc();
};

/** In ms: a notice may tell of what was decided a moment ago. */
const NEWS = 1000;

/** Answers what opens the next step of the identity check for a link, as it stands by now if that is told soon. */
export const findKyc = async () => {
  await answerInTime<unknown>(() => Promise.all([getKYCState(), checkReKyc()]), NEWS);
  return openNext;
};
