// What strangers have tried on our customers, and what must stay shut.
import { request } from 'node:http';
import { createBackend, seededCustomers, startBackend, type Backend } from './index.ts';
import { campaignsOf } from './group-saving/campaigns.ts';
import { createGroup } from './group-saving/groups.ts';
import { accountFor, createCustomer } from './identity/accounts.ts';
import { takePhoto } from './kyc/photo.ts';
import { pixelsOf } from './kyc/pixels.ts';
import { noticesOf } from './notifications/notify.ts';
import { API_KEY, ask, signature, tokenOf } from './testing.ts';

/**
 * Made anew before each test, so used-up daily limits, sent messages and an advanced clock don't
 * reach the next one.
 */
let backend: Backend;
beforeEach(() => {
  backend = createBackend();
});

/**
 * Gives the store's own record, not a copy: the invitation test changes `first_name` on it and the
 * backend then sends that name.
 */
const customerCalled = (name: keyof typeof seededCustomers) =>
  backend.store.customers.get(seededCustomers[name].id)!;

test('an invitation carries neither a customer’s words nor another’s address, and fifty a day are enough', async () => {
  const { store, control } = backend;
  const inviter = customerCalled('verified');
  // Holds a sum, a phone number, a link and more letters than a message should carry. The text
  // expected below has lost the digits and punctuation, and what is left of the name ends after 40
  // characters.
  inviter.first_name = `Trúng 5.000.000 đ! Gọi 0900 123 456 hay mở http://qua.example ${'a'.repeat(200)}`;
  const campaign = campaignsOf(store).find(({ key }) => key === 'travel')!;
  const group = createGroup(store, inviter, { name: 'Hội bạn thân', campaignPid: campaign.pid });
  const token = await tokenOf(backend, 'verified');
  // Saves the numbers as contacts first, then invites the same ones. An eight-digit `start` after
  // "09" makes ten digits: 12345000 gives 0912345000, 0912345001 and so on. The answer is the
  // refusal's message, or undefined when the invitation went through.
  const inviteFrom = async (start: number, count: number) => {
    const phones = Array.from({ length: count }, (_, index) => `09${start + index}`);
    const contacts = phones.map((phone) => `{ name: "A", phone: "${phone}" }`).join(' ');
    await ask(
      backend,
      `mutation { create_user_contacts(input: { userContacts: [${contacts}] }) { status } }`,
      { token },
    );
    const members = phones.map((phone) => `{ phone: "${phone}" }`).join(' ');
    // A foreign origin goes along, and the link in the message must still lead to our own address.
    const headers = { origin: 'https://qua.example' };
    const invitation = `mutation { send_gs_invitation(input: { groupPid: "${group.pid}", members: [${members}] }) { status } }`;
    return (await ask(backend, invitation, { token, headers })).error?.message;
  };
  // One number too many refuses the whole call: no message goes out, and the refused try uses up
  // nothing, since fifty of the same numbers pass right after it.
  expect(await inviteFrom(12345000, 51)).toBe('too_many_today');
  expect(control.identity.sentMessages()).toEqual([]);
  expect(await inviteFrom(12345000, 50)).toBeUndefined();
  // The default text lets the match below fail plainly, where taking `text` from a missing message
  // would throw.
  const [{ text } = { text: '' }, ...others] = control.identity.sentMessages();
  expect(others).toHaveLength(49);
  expect(text).toMatch(
    /^Bạn được mời vào nhóm tích luỹ trên Mavelo của Trúng Gọi hay mở http qua example aaaaaa: https:\/\/link\.tamberlow\.example\//,
  );
  // 0912346000 lies outside the fifty numbers invited before, so this is a new person and the
  // day's allowance is spent.
  expect(await inviteFrom(12346000, 1)).toBe('too_many_today');
});

