/*
 * Exercises the firm's money matters through the API, with the controls standing in for the bank,
 * the market and the passing of time. Each test calls start for a back end of its own, whose clock
 * moves on when the test says so. Amounts are mostly derived from the seeded cash, read at the
 * start of a test, so they hold whatever the seeds contain. Several tests leap over an evening or
 * a whole week, since loans have to be collected as of the evening even when nothing ran then.
 */
import { createBackend, seededCustomers } from '../..';
import { sentCode } from '../../identity/codes';
import { sentMessages } from '../../identity/messages';
import type { SeededName } from '../../identity/seeds';
import { readBooks } from '../../ledger/ledger';
import { ask, signature, tokenOf } from '../../testing';
import type { AccountKind } from '../trading/records';

const { id: customerId, phone } = seededCustomers.investor;
/** Vietcombank, where the customer has an account, and a bank where nobody does. */
const [BANK, OTHER_BANK] = ['970436', '970418'];

/**
 * Begins on a Monday morning in Vietnam. The helpers share one store, so a code, a balance or the
 * time read through them belongs to the same back end.
 */
const start = () => {
  const backend = createBackend({ begins: Date.parse('2027-03-01T10:00:00+07:00') });
  const { control, store } = backend;
  const send = async (query: string, as: SeededName = 'investor'): Promise<any> => {
    const { data, error } = await ask(backend, query, {
      endpoint: 'stock',
      token: await tokenOf(backend, as),
      headers: signature(),
    });
    // Gives the error itself, or the value of the first field; a query should therefore ask for
    // one field at the top.
    return error ?? Object.values(data)[0];
  };
  // Each look at the records also checks that the balances of the whole ledger add up to zero, so
  // money that appears or vanishes fails whichever test is running.
  const records = (account: AccountKind) => {
    const { balances } = readBooks(store);
    expect(Object.values(balances).reduce((sum, balance) => sum + balance, 0)).toBe(0);
    return control.trading.records({ customerId, account });
  };
  const [normal, margin] = [records('normal').account.number, records('margin').account.number];
  const validate = (amount: number, { bank = BANK, account = normal, as = 'investor' as SeededName } = {}) =>
    send(
      `mutation { st_partner_validate_withdrawal_info(input: {
        amount: ${amount}, sub_account: "${account}", bank_id: "${bank}"
      }) { status error_message } }`,
      as,
    );
  const askForCode = (amount: number) =>
    send(`mutation { st_partner_send_withdrawal_otp(sub_account: "${normal}", amount: ${amount}) {
      status error_message transaction_id
    } }`);
  // The default code is looked up at each call, so askForCode has to come first.
  const confirm = (amount: number, id: string, otp = sentCode(store, phone), account = normal) =>
    send(`mutation { st_partner_verify_withdrawal_otp(input: { amount: ${amount}, bank_id: "${BANK}",
      otp: "${otp}", sub_account: "${account}", transaction_id: "${id}" }) { status error_message } }`);
  // Takes a local time without its zone and advances the clock by the difference from now.
  const goTo = (moment: string) =>
    control.clock.advance({ seconds: (Date.parse(`${moment}+07:00`) - store.clock.now()) / 1000 });
  return { ...backend, send, records, normal, margin, validate, askForCode, confirm, goTo };
};

const failed = (error_message: string) => ({ status: 'failed', error_message });
const success = { status: 'success', error_message: null };

