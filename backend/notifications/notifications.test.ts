/*
 * Checks what customers are told and how: the wording, language, order and read marks of notices,
 * and the pushes that go with them. Each test builds a backend of its own, so no notice carries
 * over to the next. News is set off either by real events, such as a bank credit or a gift, or by
 * calling notify directly. The outcome is then read back over GraphQL, from the phone page, or
 * from the store and its controls.
 */
import { createBackend, seededCustomers } from '..';
import { createGift } from '../gifts/gifts';
import { campaignsOf, isOpen } from '../group-saving/campaigns';
import { createGroup } from '../group-saving/groups';
import { putOff } from '../group-saving/invitations';
import { shownPushes } from '../push/index';
import { createOrder } from '../savings/orders';
import { ask, tokenOf } from '../testing';
import { notify } from './notify';

const { id } = seededCustomers.invested;

const open = async () => {
  const backend = createBackend({ controls: true });
  const token = await tokenOf(backend, 'invested');
  // Asks as the signed-in customer for one category, at most 20 notices, so a test has to name the
  // category its news falls in. The headers let a test choose the language of the request.
  const read = async (category: string, headers = {}) => {
    const input = `{ page: 1, limit: 20, filter: { category: "${category}" } }`;
    const fields = 'docs { id headings { vi en } contents { vi } app_url read } total unread_count';
    const { data } = await ask(backend, `{ notifications(input: ${input}) { ${fields} } }`, {
      token,
      headers,
    });
    return data.notifications;
  };
  const mark = (input: string) =>
    ask(backend, `mutation { mark_as_read_notifications(input: ${input}) { unread_count } }`, { token });
  const phone = async () => (await backend.fetch(`http://localhost/phone?who=${id}`)).text();
  return { ...backend, read, mark, phone };
};

test('money that arrives is told in the app and by a push that opens it', async () => {
  const { store, control, read, phone } = await open();
  expect(await read('TRANSACTIONAL')).toMatchObject({ unread_count: 0 });
  const order = createOrder(store, store.customers.get(id)!, {
    kind: 'ts',
    productPid: 'ts-3m',
    amount: 5_000_000,
  });
  // The credit repeats the account, amount and content that the store awaits, so that it counts as
  // the payment of this order.
  const { accountNumbers, amount, content } = store.awaited()[0]!;
  control.bank.creditTransfer({ accountNumber: accountNumbers[0]!, amount: amount!, content: content! });
  const { docs, unread_count } = await read('TRANSACTIONAL');
  expect(unread_count).toBe(1);
  expect(docs[0]).toMatchObject({
    headings: { vi: 'Tích luỹ thành công', en: 'Your money is saved' },
    contents: { vi: `5,000,000 đ của bạn đã vào khoản tích luỹ ${order.code}.` },
    app_url: `tamberlowv2://term-saving/account-detail/${order.partId}`,
    read: false,
  });
  expect(await phone()).toContain('Tích luỹ thành công');
});

test('a push speaks the language of the app', async () => {
  const { store, read, phone } = await open();
  // The answer is not used: the request is made for its header. A customer without a recorded
  // language is spoken to in Vietnamese.
  await read('UPDATE', { 'accept-language': 'en' });
  notify(store, id, 'identity_approved', { link: 'update-profile' });
  expect(await phone()).toContain('Your identity is verified.');
});

