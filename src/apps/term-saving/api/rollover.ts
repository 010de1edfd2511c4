import { appGraphql, useLazyWQuery, useWMutation, type ResultOf } from '@/core/graphql';
import { INTEREST_RATE_FIELDS } from '@/core/savings';

const GET_TS_ROLLOVER_PRODUCTS = appGraphql(`
  query get_ts_rollover_products($input: TermSavingRolloverProductsInput) {
    ts_rollover_products(input: $input) {
      id
      pid
      name
      code
      status
      issuerId
      priorityWeight
      image
      duration
      minDepositAmount
      maxDepositAmount
      minAmount
      maxAmount
      externalRemainingAmount
      internalRemainingAmount
      description
      tag
      managementFeeRate
      specialProduct
      startDate
      endDate
      createdAt
      updatedAt
      isRollover
      prematureInterestRates {
        ${INTEREST_RATE_FIELDS}
      }
      matureInterestRate {
        ${INTEREST_RATE_FIELDS}
      }
      interestRates {
        ${INTEREST_RATE_FIELDS}
      }
    }
  }
`);

const UPDATE_TS_ROLLOVER_PRODUCTS = appGraphql(`
  mutation update_ts_rollover_products($input: UpdateTSAccountInput!) {
    update_ts_account(input: $input) {
      message
      id
      pid
    }
  }
`);

/** A product that may follow another one. */
export type RolloverProduct = NonNullable<
  ResultOf<typeof GET_TS_ROLLOVER_PRODUCTS>['ts_rollover_products']
>[number];

/** What may follow a term, and the change of what follows an account's. */
export const useRolloverSettlement = () => {
  const [getRolloverProducts, products] = useLazyWQuery(GET_TS_ROLLOVER_PRODUCTS);
  const [updateRolloverProduct, update] = useWMutation(UPDATE_TS_ROLLOVER_PRODUCTS);
  return {
    getRolloverProducts,
    rolloverProduct: products.data?.ts_rollover_products,
    fetchingGetRolloverProducts: products.loading,
    updateRolloverProduct,
    fetchingUpdateRolloverProducts: update.loading,
  };
};