test('what is confirmed with its code leaves at once with its fee, and arrives at the bank', async () => {
  const { control, store, records, normal, send, askForCode, confirm } = start();
  const before = records('normal').cash;
  const { transaction_id: id } = await askForCode(2_000_000);
  expect(sentMessages(store)[0]?.text).toContain('mã xác thực Rodizo');
  // A wrong code leaves the request in place, which is why the right one still works below.
  expect(await confirm(2_000_000, id, '000000')).toEqual(failed('invalid_otp'));
  // The code is for this amount, from this sub-account.
  expect(await confirm(3_000_000, id)).toEqual(failed('invalid_otp'));
  expect(await confirm(2_000_000, id)).toEqual(success);
  // The request is gone once it has been confirmed, so the same id and code can't pay twice.
  expect(await confirm(2_000_000, id)).toEqual(failed('invalid_otp'));
  // The amount and the fee of 3,300 leave the sub-account together.
  expect(records('normal').cash).toBe(before - 2_003_300);
  // Until the bank has paid, the money stands in the ledger under the id of the withdrawal.
  const paidOut = () => readBooks(store).moves.filter(({ from, to }) => from === id && to === 'outside');
  expect(paidOut()).toEqual([]);
  control.clock.advance({ seconds: 6 });
  expect(paidOut()).toMatchObject([{ amount: 2_000_000 }]);
  const { sub_account_transactions: history } = await send(`{ st_partner_sub_account_transactions(input: {
    sub_account: "${normal}", transaction_type: WITHDRAW
  }) { ... on StPartnerSubAccountTransactionResult { sub_account_transactions { amount fee } } } }`);
  expect(history.at(-1)).toEqual({ amount: 2_000_000, fee: 3_300 });
});

test('the firm refuses what can not be withdrawn', async () => {
  const { control, records, validate, askForCode } = start();
  const { cash } = records('normal');
  // The fee has to fit in as well: this amount and 3,300 make up exactly the cash, and one more is
  // refused on the next line.
  expect(await validate(cash - 3_300)).toEqual(success);
  expect(await validate(cash - 3_299)).toEqual(failed('balance_not_enough'));
  expect(await validate(9_999)).toEqual(failed('amount_too_small'));
  // Half a unit is above the least amount, yet it gets the same refusal because it is not whole.
  expect(await validate(10_000.5)).toEqual(failed('amount_too_small'));
  expect(await validate(500_000_001)).toEqual(failed('over_time_limit'));
  // This is over both limits. The day's is checked first, and both are checked before the balance.
  expect(await validate(1_000_000_001)).toEqual(failed('over_day_limit'));
  expect(await validate(100_000, { bank: OTHER_BANK })).toEqual(failed('bank_not_found'));
  // Somebody else's sub-account.
  expect(await validate(100_000, { as: 'verified' })).toEqual(failed('account_not_found'));
  // Batching is looked at after the account, the bank and the limits, so these have to be in order
  // for it to show.
  control.partnerMoney.batch({ isOn: true });
  expect(await validate(100_000)).toEqual(failed('batching'));
  expect(await askForCode(100_000)).toMatchObject(failed('batching'));
});

test('cash and shares move between sub-accounts, and each tells its side', async () => {
  const { records, normal, margin, send } = start();
  const [from, to] = [records('normal'), records('margin')];
  const transfer = (amount: number, receiver = margin) =>
    send(`mutation { st_partner_transfer_cash_internal(input: {
      amount: ${amount}, source_account: "${normal}", destination_account: "${receiver}"
    }) { status error_message } }`);
  // A transfer between sub-accounts has no fee, so one more than the cash is the first amount that
  // fails.
  expect(await transfer(from.cash + 1)).toEqual(failed('balance_not_enough'));
  expect(await transfer(500_000, normal)).toEqual(failed('duplicate_account'));
  expect(await transfer(500_000)).toEqual(success);
  expect([records('normal').cash, records('margin').cash]).toEqual([from.cash - 500_000, to.cash + 500_000]);
  // The history runs from old to new, so the last entry is the latest one.
  const lastOf = async (account: string) => {
    const answer = await send(`{ st_partner_sub_account_transactions(input: { sub_account: "${account}" }) {
      ... on StPartnerSubAccountTransactionResult { sub_account_transactions { type receive_account_no } }
    } }`);
    return answer.sub_account_transactions.at(-1);
  };
  expect(await lastOf(normal)).toEqual({ type: 'CASH_TRANSFER', receive_account_no: margin });
  // Both records hold the receiver's number, but the receiving side does not show it.
  expect(await lastOf(margin)).toEqual({ type: 'CASH_TRANSFER', receive_account_no: null });

  const move = (quantity: number) =>
    send(`mutation { st_partner_transfer_internal_stock(input: { quantity: ${quantity}, stock_code: "VHM",
      sub_account_no: "${normal}", receive_sub_account_no: "${margin}" }) { status error_message } }`);
  // One share more than the customer has there.
  expect(await move(401)).toEqual(failed('shares_not_enough'));
  expect(await move(0.5)).toEqual(failed('shares_not_enough'));
  expect(await move(400)).toEqual(success);
  const sharesIn = (account: AccountKind) =>
    records(account).account.holdings.find(({ code }) => code === 'VHM')?.quantity;
  // A holding that is moved completely leaves the list and does not stay at zero.
  expect([sharesIn('normal'), sharesIn('margin')]).toEqual([undefined, 400]);
});

