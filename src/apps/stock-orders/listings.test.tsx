import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigate } from '@/core/navigation';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { stockOrdersRoutes } from './routes';
import './screens/STBuyListing';
import './screens/STSellListing';

const { STBuyListing, STSellListing } = stockOrdersRoutes;

let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  backend = connectBackend();
  const { control, store } = backend;
  control.clock.advance({ seconds: (Date.parse('2027-03-10T10:00:00+07:00') - store.clock.now()) / 1000 });
  await clearCustomer();
  await signInAs('investor');
});

test.each([
  ['STBuyListing', 'Mua tại ACBS'],
  ['STSellListing', 'Bán tại ACBS'],
] as const)('%s keeps no search when it is asked for another account', async (name, title) => {
  await openApp({ routes: { STBuyListing, STSellListing }, open: [[name, { orderType: 'MP' }]] });
  await fireEvent.press(await screen.findByLabelText('Tìm kiếm'));
  await act(() => navigate(name, { orderType: 'LO' }));
  await screen.findByText(title);
  await settled(backend);
});
