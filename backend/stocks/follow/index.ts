import { defineDomain, mergeResolvers } from '../../frame/domain.ts';
import { watchPrices } from './alerts.ts';
import { firstSteps } from './firstSteps.ts';
import { newsResolvers } from './news.ts';
import { resolvers } from './resolvers.ts';

/** What customers follow: news, prices that they wait for, and lists of stocks. */
export const stockFollow = defineDomain({
  resolvers: { 'frs-stock': mergeResolvers([newsResolvers, resolvers, firstSteps]) },
  catchUp: watchPrices,
});
