export { useCheckMFAccessible, useHasFundPartnerAccount } from './access';
export { useFundPartnerBank, useGetDCContract } from './partnerAccount';
export { MF_DC_CODE, MF_DC_CONTACT_INFO, useMFPartner } from './partner';
export { GET_MUTUAL_FUND_ASSETS } from './assets';
export {
  hasStartedOpening,
  isAccountExisting,
  MFDCOpenAccountError,
  openDCAccount,
  openDCAccountFlow,
} from './opening';
export { inUnits } from './units';
