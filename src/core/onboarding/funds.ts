import { useMemo } from 'react';
import { GET_MUTUAL_FUND_ASSETS } from '../funds/assets';
import { useWQuery, type ResultOf } from '../graphql';
import { readStateOf } from '../utils/readState';

const FIRST_FUNDS = { input: { page: 1, limit: 20 } };
/** Funds are compared by their growth over so many months. */
export const COMPARED_MONTHS = 36;

type Fund = NonNullable<
  NonNullable<ResultOf<typeof GET_MUTUAL_FUND_ASSETS>['mutual_fund_assets']>['docs']
>[number];
export type OfferedFund = NonNullable<Fund>;

export const FUND_CLASSES = ['safe', 'balanced', 'high_growth'] as const;
export type FundClass = (typeof FUND_CLASSES)[number];

const growthOf = (fund: OfferedFund) =>
  fund.growth_rates_by_months?.[COMPARED_MONTHS - 1]?.value ?? -Infinity;

/** Those of a class, the best growth first; a fund too young to be compared stands at the end. */
const fundsOfClass = (funds: readonly OfferedFund[], mfClass: string) => {
  const classes = mfClass === 'high_growth' ? [mfClass, 'etf'] : [mfClass];
  return funds
    .filter((fund) => classes.includes(fund.class ?? ''))
    .toSorted((one, other) => {
      const [first, second] = [growthOf(one), growthOf(other)];
      return first === second ? 0 : second - first;
    });
};

/** The funds of a class that a new customer can begin with. */
export const useFundsOfClass = (mfClass: string) => {
  const { data, loading, refetch } = useWQuery(GET_MUTUAL_FUND_ASSETS, { variables: FIRST_FUNDS });
  const docs = data?.mutual_fund_assets?.docs;
  const funds = useMemo(() => fundsOfClass(docs ?? [], mfClass), [docs, mfClass]);
  return { funds, state: readStateOf(docs, loading), refresh: () => refetch().catch(() => undefined) };
};
