// Money that names its owner and that nobody waits for: another amount than an order asks for, an order's money once
// more, or what customers send to their own number without an order.
import type { Customer } from '../frame/customer.ts';
import type { Store } from '../frame/store.ts';
import { move, OUTSIDE } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { holdsSavings } from '../savings/eligibility.ts';
import { flexibleRoom, savePaid } from '../savings/orders.ts';
import { ownNumbersOf } from './accounts.ts';
import { payOut } from './statement.ts';
import type { OwnedTransfer } from './transfers.ts';

type Named = Omit<OwnedTransfer, 'receive'>;

/** It goes back to its owner's bank account. */
export const sentBackTo = (store: Store, { customerId, content }: Named): OwnedTransfer => ({
  customerId,
  content,
  receive: ({ amount, content: memo }) => {
    const from = `sent-back:${customerId}`;
    move(store, { from: OUTSIDE, to: from, amount, memo });
    payOut(store, { from, customerId, amount, code: content ?? 'HOAN TRA' });
    notify(store, customerId, 'not_awaited_back', { amount, link: 'portfolio' });
  },
});

/**
 * It becomes its owner's flexible savings. What is too much for them goes back, and so does all that comes for whoever
 * saves nothing yet: a dong from a stranger would end the offers for first savings.
 */
export const savedFor = (store: Store, named: Named): OwnedTransfer => ({
  ...named,
  receive: (transfer) => {
    const { customerId } = named;
    const { amount, content: memo } = transfer;
    const customer = store.customers.get(customerId);
    if (!customer) return;
    if (!holdsSavings(customer) || amount > flexibleRoom(store, customer))
      return void sentBackTo(store, named).receive(transfer);
    savePaid(store, customer, { from: OUTSIDE, amount, memo });
    notify(store, customerId, 'not_awaited', { amount, link: 'saving' });
  },
});

/** Whoever has proved a number has it; of two who have only typed it in nobody. */
const isTheirs = (all: Customer[], customer: Customer, number: string) =>
  !all.some(
    (one) =>
      one !== customer &&
      (one.verified_phone || !customer.verified_phone) &&
      ownNumbersOf(one).includes(number),
  );

export const ownedByNumber = (store: Store): OwnedTransfer[] => {
  const all = [...store.customers.values()];
  return all.map((customer) => {
    const accountNumbers = ownNumbersOf(customer).filter((number) => isTheirs(all, customer, number));
    return savedFor(store, { customerId: customer.id, accountNumbers });
  });
};
