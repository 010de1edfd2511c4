import { randomUUID } from 'node:crypto';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { gunzipSync } from 'node:zlib';
import { createBackend, seededCustomers, type Backend } from '../index.ts';
import { API_KEY, ask, signature, tokenOf } from '../testing.ts';

let backend: Backend;
beforeEach(() => {
  backend = createBackend({ controls: true });
});

const ORIGIN = 'http://localhost:4000';
const post = (path: string, body: unknown, headers: Record<string, string> = {}) =>
  backend.fetch(ORIGIN + path, {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'x-mavelo-api-key': API_KEY, ...headers },
    body: JSON.stringify(body),
  });

test('who has no or a wrong API key is refused, and an unknown field too', async () => {
  const keys = [API_KEY, '', 'other'];
  const answers = await Promise.all(
    keys.map((key) => ask(backend, '{ ping }', { headers: { 'x-mavelo-api-key': key } })),
  );
  expect(answers.map(({ status }) => status)).toEqual([200, 401, 401]);
  expect((await ask(backend, '{ ping nonsense }')).error?.message).toContain('nonsense');
});

test('a batch is answered in its order', async () => {
  const response = await post('/api', [{ query: '{ ping }' }, { query: '{ me { id } }' }]);
  expect(await response.json()).toEqual([
    { data: { ping: true } },
    {
      data: { me: null },
      errors: [expect.objectContaining({ message: 'unauthorized', key: 'unauthorized' })],
    },
  ]);
});

test('a stock mutation needs a signed request id that was never used', async () => {
  const id = randomUUID();
  const cases: [headers: Record<string, string>, message?: string][] = [
    [{}, 'invalid_request_signature'],
    [signature('1'), 'invalid_request_signature'],
    [signature(id, 'other secret'), 'invalid_request_signature'],
    [signature(id)],
    [signature(id), 'duplicate_request_id'],
    [signature()],
  ];
  for (const endpoint of ['stock', 'ws-stock', 'frs-stock'] as const) {
    backend = createBackend();
    for (const [headers, message] of cases) {
      const { error } = await ask(backend, 'mutation { ping }', { endpoint, headers });
      expect([endpoint, error?.message]).toEqual([endpoint, message]);
    }
    expect((await ask(backend, '{ ping }', { endpoint })).data).toEqual({ ping: true });
  }
  expect((await ask(backend, 'mutation { ping }', { endpoint: 'news-chat' })).data).toEqual({ ping: true });
});

test.each([
  ['stock', 'cancel_order(order_id: "none", pin_code: "135790") { status error_message }', 'order_not_found'],
  [
    'frs-stock',
    'withdraw_to_savings(amount: 0, pin_code: "135790") { status message }',
    'invalid_withdraw_amount',
  ],
  ['ws-stock', 'cancel_stock_order(input: { order_no: "1", otp: "1" }) { status }', 'Invalid code'],
] as const)(
  'who never heard why %s refused a mutation hears it when it is sent again',
  async (endpoint, wish, reason) => {
    const asked = { endpoint, token: await tokenOf(backend, 'investor'), headers: signature() };
    const send = async () => JSON.stringify(await ask(backend, `mutation { ${wish} }`, asked));
    await send();
    expect(await send()).toContain(reason);
  },
);

test('a repeated mutation of the main API is done once, unless it was refused', async () => {
  const token = await tokenOf(backend, 'withoutPin');
  const create = (pin: string, id: string) =>
    ask(backend, `mutation { create_pin_code(input: { pin_code: "${pin}" }) }`, {
      token,
      headers: { 'x-request-id': id },
    });
  expect((await create('12', 'first')).error?.message).toBe('invalid_pin_format');
  expect((await create('246810', 'first')).data).toEqual({ create_pin_code: true });
  expect((await create('246810', 'first')).data).toEqual({ create_pin_code: true });
  expect((await create('135791', 'first')).error?.message).toBe('duplicate_request_id');
  expect((await create('246810', 'second')).error?.message).toBe('pin_code_existed');
});

test('who has verified an address, and never heard so, may do it with the next code', async () => {
  const new_email = 'ha.moi@tamberlow.example';
  const token = await tokenOf(backend, 'verified');
  const query = `mutation ($otp: String) {
    update_my_email(input: { new_email: "${new_email}", pin_code: $otp }) { verified_email } }`;
  const headers = { authorization: `Bearer ${token}`, 'x-request-id': 'the only one' };
  for (let time = 0; time < 2; time += 1) {
    await ask(backend, `mutation { send_email_otp(input: { email: "${new_email}" }) { status } }`, { token });
    const otp = backend.control.identity.sentCode({ to: new_email });
    const answer = await post('/api', { query, variables: { otp } }, headers);
    expect(await answer.json()).toEqual({ data: { update_my_email: { verified_email: true } } });
  }
});

