import { appGraphql } from '../graphql';
import { W_MF_LIST_ITEM_QUERY_FIELDS } from './fields';

/** Funds on offer, with their growth month by month. */
export const GET_MUTUAL_FUND_ASSETS = appGraphql(`
  query mutual_fund_assets($input: GetAssetsInput) {
    mutual_fund_assets(input: $input) {
      docs {
        ${W_MF_LIST_ITEM_QUERY_FIELDS}
        name
        issuer {
          name
        }
      }
      total
    }
  }
`);

/** The customer's own choice, as rows of a list. */
export const GET_FAVORITE_MF = appGraphql(`
  query get_mf_favorite {
    get_mf_favorite { ${W_MF_LIST_ITEM_QUERY_FIELDS} }
  }
`);
