import { store } from '../state';
import { getNewToken } from './getNewToken';

export const bearer = (accessToken: string) => accessToken && `Bearer ${accessToken}`;

export const customerId = () => store.getState().user?.id;

/** The newest access token: one that has arrived since a request was sent with the refused one, else a new one. */
export const newestToken = async (refused?: string) => {
  const { accessToken } = store.getState().auth;
  if (accessToken && refused !== bearer(accessToken)) return accessToken;
  return getNewToken().catch(() => undefined);
};

/**
 * For our servers' other APIs: sends a request in the customer's name, and once more with the newest access token when
 * that one is refused.
 */
export const sendAsCustomer = async <Reply extends { status: number }>(
  send: (headers: Record<string, string>) => Promise<Reply>,
) => {
  const sender = customerId();
  const authorization = bearer(store.getState().auth.accessToken);
  if (!authorization) return send({});
  const response = await send({ authorization });
  if (response.status !== 401) return response;
  const token = await newestToken(authorization);
  return token && customerId() === sender ? send({ authorization: bearer(token) }) : response;
};
