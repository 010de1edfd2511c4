import { fireEvent, screen } from '@testing-library/react-native';
import { setIsEnabledFRS } from '@/apps/stock/state';
import { store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { stockPortfolioRoutes } from './routes';

test('an account that could not be read is not called missing, and is there on the next try', async () => {
  const { control } = connectBackend();
  await signInAs('firstShares');
  store.dispatch(setIsEnabledFRS(true));
  control.faults.add({ kind: 'failing', operation: 'get_frs_stock_account' });
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioScreen']] });
  await screen.findByText('Chưa tải được tài sản', undefined, { timeout: 20_000 });
  expect(screen.queryByText('Tài khoản Mavelo')).toBeNull();

  control.faults.clear();
  await fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText('VNM', undefined, { timeout: 20_000 });
});