test("a transfer to a sub-account's own number is credited to it", async () => {
  const { control, records, margin } = start();
  const before = records('margin').cash;
  // The account number alone decides where the money goes; the content names no sub-account.
  control.bank.creditTransfer({ accountNumber: margin, amount: 750_000, content: 'NGUYEN VAN AN Nop tien' });
  expect(records('margin').cash).toBe(before + 750_000);
});

test('shares can be bought on credit, and each evening the cash pays what is owed', async () => {
  const { control, records, margin, send, goTo } = start();
  goTo('2027-03-10T10:00:00');
  control.stocks.setPrice({ code: 'FPT', price: 100_000 });
  const { cash } = records('margin');
  // More than the cash can pay, by at least 20 shares, whatever the seeds hold. With 1,050,000 in
  // cash this is 11 + 20 = 31 shares.
  const quantity = Math.ceil(cash / 100_000) + 20;
  const order = { side: 'BUY', code: 'FPT', quantity, price: 100_000 } as const;
  const buy = (wish = order) => control.trading.placeLimitOrder({ customerId, account: 'margin', ...wish });
  expect(() => buy({ ...order, quantity: 10_000 })).toThrow('buying_power_not_enough');
  buy();
  // A share costs its price and 27 on top. In the example above, 31 shares cost 3,100,837, and the
  // cash of 1,050,000 leaves 2,050,837 to borrow.
  const loan = Math.ceil(quantity * 100_027) - cash;
  const readDebt = () =>
    send(`{ st_partner_debt_asset(input: { sub_account_no: "${margin}" }) {
      remain_original_loan_amount remain_interest_amount paid_amount } }`);
  const owed = { remain_original_loan_amount: loan, remain_interest_amount: 0, paid_amount: 0 };
  expect(await readDebt()).toEqual(owed);
  // The cash is used up before anything is lent.
  expect(records('margin').cash).toBe(0);

  // Ten days' interest at 13.5 % a year, however often it is looked at.
  for (let day = 0; day < 10; day += 1) control.clock.advance({ days: 1 });
  // Simple interest, rounded once and not day by day: 2,050,837 over ten days gives 7,585.
  const interest = Math.round((loan * 13.5 * 10) / 36_500);
  expect(await readDebt()).toMatchObject({ remain_interest_amount: interest });
  // Pays in 500 more than is owed, to tell the free money from the rest.
  control.bank.creditTransfer({ accountNumber: margin, amount: loan + interest + 500, content: 'Nop tien' });
  const info = await send(
    `{ st_partner_sub_account_withdrawal_info(subAccountNo: "${margin}") { cash withdrawable_balance } }`,
  );
  // The debt is still in the account as cash until the evening, but can't be withdrawn.
  expect(info).toEqual({ cash: loan + interest + 500, withdrawable_balance: 500 });
  // One second after the evening's collection, on the day whose interest was reckoned above, so
  // exactly 500 remains.
  goTo('2027-03-20T17:00:01');
  expect(records('margin').cash).toBe(500);
  // The period is that of taking the loan, not of paying it, and a paid loan stays on the list.
  const { loan_contracts: paid } = await send(`{ st_partner_loan_contracts(input: { status: PAID,
    sub_account_no: "${margin}", from_date: "10/03/2027", to_date: "10/03/2027" }) { loan_contracts { paid_amount } } }`);
  expect(paid).toEqual([{ paid_amount: loan + interest }]);
  const { sub_account_transactions: history } = await send(`{ st_partner_sub_account_transactions(input: {
    sub_account: "${margin}", from_date: "10/03/2027" }) { ... on StPartnerSubAccountTransactionResult {
      sub_account_transactions { transaction_name amount } } } }`);
  // Four entries in this order, and no others; for the purchase and the deposit only the names are
  // compared.
  expect(history).toMatchObject([
    { transaction_name: 'Vay ký quỹ', amount: loan },
    { transaction_name: 'Mua FPT' },
    { transaction_name: 'Nạp tiền' },
    { transaction_name: 'Trả nợ vay', amount: loan + interest },
  ]);
});

