export { GET_VO_TIERS, USER_TIER } from './documents';
export {
  initCustomerTier,
  initGetCustomerTieringEnableFlag,
  initGetListTier,
  keepCustomerTier,
} from './loads';