test('by a phone book one finds the groups of fifty friends a day, and a group is told who has joined', async () => {
  const { store, control } = backend;
  const campaign = campaignsOf(store).find(({ key }) => key === 'travel')!;
  // Ten more than a day allows, 0912345000 to 0912345059, each with a customer and a group of
  // their own.
  const phones = Array.from({ length: 60 }, (_, index) => `09${12345000 + index}`);
  // Most of a phone book saves in no group.
  for (const phone of phones)
    createGroup(store, createCustomer(store, { phone, verified_phone: true }), {
      name: 'Hội bạn thân',
      campaignPid: campaign.pid,
    });
  // The numbers go into the phone book before the query asks for them. The page holds 100, so a
  // result of fifty comes from the daily limit and not from paging.
  const find = async (numbers: string[]) => {
    const token = await tokenOf(backend, 'verified');
    const contacts = numbers.map((phone) => `{ name: "A${phone}", phone: "${phone}" }`).join(' ');
    const keep = `mutation { create_user_contacts(input: { userContacts: [${contacts}] }) { status } }`;
    await ask(backend, keep, { token });
    const query = `{ gs_groups_by_user_contacts(input: { page: 1, limit: 100, filter: { campaignPid: "${campaign.pid}", phoneNumbers: ${JSON.stringify(numbers)} } }) { docs { pid contactPhone } } }`;
    return (await ask(backend, query, { token })).data.gs_groups_by_user_contacts.docs as {
      pid: string;
      contactPhone: string;
    }[];
  };
  // A thousand numbers without a group stand in front. If they counted, they would use up the
  // fifty before the first friend's number was reached.
  const others = Array.from({ length: 1_000 }, (_, index) => `09${22345000 + index}`);
  const [group, ...more] = await find([...others, ...phones]);
  // With `group` taken off the front, 49 more make fifty of the sixty.
  expect(more).toHaveLength(49);
  // Whoever looks again finds the same ones, and nobody else.
  expect(await find([phones[59]!, ...phones.slice(0, 3)])).toHaveLength(3);
  control.clock.advance({ days: 1 });
  // These are the ten that the first day left out, among them `phones[59]`, which was asked for
  // again that day and stayed hidden.
  expect(await find(phones.slice(50))).toHaveLength(10);

  const token = await tokenOf(backend, 'verified');
  const join = `mutation { add_member_to_gs_group(input: { groupPid: "${group!.pid}" }) { pid } }`;
  const { uid } = customerCalled('verified');
  const leave = `mutation { kick_member_from_gs_group(input: { groupPid: "${group!.pid}", kickedMemberUid: "${uid}" }) { pid } }`;
  // Joining twice is no error, and neither is coming back after leaving. The order matters for
  // what follows: of three joins, only one may leave a notice.
  for (const wish of [join, join, leave, join])
    expect((await ask(backend, wish, { token })).error).toBeUndefined();
  // The contact phone belongs to the customer who created the group, who is the one to be told.
  const member = accountFor(store, group!.contactPhone)!;
  const told = noticesOf(store, member.id).filter(({ news }) => news === 'group_joined');
  // Matching against an array also compares its length, so a second notice for the repeated join
  // would fail here.
  expect(told).toMatchObject([{ name: seededCustomers.verified.name }]);
  expect(noticesOf(store, seededCustomers.verified.id)).toEqual([]);
});

test('the e-mail address that a giver has typed goes when the receiver comes', async () => {
  const phone = '0987650001';
  const token = await tokenOf(backend, 'verified');
  // The giver's call already creates an account for the phone, with the address typed by the
  // giver.
  await ask(
    backend,
    `mutation { sign_up_via_create_gift(input: { phone: "${phone}", first_name: "Na", email: "cua.toi@tamberlow.example" }) { user { id } } }`,
    { token },
  );
  await ask(backend, `mutation { send_phone_otp(input: { phone: "${phone}" }) { status } }`);
  const code = backend.control.identity.sentCode({ to: phone });
  const { data } = await ask(
    backend,
    `mutation { signup_v3(input: { email: "", phone: "${phone}", pin_code: "${code}", not_allow_signup: true, app_instance_id: "a" }) { flow } }`,
  );
  // The flow `sign_in`, with signing up forbidden, shows that the receiver came into the account
  // made by the gift. The null shows that the giver's address was not kept on it.
  expect([data.signup_v3.flow, accountFor(backend.store, phone)?.email]).toEqual(['sign_in', null]);
});

