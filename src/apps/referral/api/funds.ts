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
          growth_rates_by_months {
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
