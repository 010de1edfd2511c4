/*
 * Drives the savings order hooks against a test backend and the app's real store. Before each test
 * the customer is forgotten, a backend is connected, and a verified customer signs in with a
 * reward of 500,000. Orders are placed through one helper, then checked in the returned answer, in
 * the requests the backend recorded, in its own list of orders and in the store's counts. Faults
 * added to the backend stand for lost answers and failing reads.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { allOrders, declareOrder } from '../../../backend/savings/orders';
import { connectBackend, signInAs } from '@/testing/backend';
import { settled } from '@/testing/turns';
import {
  useCanUseRewardForSaving,
  useCreateSavingAccount,
  useFSTransactions,
  usePayableOrder,
  useSavingTotalPendingTransaction,
  useTSTransactions,
  type NewSavingAccount,
} from '.';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

let backend: ReturnType<typeof connectBackend>;
beforeEach(async () => {
  // The store is one module-wide object, so what an earlier test left about its customer has to go
  // before the next sign-in.
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('verified');
  backend.control.savings.grantReward({ customerId: 'customer-verified', amount: 500_000 });
});

/**
 * Mounts the hook anew for each order and hands back the whole answer, so that a test can look at
 * the refusal and at findAccount as well as the account.
 */
const create = async (order: NewSavingAccount) => {
  const { result } = await renderHook(useCreateSavingAccount, { wrapper });
  return act(() => result.current.createSavingAccount(order));
};
const flexible = { productPid: 'offer-flexible-2026', productType: 'fs', amount: 1_000_000, rewardAmount: 0 };
/**
 * Has no productType: createSavingAccount takes the flexible path for "fs" alone, so this goes out
 * as a term order.
 */
const term = {
  productPid: 'ts-6m',
  amount: 1_000_000,
  rewardAmount: 300_000,
  paymentMethod: 'bank_transfer',
} as const;
/**
 * Takes the last request whose body mentions the operation, so it has to be read before another
 * order of that kind is sent. It throws when none was sent.
 */
const inputOf = (operation: string) =>
  JSON.parse(backend.sent.findLast(({ body }) => body.includes(operation))!.body).variables.input;

test('a flexible and a term order come back in one form, the reward a part of the amount', async () => {
  const { account: deposit } = await create(flexible);
  // The duration of 365 and the bank transfer are filled in by fromPackage; the server's answer
  // has neither field.
  expect(deposit).toMatchObject({
    latest_transaction: { amount: 1_000_000, reward_amount: 0, confirmed_payment: false },
    product: { id: flexible.productPid, duration: 365 },
    paymentMethod: 'bank_transfer',
  });
  expect(inputOf('create_package')).toMatchObject({ use_reward: false, use_reward_amount: 0 });
  expect(inputOf('create_package')).not.toHaveProperty('paymentMethod');

  const { account: purchase } = await create(term);
  // For a term order the server's amount leaves the reward out and fromTermTransaction adds it:
  // 700,000 + 300,000 = 1,000,000.
  expect(purchase).toMatchObject({
    latest_transaction: { amount: 1_000_000, reward_amount: 300_000, confirmed_payment: false },
    product: { id: 'ts-6m', interest_rate: 0.062, duration: 180 },
    status: 'new',
  });
  // The reward covers the whole order, so there is nothing left to transfer. The server's status
  // is then no longer "new", which is what confirmed_payment is derived from.
  const paidByReward = await create({ ...term, amount: 200_000, rewardAmount: 200_000 });
  expect(paidByReward.account?.latest_transaction).toMatchObject({
    amount: 200_000,
    reward_amount: 200_000,
    confirmed_payment: true,
  });
});

test('a refusal says why, a lost answer is looked up; without a product nothing is sent', async () => {
  // 600,000 is more than the 500,000 granted, so the server refuses and its reason is passed on in
  // error.
  const refused = await create({ ...term, rewardAmount: 600_000 });
  expect(refused).toMatchObject({
    account: null,
    error: { graphQLErrors: [{ message: 'reward_balance_not_enough' }] },
  });
  const orders = () => backend.control.savings.orders({ customerId: 'customer-verified' });
  // The order is created but its answer never arrives. The account must then come from the lookup
  // among the latest placed orders, which compares product and amount.
  for (const wish of [{ ...term, rewardAmount: 0 }, flexible]) {
    backend.control.faults.add({ kind: 'lost', operation: 'create_(ts_account|package)', times: 1 });
    const { account } = await create(wish);
    // A flexible order's prefixed id is the transfer content in the backend, a term order's is the
    // partId.
    expect(account?.prefix_account_id).toBe(orders().at(-1)?.[wish === flexible ? 'content' : 'partId']);
  }
  backend.control.faults.add({ kind: 'lost', operation: 'create_ts_account', times: 1 });
  // Now the lookup fails too, so there is neither an account nor a refusal. Both faults last for
  // one request, which lets findAccount succeed afterwards. An earlier term order has the same
  // product and amount, so the match must also be a new one.
  backend.control.faults.add({ kind: 'failing', operation: 'placed_ts_accounts', times: 1 });
  const unclear = await create(term);
  expect(unclear).toMatchObject({ account: null, error: undefined });
  expect(await unclear.findAccount?.()).toMatchObject({ id: orders().at(-1)?.partId });
  // Two orders from the loop and the unclear one: the refused order left nothing behind, and no
  // lookup placed a second order.
  expect(orders()).toHaveLength(3);

  const before = backend.sent.length;
  expect(await create({ ...term, productPid: '' })).toEqual({ account: null });
  expect(backend.sent.length).toBe(before);
});

