import { appGraphql } from '@/core/graphql';

export const GET_MF_ACCOUNT = appGraphql(`
  query mutual_fund_accounts($input: GetAccountsInput) {
    mutual_fund_accounts(input: $input) {
      docs {
        asset {
          id
          code
          name
          issuer {
            id
            image
          }
          growth_rates {
            value
          }
          is_favorite
          class
        }
      }
      total
    }
  }
`);

export const GET_MUTUAL_FUND_ASSETS = appGraphql(`
  query mutual_fund_assets($input: GetAssetsInput) {
    mutual_fund_assets(input: $input) {
      docs {
        id
        name
        issuer {
          id
          image
        }
        code
        class
        growth_rates_by_months {
          year
          month
          value
          fromDate
          toDate
        }
      }
      total
    }
  }
`);
