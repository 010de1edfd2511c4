import { print } from 'graphql';
import { fromBase64 } from '@/platform/base64';
import {
  Config,
  getCredentials,
  KEYCHAIN_KEY_ACCESS_TOKEN,
  KEYCHAIN_KEY_REFRESH_TOKEN,
  readTimeout,
  saveCredentials,
} from '../config';
import { store } from '../state';
import { saveAccessToken } from '../state/slices/auth';
import { inTime } from '../utils/inTime';
import { REFRESH_TOKEN } from './constants';
import type { ResultOf } from './documents';
import { services } from './services';

export interface TokenPair {
  accessToken: string;
  refreshToken: string;
}

const readStoredPair = async (): Promise<TokenPair> => {
  const [accessToken, refreshToken] = await Promise.all([
    getCredentials(KEYCHAIN_KEY_ACCESS_TOKEN),
    getCredentials(KEYCHAIN_KEY_REFRESH_TOKEN),
  ]);
  return { accessToken, refreshToken };
};

/** The phone has no session that could be renewed. After any other failure the next try may work. */
export class SessionEnded extends Error {
  override name = 'SessionEnded';
}

/** The claim of an access token; fails when the text is no token. */
const readClientId = (accessToken: string): string | undefined => {
  const payload = accessToken.split('.')[1] ?? '';
  try {
    return (JSON.parse(new TextDecoder().decode(fromBase64(payload))) as { client_id?: string }).client_id;
  } catch {
    throw new SessionEnded('The access token can not be read');
  }
};

/** The access token whose session was ended last. Requests that are refused later do not end it again. */
let ended = '';

const expire = (accessToken: string, message: string): never => {
  if (accessToken !== ended) services.endSession();
  ended = accessToken;
  throw new SessionEnded(message);
};

/** What a server answers that does not take the tokens. Any other failure is its own. */
const REFUSALS = [400, 401, 403];

interface Reply {
  data?: ResultOf<typeof REFRESH_TOKEN> | null;
  errors?: { extensions?: { code?: string } }[];
}

/** The new pair; nothing when the server refuses one. Posts beside the client, which would ask for a refresh again. */
const post = (variables: object) => {
  const ask = async (signal: AbortSignal) => {
    const { headers } = await import('./keys');
    const reply = await fetch(Config.RN_APP_API, {
      method: 'POST',
      headers,
      body: JSON.stringify({ query: print(REFRESH_TOKEN), variables }),
      signal,
    });
    if (REFUSALS.includes(reply.status)) return undefined;
    if (reply.status !== 200) throw new Error(`The renewal failed with status ${reply.status}`);
    const { data, errors } = (await reply.json()) as Reply;
    if (errors?.some(({ extensions }) => extensions?.code === 'INTERNAL_SERVER_ERROR'))
      throw new Error('The renewal failed at the server');
    return data?.refresh_token;
  };
  return inTime(ask, readTimeout(Config.REQUEST_TIMEOUT));
};

const keep = (account: string, pair: TokenPair) =>
  Promise.allSettled([
    saveCredentials(account, pair.accessToken, KEYCHAIN_KEY_ACCESS_TOKEN),
    saveCredentials(account, pair.refreshToken, KEYCHAIN_KEY_REFRESH_TOKEN),
  ]);

const currentToken = () => store.getState().auth.accessToken;

const renew = async (given?: TokenPair): Promise<string> => {
  const session = currentToken();
  const { accessToken, refreshToken } = given ?? (await readStoredPair());
  const client_id = readClientId(accessToken);
  if (!refreshToken || !client_id) return expire(accessToken, 'Can not found refresh token or access token');
  const { API_KEY } = await import('./keys');
  if (!API_KEY) return expire(accessToken, 'Can not decrypt app API key');

  const [fcm_token, app_instance_id] = await Promise.all([
    services.getFCMToken('RefreshToken'),
    services.getAppInstanceId('RefreshToken'),
  ]);
  const answer = await post({
    access_token: accessToken,
    refresh_token: refreshToken,
    client_id,
    fcm_token,
    app_instance_id,
  });
  if (currentToken() !== session) throw new Error('The session has changed during its renewal');
  if (!answer?.access_token) return expire(accessToken, 'Unknown error when get refresh token');

  store.dispatch(saveAccessToken({ accessToken: answer.access_token }));
  await keep(answer.user?.id ?? '', {
    accessToken: answer.access_token,
    refreshToken: answer.refresh_token ?? refreshToken,
  });
  return answer.access_token;
};

let running: Promise<string> | undefined;

/**
 * Buys a new pair of tokens with the given or the stored one and answers the new access token. Calls that overlap
 * share one renewal, and the next one starts only when the new pair is stored.
 */
export const getNewToken = (pair?: TokenPair): Promise<string> => {
  running ??= renew(pair).finally(() => {
    running = undefined;
  });
  return running;
};
