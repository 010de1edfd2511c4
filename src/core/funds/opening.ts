// The way into the account opening at the fund partner.
import { navigate, type RouteName } from '../navigation';
import { store, type RootState } from '../state';
import { logEvent } from '../tracking';

interface OpenDCAccountFlow {
  startScreen?: RouteName;
  startFromMFId?: string;
}

/** Where the opening was begun. It returns there, and goes on with buying the fund that it was begun for. */
export const openDCAccountFlow: OpenDCAccountFlow = {};

/** Why the partner opens no account. */
export const MFDCOpenAccountError = {
  ACCOUNT_EXISTED: 'account_existed',
  NOT_ENOUGHT_AGE: 'not_enough_age',
  /** Written by the partner, without a code. */
  ACCOUNT_OPENED_IN_ANOTHER_PLATFORM: 'Tài khoản đã được mở tại một nền tảng khác. Vui lòng đăng nhập',
} as const;

/** Whether the customer has been through any step. */
export const hasStartedOpening = ({ openROVOV }: Pick<RootState, 'openROVOV'>) =>
  Object.values(openROVOV.stepsMap).some((step) => step.integration_step_user);

/** The partner has refused since the customer has an account there already. */
const isAccountExisting = ({ dcAccount: { user } }: Pick<RootState, 'dcAccount'>) =>
  user?.register_action !== 'APPROVED' && user?.rejected_reason === MFDCOpenAccountError.ACCOUNT_EXISTED;

interface Opening {
  fromScreen: RouteName;
  /** The partner's id of the fund that the customer wants to buy. */
  fundId?: string;
  /** Whoever holds such funds already needs no introduction. */
  isHolder?: boolean;
}

/**
 * Leads a customer who wants to buy at the partner into the account opening, or to where it waits. Answers false when
 * an account there stands in the way: the screen says so with `MFAccountExistedPopup`.
 */
export const openDCAccount = ({ fromScreen, fundId, isHolder }: Opening) => {
  const state = store.getState();
  Object.assign(openDCAccountFlow, { startScreen: fromScreen, startFromMFId: fundId });
  if (isAccountExisting(state)) return false;
  const event = { partner: 'dc', from_screen: fromScreen };
  if (!hasStartedOpening(state) && !isHolder) {
    logEvent('mf_partner_start_open_account', event);
    navigate('MFOpenDCAccountIntroduce', { fromScreen });
  } else if (state.dcAccount.user?.register_action === 'PENDING') {
    logEvent('mf_partner_continue_open_account', event);
    navigate('MFOpenDCAccountWaitingScreen');
  } else {
    navigate('MFOpenDCAccount', { fromScreen });
  }
  return true;
};
