/*
 * Sends withdrawals and deposits through the API and follows the money between the own account,
 * the bank and the flexible savings. Each test starts from a seeded customer with extra cash, and
 * moves the clock when a payment has to fall due. Cash is read from the account's records after a
 * check of the ledger, and savings from their withdrawable amount, so the tests cover what was
 * booked as well as what was answered.
 */
import { createBackend, seededCustomers } from '../..';
import type { SeededName } from '../../identity/seeds';
import { readBooks } from '../../ledger/ledger';
import { withdrawableOf } from '../../savings/flexible';
import { ask, signature, tokenOf } from '../../testing';

const PIN = '135790';

/**
 * The cash comes on top of what the seeded customer already has, so the tests compare with a
 * balance read beforehand instead of fixed totals.
 */
const start = (name: SeededName, cash = 2_000_000) => {
  const backend = createBackend();
  const { control, store } = backend;
  const { id: customerId } = seededCustomers[name];
  control.trading.deposit({ customerId, account: 'own', amount: cash });
  const send = async (query: string): Promise<any> => {
    const token = await tokenOf(backend, name);
    const { data, error } = await ask(backend, query, {
      endpoint: 'frs-stock',
      token,
      headers: signature(),
    });
    return error ?? Object.values(data)[0];
  };
  const toBank = (amount: number, pin = PIN) =>
    send(`mutation { create_frs_withdrawal_transaction_v2(input: { amount: ${amount}, pin_code: "${pin}" }) {
      status message message_metadata amount withdraw_transaction_id } }`);
  const toSavings = (amount: number) =>
    send(`mutation { withdraw_to_savings(amount: ${amount}, pin_code: "${PIN}") {
      status message withdraw_transaction_id } }`);
  const fromSavings = (amount: number) =>
    send(`mutation { deposit_from_savings(amount: ${amount}, pin_code: "${PIN}") {
      status message deposit_transaction_id } }`);
  const history = async () =>
    (
      await send(`{ get_cash_transactions(input: { limit: 5, skip: 0 }) { docs {
        amount status type transfer_message withdraw_transaction_id deposit_transaction_id } } }`)
    ).docs;
  // Checks that the ledger adds up to zero before it answers, so every comparison of cash also
  // covers the double entry.
  const cashNow = () => {
    const { balances } = readBooks(store);
    expect(Object.values(balances).reduce((sum, balance) => sum + balance, 0)).toBe(0);
    return control.trading.records({ customerId, account: 'own' }).cash;
  };
  const saved = () => withdrawableOf(store, customerId);
  return { ...backend, customerId, toBank, toSavings, fromSavings, history, cash: cashNow, saved };
};

test('a withdrawal leaves the account at once, and reaches the bank seconds later', async () => {
  const { control, toBank, history, cash } = start('invested');
  const before = cash();
  const asked = await toBank(500_000);
  expect(asked).toMatchObject({ status: 'success', amount: 500_000 });
  // The amount is missing from the cash while the movement is still PENDING.
  expect(cash()).toBe(before - 500_000);
  const movement = { type: 'WITHDRAW', withdraw_transaction_id: asked.withdraw_transaction_id };
  expect((await history())[0]).toMatchObject({ ...movement, status: 'PENDING' });
  // One second more than the 5 that payWithdrawals waits for.
  control.clock.advance({ seconds: 6 });
  expect((await history())[0]).toMatchObject({ ...movement, status: 'SUCCESS' });
  // Paying out must not take the amount a second time.
  expect(cash()).toBe(before - 500_000);
});

test('a withdrawal that the bank sends back is in the account again', async () => {
  const { control, store, toBank, history, cash } = start('invested');
  const before = cash();
  // Holds back the payouts, so even 60 seconds leave the withdrawal waiting. Once paid, it could
  // no longer be returned.
  control.outside.hold({ actor: 'payouts' });
  await toBank(500_000);
  control.clock.advance({ seconds: 60 });
  expect((await history())[0]).toMatchObject({ status: 'PENDING' });
  // The API answers a code rather than the bare id, so the id is read from the name of the ledger
  // account that holds the money under way.
  const [id = ''] = Object.keys(readBooks(store).balances)
    .filter((account) => account.startsWith('stock-withdrawal:'))
    .map((account) => account.replace('stock-withdrawal:', ''));
  control.stockMoves.returnWithdrawal({ id });
  expect(cash()).toBe(before);
  expect((await history())[0]).toMatchObject({ status: 'FAILED' });
});

