import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigate } from '@/core/navigation';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { seededCustomers } from '../../../backend/index';
import { boundsOf } from '../../../backend/stocks/market/prices';
import { stockBrokerRoutes } from './routes';
import './screens/STWSOrderInputOTP';

const { id: customerId } = seededCustomers.investor;

test('no link leads away before the customer has seen that the broker has their order', async () => {
  const { control, store, holdAnswer } = connectBackend();
  control.clock.advance({
    seconds: (Date.parse('2027-03-10T10:00:00+07:00') - store.clock.now()) / 1000,
  });
  const price = boundsOf(store, 'HPG').ceiling;
  control.trading.deposit({ customerId, account: 'broker', amount: 10_000_000 });
  const { orders } = control.trading.records({ customerId, account: 'broker' });
  await clearCustomer();
  await signInAs('investor');
  await openApp({
    routes: stockBrokerRoutes,
    open: [
      ['HomeTabBar'],
      [
        'STWSOrderInputOTP',
        { stock_code: 'HPG', bidask_type: 'B', price, quantity: 100, buying_power: 10_000_000 },
      ],
    ],
    others: ['STOrderSuccess'],
  });
  const field = await screen.findByTestId('st_otp.otp.text_input');
  await waitFor(() => expect(control.trading.sentCode({ customerId })).toBeTruthy());
  const placed = holdAnswer({ operation: 'create_stock_order' });
  await fireEvent.changeText(field, control.trading.sentCode({ customerId })!);
  await placed.arrived;
  await act(() => navigate('HomeTabBar'));
  expect(openScreens()).toEqual(['HomeTabBar', 'STWSOrderInputOTP']);
  placed.answer();
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'STOrderSuccess']));
  expect(control.trading.records({ customerId, account: 'broker' }).orders).toHaveLength(orders.length + 1);
});
