/*
 * Runs conversions from the own account to the partner account through the API, on a clock that
 * the tests move themselves. The tests follow a stock sale and a cash transfer until the money
 * arrives, then try the cases that must be refused. Each starts a new backend, so promotions,
 * switches and balances do not carry over. Amounts are checked through the API's answers and
 * through the accounts' cash.
 */
import { createBackend, seededCustomers } from '../..';
import { readBooks } from '../../ledger/ledger';
import { ask, signature, tokenOf } from '../../testing';

const { id: customerId } = seededCustomers.investor;

/** An investor with accounts at the partner, on a Wednesday in Vietnam. */
const start = async (time = '10:00') => {
  // The hour matters because stock can be converted only while the session is open: 10:00 is
  // inside it, 12:00 is not.
  const backend = createBackend({ begins: Date.parse(`2027-03-10T${time}:00+07:00`) });
  const { control, store } = backend;
  control.stocks.setPrice({ code: 'FPT', price: 100_000 });
  const token = await tokenOf(backend, 'investor');
  const send = async (query: string): Promise<any> => {
    const { data, error } = await ask(backend, query, {
      endpoint: 'frs-stock',
      token,
      headers: signature(),
    });
    // A refusal may come as an error or as a failed answer. Returning whichever is there lets the
    // tests match the message in the same way.
    return error ?? Object.values(data)[0];
  };
  // Every reading of an account first checks that all ledger balances add up to zero, so a booking
  // with only one side fails the test at once.
  const account = (kind: 'own' | 'normal') => {
    const { balances } = readBooks(store);
    expect(Object.values(balances).reduce((sum, balance) => sum + balance, 0)).toBe(0);
    return control.trading.records({ customerId, account: kind });
  };
  const to = account('normal').account.number;
  // A rest that isn't empty both picks the stock mutation and supplies its extra argument. Passing
  // undefined as the number keeps the default account, so a test can change the PIN alone.
  const convert = (rest = '', number = to, pin = '135790') =>
    send(`mutation { create_frs_partner_${rest ? 'stock' : 'cash'}_conversion(
      pin_code: "${pin}", partner_sub_account_code: "${number}" ${rest}
    ) { status message frs_partner_conversion_request_id } }`);
  const total = async () => {
    const { data } = await ask(backend, '{ portfolio { stock_total_balance } }', { token });
    return data.portfolio.stock_total_balance;
  };
  const choose = (type: string) =>
    send(`mutation { select_frs_partner_convert_promotion(type: ${type}) { status message } }`);
  const read = (id: string) =>
    send(`{ get_frs_partner_conversion_request(id: "${id}") {
      status instrument executed_quantity total_amount_placed tax_amount reward_amount total_transfer_amount } }`);
  return { ...backend, send, account, total, convert, choose, read };
};

test('a stock is sold without a fee, and its money reaches the partner step by step', async () => {
  const { control, send, account, total, convert, choose, read } = await start();
  // The first choice is final: a second one is refused even though it names another promotion.
  expect(await choose('FREE_TAX')).toMatchObject({ status: 'success' });
  expect(await choose('REWARD')).toMatchObject({ message: 'already_selected' });
  const [own, there] = [account('own').cash, account('normal').cash];
  const preview = await send(`{ preview_frs_partner_stock_conversion(instrument: "FPT") {
    sellableQuantity estimatedTotalSellingAmount estimatedTaxAmount estimatedTotalTransferAmount } }`);
  // 40 shares at 100,000 make 4,000,000, and FREE_TAX brings the estimated tax to 0, so the whole
  // value is to be transferred.
  expect(preview).toEqual({
    sellableQuantity: 40,
    estimatedTotalSellingAmount: 4_000_000,
    estimatedTaxAmount: 0,
    estimatedTotalTransferAmount: 4_000_000,
  });

  const all = await total();
  const { frs_partner_conversion_request_id: id } = await convert(', instrument: "FPT"');
  // What is under way is still the customer's.
  expect(await total()).toBe(all);
  // The request still shows a tax of 4,000, which is 0.1% of 4,000,000, while the amount to
  // transfer stays at the full 4,000,000.
  const sale = {
    instrument: 'FPT',
    executed_quantity: 40,
    total_amount_placed: 4_000_000,
    tax_amount: 4_000,
  };
  expect(await read(id)).toMatchObject({ ...sale, status: 'NEW', total_transfer_amount: 4_000_000 });
  // The sale's money does not show up as cash in the own account.
  expect(account('own').cash).toBe(own);
  const seen = [];
  // Reads the status after 2, 4, 6, 8 and 10 seconds. The withdrawal spans two readings, and the
  // partner has the money at the fifth.
  for (let second = 0; second < 5; second += 1) {
    control.clock.advance({ seconds: 2 });
    seen.push((await read(id)).status);
  }
  expect(seen).toEqual([
    'ORDER_FORCE_SELL_COMPLETED',
    'REWARD_DEPOSIT_COMPLETED',
    'WITHDRAWAL_CREATED',
    'WITHDRAWAL_CREATED',
    'PARTNER_CASH_TRANSFER_RECEIVED',
  ]);
  expect(account('normal').cash).toBe(there + 4_000_000);
});

