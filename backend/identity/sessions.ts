// One session a customer. A session is two tokens: a signed access token for some minutes, and a refresh token
// that buys the next pair.
import type { Session } from '../frame/context.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { issueRefreshToken, noteUse, redeem, type RefreshTokens } from '../frame/refreshTokens.ts';
import { randomToken, readToken, signToken } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';

const MINUTE = 60_000;
const ACCESS_TOKEN_LIFE = 15 * MINUTE;
const RE_LOGIN_TOKEN_LIFE = 5 * MINUTE;
const CLIENT_ID = 'app';

/** What a request tells of the phone it comes from. Any one in common makes it the same phone. */
export interface Device {
  device?: string | null;
  app_instance_id?: string | null;
  fcm_token?: string | null;
}

interface RefreshRequest extends Device {
  access_token?: string | null;
  refresh_token?: string | null;
  client_id?: string | null;
}

interface OpenSession extends Session {
  device: Device;
  refreshTokens: RefreshTokens;
}

interface TakeOver {
  customerId: string;
  device: Device;
  expiresAt: number;
}

const sessionsOf = defineState('identity.sessions', () => ({
  key: randomToken(),
  byCustomer: new Map<string, OpenSession>(),
  takeOvers: new Map<string, TakeOver>(),
}));

/** Nothing else of a sign-in is kept, least of all its password. */
const readDevice = ({ device, app_instance_id, fcm_token }: Device): Device => ({
  device,
  app_instance_id,
  fcm_token,
});

const sameDevice = (one: Device, other: Device) =>
  (['device', 'app_instance_id', 'fcm_token'] as const).some(
    (name) => one[name] && one[name] === other[name],
  );

const isOpen = (session: OpenSession | undefined, now: number): session is OpenSession =>
  session !== undefined && [...session.refreshTokens.values()].some((expiresAt) => expiresAt > now);

/** Open sessions stay open over a span of time, as those of customers do who look into the app every day. */
export const keepSessionsFor = (store: Store, span: number) => {
  const now = store.clock.now();
  for (const { refreshTokens } of sessionsOf(store).byCustomer.values())
    for (const [hash, expiresAt] of refreshTokens)
      if (expiresAt > now) refreshTokens.set(hash, expiresAt + span);
};

const issueTokens = (store: Store, session: OpenSession) => {
  const now = store.clock.now();
  const { refreshToken: refresh_token, pair } = issueRefreshToken(session.refreshTokens, now);
  const claims = {
    sub: session.customerId,
    sid: session.id,
    client_id: CLIENT_ID,
    pair,
    iat: Math.floor(now / 1000),
    exp: Math.floor((now + ACCESS_TOKEN_LIFE) / 1000),
    jti: randomToken(),
  };
  return { access_token: signToken(claims, sessionsOf(store).key), refresh_token };
};

/** The phones that each customer has signed in on, the latest last. */
const knownDevices = defineState('identity.knownDevices', () => new Map<string, Device[]>());
const DEVICES = 10;

export const isKnownDevice = (store: Store, { id }: Customer, device: Device) =>
  !!knownDevices(store)
    .get(id)
    ?.some((known) => sameDevice(known, device));

/** A phone's pushes are for whoever has signed in there last. */
const takePushToken = (store: Store, { id }: Pick<Customer, 'id'>, { fcm_token }: Device) => {
  for (const { customerId, device } of sessionsOf(store).byCustomer.values())
    if (fcm_token && customerId !== id && device.fcm_token === fcm_token) device.fcm_token = null;
};

const openSession = (store: Store, customer: Customer, device: Device) => {
  takePushToken(store, customer, device);
  const others = (knownDevices(store).get(customer.id) ?? []).filter((known) => !sameDevice(known, device));
  knownDevices(store).set(customer.id, [...others, { ...device }].slice(-DEVICES));
  const session: OpenSession = {
    id: randomToken(),
    customerId: customer.id,
    deviceId: device.device ?? null,
    device,
    refreshTokens: new Map(),
  };
  sessionsOf(store).byCustomer.set(customer.id, session);
  return { ...issueTokens(store, session), ip_address: customer.ip_address, user: customer };
};

