import { createHash } from 'node:crypto';
import { getCredentials, KEYCHAIN_KEY_ACCESS_TOKEN, removeCredentials } from '@/core/config';
import { forgetCustomer, store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { seededCustomers } from '../../../backend/index';
import { settled } from '@/testing/turns';
import { saveAccessToken } from '../state/slices/auth';
import {
  appGraphql,
  client,
  EndPointContext,
  getNewToken,
  keepRoom,
  registerClientServices,
  sentOnce,
  stockGraphql,
} from '.';

jest.mock('@/platform/settings', () => ({
  buildSettings: { REQUEST_TIMEOUT: '1500' },
  backendOrigin: () => 'http://localhost:4000',
}));

const ME = appGraphql(`query me { me { id } }`);
const SIGN_OUT = appGraphql(`mutation { signout(input: {}) }`);
const PING_ONCE = appGraphql(`mutation ping { ping }`);
const SECURITIES = stockGraphql(`query securities { st_partner_main_account { id } }`);
const SAVINGS = stockGraphql(
  `query savings { savings_partner(code: KAFI) { ... on SavingsPartner { id } } }`,
);
const PING_STOCK = stockGraphql(`mutation ping { ping }`);

const endSession = jest.fn();
const logEvent = jest.fn();
registerClientServices({ endSession, logEvent });

let backend: ReturnType<typeof connectBackend>;
const expireTokens = () => backend.control.clock.advance({ minutes: 20 });
const sentWith = (word: string) => backend.sent.filter(({ body }) => body.includes(word));
const askTenTimes = () =>
  // Different variables keep the client from answering ten equal queries by one request.
  Promise.allSettled(
    Array.from({ length: 10 }, (_, number) => client.query({ query: ME, variables: { number } as never })),
  );

beforeEach(async () => {
  backend = connectBackend();
  await signInAs('verified');
  backend.sent.length = 0;
});

afterEach(() => {
  store.dispatch(forgetCustomer());
  jest.clearAllMocks();
});

test.each(['lost', 'broken'] as const)(
  'a wish that is sent again after a %s answer keeps its request id, and the next one gets its own',
  async (kind) => {
    const wish = () => client.mutate({ mutation: PING_ONCE, context: sentOnce() });
    backend.control.faults.add({ kind, operation: 'ping', times: 1 });
    await expect(wish()).rejects.not.toHaveProperty('graphQLErrors');
    await wish();
    await wish();
    const [first, again, next] = sentWith('mutation ping').map(({ headers }) => headers.get('x-request-id'));
    expect(first).toBeTruthy();
    expect(again).toBe(first);
    expect(next).not.toBe(first);
  },
);

test('who asks again later gets an answer of now, and nothing old comes after it', async () => {
  const early = backend.holdAnswer({ operation: 'me' });
  const first = [client.query({ query: ME }), client.query({ query: ME })];
  await early.arrived;
  expect(sentWith('query me')).toHaveLength(1);
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now + 1000);
  const { data } = await client.query({ query: ME });
  clock.mockRestore();
  expect(sentWith('query me')).toHaveLength(2);
  expect(await Promise.all(first)).toEqual([{ data }, { data }]);
  early.answer();
});

test('a server that hangs holds no more than two connections for one question, however often it is asked', async () => {
  const hanging = [0, 1, 2].map(() => backend.holdAnswer({ operation: 'me' }));
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now');
  const asked: Promise<unknown>[] = [];
  for (const [turn, { arrived }] of hanging.entries()) {
    clock.mockReturnValue(start + turn * 1000);
    asked.push(client.query({ query: ME }));
    await arrived;
  }
  clock.mockRestore();
  expect(sentWith('query me').map(({ signal }) => signal.aborted)).toEqual([false, true, false]);
  // A slow server's first answer counts, and everybody gets the next one.
  hanging[0]!.answer();
  await asked[0];
  hanging[2]!.answer();
  const [first, ...others] = await Promise.all(asked);
  expect(others).toEqual([first, first]);
});

