import { appGraphql, useWQuery, type ResultOf } from '@/core/graphql';

export const GET_TS_ACCOUNTS_OVERVIEW = appGraphql(`
  query get_ts_accounts_overview($input: GetTSAccountsInput) {
    ts_accounts(input: $input) {
      total
      limit
      page
      pages
      docs {
        pid
        balance
        approvedDate
        maturityDate
        managementFeeRate
        startDate
        hasPendingWithdraw
        product {
          name
          matureInterestRate {
            duration
            interestRate
          }
        }
      }
    }
  }
`);

export type TSAccountRow = NonNullable<
  NonNullable<ResultOf<typeof GET_TS_ACCOUNTS_OVERVIEW>['ts_accounts']>['docs']
>[number];

export const GET_TS_ACCOUNT_PENDING_WITHDRAW_STATUS = appGraphql(`
  query get_ts_account_pending_withdraw_status($input: GetTSAccountInput) {
    ts_account(input: $input) {
      hasPendingWithdraw
    }
  }
`);

const GET_TS_ACCOUNT = appGraphql(`
  query get_ts_account($input: GetTSAccountInput) {
    ts_account(input: $input) {
      pid
      productId
      code
      depositAmount
      balance
      availableBalance
      withdrawnAmount
      source
      platform
      isFreeze
      hasPendingWithdraw
      startDate
      approvedDate
      maturityDate
      managementFeeRate
      currentInterestRatePid
      settlementType
      settlementProductPid
      product {
        pid
        name
        minAmount
        maxAmount
        managementFeeRate
        duration
        matureInterestRate {
          pid
          duration
          interestRate
          description
          durationKey
        }
        prematureInterestRates {
          pid
          duration
          interestRate
          description
          durationKey
        }
        interestRates {
          pid
          duration
          interestRate
          description
          durationKey
        }
      }
      previewSettlement {
        interestAmount
        taxAmount
        feeAmount
        netInterestAmount
      }
      settlementProduct {
        pid
        name
        matureInterestRate {
          interestRate
        }
      }
    }
  }
`);

/** A term account as its own screens read it. */
export type TSAccount = NonNullable<ResultOf<typeof GET_TS_ACCOUNT>['ts_account']>;

export const useTSAccountDetail = ({ accountPid }: { accountPid: string }) => {
  const { data, loading, error, refetch, renew } = useWQuery(GET_TS_ACCOUNT, {
    variables: { input: { pid: accountPid } },
  });
  return { data: data?.ts_account ?? undefined, loading, error, refetch, renew };
};
