import { createHash, createHmac, randomBytes, randomInt, scryptSync, timingSafeEqual } from 'node:crypto';

export const randomToken = () => randomBytes(32).toString('base64url');

export const randomDigits = (length: number) => Array.from({ length }, () => randomInt(10)).join('');

export const sha256 = (text: string) => createHash('sha256').update(text).digest('hex');

export const sameText = (one: string, other: string) =>
  timingSafeEqual(createHash('sha256').update(one).digest(), createHash('sha256').update(other).digest());

/** Whoever finds a hash that outlives the process has all the time to guess; what tests make is gone with them. */
export const COST = { kept: 2 ** 14, passing: 2 ** 6 };

/** A secret as it is kept: salted and hashed. */
export const seal = (secret: string, cost: number, salt = randomBytes(16).toString('base64url')) =>
  `${cost}.${salt}.${scryptSync(secret, salt, 32, { N: cost }).toString('base64url')}`;

export const opens = (secret: string, sealed: string | null) => {
  if (!sealed) return false;
  // What was kept before the cost stood beside it.
  const whole = sealed.split('.').length === 3 ? sealed : `${COST.passing}.${sealed}`;
  const [cost, salt] = whole.split('.');
  return sameText(seal(secret, Number(cost), salt), whole);
};

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** Signs a JSON Web Token. */
export const signToken = (claims: Record<string, unknown>, key: string) => {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${text}.${createHmac('sha256', key).update(text).digest('base64url')}`;
};

/** The claims of a token that this key signed; nothing for any other text. */
export const readToken = (token: string, key: string): Record<string, unknown> | undefined => {
  const [header, claims, signature] = token.split('.');
  if (!header || !claims || !signature) return undefined;
  const right = createHmac('sha256', key).update(`${header}.${claims}`).digest('base64url');
  if (!sameText(signature, right)) return undefined;
  return JSON.parse(Buffer.from(claims, 'base64url').toString()) as Record<string, unknown>;
};
