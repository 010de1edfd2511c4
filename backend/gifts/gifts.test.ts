/*
 * Takes gifts of savings through their whole life: made, paid, told to the receiver, claimed,
 * expired or cancelled, also when phone numbers change hands or customers leave. Each test builds
 * a backend of its own with `start`, or with `open`, which adds helpers for a receiver who has no
 * account yet. Time passes by advancing the backend's clock, and holding the `transfers` actor
 * keeps a gift unpaid. Some steps call the functions directly, others go through GraphQL with
 * `ask` to see what a certain customer may read. Money is checked in the ledger's balances and in
 * the savings orders.
 */
import { createBackend, seededCustomers } from '..';
import { SHARED_ACCOUNT } from '../bank/accounts';
import { DAY, midnight } from '../frame/workingDays';
import {
  changePhone,
  createCustomer,
  forgetCustomer,
  openAccountFor,
  provePhone,
} from '../identity/accounts';
import { forgetNamed } from '../identity/lookUps';
import { noticesOf } from '../notifications/notify';
import { ask, tokenOf } from '../testing';
import { claimGifts, createGift, remainingFor, statusOf, type GiftWish } from './gifts';

/**
 * In dong. A gift of this size is the default in `give`, so the sums expected below are multiples
 * of it.
 */
const MILLION = 1_000_000;

/**
 * Builds a new backend and the helpers bound to it, so no test sees the gifts, the clock or the
 * held actors of another.
 */
const start = () => {
  // At noon no month ends, which would bring the savings their profit.
  const backend = createBackend({ begins: midnight(Date.now()) + DAY / 2 });
  const { store, control } = backend;
  const customer = (name: keyof typeof seededCustomers) => store.customers.get(seededCustomers[name].id)!;
  // Makes a valid gift from `verified` to `invested`. A test overrides only the fields it is
  // about, so a refusal can be traced to that field.
  const give = (wish: Partial<GiftWish> = {}) =>
    createGift(store, customer('verified'), {
      receiverId: seededCustomers.invested.id,
      amount: MILLION,
      message: 'Chúc mừng sinh nhật',
      relationship: 'friend',
      linkOf: (id) => `link/${id}`,
      ...wish,
    });
  // Every booking takes from one account what it gives to another, so all balances must add up to
  // 0. That is checked at each reading, whatever the test is about.
  const balances = () => {
    const all = control.savings.books().balances;
    expect(Object.values(all).reduce((sum, balance) => sum + balance, 0)).toBe(0);
    return all;
  };
  return { backend, store, control, customer, give, balances };
};

test('a gift is paid by itself, told by SMS, and claimed into flexible savings', () => {
  const { control, store, customer, give, balances } = start();
  // The receiver already has savings, so the claim is measured as a difference from this balance.
  const before = balances()[`flexible:${seededCustomers.invested.id}`]!;
  const [first, second] = [give(), give({ amount: 2 * MILLION })];
  expect([statusOf(first), store.holdingsOf(seededCustomers.verified.id)]).toEqual(['new', 0]);
  // A minute is enough for the transfers to act, as long as nobody holds them. Other tests rely on
  // the same minute to get a paid gift.
  control.clock.advance({ minutes: 1 });
  expect([statusOf(first), statusOf(second)]).toEqual(['claimable', 'claimable']);
  // The latest message comes first, so the one at index 0 is about the second gift.
  expect(control.identity.sentMessages()[0]).toMatchObject({
    to: seededCustomers.invested.phone,
    text: expect.stringContaining(`link/${second.id}`),
  });
  expect(claimGifts(store, customer('premium'))).toEqual([]);
  expect(claimGifts(store, customer('invested'))).toEqual([first, second]);
  // The second call finds nothing left, so no gift can be claimed twice.
  expect(claimGifts(store, customer('invested'))).toEqual([]);
  // Both gifts arrive, 1 million and 2 million, and nothing was booked by the repeated claim.
  expect(balances()[`flexible:${seededCustomers.invested.id}`]).toBe(before + 3 * MILLION);
});

