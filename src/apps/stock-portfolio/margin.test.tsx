import { fireEvent, renderHook, screen } from '@testing-library/react-native';
import { RodizoPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { store } from '@/core/state';
import { setIsEnabledRodizoMargin, setIsEnabledRodizoWithdrawal } from '@/core/state/slices/stock';
import { useStockAccountStatus } from '@/core/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { seededCustomers } from '../../../backend/index';
import { accountOf, stateOf } from '../../../backend/stocks/trading/records';
import { stockPortfolioRoutes } from './routes';
import './screens/STPortfolioDetailScreen'; // Else its code loads while the test waits for the screen.

test('who gets no margin account reads why, and whom to ask', async () => {
  const { control, store: books } = connectBackend();
  await clearCustomer();
  const { investor } = seededCustomers;
  stateOf(books).accounts.delete(accountOf(books, investor, 'margin')!.id);
  await signInAs('investor');
  await (await renderHook(useStockAccountStatus)).result.current.fetchRodizo();
  store.dispatch(setIsEnabledRodizoWithdrawal(true));
  store.dispatch(setIsEnabledRodizoMargin(true));
  const accountId = accountOf(books, investor, 'normal')!.number;
  const shown = { accountType: StockAccount.RODIZO, tabIndex: RodizoPortfolioTabIndex.assets, accountId };
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioDetailScreen', shown]] });
  await fireEvent.press(await screen.findByLabelText('Chuyển nội bộ'));
  control.faults.add({ kind: 'refusing', operation: 'st_partner_margin_product_webview' });
  await fireEvent.press(await screen.findByText('Mở tiểu khoản ký quỹ'));
  await screen.findByText('Chưa mở được tiểu khoản ký quỹ');
  expect(screen.getByText(/Rodizo cần kiểm tra thêm thông tin/)).toBeTruthy();
});