/**
 * Starts at 0910000000, so even 5,001 people end at 0910005000, well before `UNKNOWN`.
 */
const peopleUpTo = (count: number) =>
  Array.from({ length: count }, (_, index) => `{ phone: "09${10_000_000 + index}" }`).join(' ');

const UNKNOWN = '0986610000';
const KNOWN = seededCustomers.invested.phone;

// Each row gives the mutation, the name of its contact argument, further arguments and the
// refusal. Signing in isn't needed for `send_phone_otp`, whose limit is per network; the others
// count per customer and day, hence the token only for them.
test.each([
  ['send_phone_otp', 'phone', ', check_exist: true', 'too_many_from_network'],
  ['update_my_contact', 'phone', '', 'too_many_today'],
  ['update_my_phone', 'phone', ', token: "1"', 'too_many_today'],
  ['update_my_email', 'new_email', ', pin_code: "1"', 'too_many_today'],
])('%s tells of fifty numbers a day whether they are customers’', async (field, name, more, refusal) => {
  const token = refusal === 'too_many_today' ? await tokenOf(backend, 'verified') : '';
  // The known customer needs the real address from the seed, or the e-mail row would ask about
  // someone who doesn't exist.
  const addressOf = (phone: string) =>
    phone === KNOWN ? seededCustomers.invested.email : `${phone}@tamberlow.example`;
  const about = async (phone: string) => {
    const contact = name === 'phone' ? phone : addressOf(phone);
    const wish = `mutation { ${field}(input: { ${name}: "${contact}"${more} }) { __typename } }`;
    return (await ask(backend, wish, { token })).error?.message;
  };
  // Whatever the first unknown contact is told becomes the measure; the 49 after it must hear the
  // same, which makes fifty in all.
  const first = await about(UNKNOWN);
  for (let number = 1; number < 50; number += 1)
    expect(await about(`${Number(UNKNOWN) + number}`)).toBe(first);
  // Once the fifty are spent, a customer and a stranger get the same refusal, so the answer gives
  // nothing away. A contact asked about before still gets its first answer, as it takes no new
  // place in the count.
  expect([await about(KNOWN), await about('0986620000'), await about(UNKNOWN)]).toEqual([
    refusal,
    refusal,
    first,
  ]);
});

test('a friend’s phone number as a code tells no more than a phone book does', async () => {
  const token = await tokenOf(backend, 'verified');
  const everybody = `mutation { create_user_contacts(input: { userContacts: [${peopleUpTo(5_000)}] }) { status } }`;
  // This must succeed: 5,000 contacts fill the day's measure, and the refusals below mean
  // something only because a referral code draws on the same one.
  expect((await ask(backend, everybody, { token })).error).toBeUndefined();
  for (const phone of [UNKNOWN, KNOWN]) {
    const apply = `mutation { apply_referral_code(input: { referral_code: "${phone}" }) { id } }`;
    expect((await ask(backend, apply, { token })).error?.message).toBe('too_many_today');
  }
});

// The phone number goes in as the `email`. With or without an account, five tries are told
// `invalid_password` and the sixth `too_many_guesses`, so neither the words nor the moment of the
// refusal differ.
test.each([KNOWN, UNKNOWN])('wrong passwords don’t tell whether %s has an account', async (phone) => {
  const answers: unknown[] = [];
  for (let tries = 0; tries < 6; tries += 1) {
    const wish = `mutation { signin_v2(input: { email: "${phone}", password: "wrong" }) { access_token } }`;
    answers.push((await ask(backend, wish)).error?.message);
  }
  expect(answers).toEqual([...Array<string>(5).fill('invalid_password'), 'too_many_guesses']);
});

