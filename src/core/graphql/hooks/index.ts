// The calls of screens, by endpoint.
import { showApiError } from '../../toast';
import { EndPointContext } from '../constants';
import { handleExpiredTokenForRodizo } from '../partnerLogin';
import { lazyQueryHook, mutationHook, safeMutation } from './call';
import { queryHook } from './query';
import { safeQuery, safeQueryHook } from './safeQuery';

// `ask…` and `tell…` serve outside of a component, too, and never reject.

/** The main API. What loads by itself also tells by itself why the server refused it. */
export const useWQuery = queryHook<'APP'>(EndPointContext.APP, 'no-cache', showApiError);
export const useWMutation = mutationHook<'APP'>(EndPointContext.APP);
export const useLazyWQuery = lazyQueryHook<'APP'>(EndPointContext.APP);
export const useLazyDefaultQuery = useLazyWQuery;

/** The older stock and broker-account API. */
export const useWSQuery = queryHook<'WSStock'>(EndPointContext.WSStock, 'cache-and-network');
export const useWSMutation = mutationHook<'WSStock'>(EndPointContext.WSStock);
export const useLazyWSQuery = safeQueryHook<'WSStock'>(EndPointContext.WSStock);
export const askWS = safeQuery<'WSStock'>(EndPointContext.WSStock);
export const tellWS = safeMutation<'WSStock'>(EndPointContext.WSStock);

/** The fractional-share API. */
export const useFRSQuery = queryHook<'FRSStock'>(EndPointContext.FRSStock, 'cache-and-network');
export const useFRSMutation = mutationHook<'FRSStock'>(EndPointContext.FRSStock);
export const useLazyFRSQuery = safeQueryHook<'FRSStock'>(EndPointContext.FRSStock);
export const askFRS = safeQuery<'FRSStock'>(EndPointContext.FRSStock);
export const tellFRS = safeMutation<'FRSStock'>(EndPointContext.FRSStock);

/** The newer stock and partner API; its failures also tell of an expired login at the partner. */
export const useLazyStockQuery = safeQueryHook<'Stock'>(EndPointContext.Stock, handleExpiredTokenForRodizo);
export const useStockMutation = mutationHook<'Stock'>(EndPointContext.Stock, handleExpiredTokenForRodizo);
export const askStock = safeQuery<'Stock'>(EndPointContext.Stock, handleExpiredTokenForRodizo);
export const tellStock = safeMutation<'Stock'>(EndPointContext.Stock, handleExpiredTokenForRodizo);

/** The news and chat API. */
export const useNCQuery = queryHook<'NewsChat'>(EndPointContext.NewsChat, 'cache-and-network');
export const useNCMutation = mutationHook<'NewsChat'>(EndPointContext.NewsChat);
export const useLazyNCQuery = safeQueryHook<'NewsChat'>(EndPointContext.NewsChat);

export { useLazyStockSubcription, useStockSubcription, type SocketObserver } from './subscription';
