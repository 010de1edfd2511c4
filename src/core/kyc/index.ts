import { ReKycReason } from '../constants';
import { navigate, type RouteName } from '../navigation';
import { store } from '../state';
import { setStartFromScreen } from '../state/slices/kyc';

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
  }
};

/** Opens what comes next in the customer's identity check. */
export const openKyc = () => {
  const { user, kyc } = store.getState();
  const status = user?.kyc?.status;
  if (kyc.needReKyc?.reason) handleUpdateKyc(kyc.needReKyc.reason);
  else if (status === 'approved' || status === 'pending') navigate('KYCStatusDetail');
  else startKyc();
};
