// A refresh token buys the next pair of tokens. It works until that pair is used: the answer may have been lost on its
// way, or the app closed before it came. Then it works for a moment longer, for what is still on its way.
import { randomToken, sha256 } from './secrets.ts';

const MINUTE = 60_000;
const LIFE = 30 * 24 * 60 * MINUTE;
const GRACE = MINUTE;

/** When each of a session's tokens ends, by its hash; the newest is the last. */
export type RefreshTokens = Map<string, number>;

const keepOnly = (tokens: RefreshTokens, kept: string, now: number) => {
  for (const [hash, expiresAt] of tokens)
    if (hash !== kept) tokens.set(hash, Math.min(expiresAt, now + GRACE));
};

/** The access token that comes with it says which `pair` it belongs to. */
export const issueRefreshToken = (tokens: RefreshTokens, now: number) => {
  for (const [hash, expiresAt] of tokens) if (expiresAt <= now) tokens.delete(hash);
  const refreshToken = randomToken();
  const pair = sha256(refreshToken);
  tokens.set(pair, now + LIFE);
  return { refreshToken, pair };
};

/** Whether it buys a new pair. */
export const redeem = (tokens: RefreshTokens, refreshToken: string, now: number) => {
  const hash = sha256(refreshToken);
  if ((tokens.get(hash) ?? 0) <= now) return false;
  keepOnly(tokens, hash, now);
  return true;
};

/** Whoever uses the newest pair has received it. */
export const noteUse = (tokens: RefreshTokens, pair: unknown, now: number) => {
  const newest = [...tokens.keys()].at(-1);
  if (newest && newest === pair) keepOnly(tokens, newest, now);
};
