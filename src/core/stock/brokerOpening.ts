import { EKYCStatus, WSAccountStatus } from '../constants/stock';
import { navigate } from '../navigation';
import { store } from '../state';
import { isCheckBegun } from './accountStates';

/** The screen on which the opening of the account at the broker goes on, wherever it stands. */
export const screenOfBrokerOpening = () => {
  const { status, ekycStatus, refId, authSignedStatus } = store.getState().stock.wsAccount;
  if (status === WSAccountStatus.REJECTED) return ['STWSOpenAccountRejected'] as const;
  if (status === WSAccountStatus.APPROVED) return ['STWSOpenAccountSucceed'] as const;
  const { APPROVED, MANUAL, REJECTED } = EKYCStatus;
  if (status === WSAccountStatus.PENDING) {
    const isSigned = authSignedStatus === 'success';
    const params = { ekycStatus: APPROVED, successIndex: 4, refId: isSigned ? undefined : refId } as const;
    return ['STWSResultEKYC', params] as const;
  }
  if (status !== WSAccountStatus.NEW || !isCheckBegun(ekycStatus)) return ['STWSPrerequisiteEKYC'] as const;
  if (ekycStatus === APPROVED) return ['STWSResultEKYC', { ekycStatus, successIndex: 2 }] as const;
  return ['STWSResultEKYC', { ekycStatus: ekycStatus === REJECTED ? REJECTED : MANUAL }] as const;
};

const goOn = () => {
  const [name, params] = screenOfBrokerOpening();
  navigate(name, params as never);
};

export const useWSNavigationEKYCFlow = () => goOn;
