// Flexible savings become money for buying shares.
import type { Customer } from '../../frame/customer.ts';
import { refuse } from '../../frame/errors.ts';
import type { Store } from '../../frame/store.ts';
import { notify } from '../../notifications/notify.ts';
import { payFromFlexible } from '../../savings/flexible.ts';
import { checkIdentity } from '../../savings/withdrawals.ts';
import { ownAccount, recordCash } from '../trading/accounts.ts';
import { accounts } from '../trading/records.ts';

/**
 * Takes the amount from the flexible savings straight into the ledger cash of the own account.
 * Both checks come before the payment, so a refusal moves nothing.
 */
export const depositFromSavings = (store: Store, customer: Customer, amount: number) => {
  const account = ownAccount(store, customer);
  // Refuses zero, negative amounts, fractions and NaN alike.
  if (!Number.isSafeInteger(amount) || amount <= 0) refuse('amount_too_small');
  checkIdentity(store, customer);
  payFromFlexible(store, {
    customerId: customer.id,
    amount,
    to: accounts.cash(account.id),
    code: account.number,
    description: 'saving_withdraw_to_stock',
  });
  // Reached only once the payment has gone through, so savings that are too small leave neither a
  // message nor a DEPOSIT in the history.
  notify(store, customer.id, 'stock_deposit', { amount, link: 'stock-portfolio/FRS' });
  return recordCash(store, account, { type: 'DEPOSIT', amount, message: 'from_savings' });
};
