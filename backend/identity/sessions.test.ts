/*
 * Checks how a session opens, is refreshed, moves to another phone and ends, mostly through
 * GraphQL requests as the app would send them. The helpers sign in, refresh and ask who a token
 * stands for, and the tests chain them. Time passes by moving the backend's clock, so the lives of
 * tokens are tested without waiting.
 */
import { createBackend, seededCustomers, type Backend } from '../index.ts';
import { ask, signInAs, type Tokens } from '../testing.ts';
import { setPassword } from './accounts.ts';
import { deviceOf, takeOver } from './sessions.ts';

let backend: Backend;
// A new backend for each test: sessions, clock and daily counts would otherwise carry over from
// one to the next.
beforeEach(() => {
  backend = createBackend();
});

/**
 * Gives the customer's id or, when the request is refused, the HTTP status, so one expectation
 * covers both outcomes.
 */
const whoIs = async ({ access_token }: Tokens) => {
  const { status, data } = await ask(backend, '{ me { id } }', { token: access_token });
  return status === 200 ? data.me.id : status;
};

/**
 * The access token goes in the input and not as the caller's token, because a refresh has to work
 * once it has expired. The default client_id is the one that sessions.ts signs into its tokens.
 */
const refresh = async ({ access_token, refresh_token }: Tokens, client_id = 'app') => {
  const { data, error } = await ask(
    backend,
    `mutation {
      refresh_token(input: {
        access_token: "${access_token}", refresh_token: "${refresh_token}", client_id: "${client_id}"
      }) { access_token refresh_token user { id } }
    }`,
  );
  return { tokens: data.refresh_token as Tokens | null, error: error?.message };
};

/**
 * For sign-ins that should succeed: a refused one has null here. Tests that expect a refusal call
 * signInAs themselves.
 */
const signIn = async (phone?: string): Promise<Tokens> =>
  (await signInAs(backend, 'verified', phone)).data.signin_v2;

const me = seededCustomers.verified.id;

test('an access token tells the app its client, and a changed one is refused', async () => {
  const { access_token, refresh_token } = await signIn();
  // The token has three parts with dots between them; the middle one is readable JSON in
  // base64url.
  const [header, claims, signed] = access_token.split('.');
  expect(JSON.parse(Buffer.from(claims!, 'base64url').toString())).toMatchObject({
    sub: me,
    client_id: 'app',
  });
  // Puts another customer's id between the old header and the old signature. The signature no
  // longer fits the claims, so the answer must be 403 and not that customer.
  const other = Buffer.from(JSON.stringify({ sub: seededCustomers.premium.id })).toString('base64url');
  expect(await whoIs({ access_token: `${header}.${other}.${signed}`, refresh_token })).toBe(403);
  expect(await whoIs({ access_token: 'nonsense', refresh_token })).toBe(403);
});

test('an expired access token is refused and buys a new pair, also when the first answer was lost', async () => {
  const old = await signIn();
  // One minute more than the 15 that an access token lives.
  backend.control.clock.advance({ minutes: 16 });
  expect(await whoIs(old)).toBe(403);
  // This new pair is dropped on purpose, as if the answer had never arrived. The old pair must
  // then still buy another.
  expect((await refresh(old)).tokens).toBeTruthy();
  // Whoever has closed the app meanwhile comes back tomorrow.
  backend.control.clock.advance({ days: 1 });
  const { tokens } = await refresh(old);
  // More than a check: using the new access token makes readCaller note its pair as used. Two
  // minutes later the old refresh token is expected to buy nothing.
  expect(await whoIs(tokens!)).toBe(me);
  backend.control.clock.advance({ minutes: 2 });
  expect(await refresh(old)).toEqual({ tokens: null, error: 'invalid_refresh_token' });
  // Refusing the old pair must not end the session of the new one.
  expect(await whoIs(tokens!)).toBe(me);
});

test.each([
  [
    'the refresh token of another session',
    async (tokens: Tokens) => {
      // The access token leads to the session of the first customer, whose refresh tokens don't
      // include this one.
      const { refresh_token } = (await signInAs(backend, 'premium')).data.signin_v2;
      return refresh({ ...tokens, refresh_token });
    },
  ],
  ['another client', (tokens: Tokens) => refresh(tokens, 'web')],
  [
    'a refresh token after a month',
    (tokens: Tokens) => {
      backend.control.clock.advance({ days: 31 });
      return refresh(tokens);
    },
  ],
])('%s buys nothing', async (_, attempt) => {
  // The attempts start from a good pair and differ from a valid refresh in one point, so that
  // point is what gets them refused.
  expect((await attempt(await signIn())).error).toBe('invalid_refresh_token');
});

