export { useCheckMFAccessible, useHasFundPartnerAccount } from './access';
