export { client } from './client';
export { DEFAUTLT_OPTIONS, EndPointContext } from './constants';
export * from './documents';
export type { ApiError } from './errors';
export { getNewToken, SessionEnded, type TokenPair } from './getNewToken';
export * from './hooks';
export { endWish, sentOnce, type SentOnce } from './links/requestIdLink';
export { sendOnce, type Outcome } from './sendOnce';
export { registerClientServices, type ClientServices } from './services';
