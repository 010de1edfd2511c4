/*
 * Drives the customer's own changes end to end: bank account, address, password, feedback and
 * leaving. Most steps go through GraphQL or the webhook, as the app would send them, and the
 * outcome is then read from the store, the customer object or the controls. Each test creates a
 * backend of its own, so held banks, moved clocks and ended accounts do not reach the next one.
 * Delayed effects show only after the clock is moved or the store catches up.
 */
import { inspect } from 'node:util';
import { deserialize } from 'node:v8';
import { createBackend, seededCustomers } from '..';
import { signUp } from '../community/forum';
import { contactsOf } from '../contacts';
import { openFundAccount } from '../fund-partner/testing';
import { campaignsOf } from '../group-saving/campaigns';
import { createGroup } from '../group-saving/groups';
import { sentMessages } from '../identity/messages';
import { takeOver } from '../identity/sessions';
import { checkOf } from '../kyc/records';
import { openAccount } from '../partner-savings/opening';
import { createOrder, declareOrder } from '../savings/orders';
import { FLEXIBLE_OFFER } from '../savings/products';
import { signAuthorisation, signContract } from '../stocks/broker-account/opening';
import { namePayeeAccount } from '../stocks/partner-money/bankAccounts';
import { applyAtBroker } from '../stocks/trading/brokerApplications';
import { ask, signature, signInAs, tokenOf } from '../testing';
import { openUpload, readUpload } from '../uploads';
import { deactivate } from './accounts';

type Name = keyof typeof seededCustomers;

/**
 * Signs a seeded customer in on a fresh backend. The customer returned is the store's own object,
 * so tests see changes on it without reading it again.
 */
const open = async (name: Name) => {
  const backend = createBackend();
  const token = await tokenOf(backend, name);
  const customer = backend.store.customers.get(seededCustomers[name].id)!;
  // Gives back either the error's message or the value of the single field asked for. A thrown
  // refusal is therefore a plain string, while a bank refusal arrives as an object with a reason
  // in it.
  const mutate = async (operation: string) => {
    const { data, error } = await ask(backend, `mutation { ${operation} }`, { token });
    return error?.message ?? (Object.values(data)[0] as unknown);
  };
  // The defaults describe an account that withoutContract may keep; a test names only the fields
  // it wants wrong. The owner is in small letters on purpose of the comparison, which puts both
  // names in capitals first.
  const update = (account: object, acceptUnsupported = false) => {
    const fields = Object.entries({
      account_number: '19033344455566',
      account_owner: 'tran quoc bao',
      bank_name: 'Techcombank',
      bank_transfer_code: '970407',
      ...account,
    }).map(([field, value]) => `${field}: "${value}"`);
    return mutate(
      `update_my_bank(input: { ${fields.join(' ')} }, accept_unsupported: ${acceptUnsupported}) {
        refusal bank_support verified
      }`,
    );
  };
  return { ...backend, customer, mutate, update };
};

test('a bank account has to be the customer’s own, accents aside; of another one they are told', async () => {
  const { store, customer, update } = await open('withoutContract');
  // The cases stop at different steps. Numbers from the fixed list are refused before anything
  // else about them is checked. '12 or 1=1' loses its spaces, becomes 12OR1=1 and fails the
  // pattern at the equals sign. Code 000000 belongs to no bank, so its number is not even looked
  // at.
  const refusals: [object, string][] = [
    [{ account_owner: 'Nguyen Van Binh' }, 'account_holder_name_invalid'],
    [{ account_number: '1000000001' }, 'account_holder_name_invalid'],
    [{ account_number: '1000000002' }, 'duplicate'],
    [{ account_number: '1000000003' }, 'limitBreak'],
    [{ account_number: '1000000004' }, 'verifyFail'],
    [{ account_number: '12 or 1=1' }, 'verifyFail'],
    // Another customer's.
    [{ account_number: '0071092001204', bank_transfer_code: '970436' }, 'duplicate'],
    [{ bank_transfer_code: '000000' }, 'unsupported'],
  ];
  for (const [account, refusal] of refusals) expect(await update(account)).toMatchObject({ refusal });
  // Eight refusals in a row have left no trace, because updateBankAccount returns before it
  // reaches keep.
  expect(customer.bank_info).toBeNull();
  // Nobody holds the bank back here, so it answers within the same call and the account is
  // verified at once.
  expect(await update({})).toEqual({ refusal: null, bank_support: true, verified: true });
  expect(customer.bank_info).toMatchObject({ account_number: '19033344455566', verified: true });
  // The code says which bank pays, and the bank's own name is shown.
  await update({ bank_name: 'Vietcombank' });
  expect(customer.bank_info).toMatchObject({ bank_name: 'Techcombank' });
  // Two updates and no warning: the first had no earlier account to replace, and the second came
  // down to the same number and, through the code, the same bank name.
  expect(sentMessages(store)).toEqual([]);
  // Now the number differs from the kept one, which is what makes keep warn the owner. The message
  // shows just the last digits: 19033344455577 becomes ***577.
  await update({ account_number: '19033344455577' });
  expect(sentMessages(store)[0]?.text).toMatch('vừa đổi thành ***577 tại Techcombank');
});