test('a silent partner keeps neither the others nor what leads in, and has no more questions than it may', async () => {
  const ask = (partner: 'savings' | 'st', place: number) =>
    client.query({
      query: partner === 'st' ? SECURITIES : SAVINGS,
      variables: { place } as never,
      context: { endPoint: EndPointContext.Stock },
    });
  const [first, second] = [0, 1].map(() => backend.holdAnswer({ operation: 'st_partner_main_account' }));
  keepRoom(true);
  const silent = [1, 2, 3].map((place) => ask('st', place));
  await first!.arrived;
  await Promise.all([client.query({ query: ME }), ...[1, 2, 3].map((place) => ask('savings', place))]);
  expect(sentWith('query securities')).toHaveLength(1);

  // Whoever is through waits for nobody.
  keepRoom(false);
  await second!.arrived;
  await Promise.all([client.query({ query: ME }), ask('savings', 4)]);
  expect(sentWith('query securities')).toHaveLength(2);
  first!.answer();
  await Promise.all([silent[0], silent[2]]);
  second!.answer();
  await silent[1];
});

test('who shares a question with somebody who leaves is answered all the same', async () => {
  const { fetch } = globalThis;
  globalThis.fetch = (input, init) =>
    Promise.race([
      fetch(input, init),
      new Promise<never>((_, reject) =>
        init?.signal?.addEventListener('abort', () => reject(new Error('left'))),
      ),
    ]);
  const held = [0, 1, 2].map(() => backend.holdAnswer({ operation: 'me' }));
  const leaving = new AbortController();
  const context = { endPoint: EndPointContext.APP, fetchOptions: { signal: leaving.signal } };
  const askInHaste = () => client.query({ query: ME, context });
  const first = askInHaste();
  const patient = client.query({ query: ME });
  await held[1]!.arrived;
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now + 1000);
  const last = askInHaste();
  await held[2]!.arrived;
  clock.mockRestore();
  leaving.abort();
  await Promise.all([first, last].map((impatient) => expect(impatient).rejects.toThrow()));
  held.forEach(({ answer }) => answer());
  expect((await patient).data?.me?.id).toBe('customer-verified');
});

test.each(['done', 'lost'])(
  'who reads after a change that was %s shares no answer from before it',
  async (end) => {
    const early = backend.holdAnswer({ operation: 'me' });
    const before = client.query({ query: ME });
    await early.arrived;
    if (end === 'lost') backend.control.faults.add({ kind: 'lost', operation: 'ping', times: 1 });
    await client.mutate({ mutation: PING_ONCE }).catch(() => undefined);
    const { data } = await client.query({ query: ME });
    expect(sentWith('query me')).toHaveLength(2);
    expect(await before).toEqual({ data });
    early.answer();
  },
);

test('who is refused later takes nothing from those who asked before', async () => {
  const early = backend.holdAnswer({ operation: 'me' });
  const before = client.query({ query: ME });
  await early.arrived;
  await client.mutate({ mutation: PING_ONCE });
  backend.control.faults.add({ kind: 'refusing', operation: 'me', message: 'common.error', times: 1 });
  await expect(client.query({ query: ME })).rejects.toThrow();
  early.answer();
  expect((await before).data?.me?.id).toBe('customer-verified');
});

test('an answer that is still on its way to one customer is not given to the next one', async () => {
  const early = backend.holdAnswer({ operation: 'me' });
  const first = client.query({ query: ME });
  first.catch(() => undefined);
  await early.arrived;
  await client.clearStore();
  await signInAs('invested');
  expect((await client.query({ query: ME })).data?.me?.id).toBe(seededCustomers.invested.id);
  await expect(first).rejects.toThrow();
  early.answer();
});

test('what one customer has changed is not answered to the next one', async () => {
  const late = backend.holdAnswer({ operation: 'ping' });
  const change = client.mutate({ mutation: PING_ONCE });
  await late.arrived;
  store.dispatch(forgetCustomer());
  await signInAs('invested');
  late.answer();
  await expect(change).rejects.toThrow('signed out');
});

test('what was done is done, though a part of the answer is missing; a question needs all of it', async () => {
  const errors = [{ message: 'common.error', path: ['ping', 'time'] }];
  globalThis.fetch = async () => Response.json({ data: { ping: { id: 'a', time: null } }, errors });
  expect(await client.mutate({ mutation: PING_ONCE })).toEqual({ data: { ping: { id: 'a', time: null } } });
  await expect(client.query({ query: ME })).rejects.toMatchObject({ graphQLErrors: errors });
});

