import { EKYCStatus, WSAccountStatus } from '../constants/stock';
import { navigate } from '../navigation';
import { store } from '../state';

/** Goes on with the opening of the account at the broker, wherever it stands. */
const goOn = () => {
  const { status, ekycStatus, refId, authSignedStatus } = store.getState().stock.wsAccount;
  if (status === WSAccountStatus.REJECTED) return navigate('STWSOpenAccountRejected');
  if (status === WSAccountStatus.APPROVED) return navigate('STWSOpenAccountSucceed');
  if (status === WSAccountStatus.PENDING) {
    const isSigned = authSignedStatus === 'success';
    const params = { ekycStatus: EKYCStatus.APPROVED, successIndex: 4, refId: isSigned ? undefined : refId };
    return navigate('STWSResultEKYC', params);
  }
  if (status !== WSAccountStatus.NEW || !ekycStatus) return navigate('STWSPrerequisiteEKYC');
  const { MANUAL, REJECTED } = EKYCStatus;
  if (ekycStatus === EKYCStatus.APPROVED) return navigate('STWSResultEKYC', { ekycStatus, successIndex: 2 });
  return navigate('STWSResultEKYC', { ekycStatus: ekycStatus === REJECTED ? REJECTED : MANUAL });
};

export const useWSNavigationEKYCFlow = () => goOn;
