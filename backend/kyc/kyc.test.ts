import { createHmac } from 'node:crypto';
import { createBackend, seededCustomers } from '..';
import { ask, signInAs } from '../testing';

const KEY = 'DevelopmentOnlySigningKey0000000';
const { id } = seededCustomers.new;

const sign = (ts = Date.now(), userId: string = id) => {
  const payload = `${ts}.${JSON.stringify({ userId, source: 'mavelo-app' })}`;
  return `ts=${ts},msg=${createHmac('sha256', KEY).update(payload).digest('hex')}`;
};

const open = async () => {
  const backend = createBackend();
  const { data } = await signInAs(backend, 'new');
  const token = data.signin_v2.access_token;
  const submit = async (signature: string, number = '079195000001') => {
    const input = `{ signature: "${signature}", result: "success", document_number: "${number}" }`;
    const { error } = await ask(backend, `mutation { submit_kyc_result(input: ${input}) { status } }`, {
      token,
    });
    return error?.message;
  };
  const read = async (name: string, body?: object, headers = {}) => {
    const answer = await backend.fetch(`http://localhost/proxy/fpt/api/public/${name}`, {
      method: body ? 'POST' : 'GET',
      headers: {
        authorization: `Bearer ${token}`,
        token: '00000000-0000-4000-8000-000000000000',
        ...headers,
      },
      body: body && JSON.stringify(body),
    });
    return (await answer.json()) as { status: number; data: string };
  };
  return { ...backend, submit, read };
};

test('only a fresh report that the app signed for this customer counts, and only once', async () => {
  const { submit } = await open();
  const refused = 'invalid_request_signature';
  expect(await submit('ts=1,msg=0')).toBe(refused);
  expect(await submit(sign(Date.now() - 3_600_000))).toBe(refused);
  expect(await submit(sign(Date.now(), 'customer-invested'))).toBe(refused);
  const signature = sign();
  expect(await submit(signature)).not.toBe(refused);
  expect(await submit(signature)).toBe(refused);
});

test('nobody is verified by a claim, and no card proves two customers', async () => {
  const { submit, read, store, control } = await open();
  control.kyc.pretend({ customerId: id, isAlike: true });
  expect(await submit(sign())).toBe('invalid_kyc_support');
  expect(store.customers.get(id)?.kyc).toBeNull();

  const { data: code } = await read('ma-giao-dich');
  const frame = { anh: '/9j/', thoiGian: '0.0' };
  const taken = store.customers.get(seededCustomers.invested.id)!.kyc!.document_number!;
  for (const soCmt of ['079195000001', taken]) {
    const face = { soCmt, anhVideo: [frame, frame, frame] };
    expect((await read('xac-thuc-faceid', face)).status).toBe(400);
    expect((await read('xac-thuc-faceid', face, { code_transaction: code })).status).toBe(200);
    expect(await submit(sign(Date.now() + Number(soCmt === taken)), soCmt)).toBe(
      soCmt === taken ? 'invalid_kyc_support' : undefined,
    );
  }
  expect(store.customers.get(id)?.kyc).toMatchObject({ status: 'approved', document_number: '079195000001' });
});
