import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { seededCustomers } from '../../../../backend/index';
import { transferCash } from './moves';

test('a transfer that never arrived is not taken for an equal one just before it', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  const { id: customerId } = seededCustomers.investor;
  const records = (account: 'normal' | 'margin') => control.trading.records({ customerId, account });
  const [source_account, destination_account] = [
    records('normal').account.number,
    records('margin').account.number,
  ];
  const before = records('margin').cash;
  const transfer = () => transferCash({ amount: 20_000, source_account, destination_account });
  const operation = 'st_partner_transfer_cash_internal';
  control.faults.add({ kind: 'lost', operation, times: 1 });
  expect(await transfer()).toMatchObject({ isDone: true });
  control.faults.add({ kind: 'unreachable', operation, times: 1 });
  expect(await transfer()).toMatchObject({ isDone: false, isUnclear: true });
  expect(records('margin').cash).toBe(before + 20_000);
});