test('time ends gifts that nobody pays for or claims; the money of the latter goes back to its sender', () => {
  const { control, store, give, balances } = start();
  const paid = give();
  control.clock.advance({ minutes: 1 });
  // Held only after the first gift was paid, so that the second stays unpaid and both endings can
  // be seen in one run.
  control.outside.hold({ actor: 'transfers' });
  const unpaid = give();
  control.clock.advance({ hours: 24 });
  expect(statusOf(unpaid)).toBe('cancelled');
  // The last day lasts until midnight.
  const lastDay = midnight(paid.claimableAt! + 30 * DAY);
  // Stops 60 seconds before the end of the last day. The difference is in milliseconds and the
  // clock wants seconds, hence the division by 1000. The next minute then reaches midnight
  // exactly.
  control.clock.advance({ seconds: (lastDay + DAY - store.clock.now()) / 1000 - 60 });
  expect(statusOf(paid)).toBe('claimable');
  control.clock.advance({ minutes: 1 });
  expect(statusOf(paid)).toBe('expired');
  // The gift's own account is emptied and the sum turns up as an `fs` order of the sender, though
  // transfers are still held.
  expect(balances()[`gift:${paid.id}`]).toBe(0);
  expect(control.savings.orders({ customerId: seededCustomers.verified.id })).toMatchObject([
    { kind: 'fs', amount: MILLION },
  ]);
  expect(store.holdingsOf(seededCustomers.verified.id)).toBe(MILLION);
});

test('a gift that expired when its money still stayed where it was goes back now, once', () => {
  const { control, store, give, balances } = start();
  const gift = give();
  control.clock.advance({ minutes: 1 });
  // Set by hand to get a gift that counts as expired while its money is still in the gift's
  // account, a state that advancing the clock wouldn't leave behind.
  gift.expiredAt = store.clock.now();
  // Run twice on purpose. The first run returns the money; if the second did so too, the balance
  // would fall below 0 and there would be two orders.
  store.catchUp();
  store.catchUp();
  expect(balances()[`gift:${gift.id}`]).toBe(0);
  expect(control.savings.orders({ customerId: seededCustomers.verified.id })).toMatchObject([
    { kind: 'fs', amount: MILLION },
  ]);
});

test('a gift stays with whoever has proved that its number is theirs', () => {
  const { store, control, customer, give } = start();
  const phone = '0987650002';
  // The receiver is an account opened for the bare number, not yet that of the customer who has
  // it.
  const gift = give({ receiverId: openAccountFor(store, phone, {}).id });
  // `Object.assign` changes the stored customer itself, so the backend sees the new number as
  // well.
  const owner = Object.assign(customer('premium'), { phone });
  control.clock.advance({ minutes: 1 });
  // The number is given up only after the minute in which the gift found its owner. The claim must
  // still work, so it can't depend on the present number.
  owner.phone = '0987650003';
  expect(claimGifts(store, owner)).toEqual([gift]);
});

test('nobody pays for a gift whose receiver has left', async () => {
  const { backend, store, control, customer, give, balances } = start();
  const gift = give();
  // The receiver leaves before the minute that would have paid the gift. Transfers aren't held
  // here, so it is this departure that keeps the gift unpaid.
  forgetCustomer(store, customer('invested'));
  const payTo = `{ payment_bank_info(origin: "gift_sa", receiver_id: "${gift.receiverId}") { account_number } }`;
  const { error } = await ask(backend, payTo, { token: await tokenOf(backend, 'verified') });
  expect(error?.message).toBe('gift_not_found');
  control.clock.advance({ hours: 23 });
  // The balance is undefined, not 0: no money has ever been booked for this gift. One hour later
  // the 24 hours are over and it is cancelled like any unpaid one.
  expect([statusOf(gift), balances()[`gift:${gift.id}`]]).toEqual(['new', undefined]);
  control.clock.advance({ hours: 1 });
  expect(statusOf(gift)).toBe('cancelled');
});

test('of who has left a gift keeps no name, and says so', async () => {
  const { backend, store, control, customer, give } = start();
  const { id } = give();
  control.clock.advance({ minutes: 1 });
  claimGifts(store, customer('invested'));
  forgetCustomer(store, customer('invested'));
  const token = await tokenOf(backend, 'verified');
  const query = `{ get_gift_sa_account(input: { id: "${id}" }) { senderName receiverName } }`;
  const { data } = await ask(backend, query, { token });
  // The sender can still open the gift, but in place of the receiver's name stands a text saying
  // that the account was deleted.
  expect(data.get_gift_sa_account).toEqual({
    senderName: seededCustomers.verified.name,
    receiverName: 'Tài khoản đã xoá',
  });
});

