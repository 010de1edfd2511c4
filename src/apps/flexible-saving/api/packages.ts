import { useState } from 'react';
import { appGraphql, useLazyWQuery, type ResultOf } from '@/core/graphql';
import { hasProfitOrBalance, sortGroups } from '../logic/distribution';

export const GET_FS_PORTFOLIO = appGraphql(`
  query {
    portfolio_savings(input: { limit: 1000, page: 1 }) {
      total_balance
      groups {
        interest_rate
        net_interest_rate
        total_balance
        percent
        pkgs {
          id
          package_id
          interest_starting_date
          maturity_date
          balance
          interest_amount
          net_temp_interest
        }
      }
    }
  }
`);

export type PackageGroup = NonNullable<
  NonNullable<ResultOf<typeof GET_FS_PORTFOLIO>['portfolio_savings']>['groups']
>[number];
export type SavingsPackage = NonNullable<PackageGroup['pkgs']>[number];

/** The flexible balance by rate; nothing until it has been loaded. */
export const useGetDistributedPackages = () => {
  const [distributedPackages, setDistributedPackages] = useState<PackageGroup[]>();
  const [getDistributedPackages, { loading }] = useLazyWQuery(GET_FS_PORTFOLIO, {
    onCompleted: ({ portfolio_savings }) => {
      if (portfolio_savings)
        setDistributedPackages(sortGroups(portfolio_savings.groups ?? [], hasProfitOrBalance));
    },
  });
  return { distributedPackages, getDistributedPackages, loadingDistributedPackages: loading };
};