// Each row gives a name, an endpoint, a function that writes a question of a given size, and the
// largest size that passes. For the lists, 2 writes `docs { categories { id } }`, and 3 puts
// `list` inside that.
test.each([
  [
    'the same thing under many names',
    'stock',
    (count: number) =>
      Array.from({ length: count }, (_, index) => `a${index}: themes { __typename }`).join(' '),
    20,
  ],
  [
    'lists within lists within lists',
    'ws-stock',
    (count: number) =>
      `get_stock_list(input: {}) { ${['docs', 'categories', 'list'].slice(0, count).join(' { ')} { id ${'} '.repeat(count)} }`,
    2,
  ],
  [
    'the schema within itself',
    'app',
    (count: number) =>
      `__schema { types { ${'fields { type { '.repeat(count)} name ${'} }'.repeat(count)} } }`,
    1,
  ],
] as const)('no short question keeps the server busy: %s', async (_, endpoint, write, most) => {
  const answer = async (count: number) =>
    (await ask(backend, `{ ${write(count)} }`, { endpoint })).error?.message;
  // Asks on both sides of the limit, for example 20 and 21 aliases, so that a limit set too low
  // fails as well as one set too high.
  expect([await answer(most), await answer(most + 1)]).toEqual([undefined, 'request_too_large']);
});

test('a batch asks for no more than one question, and ever new addresses try no more passwords', async () => {
  const post = async (questions: string[]) => {
    const headers = { 'content-type': 'application/json', 'x-mavelo-api-key': API_KEY };
    const body = JSON.stringify(questions.map((query) => ({ query })));
    return (await backend.fetch('http://localhost:4000/api', { method: 'POST', headers, body })).json();
  };
  const pings = (count: number) =>
    `{ ${Array.from({ length: count }, (_, index) => `a${index}: ping`).join(' ')} }`;
  // The batch shares one count: 15 pings pass, and 6 more make 21, over the 20 allowed above.
  // Either question would pass by itself.
  const [first, second] = await post([pings(15), pings(6)]);
  expect([Object.keys(first.data).length, second.errors[0].message]).toEqual([15, 'request_too_large']);
  // Six questions are too many for one batch. The refusal is then a single object with `errors`,
  // not an array of answers.
  expect((await post(Array<string>(6).fill('{ ping }'))).errors).toHaveLength(1);

  const signIn = async (phone: string, password = 'wrong', device = 'new') =>
    (
      await ask(
        backend,
        `mutation { signin_v2(input: { email: "${phone}", password: "${password}", app_instance_id: "${device}" }) { access_token } }`,
      )
    ).error?.message;
  const { password } = seededCustomers.invested;
  // Must come first: by this sign-in the device becomes one that the account knows, which the last
  // line relies on.
  expect(await signIn(KNOWN, password, 'their own')).toBeUndefined();
  // Each number gets one wrong password, so the limit of five guesses for one account never
  // applies and what builds up is the count across accounts.
  for (let number = 0; number < 50; number += 1)
    expect(await signIn(`${Number(UNKNOWN) + number}`)).toBe('invalid_password');
  // Even the right password is refused from a new device now, while the customer's own device
  // still gets in: others' guessing doesn't lock the customer out.
  expect(await signIn(KNOWN, password)).toBe('too_many_passwords');
  expect(await signIn(KNOWN, password, 'their own')).toBeUndefined();
});