test('a second phone takes the session over only when the customer confirms', async () => {
  const first = await signIn('first phone');
  const { data, error } = await signInAs(backend, 'verified', 'second phone');
  expect(data.signin_v2).toBeNull();
  expect(error).toMatchObject({ key: 'multiple_active_sessions' });
  // The refused sign-in must leave the first phone signed in.
  expect(await whoIs(first)).toBe(me);

  // Hides the imported takeOver within this test. It is called twice with the same token to show
  // that the token works once.
  const takeOver = () =>
    ask(
      backend,
      `mutation {
        re_login(input: { re_login_token: "${error?.details.reLoginToken}" }) {
          api_client { access_token refresh_token user { id } } flow
        }
      }`,
    );
  const second = (await takeOver()).data.re_login.api_client;
  expect(await whoIs(second)).toBe(me);
  // A customer has one session, and the new one has replaced it, so the session id in the first
  // token no longer matches.
  expect(await whoIs(first)).toBe(403);
  expect((await refresh(first)).error).toBe('invalid_refresh_token');
  expect((await takeOver()).error?.message).toBe('invalid_re_login_token');
});

test('who knew the old password can’t take the session over once there is a new one', async () => {
  await signIn('own phone');
  const { reLoginToken } = (await signInAs(backend, 'verified', 'another phone')).error!.details;
  // The token was given out under the old password. Setting a new one has to make it worthless,
  // although its five minutes are not over.
  setPassword(backend.store, backend.store.customers.get(me)!, 'Moi@123456');
  expect(() => takeOver(backend.store, reLoginToken)).toThrow('invalid_re_login_token');
});

test('the same phone signs in again without being asked', async () => {
  await signIn('first phone');
  // An open session refuses a sign-in just when the device differs; here it is replaced at once.
  expect(await whoIs(await signIn('first phone'))).toBe(me);
});

test('after a sign-out neither token works, and another phone is free to sign in', async () => {
  const tokens = await signIn('first phone');
  expect(
    (await ask(backend, 'mutation{signout(input:{})}', { token: tokens.access_token })).data.signout,
  ).toBe(true);
  expect(await whoIs(tokens)).toBe(403);
  expect((await refresh(tokens)).error).toBe('invalid_refresh_token');
  // Nothing is open any more, so another phone gets in without a re_login token.
  expect(await whoIs(await signIn('second phone'))).toBe(me);
});

// The last column is verified_phone. The known address leads to a seeded customer with a proven
// phone; the unknown one opens an account under a new id, without a phone.
test.each([
  ['google', 'giahuy@tamberlow.example', seededCustomers.invested.id, true],
  ['apple', 'giahuy@tamberlow.example', seededCustomers.invested.id, true],
  ['google', 'someone@new.example', expect.any(String), false],
] as const)('%s signs in %s', async (provider, email, id, verified_phone) => {
  const code = backend.control.issuer.choose({ provider, email });
  const signInWith = (type: string) =>
    ask(
      backend,
      `mutation {
        social_sign_in_v3(input: { type: "${type}", code: "${code}", app_instance_id: "phone" }) {
          client { access_token user { id email verified_phone } }
        }
      }`,
    );
  // The same code is tried with the wrong provider first, which must neither sign in nor use the
  // code up for the right one.
  expect((await signInWith(provider === 'google' ? 'apple' : 'google')).error?.message).toBe(
    'invalid_social_code',
  );
  expect((await signInWith(provider)).data.social_sign_in_v3.client.user).toEqual({
    id,
    email,
    verified_phone,
  });
});

test('a thousand phones behind one carrier that don’t say which they are register in a day', async () => {
  // Returns the error message, or undefined when the sign-in succeeds. With app_instance_id null,
  // the request doesn't tell which phone it comes from.
  const choose = async (email: string) => {
    const code = backend.control.issuer.choose({ provider: 'google', email });
    const signIn = `mutation { social_sign_in_v3(input: { type: "google", code: "${code}", app_instance_id: null }) { client { user { id } } } }`;
    return (await ask(backend, signIn)).error?.message;
  };
  const answers = [];
  // Runs from 0 to 1,000 inclusive, which is 1,001 new addresses: the first thousand register and
  // khach1000 is refused.
  for (let number = 0; number <= 1_000; number += 1) answers.push(await choose(`khach${number}@new.example`));
  expect(answers).toEqual([...Array(1_000).fill(undefined), 'too_many_registrations']);
  // Whoever is known comes in at any time, and whoever was turned away the day after.
  expect(await choose('giahuy@tamberlow.example')).toBeUndefined();
  backend.control.clock.advance({ days: 1 });
  expect(await choose('khach1000@new.example')).toBeUndefined();
});

test('a phone’s pushes are for who has signed in there last', async () => {
  // The device ids differ while the push token stays the same, so that token alone links the two
  // sign-ins.
  const signInWith = (name: 'verified' | 'invested', device: string) => {
    const { phone, password } = seededCustomers[name];
    return ask(
      backend,
      `mutation { signin_v2(input: { email: "${phone}", password: "${password}", app_instance_id: "${device}", fcm_token: "one phone" }) { access_token } }`,
    );
  };
  await signInWith('verified', 'a');
  await signInWith('invested', 'b');
  const tokens = (['verified', 'invested'] as const).map(
    (name) => deviceOf(backend.store, seededCustomers[name].id)?.fcm_token,
  );
  // Signing in the second customer takes the push token from the first one's session, which itself
  // stays open.
  expect(tokens).toEqual([null, 'one phone']);
});
