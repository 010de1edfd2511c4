export { useCheckMFAccessible, useHasFundPartnerAccount } from './access';
export { MF_DC_CODE, useMFPartner } from './partner';