test('a gift refuses what its receiver can’t be given', () => {
  const { store, control, customer, give } = start();
  // Each wish breaks one rule and is otherwise the valid default. 250,000 is large enough but not
  // a permitted step, and 10,100,000 is just above the 10 million that a receiver has room for.
  for (const [wish, refusal] of [
    [{ amount: 100_000 }, 'amount_too_small'],
    [{ amount: 250_000 }, 'amount_not_divisible'],
    [{ amount: 10_100_000 }, 'amount_too_large'],
    [{ receiverId: seededCustomers.verified.id }, 'gift_to_yourself'],
    [{ receiverId: 'nobody' }, 'user_not_found'],
    [{ themeId: 'nothing' }, 'gift_theme_not_found'],
  ] as const)
    expect(() => give(wish)).toThrow(refusal);
  // An unpaid gift takes up no room: the full 10 million remain until the payment, then 10 less 9
  // leaves 1 million, and a gift of 2 is too large.
  give({ amount: 9 * MILLION });
  expect(remainingFor(store, customer('invested'))).toBe(10 * MILLION);
  control.clock.advance({ minutes: 1 });
  expect(remainingFor(store, customer('invested'))).toBe(MILLION);
  expect(() => give({ amount: 2 * MILLION })).toThrow('amount_too_large');
});

// Someone who signs in keeps the first name the giver wrote, while someone who signs up replaces
// it with their own. The account stays the same in both cases.
test.each([
  [true, 'sign_in', 'Bé Na'],
  [false, 'sign_up', 'Na'],
])('an account opened for a gift becomes its owner’s by a code (%s)', async (known, flow, first_name) => {
  const { backend, store, control, give } = start();
  const phone = '0987650001';
  const opened = openAccountFor(store, '+84 987 650 001', { first_name: 'Bé Na', email: '' });
  // The number is written differently here and still leads to the very same object; the name in
  // this second call changes nothing.
  expect(openAccountFor(store, phone, { first_name: 'X' })).toBe(opened);
  const gift = give({ receiverId: opened.id });
  control.clock.advance({ minutes: 1 });
  await ask(backend, `mutation { send_phone_otp(input: { phone: "${phone}" }) { status } }`);
  // The code exists only after the request above, so the order of the two matters.
  const code = control.identity.sentCode({ to: phone });
  const { data } = await ask(
    backend,
    `mutation {
      signup_v3(input: { email: "", app_instance_id: "a", phone: "${phone}", pin_code: "${code}", not_allow_signup: ${known}, first_name: "Na", last_name: "Lê" }) {
        flow api_client { user { id phone first_name verified_phone } }
      }
    }`,
  );
  const user = { id: opened.id, phone, first_name, verified_phone: true };
  expect(data.signup_v3).toEqual({ flow, api_client: { user } });
  // Asked without a token, so this is what anybody with the link sees: the phone number, but no
  // e-mail address.
  const { data: seen } = await ask(
    backend,
    `{ get_gift_sa_account(input: { id: "${gift.id}" }) { receiverPhone senderEmail themeInfo { id } } }`,
  );
  expect(seen.get_gift_sa_account).toEqual({ receiverPhone: phone, senderEmail: null, themeInfo: null });
  claimGifts(store, opened);
  expect(control.savings.orders({ customerId: opened.id })).toMatchObject([{ amount: MILLION }]);
});

