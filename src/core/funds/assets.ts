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

/** The customer's own choice, as rows of a list. */
export const GET_FAVORITE_MF = appGraphql(`
  query get_mf_favorite {
    get_mf_favorite {
      id
      code
      class
      issuer {
        id
        image
      }
      growth_rates_by_months {
        value
      }
    }
  }
`);