test('an account at a bank that gets no withdrawals is kept only when the customer insists', async () => {
  const { customer, update } = await open('withoutContract');
  const elsewhere = { bank_name: 'HSBC Vietnam', bank_transfer_code: '458761' };
  expect(await update(elsewhere)).toMatchObject({ refusal: 'unsupported' });
  // Insisting helps against the missing payouts only. The wrong owner and the empty number, which
  // fails the pattern, are still refused, since findRefusal runs before such an account is kept.
  for (const wrong of [{ account_owner: 'Nguyen Van Binh' }, { account_number: '' }])
    expect(await update({ ...elsewhere, ...wrong }, true)).toMatchObject({ refusal: expect.any(String) });
  expect(customer.bank_info).toBeNull();
  // The bank is not asked in this case, so no later catch-up turns verified to true.
  expect(await update(elsewhere, true)).toEqual({ refusal: null, bank_support: false, verified: false });
  expect(customer.bank_info).toMatchObject({ bank_name: 'HSBC Vietnam', bank_support: false });
});

test('a bank that takes its time confirms later; who is not verified has no account', async () => {
  const { control, store, customer, update } = await open('withoutContract');
  // While the actor is held, the update keeps the account unverified and notes when the bank was
  // asked.
  control.outside.hold({ actor: 'bankChecks' });
  expect(await update({})).toMatchObject({ bank_support: true, verified: false });
  control.outside.release({ actor: 'bankChecks' });
  // Releasing alone changes nothing on the customer; the catch-up goes through the noted questions
  // and sets verified.
  store.catchUp();
  expect(customer.bank_info?.verified).toBe(true);
  // Being unverified is refused by throwing, so mutate returns a string here and not an object
  // with a refusal.
  expect(await (await open('new')).update({})).toBe('kyc_required');
});

test('an address names a ward of its district and a district of its city', async () => {
  const { customer, mutate } = await open('new');
  const save = (city: string, district: string, ward: string) =>
    mutate(
      `update_my_address(input: {
        address: "1 Đinh Tiên Hoàng"
        administrative_area: "${city}", sub_administrative_area: "${district}", locality: "${ward}"
      }) { id }`,
    );
  // District 001 belongs to city 01, so under 79 it is already the district that fails.
  expect(await save('79', '001', '00001')).toBe('address_invalid');
  // City and district fit now, and only the ward is wrong.
  expect(await save('01', '001', '00037')).toBe('address_invalid');
  expect(await save('01', '001', '00001')).toEqual({ id: customer.id });
  expect(customer.location).toMatchObject({ administrative_area: '01', locality: '00001' });
});

test('nobody’s account ends while money is on its way; an ended one is free for another customer', async () => {
  const backend = await open('verified');
  const { store, customer, mutate } = backend;
  // Declaring the order is what counts as money on its way. The second half of the test creates an
  // order without declaring it, and that customer may leave.
  const order = createOrder(store, customer, { kind: 'fs', productPid: FLEXIBLE_OFFER.id, amount: 500_000 });
  declareOrder(store, order);
  expect(await mutate('deactivate { id }')).toBe('account_holds_money');

  const empty = await open('new');
  createOrder(empty.store, empty.customer, { kind: 'fs', productPid: FLEXIBLE_OFFER.id, amount: 300_000 });
  const friend =
    'create_user_contacts(input: { userContacts: [{ name: "Lan", phone: "0987650001" }] }) { status }';
  await empty.mutate(friend);
  expect(contactsOf(empty.store, empty.customer)).toHaveLength(1);
  // Puts a second-level check in the queue by hand, so that forgetCheck has something to remove.
  checkOf(empty.store, empty.customer.id).levelTwoAskedAt = empty.store.clock.now();
  expect(await empty.mutate('deactivate { id }')).toEqual({ id: empty.customer.id });
  // A check that waited for a clerk would keep the clerks from everybody else's.
  empty.store.clock.advance(600_000);
  // Whatever was due in the meantime runs now, and must not trip over the customer who has gone.
  empty.store.catchUp();
  expect(contactsOf(empty.store, empty.customer)).toEqual([]);
  // The undeclared order of 300,000 must not be waited for any longer, or money could still be
  // expected from somebody without an account.
  expect(empty.store.awaited().filter(({ amount: asked }) => asked !== null)).toEqual([]);
  expect(empty.customer).toMatchObject({ phone: null, email: null, first_name: '' });
  // The seeded phone and password no longer open anything, and the answer is that of a wrong
  // password.
  expect((await signInAs(empty, 'new')).error?.message).toBe('invalid_password');
});