describe('for a number whose owner has not come', () => {
  const phone = '0987650001';

  // Extends `start` with a giver and a newcomer who share one phone number, to play through how
  // long a gift waits for its receiver.
  const open = () => {
    const started = start();
    const { backend, store, control, give } = started;
    // Asks for the account anew each time, so a later gift shows whether the earlier account is
    // still in use. It also moves the clock by a minute, which pays the gift.
    const giveTo = (message: string) => {
      const { id } = openAccountFor(store, phone, { first_name: 'Bé Na' });
      const gift = give({ receiverId: id, message });
      control.clock.advance({ minutes: 1 });
      return gift;
    };
    // The owner of the number appears and proves it with a code. `isKnown` goes into
    // `not_allow_signup`, so true means signing in only. The result holds the messages of the
    // gifts received and the number of notices.
    const come = async (isKnown: boolean) => {
      await ask(backend, `mutation { send_phone_otp(input: { phone: "${phone}" }) { status } }`);
      const code = control.identity.sentCode({ to: phone });
      const names = 'first_name: "Minh", last_name: "Trần"';
      const answer = await ask(
        backend,
        `mutation { signup_v3(input: { email: "", phone: "${phone}", pin_code: "${code}", app_instance_id: "a", not_allow_signup: ${isKnown}, ${names} }) { api_client { access_token user { id first_name } } } }`,
      );
      // A refusal is handed back as a value, so that a test can compare it like any other outcome.
      if (answer.error) return { refusal: answer.error.message };
      const { access_token: token, user } = answer.data.signup_v3.api_client;
      const list = `{ get_gift_sa_accounts(input: { page: 1, limit: 20, filter: { role: "receiver" } }) { docs { message } } }`;
      const { docs } = (await ask(backend, list, { token })).data.get_gift_sa_accounts;
      const received = docs.map(({ message }: { message: string }) => message);
      return { user, received, told: noticesOf(store, user.id).length };
    };
    return { ...started, giveTo, come };
  };

  test('an old gift tells nothing to who has the number a year later; its money is its sender’s', async () => {
    const { backend, store, control, giveTo, come, balances } = open();
    const gift = giveTo('Chỉ hai ta biết');
    control.clock.advance({ days: 365 });
    expect([statusOf(gift), balances()[`gift:${gift.id}`]]).toEqual(['expired', 0]);
    // At least, not exactly: in a year the returned money may have earned profit in the savings.
    expect(store.holdingsOf(gift.senderId)).toBeGreaterThanOrEqual(MILLION);
    // After a year the number leads to no account any more, so signing in fails. Signing up then
    // opens a new one, which the check on `user.id` proves.
    expect(await come(true)).toEqual({ refusal: 'user_not_found' });
    const { user, received, told } = await come(false);
    expect({ user, received, told }).toMatchObject({ user: { first_name: 'Minh' }, received: [], told: 0 });
    expect(user.id).not.toBe(gift.receiverId);
    // The sender still reads for whom it was.
    const token = await tokenOf(backend, 'verified');
    const query = `{ get_gift_sa_account(input: { id: "${gift.id}" }) { receiverName receiverPhone } }`;
    const { data } = await ask(backend, query, { token });
    expect(data.get_gift_sa_account).toEqual({ receiverName: 'Bé Na', receiverPhone: phone });
  });

  test.each([true, false])(
    'a new gift is there for who comes in its time, and an old one isn’t (%s)',
    async (isKnown) => {
      const { store, control, customer, giveTo, come } = open();
      const old = giveTo('Món quà cũ');
      control.clock.advance({ days: 59 });
      // On day 59 the first gift has long expired, but its account is still there and is used
      // again, as the equal `receiverId` shows.
      const gift = giveTo('Món quà mới');
      expect(gift.receiverId).toBe(old.receiverId);
      control.clock.advance({ days: 2 });
      // What waits there counts for the next gift.
      const { id } = openAccountFor(store, phone, {});
      // Day 61. Only the new gift counts, so 10 million less 1 leaves 9; the expired one no longer
      // takes up room. The account is kept because a gift waits in it.
      expect(remainingFor(store, store.customers.get(id)!)).toBe(9 * MILLION);
      // Day 88, which is 29 days after the new gift and so still within its 30.
      control.clock.advance({ days: 27 });
      const { user, received, told } = await come(isKnown);
      // The old message stays hidden from the newcomer, and there is one notice, for the gift that
      // can still be claimed.
      expect([received, told]).toEqual([['Món quà mới'], 1]);
      expect(claimGifts(store, store.customers.get(user.id)!)).toEqual([gift]);
      expect(control.savings.orders({ customerId: user.id })).toMatchObject([{ amount: MILLION }]);
      expect(claimGifts(store, customer('verified'))).toEqual([]);
    },
  );

  test('who came by a gift and has left again stays its receiver, and gets no other account', async () => {
    const { store, control, giveTo, come } = open();
    const gift = giveTo('Món quà đầu tiên');
    const { user } = await come(false);
    const receiver = store.customers.get(user.id)!;
    claimGifts(store, receiver);
    forgetCustomer(store, receiver);
    const known = store.customers.size;
    // Long enough for the clean-up of accounts that nobody came for. This one had an owner, so the
    // gift keeps its receiver and the number of customers stays as it was.
    control.clock.advance({ days: 61 });
    expect([gift.receiverId, store.customers.size]).toEqual([user.id, known]);
  });

  test('money that comes long after its gift has ended is its sender’s', () => {
    const { store, control, give } = open();
    // Keeps the gift unpaid until the test itself sends the money on day 61.
    control.outside.hold({ actor: 'transfers' });
    const gift = give({ receiverId: openAccountFor(store, phone, {}).id });
    control.clock.advance({ days: 61 });
    // By now another customer has proved the number. The late money must not reach them just
    // because the gift was once meant for it.
    provePhone(store, createCustomer(store, {}), phone);
    const { amount, content } = gift;
    // The transfer goes to the shared account, so amount and content are what connect it with the
    // gift.
    control.bank.creditTransfer({ accountNumber: SHARED_ACCOUNT.accountNumber, amount, content });
    expect(statusOf(gift)).toBe('cancelled');
    expect(store.holdingsOf(gift.senderId)).toBe(amount);
  });
});

