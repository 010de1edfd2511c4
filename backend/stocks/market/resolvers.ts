import type { Context } from '../../frame/context.ts';
import { connectionOf } from '../../frame/connections.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { refuse } from '../../frame/errors.ts';
import { address } from '../../frame/links.ts';
import { consensusOn, followedStocks, returnOf } from './analysts.ts';
import { categories, categoriesOf, hotCategory, reviewedAt, stocksIn } from './categories.ts';
import { chartOf } from './charts.ts';
import { allContents, contentFor } from './contents.ts';
import { averageEvaluation, evaluationOf } from './evaluations.ts';
import { metricsOf, statsOf } from './figures.ts';
import { yearGrowthOf } from '../../funds/prices.ts';
import { fundsWith, STOCK_FUNDS } from './funds.ts';
import { indexesOf } from './indexes.ts';
import { plain } from '../../frame/texts.ts';
import { maintenance } from './maintenance.ts';
import { changeOf } from './prices.ts';
import { describe } from './profiles.ts';
import { reportPath } from './reports.ts';
import { isSettling, sessionAt } from './sessions.ts';
import { findStock, findStockById, INDUSTRIES, stocks, type Stock } from './stocks.ts';

const listedStock = (code: string) => findStock(code) ?? refuse('stock_not_found');

const priceData = ({ code }: Stock, { store }: Context) => {
  const { price, change, percentage } = changeOf(store, code);
  return { latest_price: price, change, percentage_change: percentage };
};

/** Stocks whose code begins with the text come first, then those that have it anywhere. */
const search = (keywords: string) => {
  const wanted = plain(keywords);
  const begins = ({ code }: Stock) => plain(code).startsWith(wanted);
  const holds = ({ code, name }: Stock) => plain(`${code} ${name.vi} ${name.en}`).includes(wanted);
  return wanted
    ? [...stocks.filter(begins), ...stocks.filter((stock) => !begins(stock) && holds(stock))]
    : [];
};

const ALL = 'ALL';

export const wsStock: Resolvers<'ws-stock'> = {
  StockAsset: {
    name: ({ name }, _, { language }) => name[language],
    short_name: ({ name }, _, { language }) => name[language],
    logo: ({ logo }, _, context) => address(logo, context) ?? null,
    industry: ({ industry }, _, { language }) => INDUSTRIES[industry][language],
    description: (stock, _, { language }) => describe(stock, language),
    is_frs_tradable: ({ isOnSale }) => isOnSale,
    price_data: (stock, _, context) => priceData(stock, context),
    trading_info: ({ code }, _, { store }) => {
      const { price, change, percentage } = changeOf(store, code);
      return { last_price: price, change, percentage_change: percentage };
    },
    stats: (stock, _, { store }) => ({
      docs: statsOf(store, stock).map(([itemCode, value]) => ({ itemCode, value })),
    }),
    sector: ({ industry }, _, { store }) => {
      const metrics = metricsOf(store, industry);
      return {
        metrics: metrics && {
          id: `industry-${industry}`,
          avg_pe: metrics.pe.average,
          max_pe: metrics.pe.most,
          min_pe: metrics.pe.least,
          avg_pb: metrics.pb.average,
          max_pb: metrics.pb.most,
          min_pb: metrics.pb.least,
          created_at: reviewedAt(store),
          updated_at: reviewedAt(store),
        },
      };
    },
    categories: (stock, _, { store }) => categoriesOf(store, stock),
    broker_house_analyst: (stock, _, { store }) => consensusOn(store, stock),
  },
  StockCategory: {
    code: ({ id }) => id,
    name: ({ name }, _, { language }) => name[language],
    description: ({ description }, _, { language }) => description[language],
    count: (category, _, { store }) => stocksIn(store, category).length,
    is_highlighted: ({ isHighlighted }) => isHighlighted,
    updated_at: (_, __, { store }) => reviewedAt(store),
    fund_issuers: ({ isByFunds }, _, context) =>
      isByFunds
        ? STOCK_FUNDS.map(({ id, name, code, issuer }) => {
            const image = address(issuer.image, context) ?? null;
            return { id, name: name[context.language], type: 'MF', code, image, featured_image: image };
          })
        : [],
    list: (category, _, { store }) => stocksIn(store, category),
  },
  BrokerHouseRecommendation: {
    broker_house: ({ house }) => house,
    from_rcmd_id: ({ repeats }) => repeats,
    target_price: ({ target }) => target,
    analyst_recommendation: ({ advice }) => advice,
    report_date: ({ at }) => new Date(at).toISOString(),
    report_link: (report, _, context) => address(reportPath(report), context) ?? null,
    expectation: (report, _, { store }) => returnOf(store, report),
  },
  Query: {
    get_market_information: (_, __, { store }) => ({
      status: sessionAt(store.clock.now()).status,
      is_eod_settlement: isSettling(store.clock.now()),
    }),
    get_maintenance_info: (_, __, { store }) => ({
      status: 'success',
      message: null,
      info: maintenance(store),
    }),
    get_stock_details: (_, { input }) => listedStock(input.stock_code),
    get_stock_intraday_stats: (_, { input }, { store }) =>
      chartOf(store, listedStock(input.stock_code), input.type),
    search_stocks: (_, { keywords }) => ({ status: 'success', message: null, stocks: search(keywords) }),
    get_stock_list: (_, { input: { filter, ids } }) => ({
      docs: stocks.filter(
        ({ exchange, id }) => (!filter || exchange === filter) && (!ids || ids.includes(id)),
      ),
    }),
    get_stock_market_indexes: (_, { input }, { store }) => ({ docs: indexesOf(store, input.filter) }),
    get_stock_categories: (_, { input: { filter } }) => ({
      docs: categories.filter(({ id }) => filter === ALL || id === filter),
    }),
    get_hot_stock_category: (_, __, { store }) => ({
      status: 'success',
      message: null,
      category: hotCategory(store),
    }),
    get_broker_house_recommendations: (_, { limit }, { store }) => ({
      status: 'success',
      message: null,
      broker_house_recommendations: followedStocks(store)
        .slice(0, limit ?? undefined)
        .map((stock) => ({ stock_asset: stock, analyst: consensusOn(store, stock) })),
    }),
  },
};

