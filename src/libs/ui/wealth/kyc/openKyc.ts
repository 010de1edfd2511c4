import { setStartFromScreen } from '@/apps/account/state';
import { ReKycReason } from '@/core/constants';
import { navigate } from '@/core/navigation';
import { store } from '@/core/state';

/** The part of the identity check that the server wants again; a reason that is not known leads nowhere. */
export const repeatKyc = (reason?: string | null) => {
  switch (reason) {
    case ReKycReason.SELFIE_REJECTED:
      store.dispatch(setStartFromScreen('HomeScreen'));
      navigate('KYCFaceIdGuide', { from: 'HomeScreen', useAsTemplate: false });
      break;
    case ReKycReason.BASIC_INFO_REJECTED:
    case ReKycReason.IDCARD_EXXPIRED:
    case ReKycReason.IDCARD_TYPE_NOT_SUPPORT:
      navigate('KYCGuide', { useAsTemplate: false });
  }
};
