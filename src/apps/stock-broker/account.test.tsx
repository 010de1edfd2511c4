import { act, screen } from '@testing-library/react-native';
import { formatDong } from '@/core/stock';
import { store, updateUserInfo } from '@/core/state';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { seededCustomers } from '../../../backend/index';
import { stockBrokerRoutes } from './routes';
import './screens/STWSDeposit';
import './screens/STWSResultEKYC';

test('who waits on the deposit’s page sees the money arrive', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  const ofCustomer = { customerId: seededCustomers.investor.id, account: 'broker' } as const;
  const { cash } = control.trading.records(ofCustomer);
  await openApp({ routes: stockBrokerRoutes, open: [['STWSDeposit']] });
  await screen.findByText(`Sức mua: ${formatDong(cash)}`);
  control.trading.deposit({ ...ofCustomer, amount: 300_000 });
  await screen.findByText(`Sức mua: ${formatDong(cash + 300_000)}`, undefined, { timeout: 9000 });
});

test('who has no confirmed e-mail address is sent to no inbox: the contract comes by SMS', async () => {
  connectBackend();
  await clearCustomer();
  await signInAs('investor');
  store.dispatch(updateUserInfo({ email: 'a@tamberlow.example', verified_email: true }));
  await openApp({
    routes: stockBrokerRoutes,
    open: [['STWSResultEKYC', { ekycStatus: 'APPROVED', successIndex: 2 }]],
  });
  await screen.findByText('Mở email');
  await act(() => store.dispatch(updateUserInfo({ verified_email: false })));
  expect(screen.queryByText('Mở email')).toBeNull();
  await screen.findByText(/qua SMS/);
});
