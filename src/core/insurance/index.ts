export { fetchInsuranceAccesibility, useInsuranceWhiteList } from './access';
export {
  fetchInsuranceData,
  getInsurancePolicyExtractInsurer,
  INSURANCE_PLAN_QUERY,
  readMissingPlans,
  useInsuranceVehiclePolicyPlans,
  type InsurancePlanOffer,
} from './catalogue';
export {
  iconOf,
  isMotorbikeCode,
  useOpenInsurancePlan,
  useOpenInsuranceRules,
  useInsuranceProducts,
} from './products';
export {
  getInsuranceTransaction,
  getInsuranceVehiclePolicyTransactions,
  InsuranceTransactionPaymentMethod,
  InsuranceTransactionStatus,
  isToBeTransferred,
  useTotalInsurancePolicy,
  type InsuranceTransaction,
} from './transactions';
