// What holds for all money that leaves, and for all that savings pay for.
import { buyAtFundPartner, openFundAccount, sellAtFundPartner } from '../fund-partner/testing';
import { createBuyOrder } from '../funds/buying';
import { createBackend, seededCustomers } from '../index';
import { approveAccount, saveAtPartner } from '../partner-savings/testing';
import { askForWithdrawal } from '../partner-savings/withdrawals';
import { packagesOf } from '../real-estate/records';
import { createSellRequest } from '../real-estate/trading';
import { depositFromSavings } from '../stocks/moves/deposits';
import { withdrawableOf } from './flexible';
import { createOrder } from './orders';

const { invested, shareholder } = seededCustomers;
const DCDS = 'dc-fund-dcds';
const MILLION = 1_000_000;
const savedFund = { fundId: 'fund-mvsf', amount: MILLION, rewardAmount: 0, isFromSavings: true };

const start = () => {
  const backend = createBackend();
  const { store } = backend;
  const customer = store.customers.get(invested.id)!;
  return { ...backend, customer };
};
type Running = ReturnType<typeof start>;

test.each<[string, isHeld: boolean, (running: Running) => () => unknown]>([
  [
    'savings at the partner are held',
    true,
    (running) => {
      approveAccount(running, invested.id);
      const { id } = saveAtPartner(running, invested.id, 'kafi-kf-90', 20 * MILLION);
      return () => askForWithdrawal(running.store, running.customer, id, MILLION);
    },
  ],
  [
    'savings go into no stock account',
    true,
    ({ control, store, customer }) => {
      control.trading.records({ customerId: invested.id, account: 'own' });
      return () => depositFromSavings(store, customer, MILLION);
    },
  ],
  [
    'savings buy no funds',
    true,
    ({ store, customer }) =>
      () =>
        createBuyOrder(store, customer, savedFund),
  ],
  [
    'funds at the partner are not held',
    false,
    (running) => {
      openFundAccount(running, invested.id);
      buyAtFundPartner(running, invested.id, DCDS, 5 * MILLION);
      return () => sellAtFundPartner(running, invested.id, DCDS, 5);
    },
  ],
  [
    'shares of a building are not held',
    false,
    ({ store }) => {
      const [own] = packagesOf(store, shareholder.id);
      const wish = { investment_package: own!.id, num_of_shares: 1, price: 20 * MILLION };
      return () => createSellRequest(store, store.customers.get(shareholder.id)!, wish);
    },
  ],
])('while an identity has to be proved anew, %s', (_, isHeld, prepare) => {
  const running = start();
  const sell = prepare(running);
  for (const { id: customerId } of [invested, shareholder])
    running.control.kyc.demand({ customerId, reason: 'idcard_expired' });
  if (isHeld) {
    expect(sell).toThrow('kyc_required');
    running.control.kyc.demand({ customerId: invested.id });
  }
  expect(sell).not.toThrow();
});

test('while savings are merged they pay for nothing', () => {
  const { control, store, customer } = start();
  const before = withdrawableOf(store, invested.id);
  control.trading.records({ customerId: invested.id, account: 'own' });
  control.system.setMaintenance({ type: 'sa_merging', status: 'active', maintenanceMode: 'on' });
  const term = {
    kind: 'ts',
    productPid: 'ts-6m',
    amount: MILLION,
    paymentMethod: 'flexible_savings',
  } as const;
  for (const pay of [
    () => createBuyOrder(store, customer, savedFund),
    () => createOrder(store, customer, term),
    () => depositFromSavings(store, customer, MILLION),
  ])
    expect(pay).toThrow('withdrawals_rest');
  expect(withdrawableOf(store, invested.id)).toBe(before);
});
