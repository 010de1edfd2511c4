import { GET_MUTUAL_FUND_ASSETS } from '@/core/funds';
import { useWQuery } from '@/core/graphql';
import { readStateOf } from '@/core/utils';

const FIRST_FUNDS = { input: { page: 1, limit: 5 } };

/** A few funds to show on the home. */
export const useHomeFunds = () => {
  const { data, loading, refetch } = useWQuery(GET_MUTUAL_FUND_ASSETS, { variables: FIRST_FUNDS });
  const funds = data?.mutual_fund_assets?.docs;
  return { funds, state: readStateOf(funds, loading), retry: () => void refetch() };
};
