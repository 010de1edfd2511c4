// What the start of the app does for the wallet mode before that mode's own code is loaded.
import {
  Config,
  getCredentials,
  readTimeout,
  saveCredentials,
  ZLP_KEYCHAIN_KEY_ACCESS_TOKEN,
  ZLP_KEYCHAIN_KEY_REFRESH_TOKEN,
} from '../config';
import { inTime } from '../utils/inTime';

export interface WalletTokens {
  accessToken: string;
  refreshToken: string;
}

/** The server takes the stored session no longer. */
export class WalletSessionEnded extends Error {}

/** Buys a new pair of wallet tokens; fails when the server refuses. */
export const refreshToken = (token: string): Promise<WalletTokens> => {
  const body = { refreshToken: token };
  const ask = async (signal: AbortSignal) => {
    const { sign } = await import('./walletSignature');
    const reply = await fetch(`${Config.ZLP_APP_API}/auth/refresh-token`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        'x-api-key': Config.ZLP_APP_API_KEY,
        Authorization: `Bearer ${await getCredentials(ZLP_KEYCHAIN_KEY_ACCESS_TOKEN)}`,
        ...sign(body),
      },
      body: JSON.stringify(body),
      signal,
    });
    if (reply.status !== 200) {
      // Whoever asks too often, or shares a network with many others, may try again.
      const isRefused = reply.status >= 400 && reply.status < 500 && reply.status !== 429;
      const Failure = isRefused ? WalletSessionEnded : Error;
      throw new Failure(`Refresh token failed with status ${reply.status}`);
    }
    return (await reply.json()) as WalletTokens;
  };
  return inTime(ask, readTimeout(Config.ZLP_APP_REQUEST_TIMEOUT));
};

/** Keeps a renewed pair for the next start. */
export const keepTokens = (phone: string, { accessToken, refreshToken: next }: WalletTokens) =>
  Promise.allSettled([
    saveCredentials(phone, accessToken, ZLP_KEYCHAIN_KEY_ACCESS_TOKEN),
    saveCredentials(phone, next, ZLP_KEYCHAIN_KEY_REFRESH_TOKEN),
  ]);
