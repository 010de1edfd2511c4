import { useCallback } from 'react';
import { frsGraphql, stockGraphql, useLazyFRSQuery, useLazyStockQuery, type ResultOf } from '@/core/graphql';
import { readStateOf } from '@/core/utils';

const SCORE_FIELDS = `
  id
  created_at
  updated_at
  evaluation_score
  eval_valuation
  eval_growth_potential
  eval_performance
  eval_financial_health
  eval_dividend
` as const;

const GET_STOCK_EVALUATION = stockGraphql(`
  query stock_evaluation($stock_asset_id: ID) {
    stock_evaluation(stock_asset_id: $stock_asset_id) {
      ... on StockEvaluation {
        ${SCORE_FIELDS}
        stock_asset_id
        advantage_1
        advantage_2
        advantage_3
        disadvantage_1
        disadvantage_2
        disadvantage_3
      }
    }
  }
`);

const GET_STOCK_CATEGORY_EVALUATION = stockGraphql(`
  query stock_category_evaluation($stock_category_code: String) {
    stock_category_evaluation(stock_category_code: $stock_category_code) {
      ... on StockCategoryEvaluation {
        ${SCORE_FIELDS}
        stock_category_id
      }
    }
  }
`);

const GET_MFS_INVESTED_IN_STOCK = frsGraphql(`
  query get_mfs_invested_in_stock($stock_code: String!) {
    get_mfs_invested_in_stock(stock_code: $stock_code) {
      status
      message
      mfs {
        id
        code
        name
        class
        status
        type
        issuer { id name image }
        weight
        year_growth_rate
      }
    }
  }
`);

/** A stock that isn't rated answers without an id. */
const rated = <Answer extends object>(answer: Answer | null | undefined) =>
  answer && 'id' in answer ? (answer as Extract<Answer, { id: unknown }>) : undefined;

export type StockEvaluation = Extract<
  NonNullable<ResultOf<typeof GET_STOCK_EVALUATION>['stock_evaluation']>,
  { id: unknown }
>;
export type StockCategoryEvaluation = Extract<
  NonNullable<ResultOf<typeof GET_STOCK_CATEGORY_EVALUATION>['stock_category_evaluation']>,
  { id: unknown }
>;
type Funds = NonNullable<ResultOf<typeof GET_MFS_INVESTED_IN_STOCK>['get_mfs_invested_in_stock']>;
export type StockFund = NonNullable<Funds['mfs']>[number];

/** The thirty largest companies, beside which every stock is rated. */
const COMPARED_WITH = { variables: { stock_category_code: 'stock_cat_1' } };

/** How a stock is rated, and how a whole category is. */
export const useStockEvaluationLogic = () => {
  const [getStockEvaluation, stock] = useLazyStockQuery(GET_STOCK_EVALUATION);
  const [getStockCategoryEvaluation, category] = useLazyStockQuery(
    GET_STOCK_CATEGORY_EVALUATION,
    COMPARED_WITH,
  );
  return {
    getStockEvaluation,
    getStockCategoryEvaluation,
    stockEvaluation: rated(stock.data?.stock_evaluation),
    stockEvaluationState: readStateOf(stock.data, stock.loading),
    stockCategoryEvaluation: rated(category.data?.stock_category_evaluation),
  };
};

/** Our own funds that hold a stock. */
export const useFundsWithStock = () => {
  const [ask, { data, loading }] = useLazyFRSQuery(GET_MFS_INVESTED_IN_STOCK);
  const answer = data?.get_mfs_invested_in_stock;
  const getFunds = useCallback((stock_code: string) => ask({ variables: { stock_code } }), [ask]);
  return { getFunds, funds: answer?.mfs ?? [], fundsState: readStateOf(answer, loading) };
};
