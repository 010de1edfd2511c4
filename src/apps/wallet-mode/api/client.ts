// The wallet's server: JSON over HTTP, with tokens of its own.
import {
  Config,
  getCredentials,
  readTimeout,
  removeCredentials,
  ZLP_KEYCHAIN_KEY_ACCESS_TOKEN,
  ZLP_KEYCHAIN_KEY_REFRESH_TOKEN,
} from '@/core/config';
import { resetTo } from '@/core/navigation';
import { keepTokens, refreshToken, WalletSessionEnded } from '@/core/session/walletApi';
import { store } from '@/core/state';
import { saveAccessToken } from '@/core/state/slices/zlp';
import i18next, { t } from '@/core/texts';
import { showError } from '@/core/toast';
import { inTime, sharedAnswer } from '@/core/utils';
import { noteServerTime } from '@/core/utils/serverTime';

type Param = string | number | readonly string[] | undefined;

export interface CallOptions {
  /** A list is written as its key repeated; what has no value is left out. */
  params?: Record<string, Param>;
  headers?: Record<string, string>;
}

export interface ErrorDetails {
  remainingAttempts?: number;
  remainingSeconds?: number;
}

/** The server's answer was a refusal or a failure. */
export class AnswerError extends Error {
  constructor(
    readonly status: number,
    readonly body?: { name?: string; details?: ErrorDetails },
  ) {
    super(body?.name ?? `status ${status}`);
  }
}

/** The call was not made: its session could not be renewed. */
export class NotSignedIn extends Error {}

const addressOf = (path: string, params: CallOptions['params'] = {}) => {
  const url = new URL(path.startsWith(Config.ZLP_APP_API) ? path : `${Config.ZLP_APP_API}${path}`);
  for (const [name, value] of Object.entries(params))
    for (const one of [value ?? []].flat()) url.searchParams.append(name, String(one));
  return url.toString();
};

interface Call extends CallOptions {
  method: 'GET' | 'POST';
  path: string;
  body?: object;
}

const send = <Answer>({ method, path, body, params, headers }: Call): Promise<Answer> => {
  const { accessToken } = store.getState().zlp;
  const ask = async (signal: AbortSignal) => {
    const reply = await fetch(addressOf(path, params), {
      method,
      headers: {
        'Content-Type': 'application/json',
        'x-api-key': Config.ZLP_APP_API_KEY,
        'accept-language': i18next.language || 'vi',
        ...headers,
        ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
      },
      body: body && JSON.stringify(body),
      signal,
    });
    noteServerTime(reply.headers.get('date'));
    if (!reply.ok) throw new AnswerError(reply.status, await reply.json().catch(() => undefined));
    return (await reply.json()) as Answer;
  };
  return inTime(ask, readTimeout(Config.ZLP_APP_REQUEST_TIMEOUT));
};

const endSession = async () => {
  store.dispatch(saveAccessToken(''));
  showError(t('error_toast.session_expired'));
  resetTo('ZLPLoginScreen');
  await removeCredentials(ZLP_KEYCHAIN_KEY_REFRESH_TOKEN);
  await removeCredentials(ZLP_KEYCHAIN_KEY_ACCESS_TOKEN);
};

const renew = async () => {
  const { accessToken, phone } = store.getState().zlp;
  /** Whoever has signed out meanwhile stays out. */
  const isCurrent = () => store.getState().zlp.accessToken === accessToken;
  const stored = await getCredentials(ZLP_KEYCHAIN_KEY_REFRESH_TOKEN);
  if (!stored) throw new NotSignedIn("Refresh token doesn't exist");
  try {
    const tokens = await refreshToken(stored);
    if (!isCurrent()) throw new NotSignedIn('Signed out meanwhile');
    store.dispatch(saveAccessToken(tokens.accessToken));
    await keepTokens(phone, tokens);
  } catch (error) {
    // Without an answer nobody has ended the session: the next call tries again.
    if (error instanceof WalletSessionEnded && isCurrent()) await endSession();
    throw new NotSignedIn('Token refresh failed');
  }
};

/** One at a time: calls that fail meanwhile wait for it. */
const renewOnce = sharedAnswer(renew);

const WITHOUT_SESSION = ['/otp', '/auth/login'];

const isExpired = (error: unknown, path: string) =>
  error instanceof AnswerError &&
  error.body?.name === 'invalid_access_token' &&
  !WITHOUT_SESSION.some((open) => path.includes(open));

const request = async <Answer>(call: Call): Promise<Answer> => {
  const { accessToken, phone } = store.getState().zlp;
  /** The next customer neither sends nor gets anything of this one's. */
  const checkCustomer = () => {
    if (store.getState().zlp.phone !== phone) throw new NotSignedIn('Signed out meanwhile');
  };
  try {
    const answer = await send<Answer>(call);
    checkCustomer();
    return answer;
  } catch (error) {
    if (!isExpired(error, call.path)) throw error;
    checkCustomer();
    // Another call may have renewed the session while this one was on its way.
    if (store.getState().zlp.accessToken === accessToken) await renewOnce();
    return send<Answer>(call);
  }
};

export const zlpApiClient = {
  get: <Answer>(path: string, options?: CallOptions) => request<Answer>({ method: 'GET', path, ...options }),
  post: <Answer>(path: string, body?: object, options?: CallOptions) =>
    request<Answer>({ method: 'POST', path, body, ...options }),
};