test('the server checks PIN, amount, conditions and the switch itself', async () => {
  const { control, toBank, toSavings, fromSavings, cash, saved } = start('invested');
  const before = cash();
  // The first wrong PIN leaves 4 tries, told as JSON inside a string.
  expect(await toBank(50_000, '000000')).toMatchObject({
    status: 'failed',
    message: 'invalid_pin_code',
    message_metadata: '{"remain_pin_retries":4}',
  });
  // A positive whole number, so this refusal comes from the least amount for the bank.
  expect(await toBank(49_999)).toMatchObject({ message: 'invalid_withdraw_amount' });
  expect(await toBank(before + 1)).toMatchObject({ message: 'buying_power_not_enough_to_withdraw' });
  // Savings have no such least amount; 0 and 0.5 fail because an amount must be whole and above
  // zero.
  expect(await toSavings(0)).toMatchObject({ message: 'invalid_withdraw_amount' });
  expect(await toSavings(0.5)).toMatchObject({ message: 'invalid_withdraw_amount' });
  expect(await fromSavings(saved() + 1)).toMatchObject({ message: 'balance_not_enough' });
  expect(await fromSavings(-1)).toMatchObject({ message: 'amount_too_small' });
  const path = 'documents/configs/stock_disable_features';
  control.documents.change({ path, fields: { disable_frs_withdrawal: true, disable_frs_deposit: true } });
  expect(await toBank(50_000)).toMatchObject({ message: 'block_create_frs_withdrawal' });
  expect(await fromSavings(50_000)).toMatchObject({ message: 'block_convert_fs_to_frs' });
  // Opens only withdrawals again. The balance is then compared with the start, since none of the
  // refused calls may have moved money.
  control.documents.change({ path, fields: { disable_frs_withdrawal: false } });
  expect(cash()).toBe(before);

  // Needs its own backend with another customer: the amount is large enough here, and it is the
  // customer's rights that fail.
  const unsigned = start('withoutContract');
  expect(await unsigned.toBank(50_000)).toMatchObject({ message: 'withdraw_conditions_not_met' });
});

test('money moves into the flexible savings and back', async () => {
  const { control, toSavings, fromSavings, history, cash, saved } = start('invested');
  const [money, savings] = [cash(), saved()];
  expect(await toSavings(300_000)).toMatchObject({ status: 'success' });
  control.clock.advance({ seconds: 6 });
  expect([cash(), saved()]).toEqual([money - 300_000, savings + 300_000]);
  expect(await fromSavings(100_000)).toMatchObject({ status: 'success' });
  // 300,000 out and 100,000 back leave a difference of 200,000. The way back needs no advance of
  // the clock.
  expect([cash(), saved()]).toEqual([money - 200_000, savings + 200_000]);
  // Newest first. The empty object accepts whatever the third movement holds, but the list must
  // have exactly three.
  expect(await history()).toMatchObject([
    { type: 'DEPOSIT', transfer_message: 'from_savings', status: 'SUCCESS' },
    { type: 'WITHDRAW', transfer_message: 'to_savings', status: 'SUCCESS' },
    {},
  ]);
});

// The cash would cover both transfers, and the clock stands still. So the second one can fail only
// because the first 400,000,000 under way already uses up room in the savings.
test('money on its way into the flexible savings counts in their limit', async () => {
  const { toSavings } = start('invested', 900_000_000);
  expect(await toSavings(400_000_000)).toMatchObject({ status: 'success' });
  expect(await toSavings(400_000_000)).toMatchObject({ message: 'savings_limit_reached' });
});

// This customer may not withdraw to the bank but may still save. After 6 seconds the money has
// become a savings order of 300,000, and the flexible balance has not changed.
test("a customer's first savings wait for the contract", async () => {
  const { control, toSavings, saved, customerId } = start('withoutContract');
  const before = saved();
  expect(await toSavings(300_000)).toMatchObject({ status: 'success' });
  control.clock.advance({ seconds: 6 });
  expect(saved()).toBe(before);
  expect(control.savings.orders({ customerId }).at(-1)).toMatchObject({ amount: 300_000 });
});
