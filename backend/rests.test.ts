// What is left of a customer's money, however little: it can go, and its owner after it.
import { createBackend, seededCustomers, type Store } from '.';
import type { Customer } from './frame/customer';
import { sentCode } from './identity/codes';
import { OUTSIDE } from './ledger/ledger';
import { deactivate } from './profile/accounts';
import { createOrder, payOrder, savePaid } from './savings/orders';
import { termAccountsOf } from './savings/term';
import { createTermWithdrawal, previewTermWithdrawal } from './savings/termWithdrawals';
import { createWithdrawal } from './savings/withdrawals';
import { withdrawToBank } from './stocks/moves/withdrawals';
import { subAccountsOf } from './stocks/partner-money/subAccounts';
import { askForWithdrawal, confirmWithdrawal } from './stocks/partner-money/withdrawals';

const { id: customerId, phone, pin } = seededCustomers.verified;
/**
 * Brings an amount into one place where a customer can have money.
 */
type Hold = (backend: ReturnType<typeof createBackend>, customer: Customer, amount: number) => void;
/**
 * Takes an amount out of that place. It has to throw when refused, because the tests look for a
 * throw.
 */
type Take = (store: Store, customer: Customer, amount: number) => void;

const saved: Hold = ({ store }, customer, amount) =>
  savePaid(store, customer, { from: OUTSIDE, amount, memo: 'rest' });

const withdrawSavings: Take = (store, customer, amount) =>
  void createWithdrawal(store, customer, { amount, pin_code: pin });

/**
 * The withdrawal has to repeat the rate and the total that the preview told, so the preview is
 * asked first with the same wish. Only the customer's first term account is used.
 */
const withdrawTerm: Take = (store, customer, withdrawalAmount) => {
  const wish = { accountPid: termAccountsOf(store, customerId)[0]!.pid, withdrawalAmount };
  const { interestRate, total: totalAmount } = previewTermWithdrawal(store, customer, wish);
  const price = { interestRate, totalAmount, receiveMethod: 'bank_transfer', pinCode: pin };
  createTermWithdrawal(store, customer, { ...wish, ...price });
};

/**
 * A term can't be opened with so little, so 1,000,000 đ goes in and the difference comes out: for
 * a rest of 49,999 that is 950,001. The seconds let that withdrawal leave, since `allSavings`
 * still counts money on its way out.
 */
const leftInTerm: Hold = ({ store, control }, customer, rest) => {
  const order = createOrder(store, customer, { kind: 'ts', productPid: 'ts-6m', amount: 1_000_000 });
  payOrder(store, customer, order, 'paid');
  withdrawTerm(store, customer, 1_000_000 - rest);
  control.clock.advance({ seconds: 20 });
};

const inAccount =
  (account: 'own' | 'normal'): Hold =>
  ({ control }, _, amount) =>
    control.trading.deposit({ customerId, account, amount });

const withdrawFromPartner: Take = (store, customer, amount) => {
  const { number } = subAccountsOf(store, customer)[0]!;
  const { id = '', refusal: early } = askForWithdrawal(store, customer, number, amount);
  // A bank to which a transfer costs 3,300 đ.
  const wish = { amount, sub_account: number, bank_id: '970436', transaction_id: id };
  // These two calls return their refusal instead of throwing it. If the first one refuses, nothing
  // is confirmed; the code is read only after asking, which is when it is sent.
  const refusal = early ?? confirmWithdrawal(store, customer, { ...wish, otp: sentCode(store, phone)! });
  if (refusal) throw new Error(refusal);
};

test.each<[string, number, Hold, Take]>([
  ['flexible savings', 49_999, saved, withdrawSavings],
  ['term savings', 49_999, leftInTerm, withdrawTerm],
  ['the partner firm, where it leaves too little', 13_299, inAccount('normal'), withdrawFromPartner],
])('the rest in %s goes as a whole', (_, rest, hold, take) => {
  const backend = createBackend();
  const { store, control } = backend;
  const customer = store.customers.get(customerId)!;
  hold(backend, customer, rest);
  // The customer holds exactly the rest, so nothing else can get in the way of the deactivation at
  // the end.
  expect(store.holdingsOf(customerId)).toBe(rest);
  // Leaving a single dong behind is refused, and so is taking nothing. Both attempts have to leave
  // the money untouched, or taking the whole rest afterwards would fail.
  expect(() => take(store, customer, rest - 1)).toThrow();
  expect(() => take(store, customer, 0)).toThrow();
  take(store, customer, rest);
  control.clock.advance({ seconds: 20 });
  // Works only once the money has really gone, hence the seconds before it.
  expect(deactivate(store, customer)).toEqual({ id: customerId });
});

test.each<[string, number, Hold, Take]>([
  ['the own stock account', 50_000, inAccount('own'), withdrawToBank],
  ['the partner firm', 10_000, inAccount('normal'), withdrawFromPartner],
])('a rest below the minimum of %s waits for more, and then goes as a whole', (_, least, hold, take) => {
  const backend = createBackend();
  const { store, control } = backend;
  const customer = store.customers.get(customerId)!;
  hold(backend, customer, least - 1);
  // Even the whole is refused while it is one dong short: 49,999 for the own account. One more
  // dong makes 50,000, and the same call goes through.
  expect(() => take(store, customer, least - 1)).toThrow();
  hold(backend, customer, 1);
  take(store, customer, least);
  control.clock.advance({ seconds: 20 });
  expect(deactivate(store, customer)).toEqual({ id: customerId });
});