test('an answer without anything in it tells nothing: who changes something hears so, and the wish stays open', async () => {
  const { fetch } = globalThis;
  const ids: (string | null)[] = [];
  for (const data of [null, { ping: null }]) {
    globalThis.fetch = async (_, init) => {
      ids.push(new Headers(init?.headers).get('x-request-id'));
      return Response.json({ data });
    };
    const wish = client.mutate({ mutation: PING_ONCE, context: sentOnce() });
    await expect(wish).rejects.not.toHaveProperty('graphQLErrors');
  }
  globalThis.fetch = async () => Response.json({ data: null });
  await expect(client.query({ query: ME })).rejects.not.toHaveProperty('graphQLErrors');
  globalThis.fetch = fetch;
  expect(ids[0]).toBeTruthy();
  expect(ids[1]).toBe(ids[0]);
});

test('a wrong code is a refusal, though the broker words it as others do a breakdown', async () => {
  const errors = [{ message: 'Invalid code', extensions: { code: 'INTERNAL_SERVER_ERROR' } }];
  globalThis.fetch = async () => Response.json({ data: null, errors });
  await expect(client.mutate({ mutation: PING_ONCE })).rejects.toMatchObject({ graphQLErrors: errors });
});

test('an equal wish of the next customer leaves an unclear one as it is until its owner is back', async () => {
  const wish = () => client.mutate({ mutation: PING_ONCE, context: sentOnce() });
  backend.control.faults.add({ kind: 'lost', operation: 'ping', times: 1 });
  await expect(wish()).rejects.toThrow();
  store.dispatch(forgetCustomer());
  await signInAs('invested');
  await wish();
  store.dispatch(forgetCustomer());
  await signInAs('verified');
  await wish();
  const [first, others, again] = sentWith('mutation ping').map(({ headers }) => headers.get('x-request-id'));
  expect(others).not.toBe(first);
  expect(again).toBe(first);
});

describe('a refused token', () => {
  test('is renewed once for ten requests, and every one succeeds', async () => {
    const old = store.getState().auth.accessToken;
    expireTokens();

    const answers = await askTenTimes();

    const customers = answers.map((answer) => answer.status === 'fulfilled' && answer.value.data?.me?.id);
    expect(customers).toEqual(Array(10).fill('customer-verified'));
    expect(sentWith('refresh_token(')).toHaveLength(1);
    expect(sentWith('query me')).toHaveLength(20);
    const { accessToken } = store.getState().auth;
    expect(accessToken).not.toBe(old);
    expect(await getCredentials(KEYCHAIN_KEY_ACCESS_TOKEN)).toBe(accessToken);
  });

  test('is not renewed again for a request that was sent before the renewal', async () => {
    expireTokens();
    const held = backend.holdAnswer({ operation: 'me' });
    const late = client.query({ query: ME });
    await held.arrived;
    await getNewToken();
    held.answer();

    expect((await late).data?.me?.id).toBe('customer-verified');
    expect(sentWith('refresh_token(')).toHaveLength(1);
  });

  test('leads to a new request id with its own signature on the replay of a stock mutation', async () => {
    expireTokens();
    await client.mutate({ mutation: PING_STOCK, context: { endPoint: EndPointContext.Stock } });

    const signatures = sentWith('mutation ping').map(({ headers }) => {
      const id = headers.get('x-request-id') ?? '';
      expect(headers.get('x-request-signature')).toBe(createHash('sha256').update(id).digest('hex'));
      return id;
    });
    expect(new Set(signatures).size).toBe(2);
  });

  test('that cannot be renewed ends the session once, and the callers get the outcome of the replay', async () => {
    expireTokens();
    backend.control.faults.add({
      kind: 'refusing',
      operation: 'refresh_token',
      message: 'invalid_refresh_token',
    });

    const answers = [...(await askTenTimes()), ...(await askTenTimes())];

    expect(answers.every(({ status }) => status === 'rejected')).toBe(true);
    expect(endSession).toHaveBeenCalledTimes(1);
    expect(sentWith('query me')).toHaveLength(40);
  });

  test.each(['unreachable', 'failing', 'nonsense'] as const)(
    'does not end the session when the server is %s during the renewal',
    async (kind) => {
      expireTokens();
      backend.control.faults.add({ kind, operation: 'refresh_token', times: 1 });
      await expect(client.query({ query: ME })).rejects.toMatchObject({ statusCode: 403 });
      expect(endSession).not.toHaveBeenCalled();
      expect((await client.query({ query: ME })).data?.me?.id).toBe('customer-verified');
    },
  );

  test('of the sign-out call starts no renewal', async () => {
    expireTokens();
    await expect(client.mutate({ mutation: SIGN_OUT })).rejects.toMatchObject({ statusCode: 403 });
    expect(backend.sent).toHaveLength(1);
  });

  test('never lets a request of one customer go out in the name of the next', async () => {
    expireTokens();
    const held = backend.holdAnswer({ operation: 'me' });
    const late = client.query({ query: ME });
    await held.arrived;
    store.dispatch(forgetCustomer());
    await signInAs('invested');
    held.answer();

    await expect(late).rejects.toMatchObject({ statusCode: 403 });
    expect(sentWith('query me')).toHaveLength(1);
  });
});

