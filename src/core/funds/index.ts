export { useCheckMFAccessible, useHasFundPartnerAccount } from './access';
export { MF_DC_CODE, useMFPartner } from './partner';
export { GET_MUTUAL_FUND_ASSETS } from './assets';
