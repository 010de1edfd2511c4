export {
  GET_BASIC_USER_INFO,
  useOnlineStatus,
  useUserBankInfo,
  useUserCanWithdraw,
  useUserFSBalance,
  useUserRewardBalance,
} from './customer';
export { getAppInstanceId, getFCMToken } from './installation';
export { onSignedIn, onSignedOut, type SignedInCustomer } from './loaders';
export * from './pin';
export { resetPinCode, useKeepUnlockState } from './relock';
export {
  LOGIN_METHOD,
  useOnLoginSuccess,
  type LoginMethod,
  type SignedIn,
  type SignedInUser,
} from './signIn';
export { logout } from './signOut';
export { useVerifyPincodeSuccess } from './unlock';
export { checkZLPUserLogged } from './walletSession';
