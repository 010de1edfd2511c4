// The broker pays out whom its operators have spoken with.
import { inDong } from '../../frame/dong.ts';
import type { Store } from '../../frame/store.ts';
import { sendMessage } from '../../identity/messages.ts';
import { languageOf } from '../../notifications/notify.ts';
import type { Hotline } from '../../phone/hotlines.ts';
import { brokerBankOf } from '../trading/brokerApplications.ts';
import { payFrom } from '../trading/payouts.ts';
import { cashIn, stateOf, type StockAccount } from '../trading/records.ts';
import { letterBox } from './opening.ts';

/** As in the app's settings. */
const HOTLINE = '0000000006';

/**
 * Each outcome is told in a message to the customer's letter box, refusals included. The bank
 * account is looked at first, then the amount; money moves only when both will do.
 */
const withdraw = (store: Store, account: StockAccount, amount: number) => {
  const customer = store.customers.get(account.customerId)!;
  const say = (vi: string, en: string) =>
    sendMessage(
      store,
      letterBox(customer) ?? '',
      `ACBS: ${languageOf(store, customer.id) === 'en' ? en : vi}`,
    );
  const bank = brokerBankOf(store, customer);
  const cash = cashIn(store, account);
  if (!bank)
    return say(
      'Bạn chưa có tài khoản ngân hàng để nhận tiền. Hãy thêm tài khoản trong Mavelo.',
      'There is no bank account to pay to. Please add yours in Mavelo.',
    );
  // The whole balance may go: with 500,000 in cash, 500,000 passes and 500,001 is answered with
  // the limit.
  if (amount > cash)
    return say(`Bạn có thể rút tối đa ${inDong(cash)}.`, `You can withdraw up to ${inDong(cash)}.`);
  // Counts the cash entries of the whole store, not those of this account: with 41 entries the id
  // is broker-withdrawal-42.
  const number = stateOf(store).cash.length + 1;
  const message = `Rút tiền về tài khoản ${bank.number}`;
  // Paid before the message is sent, so that an error here can't leave the customer with word of
  // money that never left.
  payFrom(store, account, { id: `broker-withdrawal-${number}`, amount, message, firm: 'ACBS' });
  return say(
    `${inDong(amount)} đang được chuyển đến tài khoản ${bank.number} tại ${bank.name}.`,
    `${inDong(amount)} is on its way to your account ${bank.number} at ${bank.name}.`,
  );
};

/** Whoever holds an account can call. */
export const brokerHotlines = (store: Store): Hotline[] =>
  [...stateOf(store).accounts.values()]
    .filter(({ kind }) => kind === 'broker')
    .map((account) => ({
      id: account.id,
      customerId: account.customerId,
      name: 'ACBS',
      number: HOTLINE,
      question: { vi: 'Bạn muốn rút bao nhiêu?', en: 'How much do you want to withdraw?' },
      // The account is fixed when the list is made, but bank and cash are read only once an amount
      // has been said.
      ask: (amount) => withdraw(store, account, amount),
    }));
