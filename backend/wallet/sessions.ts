// A wallet session is a pair of tokens, apart from the main app's: one for some minutes, and one that buys the next pair.
import { issueRefreshToken, noteUse, redeem, type RefreshTokens } from '../frame/refreshTokens.ts';
import { randomToken, readToken, signToken } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { refuseWallet } from './answers.ts';

const MINUTE = 60_000;
const ACCESS_LIFE = 15 * MINUTE;

interface WalletSession {
  phone: string;
  refreshTokens: RefreshTokens;
}

const sessions = defineState('wallet.sessions', () => ({
  key: randomToken(),
  open: new Map<string, WalletSession>(),
}));

const issue = (store: Store, id: string, { phone, refreshTokens }: WalletSession) => {
  const now = store.clock.now();
  const { refreshToken, pair } = issueRefreshToken(refreshTokens, now);
  const exp = Math.floor((now + ACCESS_LIFE) / 1000);
  const claims = { sub: phone, sid: id, pair, exp, jti: randomToken() };
  return { accessToken: signToken(claims, sessions(store).key), refreshToken };
};

export const openWallet = (store: Store, phone: string) => {
  const id = randomToken();
  const session = { phone, refreshTokens: new Map<string, number>() };
  sessions(store).open.set(id, session);
  return issue(store, id, session);
};

const claimsOf = (store: Store, request: Request) => {
  const token = request.headers.get('authorization')?.replace(/^Bearer /, '') ?? '';
  const claims = readToken(token, sessions(store).key);
  const id = String(claims?.sid);
  const session = sessions(store).open.get(id);
  return { id, session, pair: claims?.pair, expiresAt: Number(claims?.exp) * 1000 };
};

/** Whose session a call comes from, also when its token has to be renewed. */
export const walletOwner = (store: Store, request: Request) => claimsOf(store, request).session?.phone;

/** The phone number of whoever is calling. */
export const walletCaller = (store: Store, request: Request) => {
  const { session, pair, expiresAt } = claimsOf(store, request);
  const now = store.clock.now();
  if (!session || expiresAt <= now) return refuseWallet('invalid_access_token', undefined, 401);
  noteUse(session.refreshTokens, pair, now);
  return session.phone;
};

export const refreshWallet = (store: Store, request: Request, refreshToken: unknown) => {
  const { id, session } = claimsOf(store, request);
  if (!session || !redeem(session.refreshTokens, String(refreshToken), store.clock.now()))
    return refuseWallet('invalid_refresh_token', undefined, 401);
  return issue(store, id, session);
};

export const closeWallet = (store: Store, request: Request) =>
  void sessions(store).open.delete(claimsOf(store, request).id);