// 5,001 people are one more than the referral test gets accepted. For the texts, these rows check
// just the side that is refused.
test.each([
  [
    'a phone book',
    `mutation { create_user_contacts(input: { userContacts: [${peopleUpTo(5_001)}] }) { status } }`,
    'too_many_today',
  ],
  [
    'a question who is here',
    `{ get_mavelo_users_from_contacts(input: { userContacts: [${peopleUpTo(5_001)}] }) { phone } }`,
    'too_many_today',
  ],
  [
    'a gift’s message',
    `mutation { create_fs_gift_sa_account(input: { message: "${'a'.repeat(1_001)}" }) { status } }`,
    'text_too_long',
  ],
  [
    'any text',
    `mutation { create_fs_gift_sa_account(input: { relationship: "${'a'.repeat(5_001)}" }) { status } }`,
    'text_too_long',
  ],
])('%s has a measure', async (_, query, refusal) => {
  const token = await tokenOf(backend, 'verified');
  expect((await ask(backend, query, { token })).error?.message).toBe(refusal);
});

test('a question of megabytes is not read to its end', async () => {
  // Five characters a time, this is about half a megabyte. The error speaks of tokens, so it was
  // their number that stopped the reading.
  const { error } = await ask(backend, `{ ${'ping '.repeat(100_001)} }`);
  expect(error?.message).toMatch(/100000 tokens/);
});

test('no file is larger than those that the app sends', async () => {
  const token = await tokenOf(backend, 'verified');
  // Asks for a fresh upload address each time and sends zeros: the size decides here, not whether
  // the bytes are a video.
  const send = async (size: number) => {
    const wish =
      '{ upload_url(input: { filename: "a.mp4", content_type: "video/mp4" }) { upload_signed_url } }';
    const { data } = await ask(backend, wish, { token });
    const body = new Uint8Array(size);
    return (await backend.fetch(data.upload_url.upload_signed_url, { method: 'PUT', body })).status;
  };
  expect([await send(25_000_000), await send(26_000_001)]).toEqual([200, 413]);
});

test('a small picture that claims to be a huge one is not looked at', () => {
  const photo = takePhoto('Lê Thị Thu Hà', false);
  // The untouched photo must be readable first, or the error below could come from something other
  // than the claimed size.
  expect(pixelsOf(photo.toString('base64')).width).toBeGreaterThan(0);
  // Its height and width stand behind the mark of its frame.
  photo.writeUInt32BE(0xffff_ffff, photo.indexOf(Buffer.from([0xff, 0xc0])) + 5);
  // Five bytes past the start of the mark come height and width, two bytes each, so one write sets
  // both to 65535. The file itself has not grown.
  expect(() => pixelsOf(photo.toString('base64'))).toThrow(/limit exceeded/);
});

describe('over the network', () => {
  // One server for the whole group, unlike `backend`; what a test changes on it stays for the
  // next.
  let server: Awaited<ReturnType<typeof startBackend>>;
  beforeAll(async () => {
    // Port 0 lets the system pick a free one, which the tests read back from `server.origin`.
    server = await startBackend({ port: 0, controls: true });
  });
  afterAll(() => server.close());

  // Uses `request` from node:http so that headers such as Host go out exactly as given. `resume`
  // discards the body, which would otherwise keep the connection waiting.
  const get = (path: string, headers: Record<string, string> = {}) =>
    new Promise<number | undefined>((resolve, reject) => {
      const { port } = new URL(server.origin);
      request({ port, path, headers }, (answer) => resolve(answer.resume().statusCode))
        .on('error', reject)
        .end();
    });

  test.each([
    ['/api', 1_100_000, 413],
    // Two pictures of a camera, as a form.
    ['/partner/broker/vi/check/unknown', 3_000_000, 404],
    ['/partner/broker/vi/check/unknown', 41_000_000, 413],
  ])('%s reads a body of %d bytes, or not to its end: %d', async (path, size, expected) => {
    const { port } = new URL(server.origin);
    const status = await new Promise((resolve, reject) => {
      // The promise settles with the answer, which may come before the whole body is sent; a
      // connection error after that changes nothing. The 404 for 3,000,000 bytes shows that the
      // body was accepted and just the check is unknown.
      const asked = request({ port, path, method: 'POST' }, (answer) => resolve(answer.resume().statusCode));
      asked.on('error', reject).end(Buffer.alloc(size));
    });
    expect(status).toBe(expected);
  });

  test.each(['/phone', '/control/clock/now', '/camera/card?customer=customer-verified'])(
    '%s opens for this machine, and for no other web site',
    async (path) => {
      expect(await get(path)).toBe(200);
      // Another port on localhost is still the same site, so a web app served from there may open
      // these pages.
      expect(await get(path, { origin: 'http://localhost:8081', 'sec-fetch-site': 'same-site' })).toBe(200);
      // Whatever the caller says of its address.
      expect(await get(path, { 'x-caller-address': '203.0.113.7' })).toBe(200);
      // Each of these must be enough alone: a foreign origin, an opaque one, a cross-site mark
      // without any origin, and a foreign host name used for this machine.
      const others: Record<string, string>[] = [
        { origin: 'https://strange.example' },
        { origin: 'null' },
        { 'sec-fetch-site': 'cross-site' },
        { host: 'strange.example' },
      ];
      // The headers are compared along with the status so that a failure shows which of them got
      // through.
      for (const headers of others) expect([headers, await get(path, headers)]).toEqual([headers, 403]);
    },
  );
});