test('nobody leaves who owes more than they have', async () => {
  const { control, store, customer } = await open('new');
  const account = { customerId: customer.id, account: 'margin' } as const;
  // Moves to a fixed Wednesday morning, counted from wherever the backend's clock stands. The
  // clock runs in milliseconds, hence the division.
  control.clock.advance({ seconds: (Date.parse('2027-03-10T10:00:00+07:00') - store.clock.now()) / 1000 });
  control.stocks.setPrice({ code: 'FPT', price: 100_000 });
  control.trading.deposit({ ...account, amount: 10_000_000 });
  // 180 shares at 100,000 cost 18,000,000 against a deposit of 10,000,000, so at least 8,000,000
  // is borrowed.
  control.trading.placeLimitOrder({ ...account, code: 'FPT', side: 'BUY', quantity: 180, price: 100_000 });
  // The shares are now worth 180 × 40,000 = 7,200,000, less than the loan, which turns the
  // holdings negative.
  control.stocks.setPrice({ code: 'FPT', price: 40_000 });
  const owed = -store.holdingsOf(customer.id);
  expect(owed).toBeGreaterThan(0);
  expect(() => deactivate(store, customer)).toThrow('account_holds_money');
  // As much money elsewhere has paid nothing back.
  control.trading.deposit({ ...account, account: 'own', amount: owed });
  // The sum over both accounts is zero while the margin account still owes. A check of the total
  // alone would let this customer go, so isSettled has to see the debt itself.
  expect(store.holdingsOf(customer.id)).toBe(0);
  expect(() => deactivate(store, customer)).toThrow('account_holds_money');
});

test('who leaves is let in and written to no more, and nothing here still knows them', async () => {
  const backend = await open('verified');
  const { store, control, customer, fetch } = backend;
  const { id, email } = seededCustomers.verified;
  // Copied out beforehand, because leaving empties the customer and there would be nothing left to
  // search for. The same holds for the bank account below.
  const { document_number, idcard_front_page } = customer.kyc!;
  const { account_number: number, account_owner: holder } = customer.bank_info!;
  // From here on the same number and holder are spread over several domains: the fund partner, the
  // payee accounts and a signed broker application. Each needs its own forget call in deactivate.
  openFundAccount(backend, id);
  namePayeeAccount(store, customer, { bankId: '970436', number, holder });
  const application = Object.assign(applyAtBroker(store, customer), { holder });
  signContract(application, { name: 'Vietcombank', number });
  signAuthorisation(store, application);
  const { name } = signUp(store, customer);
  const asked = {
    endpoint: 'stock',
    token: await tokenOf(backend, 'verified'),
    headers: signature(),
  } as const;
  const { url, path } = (await ask(backend, '{ kyc_upload_url { url path } }', asked)).data.kyc_upload_url;
  await fetch(url, { method: 'PUT', body: 'a face' });
  // Fetches one picture uploaded just now and one from the seeded identity check, so both ways for
  // a file to get here are covered.
  const pictures = () =>
    Promise.all([path, idcard_front_page].map(async (at) => (await fetch(`http://localhost${at}`)).status));
  expect(await pictures()).toEqual([200, 200]);
  // Signing in on a second phone fails while the first is signed in, and the error carries a token
  // for taking over. It is kept to be tried after the account has ended.
  const { reLoginToken } = (await signInAs(backend, 'verified', 'second phone')).error!.details;

  deactivate(store, customer);
  expect(() => takeOver(store, reLoginToken)).toThrow('invalid_re_login_token');
  // Gives delayed work a minute to run, as a message could still be sent after the call itself.
  control.clock.advance({ minutes: 1 });
  expect(sentMessages(store)).toEqual([]);
  expect(await pictures()).toEqual([404, 404]);
  // Searches the whole saved state as text. Depth and array length are unlimited, since inspect
  // would otherwise shorten nested or long parts and hide a leftover.
  const known = inspect(deserialize(backend.snapshot()), { depth: null, maxArrayLength: null });
  // The list holds whatever is still found, so a failure names it. The forum name is searched with
  // its quotes, to match a complete string and not a piece of some other text.
  expect([email, document_number!, number, holder, `'${name}'`].filter((one) => known.includes(one))).toEqual(
    [],
  );
});

