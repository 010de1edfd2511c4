/*
 * Checks the settings' helpers against fixed results: ciphering and hashing, the key-value and
 * secret stores, and the reading of time-outs. The cipher cases run with a secret set by the mock
 * below, since the stored cipher texts open only with that one. The store cases write through the
 * same helpers that they then read with.
 */
import {
  clearStorage,
  decrypt,
  encrypt,
  getCredentials,
  hash256,
  hmac256,
  KEYS_TO_REMOVE,
  loadStorage,
  readTimeout,
  saveCredentials,
  saveStorage,
} from '.';

// Jest lifts this above the imports, so `Config` is already built from these values when it loads.
jest.mock('@/platform/settings', () => ({
  buildSettings: { CRYPTO_SECRET_KEY: 'cau-mat-khau' },
  backendOrigin: () => 'http://localhost:4000',
}));

// The 32-character text fills two 16-byte blocks exactly, so padding adds a third.
test.each([
  ['x', 'U2FsdGVkX18PeUVWpQaksWidPRxwtyvvZIpGbOkLwVI='],
  ['khoá bí mật', 'U2FsdGVkX1+LAYfuYcA6bDExbm3oV5vcXOFqjkaakwY='],
  [
    'DevelopmentOnlyApiKey00000000000',
    'U2FsdGVkX18dZl7P/Q7Y2pPiujbVo4xKzn+610WAdaXlQPM5VPpWelJMince2dQ2t1xp8F7NZcJvpifiaFLc9g==',
  ],
  [
    `Tích luỹ 1.000.000 đ 🎁 ${'a'.repeat(50)}`,
    'U2FsdGVkX1/sgqlQ8K9QwVwu977bXTypEVFCut4WdqDPVrbf8sy9cKbSQPEWLViZTPGAClptt6VqZFTGU/a1r98AbZgxGaggkof2aDWtaIEdFgpg5SJLIoqVoiFebhUtSkL/n/mn3dCPGF1uIiMUDg==',
  ],
])('"%s" is read as earlier versions and OpenSSL enciphered it', (text, enciphered) => {
  expect(decrypt(enciphered)).toBe(text);
});

test('what was enciphered here reads back, and anything else is nothing', () => {
  const text = 'khoá bí mật';
  expect(decrypt(encrypt(text))).toBe(text);
  // Each call draws a new salt, and key and start depend on it.
  expect(encrypt(text)).not.toBe(encrypt(text));
  expect([undefined, '', 'nonsense', 'U2FsdGVkX1+AAAA'].map(decrypt)).toEqual(Array(4).fill(undefined));
});

test('hashes are hexadecimal', () => {
  expect(hash256('')).toBe('e3b0c44298fc1c149afbf4c8996fb92427ae41e4649b934ca495991b7852b855');
  expect(hash256('Tích luỹ')).toBe('2187ea2c9576aa9269671b4ebc6c3fbf703783c0b4deeed0056e580b72246574');
  expect(hmac256('Tích luỹ', 'khoá')).toBe(
    '6ed37627b23a32b649677fd198e2a30571acfc96c8cdd17960a81ca3639e3fd8',
  );
  expect(hmac256('message', 'key')).toBe('6e9ef29b75fffc5b7abae527d58fdadb2fe42e7219011976917343065f58ed4a');
});

test('sign-out removes what belongs to the customer and nothing else', async () => {
  // Everything is filled first, so that a null afterwards comes from the removal and not from an
  // empty store.
  for (const key of [...KEYS_TO_REMOVE, 'onboarding_product']) await saveStorage(key, 'x');
  expect(await clearStorage()).toBe(true);
  expect(await Promise.all(KEYS_TO_REMOVE.map(loadStorage))).toEqual(KEYS_TO_REMOVE.map(() => null));
  expect(await loadStorage('onboarding_product')).toBe('x');
});

test('secrets are kept by key', async () => {
  expect(await getCredentials('access_token')).toBe('');
  await saveCredentials('customer', 'secret', 'access_token');
  expect(await getCredentials('access_token')).toBe('secret');
});

// `parseInt` stops at the first letter, so "20000ms" gives 20000; NaN and 0 both fall back to 30
// seconds.
test.each([
  ['15000', 15_000],
  ['20000ms', 20_000],
  ['abc', 30_000],
  ['0', 30_000],
  [undefined, 30_000],
])('the time-out %p is %p ms', (setting, time) => {
  expect(readTimeout(setting)).toBe(time);
});
