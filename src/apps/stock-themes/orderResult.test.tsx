// What becomes of an order for a basket, while its customer looks on.
import { act, screen } from '@testing-library/react-native';
import { Subject } from 'rxjs';
import { client } from '@/core/graphql';
import { formatDong } from '@/core/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { findTheme } from '../../../backend/stocks/themes/catalogue';
import { buyBasket, toGroupOrder } from '../../../backend/stocks/themes/groupOrders';
import { stockThemesRoutes } from './routes';
import './screens/STThematicOrderResult';

/** Opens the result of an order that the market has just begun to fill. */
const buy = async () => {
  const backend = connectBackend();
  const { control, store } = backend;
  control.clock.advance({ seconds: (Date.parse('2027-03-10T10:00:00+07:00') - store.clock.now()) / 1000 });
  await clearCustomer();
  await signInAs('investor');
  const { id: customerId } = seededCustomers.investor;
  control.trading.deposit({ customerId, account: 'own', amount: 5_000_000 });
  const theme = findTheme('theme-banks')!;
  const group = buyBasket(store, customerId, theme, 2_000_000);
  control.clock.advance({ seconds: 2 });
  const order = {
    groupOrderId: group.id,
    theme: { id: theme.id, name: 'Ngân hàng', logo_url: null },
    stockWeights: [],
    amount: 2_000_000,
    type: 'BUY',
  };
  const open = () =>
    openApp({ routes: stockThemesRoutes, open: [['STThemeDetail'], ['STThematicOrderResult', order]] });
  return { backend, open, now: () => toGroupOrder(group, store).group_order };
};

test('the fee is that of all orders, also when the first news name only some of them', async () => {
  const socket = new Subject<object>();
  const subscribe = jest.spyOn(client, 'subscribe').mockReturnValue(socket as never);
  const { backend, open, now } = await buy();
  await open();
  /** The news tell of what is filled, and of no fee. */
  const tell = async () => {
    const { commission: _, orders, ...sums } = now();
    const filled = orders.filter(({ status }) => status === 'FULLY_FILLED');
    await act(async () => socket.next({ data: { group_order_status_changed: { ...sums, orders: filled } } }));
    await settled(backend);
  };
  await tell();
  backend.control.clock.advance({ seconds: 5 });
  await tell();
  const { total_amount_placed: total, commission } = now();
  expect(screen.getByText(`-${formatDong(total + commission)}`)).toBeTruthy();
  subscribe.mockRestore();
});

test('an order that is filled after the socket has ended is read to its end', async () => {
  const { backend, open } = await buy();
  await open();
  await screen.findByText('Đang mua giỏ cổ phiếu');
  await settled(backend);
  backend.control.clock.advance({ seconds: 5 });
  await screen.findByText('Đã mua giỏ cổ phiếu');
});