test('who leaves takes their files and feedback along, but no group’s cover, and no partner opens an account', async () => {
  const { store, control, customer, fetch } = await open('verified');
  const token = await tokenOf({ store, control, fetch } as never, 'verified');
  const request = `generate_feedback_request(files: [{ name: "a", content_type: PNG }]) { token urls }`;
  const { data } = await ask({ fetch }, `mutation { ${request} }`, {
    endpoint: 'frs-stock',
    token,
    headers: signature(),
  });
  const { token: feedback, urls } = data.generate_feedback_request;
  // Turns the open request into a received feedback, so leaving has to remove it from the received
  // list and not just from the open requests.
  await fetch('http://localhost/feedback', { method: 'POST', body: JSON.stringify({ token: feedback }) });
  const [picture, cover] = ['avatar.png', 'cover.png'].map((name) =>
    openUpload(store, name, 'image/png', customer.id),
  );
  // The feedback address is already whole and the other two are paths; resolving against a base
  // handles both.
  const addresses = [picture!.uploadPath, cover!.uploadPath, urls[0]].map(
    (at) => new URL(at, 'http://localhost'),
  );
  for (const address of addresses) await fetch(address, { method: 'PUT', body: 'a picture' });
  // Using the cover as the group's image is the only difference between it and the picture, and
  // the reason it survives.
  createGroup(store, customer, {
    name: 'Hội',
    image: cover!.path,
    campaignPid: campaignsOf(store).find(({ key }) => key === 'travel')!.pid,
  });
  const account = openAccount(store, customer);
  // Confirmed but not yet opened: the partner would take this up when time passes.
  account.confirmedAt = store.clock.now();

  deactivate(store, customer);
  expect(control.profile.feedback()).toEqual([]);
  // Cuts the sending prefix off, which leaves the path that readUpload knows the file by.
  const paths = addresses.map(({ pathname }) => pathname.replace('/uploads/send/storage.com', ''));
  expect(paths.map((path) => !!readUpload(store, path))).toEqual([false, true, false]);
  control.clock.advance({ minutes: 1 });
  // A minute later the account has not moved on, because the partner's records of the customer
  // went with them.
  expect(account.status).toBe('PROCESSING');
});

test('a password changes for who knows the current one', async () => {
  // The repetition defaults to the new password, so only the mismatch case has to name it.
  const { mutate, customer } = await open('invested');
  const change = (old: string, wanted: string, repeated = wanted) =>
    mutate(
      `update_my_pw(input: {
        old_password: "${old}", new_password: "${wanted}", confirm_password: "${repeated}"
      }) { id }`,
    );
  const { password } = seededCustomers.invested;
  expect(await change('wrong', 'Matkhaumoi1')).toBe('current_password_wrong');
  expect(await change(password, 'Matkhaumoi1', 'Matkhaumoi2')).toBe('password_not_match');
  // Old password and repetition are right here, so the refusal comes from setPassword.
  expect(await change(password, 'short')).toBe('password_too_short');
  // That the seeded password still works shows that the three refused attempts changed nothing.
  expect(await change(password, 'Matkhaumoi1')).toEqual({ id: customer.id });
});

test('the webhook takes each feedback once, and only with its token', async () => {
  const backend = createBackend();
  const token = await tokenOf(backend, 'new');
  const { data } = await ask(
    backend,
    'mutation { generate_feedback_request(files: []) { feedback_id token user_id urls } }',
    { token, endpoint: 'frs-stock', headers: signature() },
  );
  const { feedback_id: id, token: secret } = data.generate_feedback_request;
  // Only the status is returned, as the webhook's answers have no body.
  const post = async (body: object) => {
    const answer = await backend.fetch('http://localhost/feedback', {
      method: 'POST',
      body: JSON.stringify(body),
    });
    return answer.status;
  };
  // The right id does not help: the request is looked up by its token alone.
  expect(await post({ id, token: 'guessed' })).toBe(403);
  expect(await post({ id, token: secret, feedbackContent: 'Tốt' })).toBe(204);
  // The first delivery took the token out of the open requests, so sending it again is answered
  // like a guess.
  expect(await post({ id, token: secret })).toBe(403);
  expect(backend.control.profile.feedback()).toHaveLength(1);
});
