import { localCustomer } from '@/platform/local/customer';
import { registerClientServices, sendAsCustomer } from '../graphql';
import { getAppInstanceId, getFCMToken } from './installation';
import { endExpiredSession } from './signOut';

localCustomer.send = sendAsCustomer;
registerClientServices({ endSession: endExpiredSession, getAppInstanceId, getFCMToken });

export { watchSession } from './current';
export {
  GET_BASIC_USER_INFO,
  getKYCState,
  isBankAcceptable,
  isKycPending,
  useOnlineStatus,
  useReadReward,
  accountText,
  useUserBankInfo,
  useUserCanWithdraw,
  useUserFSBalance,
  useUserRewardBalance,
} from './customer';
export { getAppInstanceId, getFCMToken };
export { loadsComeBy, onSignedIn, takeFreshLoads } from './loaders';
export * from './pin';
export { renewUnlocked, resetPinCode, useKeepUnlockState } from './relock';
export {
  LOGIN_METHOD,
  useOnLoginSuccess,
  type LoginMethod,
  type SignedIn,
  type SignedInUser,
} from './signIn';
export { logout } from './signOut';
export { useVerifyPincodeSuccess } from './unlock';
export { checkIsBlock, useVerifyPinCode, type PinVerdict } from './verifyPin';
export { refreshToken, type WalletTokens } from './walletApi';
export { checkZLPUserLogged, forgetWalletCustomer } from './walletSession';
