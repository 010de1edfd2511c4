/*
 * Follows orders through usePayableOrder while the backend changes them: created, paid, cancelled,
 * worded differently or briefly unreachable. Orders are made directly in the backend's store, so
 * only the reading side is under test. The backend and the signed-in customer are shared by all
 * tests here, so orders pile up and each test reads its own by id.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectBackend, signInAs } from '@/testing/backend';
import { accountNumbersOf } from '../../../backend/bank/accounts';
import { createBuyOrder } from '../../../backend/funds/buying';
import { cancelOrder, createOrder, payOrder, type NewOrder } from '../../../backend/savings/orders';
import { usePayableOrder } from '.';

let backend: ReturnType<typeof connectBackend>;
beforeAll(async () => {
  backend = connectBackend();
  await signInAs('verified');
});

const customer = () => [...backend.store.customers.values()].find(({ phone }) => phone === '0901234504')!;
const WISHES: Record<'fs' | 'ts', NewOrder> = {
  fs: { kind: 'fs', productPid: 'offer-flexible-2026', amount: 1_000_000, rewardAmount: 200_000 },
  ts: { kind: 'ts', productPid: 'ts-6m', amount: 1_000_000, rewardAmount: 200_000 },
};
/**
 * Each order spends 200,000 of reward, so the same sum is granted first and a test can buy
 * repeatedly. What is left to transfer is 1,000,000 - 200,000 = 800,000.
 */
const buy = (type: 'fs' | 'ts') => {
  backend.control.savings.grantReward({ customerId: customer().id, amount: 200_000 });
  return createOrder(backend.store, customer(), WISHES[type]);
};
/**
 * Returns the result holder instead of its current value, so that a test can trigger another read
 * and see the order change.
 */
const read = async (id: string, type: string) => {
  const { result } = await renderHook(() => usePayableOrder({ id, type }));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return result;
};

test.each(['fs', 'ts'] as const)('an order of kind "%s" from its creation to its end', async (type) => {
  const order = buy(type);
  expect((await read(order.id, type)).current.order).toMatchObject({
    paymentId: type === 'fs' ? order.partId : order.id,
    content: order.content,
    code: order.code,
    total: 1_000_000,
    reward: 200_000,
    due: 800_000,
    isDeclared: false,
    isCancelled: false,
  });

  payOrder(backend.store, customer(), order, order.content);
  expect((await read(order.id, type)).current.order).toMatchObject({ isDeclared: true, isDone: true });

  // Needs a second order, since the first one has been paid by now.
  const cancelled = buy(type);
  cancelOrder(backend.store, customer(), cancelled);
  expect((await read(cancelled.id, type)).current.order).toMatchObject({ isCancelled: true });
});

test.each(['NEW', 'waiting_payment', 'pending'])(
  'an unpaid order is due when it is called "%s"',
  async (word) => {
    const answer = globalThis.fetch;
    // Rewrites the status in the raw answer, so the hook meets each wording as if the server had
    // sent it. The old response is passed as the options of the new one, which keeps its status
    // code and headers.
    globalThis.fetch = async (...request) => {
      const response = await answer(...request);
      return new Response(
        (await response.text()).replaceAll('"status":"new"', `"status":"${word}"`),
        response,
      );
    };
    for (const type of ['fs', 'ts'] as const) {
      const { current } = await read(buy(type).id, type);
      expect(current.order).toMatchObject({ due: 800_000, isDeclared: false, isUnsigned: false });
    }
    // The backend is connected only once, so the wrapper would otherwise change the answers of the
    // tests that follow.
    globalThis.fetch = answer;
  },
);

test('a fund order asks for no money once it is paid, though it has no units yet', async () => {
  const { store, control } = backend;
  const wish = { fundId: 'fund-mvsf', amount: 1_000_000, rewardAmount: 0, isFromSavings: false };
  const { id, content, amount } = createBuyOrder(store, customer(), wish);
  const opened = await read(id, 'mf');
  expect(opened.current.order).toMatchObject({ content, due: amount, isDeclared: false });
  control.bank.creditTransfer({ accountNumber: accountNumbersOf(customer())[0]!, amount, content });
  // Uses the hook that is already open, as a payment screen would: the payment has to show without
  // mounting it again.
  await act(async () => opened.current.follow());
  await waitFor(() => expect(opened.current.order?.isDone).toBe(true));
  expect(opened.current.order).toMatchObject({ isDeclared: true, isDone: true });
});

test('an order that could not be read is read again on request', async () => {
  const { id, content } = buy('fs');
  // The fault lasts for one request: the first read ends without an order, and the retry gets
  // through.
  backend.control.faults.add({ kind: 'unreachable', operation: 'investment_package', times: 1 });
  const result = await read(id, 'fs');
  expect(result.current.order).toBeUndefined();
  await act(async () => result.current.retry());
  await waitFor(() => expect(result.current.order?.content).toBe(content));
});
