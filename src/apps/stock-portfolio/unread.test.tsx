import { fireEvent, screen } from '@testing-library/react-native';
import { setIsEnabledFRS } from '@/apps/stock/state';
import { RodizoPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { store } from '@/core/state';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { seededCustomers } from '../../../backend/index';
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

test('shares at the partner that could not be read are not called none', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  const { id: customerId } = seededCustomers.investor;
  const accountId = control.trading.records({ customerId, account: 'normal' }).account.number;
  control.faults.add({ kind: 'failing', operation: 'st_partner_sub_account_portfolio' });
  const shown = { accountType: StockAccount.RODIZO, tabIndex: RodizoPortfolioTabIndex.proportion, accountId };
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioDetailScreen', shown]] });
  await screen.findByText('Chưa tải được tài sản', undefined, { timeout: 20_000 });
  control.faults.clear();
  await fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText('Cổ phiếu của bạn', undefined, { timeout: 20_000 });
});