test.each([
  ['fs', flexible],
  ['ts', { ...term, rewardAmount: 0 }],
])('a paid "%s" order that waits for the contract asks for no more money', async (type, wish) => {
  // Replaces the customer signed in before each test. That one holds the reward, hence the wishes
  // without any.
  await signInAs('withoutContract');
  const { account } = await create(wish);
  const [order] = backend.control.savings.orders({ customerId: 'customer-without-contract' });
  // The payable order is read by the package's id when flexible, but by the transaction's id when
  // it has a term.
  const id = type === 'fs' ? account!.id : account!.latest_transaction.id;
  // Each call mounts the hook again, so the second one reads the order as it is after the
  // transfer.
  const open = async () => {
    const { result } = await renderHook(() => usePayableOrder({ id, type }), { wrapper });
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    return result.current.order;
  };
  expect(await open()).toMatchObject({ due: 1_000_000, isDeclared: false });
  const { content, amount } = order!;
  backend.control.bank.creditTransfer({ accountNumber: '12010009876543', amount, content });
  // The money has arrived, so the order counts as declared, yet it is not done while the contract
  // is missing.
  expect(await open()).toMatchObject({ isDeclared: true, isDone: false });
});

test('unpaid orders are listed and counted; after a count that fails nobody knows', async () => {
  await create(flexible);
  await create(flexible);
  await create(term);
  const { result } = await renderHook(
    () => ({
      fs: useFSTransactions(),
      ts: useTSTransactions({ type: 'outcome' }),
      count: useSavingTotalPendingTransaction().getTotalSavingPendingTransaction,
    }),
    { wrapper },
  );
  // Both lists must have loaded before the counts are read, as the test itself has not asked for a
  // count yet.
  await waitFor(() => expect(result.current.ts.data?.docs[0]?.account?.product?.pid).toBe('ts-6m'));
  await waitFor(() => expect(result.current.fs.data?.docs).toHaveLength(2));
  const counts = () => [
    store.getState().fs.totalPendingTransaction,
    store.getState().ts.totalPendingTransaction,
  ];
  expect(counts()).toEqual([2, 1]);

  // Only the term request fails, but the total needs both kinds: the count is undefined and both
  // stored numbers stay as they were.
  backend.control.faults.add({ kind: 'failing', operation: 'ts_transactions' });
  expect(await act(() => result.current.count())).toBeUndefined();
  expect(counts()).toEqual([2, 1]);

  backend.control.faults.clear();
  // allOrders covers the whole backend, so the amount picks out the three orders placed here. Once
  // declared they no longer count as pending.
  for (const order of allOrders(backend.store))
    if (order.amount === 1_000_000) declareOrder(backend.store, order);
  expect(await act(() => result.current.count())).toBe(0);
});

// Columns: description, reward balance, customer status, referral level, whether rewards are open
// to all, and the expected answer. The last row shows that an empty balance outweighs both the
// affiliate level and the open switch.
test.each([
  ['a customer who has not invested', 500_000, 'verified', null, false, true],
  ['an investor', 500_000, 'invested', null, false, false],
  ['an investor while rewards are open to all', 500_000, 'invested', null, true, true],
  ['an investor who is an affiliate', 500_000, 'invested', 'AFFILIATE', false, true],
  ['nobody without a reward', 0, 'verified', 'AFFILIATE', true, false],
])(
  'the reward can be used by: %s',
  async (_, balance, status, referral_level, enable_reward_all, expected) => {
    const customer = backend.store.customers.get('customer-verified')!;
    Object.assign(customer, { status, referral_level });
    // The reward was already granted before the test, so the row without a balance has to take it
    // away.
    if (!balance) customer.user_credits = [];
    // The status is set in the store as well as in the backend, so that the two agree when the
    // hook is mounted.
    store.dispatch(updateUserInfo({ status }));
    backend.control.documents.change({
      path: 'documents/configs/enable_reward',
      fields: { enable_reward_all },
    });
    const { result } = await renderHook(useCanUseRewardForSaving, { wrapper });
    // Waits for the backend's answers first, because a row expecting false could otherwise pass
    // before anything has loaded.
    await settled(backend);
    expect(result.current.canUseReward).toBe(expected);
  },
);