test('a notice names the account, and what has names in both languages in that of its reader', async () => {
  const { store, read } = await open();
  notify(store, id, 'stock_deposit', { amount: 50_000, link: 'stock-portfolio/WS' });
  notify(store, id, 'theme_paid', {
    amount: 10_000,
    name: { vi: 'Tiêu dùng', en: 'Consumers' },
    link: 'stock-portfolio/FRS',
  });
  // The account's name is looked up by the word right after "stock-portfolio/". The match stops at
  // the next slash, so "RODIZO/0680001" still gives Rodizo.
  notify(store, id, 'stock_deposit', { amount: 50_000, link: 'stock-portfolio/RODIZO/0680001' });
  const { docs } = await read('TRANSACTIONAL');
  // The latest comes first, so the list is the reverse of the calls above. Notices of the same
  // instant keep that order too, because noticesOf reverses before its stable sort.
  expect(docs.slice(0, 3).map(({ headings }: { headings: object }) => headings)).toEqual([
    { vi: 'Tiền đã vào tài khoản chứng khoán Rodizo', en: 'Money has reached your Rodizo stock account' },
    { vi: 'Đã thanh toán gói Tiêu dùng', en: 'Consumers is paid' },
    { vi: 'Tiền đã vào tài khoản chứng khoán ACBS', en: 'Money has reached your ACBS stock account' },
  ]);
});

test('one notification is marked read, or all; never somebody else’s', async () => {
  const { store, control, read, mark } = await open();
  // The reader gets three and another customer one: unread goes from 3 to 2 after one mark, then
  // to 0.
  for (const customerId of [id, id, id, seededCustomers.verified.id])
    notify(store, customerId, 'reward', { amount: 50_000, link: 'reward' });
  const [first] = (await read('TRANSACTIONAL')).docs;
  await mark(`{ ids: ["${first.id}"], read_all: false }`);
  expect(await read('TRANSACTIONAL')).toMatchObject({ unread_count: 2 });
  const [others] = control.notifications.of({ customerId: seededCustomers.verified.id });
  // Another customer's id is sent with this reader's token; the last assertion shows that it had
  // no effect.
  await mark(`{ ids: ["${others!.id}"] }`);
  await mark('{ read_all: true }');
  expect(await read('TRANSACTIONAL')).toMatchObject({ unread_count: 0 });
  expect(others!.readAt).toBeUndefined();
});

test('profits that several packages receive at once are one notification', () => {
  const { store, control } = createBackend();
  const before = control.notifications.of({ customerId: id }).length;
  store.clock.advance(31 * 24 * 60 * 60 * 1000);
  store.catchUp();
  // Relies on the latest standing first: the oldest `before` notices are cut off the end. There
  // must be at least one of them, as slice(0, -0) would leave nothing.
  const fresh = control.notifications.of({ customerId: id }).slice(0, -before);
  // These days may hold the ends of two months.
  const times = fresh.filter(({ news }) => news === 'month_profit').map(({ at }) => at);
  // Without this an empty list would pass the next check.
  expect(times.length).toBeGreaterThan(0);
  expect(times).toEqual([...new Set(times)]);
});

test('who invites or gives can’t speak in our name by what they call themselves', async () => {
  const { store, control } = await open();
  const stranger = store.customers.get(seededCustomers.verified.id)!;
  Object.assign(stranger, { last_name: 'Mavelo:', first_name: 'Tài khoản bị khoá, gọi 0901234567' });
  const { pid: campaignPid } = campaignsOf(store).find((campaign) => isOpen(store, campaign))!;
  const { pid: groupPid } = createGroup(store, stranger, { name: 'Mở xa.example/khoa', campaignPid });
  putOff(store, store.customers.get(id)!, { groupPid });
  const details = { receiverId: id, amount: 1_000_000, message: '', relationship: 'friend' };
  createGift(store, stranger, { ...details, linkOf: () => '' });
  control.clock.advance({ days: 2 });
  const told = shownPushes(store).filter(({ text, title }) => /Tài khoản bị khoá/.test(title + text));
  // Colon, comma and digits are gone from the names, "Mavelo:" is down to "M", and
  // "xa.example/khoa" has fallen apart into "xa example khoa".
  expect(told.map(({ title, text }) => `${title}. ${text}`)).toEqual([
    'Lời mời tích luỹ nhóm. Bạn được mời vào nhóm tích luỹ của Tài khoản bị khoá gọi · Mở xa example khoa.',
    'Bạn có quà từ M Tài khoản bị khoá gọi. Mở quà để nhận 1,000,000 đ vào tích luỹ.',
  ]);
});
