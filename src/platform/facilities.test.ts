import { waitFor } from '@testing-library/react-native';
import { cloudDocuments, type CloudRecord } from '@/platform/cloud-documents';
import { keyValue } from '@/platform/key-value';
import { randomUuid } from '@/platform/random';
import { secureStore } from '@/platform/secure-store';
import { connectBackend } from '@/testing/backend';
import { nextTurn } from '@/testing/turns';
import { resolveDynamicLink } from './dynamic-links';

test('texts and secrets are kept, replaced and removed', async () => {
  await keyValue.setItem('a', '1');
  await keyValue.setItem('b', '2');
  await keyValue.multiRemove(['a']);
  expect([await keyValue.getItem('a'), await keyValue.getItem('b')]).toEqual([null, '2']);

  await secureStore.set('access_token', { account: 'u1', secret: 'old' });
  await secureStore.set('access_token', { account: 'u2', secret: 'new' });
  expect(await secureStore.get('access_token')).toEqual({ account: 'u2', secret: 'new' });
  await secureStore.remove('access_token');
  expect(await secureStore.get('access_token')).toBeNull();
});

test('a new UUID is of version 4', () => {
  expect(randomUuid()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
});

test('documents are followed over one connection, and each change is told once', async () => {
  const { control, sent } = connectBackend();
  const change = (name: string, enable_flag: boolean) =>
    control.documents.change({ path: `documents/configs/${name}`, fields: { enable_flag } });
  const told: Record<string, unknown[]> = { zlp: [], kafi: [] };
  const follow = (name: string) =>
    cloudDocuments.follow(`configs/${name}`, (fields?: CloudRecord) => told[name]!.push(fields?.enable_flag));
  const hasTold = (expected: typeof told) => waitFor(() => expect(told).toEqual(expected));

  change('zlp', false);
  const stopZlp = follow('zlp');
  await hasTold({ zlp: [false], kafi: [] });
  change('kafi', false);
  const stopKafi = follow('kafi');
  await hasTold({ zlp: [false], kafi: [false] });
  change('zlp', true);
  await hasTold({ zlp: [false, true], kafi: [false] });
  expect(sent.filter(({ path }) => path === '/cloud/follow')).toHaveLength(2);

  stopZlp();
  change('zlp', false);
  change('kafi', true);
  await hasTold({ zlp: [false, true], kafi: [false, true] });
  stopKafi();
});

test('what was followed before stands at once while no answer comes, and gives way to a newer one', async () => {
  const { control, holdAnswer } = connectBackend();
  const follow = () => {
    const told: unknown[] = [];
    const stop = cloudDocuments.follow('configs/kafi', (fields) => told.push(fields?.enabled));
    return { told, stop };
  };
  const before = follow();
  await waitFor(() => expect(before.told).toEqual([true]));
  before.stop();
  await nextTurn();
  control.documents.change({ path: 'documents/configs/kafi', fields: { enabled: false } });
  const late = holdAnswer({ path: '/cloud/follow' });
  const { told, stop } = follow();
  await late.arrived;
  expect(told).toEqual([true]);
  late.answer();
  await waitFor(() => expect(told).toEqual([true, false]));
  stop();
});

test('a collection is ordered by a field, without the records that lack it', async () => {
  const { control } = connectBackend();
  const value = [{ id: 'b', order: 10 }, { id: 'none' }, { id: 'a', order: 9 }];
  control.documents.replace({ path: 'collections/mavelo_products', value });
  const records = await cloudDocuments.readCollection('mavelo_products', ['order', 'desc']);
  expect(records.map(({ id }) => id)).toEqual(['b', 'a']);
  await expect(cloudDocuments.read('configs/none')).resolves.toBeUndefined();
});

const DOMAIN = 'https://link.example';
const CAMPAIGN = { utm_source: 'zalo', utm_campaign: 'Tết 2026' };

test.each([
  [`/ref-code=AB12?utm_source=zalo&utm_campaign=T%E1%BA%BFt+2026`, '/ref-code=AB12', CAMPAIGN],
  [
    '/group-savings/g1/u1?utm_source=zalo&referral-code=R1',
    '/group-savings/g1/u1?referral-code=R1',
    { utm_source: 'zalo' },
  ],
  ['/link=tamberlow://home', '/link=tamberlow://home', {}],
])('the campaign of %s is told apart from the link', async (link, url, utmParameters) => {
  expect(await resolveDynamicLink(DOMAIN + link, DOMAIN)).toEqual({ url: DOMAIN + url, utmParameters });
});

test('a short link stands for where its server leads, within the domain', async () => {
  const leadTo = (url: string) => (globalThis.fetch = async () => ({ url }) as Response);
  leadTo(`${DOMAIN}/gift-sa/7`);
  for (const link of ['/x7Yz', '/x7Yz?fbclid=a1', '/tet-2027'])
    expect((await resolveDynamicLink(DOMAIN + link, DOMAIN))?.url).toBe(`${DOMAIN}/gift-sa/7`);
  const { utmParameters } = (await resolveDynamicLink(`${DOMAIN}/x7Yz?utm_source=zalo`, DOMAIN))!;
  expect(utmParameters).toEqual({ utm_source: 'zalo' });
  const whole = `${DOMAIN}/join?ref-code=AB12`;
  expect((await resolveDynamicLink(whole, DOMAIN))?.url).toBe(whole);
  leadTo('https://elsewhere.example/gift-sa/7');
  expect(await resolveDynamicLink(`${DOMAIN}/x7Yz`, DOMAIN)).toBeUndefined();
  expect(await resolveDynamicLink('https://link.example.evil/gift-sa/7', DOMAIN)).toBeUndefined();
});
