// A wallet session is a pair of tokens, apart from the main app's: one for some minutes, and one that buys the next pair.
import { randomToken, readToken, sha256, signToken } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { refuseWallet } from './answers.ts';

const MINUTE = 60_000;
const ACCESS_LIFE = 15 * MINUTE;
const REFRESH_LIFE = 30 * 24 * 60 * MINUTE;
/** A used refresh token still works for a moment: the answer may have been lost on its way. */
const GRACE = MINUTE;

interface WalletSession {
  phone: string;
  /** Expiry by the token's hash. */
  refreshTokens: Map<string, number>;
}

const sessions = defineState('wallet.sessions', () => ({
  key: randomToken(),
  open: new Map<string, WalletSession>(),
}));

const issue = (store: Store, id: string, { phone, refreshTokens }: WalletSession) => {
  const now = store.clock.now();
  const refreshToken = randomToken();
  for (const [hash, expiresAt] of refreshTokens) if (expiresAt <= now) refreshTokens.delete(hash);
  refreshTokens.set(sha256(refreshToken), now + REFRESH_LIFE);
  const claims = { sub: phone, sid: id, exp: Math.floor((now + ACCESS_LIFE) / 1000), jti: randomToken() };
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
  return { id, session: sessions(store).open.get(id), expiresAt: Number(claims?.exp) * 1000 };
};

/** Whose session a call comes from, also when its token has to be renewed. */
export const walletOwner = (store: Store, request: Request) => claimsOf(store, request).session?.phone;

/** The phone number of who is calling. */
export const walletCaller = (store: Store, request: Request) => {
  const { session, expiresAt } = claimsOf(store, request);
  return session && expiresAt > store.clock.now()
    ? session.phone
    : refuseWallet('invalid_access_token', undefined, 401);
};

export const refreshWallet = (store: Store, request: Request, refreshToken: unknown) => {
  const { id, session } = claimsOf(store, request);
  const hash = sha256(String(refreshToken));
  const now = store.clock.now();
  const expiresAt = session?.refreshTokens.get(hash) ?? 0;
  if (!session || expiresAt <= now) return refuseWallet('invalid_refresh_token', undefined, 401);
  session.refreshTokens.set(hash, Math.min(expiresAt, now + GRACE));
  return issue(store, id, session);
};

export const closeWallet = (store: Store, request: Request) =>
  void sessions(store).open.delete(claimsOf(store, request).id);
