// What reports hear of the news that were read. Rows need a size for that.
import '@shopify/flash-list/jestSetup';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { goBack, navigate } from '@/core/navigation';
import { forgetCustomer, store } from '@/core/state';
import { recordedCalls } from '@/platform/recorded-calls';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { stockHomeRoutes } from './homeRoutes';
import './screens/STHomeScreen';

const read = () =>
  recordedCalls.flatMap(({ service, values: [name, params] }) =>
    service === 'analytics' && name === 'stock_scroll_marketnews_category'
      ? [(params as { category_name: string }).category_name]
      : [],
  );
const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

test('news count as read only while they are in front, and once who has left them is back', async () => {
  store.dispatch(forgetCustomer());
  const backend = connectBackend();
  await signInAs('firstShares');
  const { STHomeScreen } = stockHomeRoutes;
  await openApp({ routes: { STHomeScreen }, open: [['STHomeScreen']], others: ['STStockDetailScreen'] });
  await screen.findByText('Dành cho bạn');
  await settled(backend);
  recordedCalls.length = 0;
  await fireEvent.press(screen.getByText('Thị trường'));
  await settled(backend);
  await act(() => navigate('STStockDetailScreen', { code: 'FPT', fromScreen: '' }));
  await pause(3500);
  expect(read()).toEqual([]);
  await act(goBack);
  await waitFor(() => expect(read()).toContain('Thị trường'), { timeout: 5000 });
  expect(read()).not.toContain('Dành cho bạn');
  await fireEvent.press(screen.getByText('Dành cho bạn'));
  await waitFor(() => expect(read()).toContain('Dành cho bạn'), { timeout: 5000 });
}, 20_000);
