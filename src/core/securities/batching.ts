import { askStock, stockGraphql } from '../graphql';

const GET_RODIZO_BATCHING_FLAG = stockGraphql(`
  query {
    st_partner_batching_flag
  }
`);

/** Whether the partner is closing its day, when nothing leaves a sub-account. */
export const fetchRodizoBatchingFlag = async () => {
  const { data } = await askStock(GET_RODIZO_BATCHING_FLAG);
  return data?.st_partner_batching_flag === true;
};
