// What the back end's books hold, to compare with what the app shows.
import assert from 'node:assert/strict';
import { seededCustomers, type Backend } from '../backend/index.ts';
import { createOrder, payOrder } from '../backend/savings/orders.ts';
import { FLEXIBLE_OFFER } from '../backend/savings/products.ts';
import type { Customer } from './session.ts';

type Books = { backend: Backend };

export const dong = (amount: number) => `${amount.toLocaleString('en-US')} đ`;

/** The customer's savings and reward. */
export const holdings = ({ backend: { control } }: Books, customerId: string) => {
  const { balances } = control.savings.books();
  const terms = control.savings.orders({ customerId }).map(({ partId }) => balances[`term:${partId}`] ?? 0);
  const savings = terms.reduce((sum, amount) => sum + amount, balances[`flexible:${customerId}`] ?? 0);
  return { savings, reward: balances[`reward:${customerId}`] ?? 0 };
};

/** A customer orders flexible savings. */
export const orderAs = ({ backend: { store } }: Books, customerId: string, amount: number) => {
  const customer = store.customers.get(customerId);
  assert(customer);
  const order = createOrder(store, customer, { kind: 'fs', productPid: FLEXIBLE_OFFER.id, amount });
  return { customer, order };
};

/** The customer's bank sends what an order asks for. */
export const transferAs = (
  { backend: { control } }: Books,
  name: Customer,
  { amount, content }: { amount: number; content: string },
) => {
  const accountNumber = `963${seededCustomers[name].phone.slice(-9)}`;
  assert(control.bank.creditTransfer({ accountNumber, amount, content }).paid);
};

/** The same for the one order of savings that nobody has paid. */
export const payOpenOrder = (journey: Books, name: Customer, amount: number) => {
  const orders = journey.backend.control.savings.orders({ customerId: seededCustomers[name].id });
  const order = orders.find((one) => !one.creditedAt);
  assert(order);
  transferAs(journey, name, { amount, content: order.content });
};

/** A customer buys flexible savings and pays for them. */
export const saveAs = (journey: Books, customerId: string, amount: number) => {
  const { customer, order } = orderAs(journey, customerId, amount);
  payOrder(journey.backend.store, customer, order, order.content);
};

/** The customer saves on another phone, and the money arrives. */
export const saveElsewhere = (journey: Books, name: Customer, amount: number) =>
  saveAs(journey, seededCustomers[name].id, amount);