const NOT_FOUND = {
  __typename: 'StockEvaluationNotFoundError' as const,
  error_message: 'evaluation_not_found',
};

export const stock: Resolvers<'stock'> = {
  StockContent: {
    icon: ({ icon }, _, context) => address(icon, context) ?? null,
    status: () => 'ACTIVE',
    parsed_content: (content, { stock_asset_id }, { store, language }) => {
      const about = findStockById(stock_asset_id);
      return about ? contentFor(store, about, content, language) : null;
    },
    published_at: ({ publishedAt }) => publishedAt,
    created_at: ({ publishedAt }) => publishedAt,
    updated_at: ({ publishedAt }) => publishedAt,
  },
  Query: {
    st_partner_maintenance_config: (_, __, { store }) => ({ is_maintenance: maintenance(store).partner }),
    stock_evaluation: (_, { stock_asset_id }, { store, language }) => {
      const rated = findStockById(stock_asset_id);
      const evaluation = rated && evaluationOf(store, rated, language);
      if (!rated || !evaluation) return NOT_FOUND;
      return {
        __typename: 'StockEvaluation' as const,
        id: `evaluation-${rated.code}`,
        stock_asset_id: rated.id,
        ...evaluation,
        created_at: reviewedAt(store),
        updated_at: reviewedAt(store),
      };
    },
    stock_category_evaluation: (_, { stock_category_code }, { store }) => {
      const category = categories.find(({ id }) => id === stock_category_code);
      const evaluation = category && averageEvaluation(store, (one) => category.has(one, store));
      if (!category || !evaluation) return NOT_FOUND;
      return {
        __typename: 'StockCategoryEvaluation' as const,
        id: `evaluation-${category.id}`,
        stock_category_id: category.id,
        ...evaluation,
        created_at: reviewedAt(store),
        updated_at: reviewedAt(store),
      };
    },
    // Both orders are that in which the editors keep them.
    stock_contents: (_, { sort_keys: _sort, ...page }, { store, language }) =>
      connectionOf(allContents(store, language), page, ({ code, stockId, publishedAt }) => ({
        code,
        stockAssetId: stockId,
        status: 'ACTIVE',
        publishedAt: (until) => publishedAt <= until,
      })),
  },
};

export const frsStock: Resolvers<'frs-stock'> = {
  Query: {
    on_boarding_stock_assets: (_, { limit, skip, keywords }, context) => {
      const { store, language } = context;
      const offered = (keywords?.trim() ? search(keywords) : stocks).filter(({ isOnSale }) => isOnSale);
      const start = skip ?? 0;
      const end = limit ? start + limit : offered.length;
      return {
        has_next: end < offered.length,
        stock_assets: offered.slice(start, end).map((stock) => ({
          ...stock,
          description: describe(stock, language),
          industry: INDUSTRIES[stock.industry][language],
          name: stock.name[language],
          short_name: stock.name[language],
          logo: address(stock.logo, context) ?? null,
          status: 'ACTIVE',
          trading_info: { per_change_y: chartOf(store, stock, '1Y').total_growth.growth_rate },
        })),
      };
    },
    get_mfs_invested_in_stock: (_, { stock_code }, context) => ({
      status: 'success',
      message: null,
      mfs: fundsWith(listedStock(stock_code)).map(({ fund, weight }) => ({
        id: fund.id,
        code: fund.code,
        name: fund.name[context.language],
        class: fund.class,
        status: 'ACTIVE',
        type: 'OPEN',
        issuer: {
          id: fund.issuer.id,
          name: fund.issuer.name,
          image: address(fund.issuer.image, context) ?? null,
        },
        weight,
        year_growth_rate: yearGrowthOf(context.store, fund),
      })),
    }),
  },
};
