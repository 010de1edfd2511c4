import { ApolloLink } from '@apollo/client';
import { from, mergeMap } from 'rxjs';
import { store } from '../../state';
import i18next from '../../texts';
import { headers as common } from '../constants';
import { getPlatformString } from '../platformString';

export const bearer = (accessToken: string) => accessToken && `Bearer ${accessToken}`;

const headersOf = (own: Record<string, string> | undefined, device: string | undefined) => {
  const headers = { ...common, ...(device && { 'Custom-User-Agent': device }), ...own };
  if (own?.authorization) return headers;
  return {
    ...headers,
    'accept-language': i18next.language || 'vi',
    authorization: bearer(store.getState().auth.accessToken),
  };
};

export const authenticationLink = new ApolloLink((operation, forward) =>
  from(getPlatformString()).pipe(
    mergeMap((device) => {
      operation.setContext(({ headers }) => ({ headers: headersOf(headers, device) }));
      return forward(operation);
    }),
  ),
);