test('a loan costs nothing for days on which the order could not be filled, or the money was there', () => {
  const { control, records, goTo } = start();
  // On a Friday evening the order waits for Monday, and ends with it.
  goTo('2027-03-12T20:00:00');
  control.stocks.setPrice({ code: 'FPT', price: 100_000 });
  const { cash } = records('margin');
  // The limit lies below the market price, so the order stays open, and it needs credit like the
  // one in the test before.
  const wish = { side: 'BUY', code: 'FPT', quantity: Math.ceil(cash / 100_000) + 20, price: 99_000 } as const;
  const order = () => control.trading.placeLimitOrder({ customerId, account: 'margin', ...wish });
  order();
  // Stops after each evening in turn, so that a collection that charged interest during the wait
  // would show.
  for (const day of [13, 14, 15]) goTo(`2027-03-${day}T17:00:01`);
  // The cash is back in full, and the two holdings are those from before: nothing was bought.
  expect(records('margin')).toMatchObject({ cash, account: { holdings: [{}, {}] } });

  // The back end stands still from a morning to the next week.
  goTo('2027-03-16T10:00:00');
  // Places the same order again and has it rejected at once, so the money was not needed for even
  // a day.
  control.trading.endOrder({ id: order().id, status: 'REJECTED' });
  goTo('2027-03-22T10:00:00');
  expect(records('margin').cash).toBe(cash);
});

test('a loan is paid with nothing that came after the evening, also when the back end stood still', () => {
  const { control, store, records, goTo } = start();
  goTo('2027-03-10T10:00:00');
  control.stocks.setPrice({ code: 'FPT', price: 100_000 });
  const quantity = Math.ceil(records('margin').cash / 100_000) + 20;
  const order = (side: 'BUY' | 'SELL') =>
    control.trading.placeLimitOrder({
      customerId,
      account: 'margin',
      code: 'FPT',
      side,
      quantity,
      price: 100_000,
    });
  // Takes the loan on the morning of the 10th; the sale that could repay it is ordered at 16:00.
  order('BUY');
  goTo('2027-03-10T16:00:00');
  order('SELL');
  const paidAt = () =>
    readBooks(store)
      .moves.filter(({ memo }) => memo === 'MG000001')
      .map(({ at }) => new Date(at).toISOString());
  goTo('2027-03-11T10:00:00');
  // The clock has leapt over the evening of the 10th. The one move is the giving of the loan:
  // money that came after that evening must not be used for it.
  expect(paidAt()).toHaveLength(1);
  goTo('2027-03-12T10:00:00');
  // This is 17:00 in Vietnam on the 11th, the evening of the collection, and not the later morning
  // on which the clock arrived.
  expect(paidAt()[1]).toBe('2027-03-11T10:00:00.000Z');
});