test('faults strike what they are meant for, as often as they are meant to', async () => {
  const token = await tokenOf(backend, 'withoutPin');
  const me = () => ask(backend, '{ me { has_pin_code } }', { token });
  const { faults } = backend.control;

  faults.add({ kind: 'refusing', operation: 'me', message: 'try_later', details: { minutes: 5 }, times: 1 });
  expect((await ask(backend, '{ ping }')).error).toBeUndefined();
  expect((await me()).error).toEqual({ message: 'try_later', key: 'try_later', details: { minutes: 5 } });
  expect((await me()).data.me).toEqual({ has_pin_code: false });

  faults.add({ kind: 'lost', operation: 'create_pin_code', times: 1 });
  const create = ask(backend, 'mutation { create_pin_code(input: { pin_code: "246810" }) }', { token });
  await expect(create).rejects.toThrow('Network request failed');
  expect((await me()).data.me).toEqual({ has_pin_code: true });

  faults.add({ kind: 'failing', path: '/cloud/' });
  expect((await backend.fetch(`${ORIGIN}/cloud/documents/configs/zlp`)).status).toBe(500);
  faults.clear();
  expect((await backend.fetch(`${ORIGIN}/cloud/documents/configs/zlp`)).status).toBe(200);
});

test('controls answer over HTTP, and only where they were opened', async () => {
  const { phone } = seededCustomers.verified;
  await ask(backend, `mutation { send_phone_otp(input: { phone: "${phone}", otp_length: 8 }) { status } }`);
  expect(await (await post('/control/identity/sentCode', { to: phone })).json()).toMatch(/^\d{8}$/);
  expect((await post('/control/identity/nonsense', {})).status).toBe(404);
  expect((await post('/control/identity/blockPin', { customer: 'nobody' })).status).toBe(400);
  backend = createBackend();
  expect((await post('/control/identity/sentCode', { to: phone })).status).toBe(404);
});

test.each([
  ['app', 'image/png', (data: any) => [data.upload_url.upload_signed_url, data.upload_url.resource_url]],
  ['frs-stock', 'image/jpeg', (data: any) => [data.kyc_upload_url.url, ORIGIN + data.kyc_upload_url.path]],
] as const)('an upload address of %s takes one file, which is then served', async (endpoint, type, read) => {
  const token = await tokenOf(backend, 'verified');
  const query =
    endpoint === 'app'
      ? '{ upload_url(input: { filename: "ảnh.png", content_type: "image/png" }) { upload_signed_url resource_url } }'
      : '{ kyc_upload_url(type: "ID_FRONT") { url path } }';
  expect((await ask(backend, query, { endpoint })).error?.message).toBe('unauthorized');
  const [address, served] = read((await ask(backend, query, { endpoint, token })).data);
  const send = async (body: string) => (await backend.fetch(address, { method: 'PUT', body })).status;
  expect([await send('a picture'), await send('another')]).toEqual([200, 403]);
  const file = await backend.fetch(served);
  expect([file.headers.get('content-type'), await file.text()]).toEqual([type, 'a picture']);
});

test('addresses for files that nobody has sent are forgotten, and no long name is kept', async () => {
  const askForAddresses = async () => {
    const token = await tokenOf(backend, 'verified');
    const filename = `${'ả'.repeat(4_000)}.png`;
    const upload = `{ upload_url(input: { filename: "${filename}", content_type: "image/png" }) { resource_url } }`;
    const { data } = await ask(backend, upload, { token });
    const feedback = `mutation { generate_feedback_request(files: [{ name: "a", content_type: PNG }]) { token } }`;
    const asked = await ask(backend, feedback, { endpoint: 'frs-stock', token, headers: signature() });
    const [random, name] = data.upload_url.resource_url.split('/').slice(-2);
    expect(decodeURIComponent(name)).toBe(`${'ả'.repeat(96)}.png`);
    return [random, asked.data.generate_feedback_request.token];
  };
  const areKept = (secrets: string[]) => secrets.map((secret) => backend.snapshot().includes(secret));
  const first = await askForAddresses();
  expect(areKept(first)).toEqual([true, true]);
  backend.control.clock.advance({ days: 1 });
  await askForAddresses();
  expect(areKept(first)).toEqual([false, false]);
});

test('files are served from their own folder only, whatever size is asked for', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'app-'));
  writeFileSync(join(folder, 'index.html'), 'the app');
  writeFileSync(`${folder}.txt`, 'a neighbour');
  const app = createBackend({ staticFolder: folder });
  const read = async (path: string) => {
    const response = await app.fetch(ORIGIN + path);
    return response.status === 200 ? response.text() : response.status;
  };
  expect(await read('/')).toBe('the app');
  const small = await app.fetch(ORIGIN, { headers: { 'accept-encoding': 'gzip, br' } });
  expect(gunzipSync(await small.arrayBuffer()).toString()).toBe('the app');
  expect(await read('/home/savings')).toBe('the app');
  expect(await read('/images/fit-in/150x0/index.html')).toBe('the app');
  for (const path of [`/..%2f${basename(folder)}.txt`, '/static/..%2fserver.ts', '/%00', '/missing.js']) {
    expect([path, await read(path)]).toEqual([path, 404]);
  }
});