test('a gift’s link shows its card to everybody, and the rest to the two whose gift it is', async () => {
  const { backend, give } = start();
  const { id, senderId, receiverId } = give();
  // Without a name no token is sent, so the same query can be asked as a visitor and as a
  // customer.
  const read = async (name?: keyof typeof seededCustomers) => {
    const query = `{ get_gift_sa_account(input: { id: "${id}" }) {
      senderName senderPhone receiverPhone message senderId receiverId senderEmail receiverEmail packageInfo { id }
    } }`;
    const { data } = await ask(backend, query, { token: name && (await tokenOf(backend, name)) });
    return data.get_gift_sa_account;
  };
  const { name: senderName, phone: senderPhone, email: senderEmail } = seededCustomers.verified;
  const { phone: receiverPhone, email: receiverEmail } = seededCustomers.invested;
  const card = { senderName, senderPhone, receiverPhone, message: 'Chúc mừng sinh nhật' };
  const hidden = {
    senderId: null,
    receiverId: null,
    senderEmail: null,
    receiverEmail: null,
    packageInfo: null,
  };
  const known = { ...card, senderId, receiverId, packageInfo: { id: expect.any(String) } };
  // A signed-in customer who has no part in the gift sees no more than a visitor.
  expect([await read(), await read('premium')]).toEqual(Array(2).fill({ ...card, ...hidden }));
  // Whoever gives something to a phone number doesn't learn the e-mail address of its owner.
  expect(await read('verified')).toEqual({ ...known, senderEmail, receiverEmail: null });
  // Each of the two sees their own e-mail address only; the ids and the package are shown to both.
  expect(await read('invested')).toEqual({ ...known, senderEmail: null, receiverEmail });
});

test('a gift leads to no phone number that its receiver has had only since; the receiver still finds it', async () => {
  const { backend, control, customer, give } = start();
  const gift = give();
  const [sender, receiver] = [await tokenOf(backend, 'verified'), await tokenOf(backend, 'invested')];
  const read = async (token?: string) => {
    const query = `{ get_gift_sa_account(input: { id: "${gift.id}" }) { senderPhone receiverPhone } }`;
    return (await ask(backend, query, { token })).data.get_gift_sa_account;
  };
  const payTo = async () => {
    const query = `{ payment_bank_info(origin: "gift_sa", receiver_id: "${gift.receiverId}") { account_number } }`;
    return (await ask(backend, query, { token: sender })).data.payment_bank_info;
  };
  // This account number ends in the digits of the receiver's phone number, so showing it after a
  // change would give the new number away.
  expect(await payTo()).toEqual([{ account_number: '963901234505' }]);
  // The change of number has to be later than the gift, and without this second both would have
  // the same time.
  control.clock.advance({ seconds: 1 });
  const next = '0987650009';
  const change = (wish: string) => ask(backend, `mutation { ${wish} }`, { token: receiver });
  await change(`send_phone_otp(input: { phone: "${next}" }) { status }`);
  const code = control.identity.sentCode({ to: next });
  await change(`update_my_phone(input: { phone: "${next}", token: "${code}" }) { id }`);
  expect(customer('invested').phone).toBe(next);
  const senderPhone = seededCustomers.verified.phone;
  // Neither the old number nor the new one is shown, not even to the sender. The receiver, asked
  // next, does see the new one.
  expect([await read(), await read(sender)]).toEqual(Array(2).fill({ senderPhone, receiverPhone: null }));
  expect(await read(receiver)).toEqual({ senderPhone, receiverPhone: next });
  expect(await payTo()).toEqual([]);
  // The gift is still waiting for its money, with the shared account first in its list, so it can
  // be paid without leading to a phone number.
  const awaited = backend.store.awaited().find(({ id }) => id === gift.id);
  expect(awaited?.accountNumbers[0]).toBe(SHARED_ACCOUNT.accountNumber);
  const { amount, content } = gift;
  control.bank.creditTransfer({ accountNumber: SHARED_ACCOUNT.accountNumber, amount, content });
  expect(statusOf(gift)).toBe('claimable');
});

