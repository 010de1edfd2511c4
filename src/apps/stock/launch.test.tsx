import { act, waitFor } from '@testing-library/react-native';
import { handleLaunchUrl } from '@/core/links';
import { goBack, navigate } from '@/core/navigation';
import { forgetCustomer, store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { stockHomeRoutes } from './homeRoutes';
import './screens/STHomeScreen';
import './screens/STStockLaunchScreen';

test('a link that is followed while the stock section still opens leads to its stock', async () => {
  store.dispatch(forgetCustomer());
  const { holdAnswer } = connectBackend();
  await signInAs('firstShares');
  const { STStockLaunchScreen } = stockHomeRoutes;
  const account = holdAnswer({ operation: 'get_frs_stock_account' });
  await openApp({
    routes: { STStockLaunchScreen },
    open: [['HomeTabBar'], ['STStockLaunchScreen']],
    others: ['StockApp', 'STStockDetailScreen'],
  });
  await account.arrived;
  await act(async () => handleLaunchUrl('tamberlowv2://stock-detail/FPT'));
  account.answer();
  await waitFor(() => expect(openScreens()).not.toContain('STStockLaunchScreen'));
  expect(openScreens()).toEqual(['HomeTabBar', 'STStockDetailScreen']);
});

test('the stock home tells how the market stands now, not how it stood when it opened', async () => {
  store.dispatch(forgetCustomer());
  const { sent } = connectBackend();
  await signInAs('firstShares');
  const { STHomeScreen } = stockHomeRoutes;
  const reads = () => sent.filter(({ body }) => body.includes('get_stock_market_indexes')).length;
  await openApp({ routes: { STHomeScreen }, open: [['STHomeScreen']], others: ['STStockDetailScreen'] });
  await waitFor(() => expect(reads()).toBe(1));
  await act(() => navigate('STStockDetailScreen', { code: 'FPT', fromScreen: '' }));
  await act(goBack);
  await waitFor(() => expect(reads()).toBe(2));
});