test('a renewal that ends after the session is not stored', async () => {
  const held = backend.holdAnswer({ operation: 'refresh_token' });
  const renewal = getNewToken();
  await held.arrived;
  store.dispatch(saveAccessToken({ accessToken: '' }));
  await removeCredentials(KEYCHAIN_KEY_ACCESS_TOKEN);
  held.answer();

  await expect(renewal).rejects.toThrow();
  expect(await getCredentials(KEYCHAIN_KEY_ACCESS_TOKEN)).toBe('');
  expect(endSession).not.toHaveBeenCalled();
});

test('a pair without a refresh token ends the session', async () => {
  const { accessToken } = store.getState().auth;
  await expect(getNewToken({ accessToken, refreshToken: '' })).rejects.toThrow(
    'Can not found refresh token or access token',
  );
  expect(endSession).toHaveBeenCalledTimes(1);
});

test('nothing of an operation is sent after its time-out, which also covers the renewal', async () => {
  expireTokens();
  const renewal = backend.holdAnswer({ operation: 'refresh_token' });
  const order = client.mutate({ mutation: PING_STOCK, context: { endPoint: EndPointContext.Stock } });

  await expect(order).rejects.toThrow('No answer within 1500 ms');
  expect(logEvent).toHaveBeenCalledWith('graphql_error', expect.anything());
  renewal.answer();
  await settled(backend);
  expect(sentWith('mutation ping')).toHaveLength(1);
});

test('a failed request is logged without its variables, and GraphQL errors are not', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'me', times: 1 });
  await expect(client.query({ query: ME, variables: { pin: '135790' } as never })).rejects.toThrow();
  expect(logEvent).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(logEvent.mock.calls)).not.toContain('135790');

  backend.control.faults.add({ kind: 'refusing', operation: 'me', message: 'user_not_found' });
  await expect(client.query({ query: ME })).rejects.toMatchObject({
    graphQLErrors: [{ message: 'user_not_found' }],
  });
  expect(logEvent).toHaveBeenCalledTimes(1);
});

describe('where a request goes and what it carries', () => {
  const PING = stockGraphql(`query ping { ping }`);

  test.each([
    ['no context', undefined, '/api'],
    ['a context without endpoint', {}, '/graphql/ws-stock'],
    ['APP', { endPoint: EndPointContext.APP }, '/api'],
    ['WSStock', { endPoint: EndPointContext.WSStock }, '/graphql/ws-stock'],
    ['FRSStock', { endPoint: EndPointContext.FRSStock }, '/graphql/frs-stock'],
    ['Stock', { endPoint: EndPointContext.Stock }, '/graphql/stock'],
    ['NewsChat', { endPoint: EndPointContext.NewsChat }, '/graphql/news-chat'],
  ])('%s', async (_, context, address) => {
    await client.query({ query: PING, ...(context && { context }) });
    const [{ path, headers }] = backend.sent as [(typeof backend.sent)[0]];
    expect(path).toBe(address);
    expect(headers.get('authorization')).toBe(`Bearer ${store.getState().auth.accessToken}`);
    expect(headers.get('accept-language')).toBe('vi');
    expect(headers.get('x-request-id')).toBeNull();
  });

  test("a caller's own authorization stands, and then no language is added", async () => {
    const headers = { authorization: `Bearer ${store.getState().auth.accessToken}`, 'X-Own': 'yes' };
    await client.query({ query: ME, context: { endPoint: EndPointContext.APP, headers } });
    expect(backend.sent[0]?.headers.get('x-own')).toBe('yes');
    expect(backend.sent[0]?.headers.get('accept-language')).toBeNull();
  });
});
