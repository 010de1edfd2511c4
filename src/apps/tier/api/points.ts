import { appGraphql, useWQuery, type ResultOf } from '@/core/graphql';

const MOVEMENT = appGraphql(`
  fragment movement on PointTransaction {
    pid
    highestMonthlyAvgAum
    monthlyAvgAum
    type
    pointsAmount
    description
    createdAt
  }
`);

export const GET_POINT_TRANSACTIONS = appGraphql(
  `
    query vo_point_transactions($input: PointTransactionsInput) {
      vo_point_transactions(input: $input) {
        docs {
          ...movement
        }
        total
        page
      }
    }
  `,
  [MOVEMENT],
);

export type PointTransaction = NonNullable<
  NonNullable<ResultOf<typeof GET_POINT_TRANSACTIONS>['vo_point_transactions']>['docs']
>[number];

const GET_POINT_TRANSACTION_BY_ID = appGraphql(
  `
    query vo_point_transaction($pid: String) {
      vo_point_transaction(input: { pid: $pid }) {
        ...movement
      }
    }
  `,
  [MOVEMENT],
);

export const usePointTransaction = (pid: string) => {
  const { data, loading, refetch } = useWQuery(GET_POINT_TRANSACTION_BY_ID, { variables: { pid } });
  return { movement: data?.vo_point_transaction ?? undefined, loading, refetch };
};
