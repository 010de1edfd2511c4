import { ApolloLink } from '@apollo/client';
import { store } from '../../state';
import i18next from '../../texts';
import { headers as common } from '../keys';
import { bearer } from '../newestToken';
import { getPlatformString } from '../platformString';

const headersOf = (own?: Record<string, string>) => {
  const device = getPlatformString();
  const headers = { ...common, ...(device && { 'Custom-User-Agent': device }), ...own };
  if (own?.authorization) return headers;
  return {
    ...headers,
    'accept-language': i18next.language || 'vi',
    authorization: bearer(store.getState().auth.accessToken),
  };
};

/** A caller's own authorization stands, and then no language is added. */
export const authenticationLink = new ApolloLink((operation, forward) => {
  operation.setContext(({ headers }) => ({ headers: headersOf(headers) }));
  return forward(operation);
});