test('all cash moves with a reward that a customer cannot earn again and again', async () => {
  const { control, account, convert, choose, send } = await start();
  const latest = async () =>
    (await send('{ get_cash_transactions(input: { limit: 1, skip: 0 }) { docs { type status } } }')).docs[0];
  const path = 'documents/configs/stock_fractional_share_config';
  // A refused choice must not be stored, or the choice made after the promotion opens again would
  // fail as already selected.
  control.documents.change({ path, fields: { enabled_mavelo_conversion_promo: false } });
  expect(await choose('REWARD')).toMatchObject({ message: 'promotion_is_over' });
  control.documents.change({ path, fields: { enabled_mavelo_conversion_promo: true } });
  await choose('REWARD');
  control.trading.deposit({ customerId, account: 'own', amount: 100_000_000 });
  // Read after the deposit, so own is the whole sum that the conversion has to move.
  const [own, there] = [account('own').cash, account('normal').cash];
  expect(await convert()).toMatchObject({ status: 'success' });
  // The cash is gone at once, although the transaction is still pending.
  expect(account('own').cash).toBe(0);
  expect(await latest()).toEqual({ type: 'WITHDRAW', status: 'PENDING' });
  control.clock.advance({ seconds: 10 });
  expect(await latest()).toEqual({ type: 'WITHDRAW', status: 'SUCCESS' });
  // The partner account gets the converted cash plus a reward of 200,000.
  expect(account('normal').cash).toBe(there + own + 200_000);
  control.trading.deposit({ customerId, account: 'own', amount: 1_000_000 });
  await convert();
  control.clock.advance({ seconds: 10 });
  // The second conversion adds just its own 1,000,000: 200,000 + 1,000,000 = 1,200,000, with no
  // second reward.
  expect(account('normal').cash).toBe(there + own + 1_200_000);
});

test('the server moves nothing to strangers, out of hours, without a PIN or without anything to move', async () => {
  const { control, account, convert } = await start('12:00');
  const before = account('own');
  expect(await convert(', instrument: "FPT"')).toMatchObject({ message: 'invalid_place_order_time' });
  expect(await convert('', '088C999999NM')).toMatchObject({ message: 'sub_account_not_found' });
  expect(await convert('', undefined, '000000')).toMatchObject({ message: 'invalid_pin_code' });
  const path = 'documents/configs/stock_disable_features';
  control.documents.change({ path, fields: { disable_frs_conversion: true } });
  expect(await convert()).toMatchObject({ status: 'failed', message: 'user_is_not_in_whitelist' });
  control.documents.change({ path, fields: { disable_frs_conversion: false } });
  expect(account('own')).toEqual(before);
  // Cash may move at noon, when stock may not. This conversion empties the account, so the next
  // one finds nothing to move.
  await convert();
  expect(await convert()).toMatchObject({ message: 'buying_power_not_enough' });
});
