import { waitFor } from '@testing-library/react-native';
import {
  getCredentials,
  hmac256,
  loadStorage,
  saveCredentials,
  saveStorage,
  ZLP_KEY_PHONE,
  ZLP_KEYCHAIN_KEY_ACCESS_TOKEN,
  ZLP_KEYCHAIN_KEY_REFRESH_TOKEN,
} from '@/core/config';
import { store } from '@/core/state';
import { reset } from '@/core/state/slices/zlp';
import { PATIENCE } from '@/core/utils';
import { connectBackend } from '@/testing/backend';
import { checkZLPUserLogged } from '.';

const PHONE = '0901234500';

afterEach(() => jest.useRealTimers());

const connect = async (status = 200) => {
  const backend = connectBackend();
  const { fetch } = globalThis;
  store.dispatch(reset());
  const asked: Request[] = [];
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    if (!request.url.endsWith('/wallet/auth/refresh-token')) return fetch(request);
    asked.push(request);
    return Response.json({ accessToken: 'a2', refreshToken: 'r2' }, { status });
  };
  await saveStorage(ZLP_KEY_PHONE, PHONE);
  await saveCredentials(PHONE, 'a1', ZLP_KEYCHAIN_KEY_ACCESS_TOKEN);
  await saveCredentials(PHONE, 'r1', ZLP_KEYCHAIN_KEY_REFRESH_TOKEN);
  return { ...backend, asked };
};
const enable = ({ control }: Awaited<ReturnType<typeof connect>>, enable_flag: boolean) =>
  control.documents.change({ path: 'documents/configs/zlp', fields: { enable_flag } });
const stored = async () => [
  await loadStorage(ZLP_KEY_PHONE),
  await getCredentials(ZLP_KEYCHAIN_KEY_REFRESH_TOKEN),
];

test('a stored wallet session is renewed by a signed request', async () => {
  const backend = await connect();
  enable(backend, true);
  expect(await checkZLPUserLogged()).toBe(true);
  expect(store.getState().zlp).toMatchObject({ accessToken: 'a2', phone: PHONE });
  expect(await stored()).toEqual([PHONE, 'r2']);

  const [request] = backend.asked;
  const [id, timestamp, checksum] = ['id', 'timestamp', ''].map((name) =>
    request!.headers.get(`x-checksum${name && `-${name}`}`),
  );
  const signed = JSON.stringify({ body: { refreshToken: 'r1' }, checksumId: id, timestamp });
  expect(checksum).toBe(hmac256(signed, 'development'));
});

test('only a mode that is switched off forgets the session', async () => {
  const refused = await connect(401);
  enable(refused, true);
  expect(await checkZLPUserLogged()).toBe(false);
  expect(await stored()).toEqual([PHONE, 'r1']);

  const failing = await connect(500);
  expect(await checkZLPUserLogged()).toBeUndefined();
  expect(await stored()).toEqual([PHONE, 'r1']);

  enable(failing, false);
  expect(await checkZLPUserLogged()).toBe(false);
  expect(await stored()).toEqual([null, '']);
});

test('a silent configuration lets who has a session in, and ends it when it says no at last', async () => {
  const backend = await connect();
  enable(backend, false);
  const late = backend.holdAnswer({ path: '/cloud/documents/configs/zlp' });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const isLogged = checkZLPUserLogged();
  await jest.advanceTimersByTimeAsync(PATIENCE);
  jest.useRealTimers();
  expect(await isLogged).toBe(true);
  late.answer();
  await waitFor(async () => expect(await stored()).toEqual([null, '']));
  expect(store.getState().zlp.accessToken).toBe('');
});

test('a wallet that answers too late still says so', async () => {
  const backend = await connect();
  enable(backend, true);
  const { fetch } = globalThis;
  const late = Promise.withResolvers<void>();
  globalThis.fetch = async (...request) => {
    if (String(request[0]).endsWith('/refresh-token')) await late.promise;
    return fetch(...request);
  };
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const onLate = jest.fn();
  const isLogged = checkZLPUserLogged(onLate);
  await jest.advanceTimersByTimeAsync(PATIENCE);
  expect(await isLogged).toBeUndefined();
  expect(onLate).not.toHaveBeenCalled();
  late.resolve();
  await jest.advanceTimersByTimeAsync(1);
  expect(onLate).toHaveBeenCalledTimes(1);
  expect(await checkZLPUserLogged()).toBe(true);
});

test('a wallet that is back lets its customer in, though the first question still hangs', async () => {
  const backend = await connect();
  enable(backend, true);
  const { fetch } = globalThis;
  globalThis.fetch = (...request) => {
    if (!String(request[0]).endsWith('/refresh-token')) return fetch(...request);
    globalThis.fetch = fetch;
    return new Promise(() => undefined);
  };
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const first = checkZLPUserLogged();
  await jest.advanceTimersByTimeAsync(PATIENCE);
  expect(await first).toBeUndefined();
  expect(await checkZLPUserLogged()).toBe(true);
});
