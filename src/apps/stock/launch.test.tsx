import { act, waitFor } from '@testing-library/react-native';
import { handleLaunchUrl } from '@/core/links';
import { forgetCustomer, store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { stockHomeRoutes } from './homeRoutes';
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
