import { appGraphql } from '../graphql';

/** Funds on offer, with their growth month by month. */
export const GET_MUTUAL_FUND_ASSETS = appGraphql(`
  query mutual_fund_assets($input: GetAssetsInput) {
    mutual_fund_assets(input: $input) {
      docs {
        id
        name
        issuer {
          id
          image
          name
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