test('another device sees the phone page only when it was let in', async () => {
  const { store, fetch } = createBackend({ controls: true });
  const headers = { 'x-caller-address': '::ffff:192.168.1.7' };
  const see = async () => (await fetch('http://192.168.1.5:4000/phone', { headers })).status;
  expect(await see()).toBe(403);
  store.settings.devices.push('192.168.1.7');
  expect(await see()).toBe(200);
});

test('feedback and the inbox belong to whom the server knows, not to whom the caller names', async () => {
  const token = await tokenOf(backend, 'verified');
  const { data } = await ask(
    backend,
    'mutation { generate_feedback_request(files: [{ name: "a", content_type: PNG }]) { token user_id urls } }',
    { endpoint: 'frs-stock', token, headers: signature() },
  );
  const { token: given } = data.generate_feedback_request;
  // Names another customer and a file from elsewhere; neither may turn up in the stored feedback.
  const body = JSON.stringify({
    token: given,
    id: 'x',
    userId: 'customer-invested',
    files: ['https://x.example'],
  });
  const send = () => backend.fetch('http://localhost:4000/feedback', { method: 'POST', body });
  // The token is good for one use: the same body is taken once and then refused.
  expect([(await send()).status, (await send()).status]).toEqual([204, 403]);
  const [feedback] = backend.control.profile.feedback();
  expect(feedback).toMatchObject({
    userId: seededCustomers.verified.id,
    phoneNumber: seededCustomers.verified.phone,
  });
  // Exactly one file, at the server's own upload path, and not the address that the body gave.
  expect(feedback!.files).toEqual([expect.stringMatching(/^\/uploads\/files\//)]);
  for (const path of ['inbox', 'events']) {
    const address = `http://localhost:4000/engagement/${path}?customer=${seededCustomers.verified.id}`;
    expect((await backend.fetch(address, { method: 'POST', body: '{}' })).status).toBe(401);
  }
});

test('a report of an ended account opens for an hour after its owner has asked for the list', async () => {
  const { id } = seededCustomers.formerInvestor;
  const open = async () =>
    (
      await backend.fetch(
        `http://localhost:4000/documents/stock/termination/reports/${id}/Báo cáo tất toán.pdf`,
      )
    ).status;
  // Opened without a token, before and after, so what changes the answer is the owner's request
  // alone.
  expect(await open()).toBe(404);
  const token = await tokenOf(backend, 'formerInvestor');
  await ask(backend, '{ termination_reports }', { endpoint: 'frs-stock', token });
  expect(await open()).toBe(200);
  // Exactly one hour later it is already shut: the hour's last moment no longer counts.
  backend.control.clock.advance({ hours: 1 });
  expect(await open()).toBe(404);
});