/** Signs a customer in. While another phone is signed in, it only gives a token to take the session over. */
export const signIn = (store: Store, customer: Customer, request: Device) => {
  const device = readDevice(request);
  const { byCustomer, takeOvers } = sessionsOf(store);
  const current = byCustomer.get(customer.id);
  if (isOpen(current, store.clock.now()) && !sameDevice(current.device, device)) {
    const reLoginToken = randomToken();
    const expiresAt = store.clock.now() + RE_LOGIN_TOKEN_LIFE;
    takeOvers.set(reLoginToken, { customerId: customer.id, device, expiresAt });
    refuse('multiple_active_sessions', { details: { reLoginToken } });
  }
  return openSession(store, customer, device);
};

/** Ends the session on the other phone and opens one here. */
export const takeOver = (store: Store, reLoginToken: string) => {
  const { takeOvers } = sessionsOf(store);
  const wanted = takeOvers.get(reLoginToken);
  takeOvers.delete(reLoginToken);
  const customer = wanted && store.customers.get(wanted.customerId);
  if (!customer || customer.status === 'deactivated' || wanted.expiresAt <= store.clock.now())
    return refuse('invalid_re_login_token');
  return openSession(store, customer, wanted.device);
};

export const forgetTakeOvers = (store: Store, customerId: string) => {
  const { takeOvers } = sessionsOf(store);
  for (const [token, wanted] of takeOvers) if (wanted.customerId === customerId) takeOvers.delete(token);
};

/** The phone that a customer is signed in on. */
export const deviceOf = (store: Store, customerId: string) =>
  sessionsOf(store).byCustomer.get(customerId)?.device;

/** Whether the customer is still signed in as when a page was opened. */
export const isCurrent = (store: Store, customerId: string, sessionId: string | undefined) => {
  const session = sessionsOf(store).byCustomer.get(customerId);
  return isOpen(session, store.clock.now()) && session.id === sessionId;
};

export const endSession = (store: Store, customerId: string) =>
  void sessionsOf(store).byCustomer.delete(customerId);

/** A new pair for a refresh token and the access token that it came with, expired or not. */
export const refreshSession = (store: Store, sent: RefreshRequest) => {
  const { key, byCustomer } = sessionsOf(store);
  const claims = readToken(sent.access_token ?? '', key);
  const session = byCustomer.get(String(claims?.sub));
  const known =
    session &&
    claims?.sid === session.id &&
    claims.client_id === sent.client_id &&
    redeem(session.refreshTokens, sent.refresh_token ?? '', store.clock.now());
  const customer = known && store.customers.get(session.customerId);
  if (!customer) return refuse('invalid_refresh_token');
  takePushToken(store, customer, sent);
  session.device.fcm_token = sent.fcm_token ?? session.device.fcm_token;
  return { ...issueTokens(store, session), ip_address: customer.ip_address, user: customer };
};

/** Who an access token stands for; nothing for one that has expired or whose session has ended. */
export const readCaller = (store: Store, accessToken: string) => {
  const { key, byCustomer } = sessionsOf(store);
  const claims = readToken(accessToken, key);
  const session = byCustomer.get(String(claims?.sub));
  const customer = session && store.customers.get(session.customerId);
  if (!customer || claims?.sid !== session.id) return undefined;
  const now = store.clock.now();
  if (Number(claims.exp) * 1000 <= now) return undefined;
  noteUse(session.refreshTokens, claims.pair, now);
  return { session, customer };
};

/** Who has sent a request: nobody without a token; `undefined` when its token is none or no more. */
export const callerIn = (store: Store, request: Request) => {
  const token = request.headers.get('authorization')?.replace(/^Bearer /, '');
  return token ? readCaller(store, token) : { session: null, customer: null };
};