test('the favourite cards are those that gifts were really paid with, the most used first', () => {
  const { control, give } = start();
  const favourites = () =>
    (
      control.documents.read({ path: 'documents/gifting/popular_themes' }) as {
        themes: { id: string; usedCount: number }[];
      }
    ).themes.map(({ id, usedCount }) => [id, usedCount]);
  expect(favourites()).toEqual([]);
  // Three themes are chosen, one of them twice; the gift without a theme must not appear in the
  // list.
  for (const themeId of ['love-1a', 'birthday-2b', 'birthday-2b', undefined]) give({ themeId });
  control.clock.advance({ minutes: 1 });
  control.outside.hold({ actor: 'transfers' });
  // This gift is never paid. If it counted, both cards would stand at 2 and the expected numbers
  // would fail.
  give({ themeId: 'love-1a' });
  control.clock.advance({ hours: 25 });
  expect(favourites()).toEqual([
    ['birthday-2b', 2],
    ['love-1a', 1],
  ]);
});

test('an id leads to nobody’s phone number; who names that, however it is written, can give to its owner', async () => {
  const { backend, store, customer } = start();
  let token = await tokenOf(backend, 'verified');
  const { id: receiverId, phone, email } = seededCustomers.invested;
  const run = (query: string) => ask(backend, query, { token });
  // Both helpers return the refusal, or undefined when the request succeeded, which is why
  // undefined is the good result below.
  const give = async () =>
    (
      await run(
        `mutation { create_fs_gift_sa_account(input: { receiverId: "${receiverId}", amount: 200000, message: "", relationship: "friend" }) { receiverUid giftSaAccount { receiverPhone } } }`,
      )
    ).error?.message;
  const room = async () =>
    (
      await run(
        `{ get_gift_sa_remaining_amount(input: { receiverId: "${receiverId}" }) { externalRemainingAmount } }`,
      )
    ).error?.message;
  const lookUp = async (written: string) =>
    (await run(`{ check_is_mavelo_user(input: { phone: "${written}" }) { id } }`)).data.check_is_mavelo_user
      .id;
  expect([await give(), await room()]).toEqual(['user_not_found', 'user_not_found']);
  // An e-mail address finds nobody, and having tried it doesn't open the way for the id either.
  expect([await lookUp(email), await give()]).toEqual([null, 'user_not_found']);
  for (const written of [phone, '+84 90 123 4505', '84901234505', '901234505', '090.123.4505']) {
    // Forgets what the sender has looked up before, so that each way of writing the number has to
    // work by itself. Otherwise the first would let all the others pass.
    forgetNamed(store, customer('verified').id);
    // The order counts: the look-up comes first, and only then are the remaining room and the gift
    // allowed for this id.
    expect([await lookUp(written), await room(), await give()]).toEqual([receiverId, undefined, undefined]);
  }
  // Once more, on another day.
  backend.control.clock.advance({ days: 3 });
  token = await tokenOf(backend, 'verified');
  expect(await give()).toBeUndefined();
  // The sender had named the old number. Once the receiver has another, that no longer leads to
  // them.
  changePhone(customer('invested'), '0987650009');
  expect(await give()).toBe('user_not_found');
});

test('who knows a phone number learns nothing of its owner but the name', async () => {
  const { backend } = start();
  const token = await tokenOf(backend, 'verified');
  const openFor = (fields: string) =>
    ask(
      backend,
      `mutation { sign_up_via_create_gift(input: { phone: "${seededCustomers.invested.phone}" }) { user { ${fields} } } }`,
      { token },
    );
  // The number already has an account, so its id comes back and no new one is opened.
  const { data } = await openFor('id first_name');
  expect(data.sign_up_via_create_gift.user).toEqual({ id: seededCustomers.invested.id, first_name: 'Huy' });
  // Asking for more than the name fails as a whole instead of answering with null.
  expect((await openFor('kyc { document_number }')).error).toBeDefined();
});
