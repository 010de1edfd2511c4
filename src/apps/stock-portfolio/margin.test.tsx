/*
 * Checks the detail screen of a partner account against a test backend: what a customer reads when
 * a margin sub-account is refused, and which total shows once shares are bought on a loan. Both
 * tests change the backend's records before signing in, so that what the app reads afterwards
 * already holds the change. `books` is the backend's state and `store` the app's own. The screen
 * is then opened directly, with params that name the sub-account by its number.
 */
import { fireEvent, renderHook, screen } from '@testing-library/react-native';
import { RodizoPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { store } from '@/core/state';
import { setIsEnabledRodizoMargin, setIsEnabledRodizoWithdrawal } from '@/core/state/slices/stock';
import { useStockAccountStatus } from '@/core/stock';
import { clearCustomer } from '@/core/user';
import { inDong } from '@/core/utils';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { seededCustomers } from '../../../backend/index';
import { owedOf } from '../../../backend/stocks/trading/loans';
import { accountOf, stateOf } from '../../../backend/stocks/trading/records';
import { worthOf } from '../../../backend/stocks/trading/values';
import { stockPortfolioRoutes } from './routes';
import './screens/STPortfolioDetailScreen'; // Else its code loads while the test waits for the screen.

test('who gets no margin account reads why, and whom to ask', async () => {
  const { control, store: books } = connectBackend();
  await clearCustomer();
  const { investor } = seededCustomers;
  // Without this the seeded investor already has a margin account, and the screen would have none
  // to offer.
  stateOf(books).accounts.delete(accountOf(books, investor, 'margin')!.id);
  await signInAs('investor');
  await (await renderHook(useStockAccountStatus)).result.current.fetchRodizo();
  store.dispatch(setIsEnabledRodizoWithdrawal(true));
  store.dispatch(setIsEnabledRodizoMargin(true));
  const accountId = accountOf(books, investor, 'normal')!.number;
  const shown = { accountType: StockAccount.RODIZO, tabIndex: RodizoPortfolioTabIndex.assets, accountId };
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioDetailScreen', shown]] });
  await fireEvent.press(await screen.findByLabelText('Chuyển nội bộ'));
  // The fault comes only after the screen is open, and names a single operation, so the rest of
  // the page still reads normally.
  control.faults.add({ kind: 'refusing', operation: 'st_partner_margin_product_webview' });
  await fireEvent.press(await screen.findByText('Mở tiểu khoản ký quỹ'));
  await screen.findByText('Chưa mở được tiểu khoản ký quỹ');
  expect(screen.getByText(/Rodizo có thể cần kiểm tra thêm thông tin/)).toBeTruthy();
});

test('an account shows the total that the partner names, with what is borrowed', async () => {
  const { control, store: books } = connectBackend();
  const { investor } = seededCustomers;
  const tradingHours = Date.parse('2027-03-10T14:00+07:00');
  // Both times are in milliseconds and `advance` takes seconds, hence the division.
  control.clock.advance({ seconds: (tradingHours - books.clock.now()) / 1000 });
  control.stocks.setPrice({ code: 'FPT', price: 100_000 });
  const { account, cash } = control.trading.records({ customerId: investor.id, account: 'margin' });
  // The quantity always costs more than the cash: with 1,050,000 đ it is 11 + 20 = 31 shares for
  // 3,100,000 đ, so 2,050,000 đ is lacking.
  const order = {
    side: 'BUY',
    code: 'FPT',
    quantity: Math.ceil(cash / 100_000) + 20,
    price: 100_000,
  } as const;
  control.trading.placeLimitOrder({ customerId: investor.id, account: 'margin', ...order });
  // Guards the setup: with nothing owed, the total below would say nothing about loans.
  expect(owedOf(books, investor.id)).toBeGreaterThan(0);
  await clearCustomer();
  await signInAs('investor');
  const shown = { accountType: StockAccount.RODIZO, tabIndex: 0, accountId: account.number };
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioDetailScreen', shown]] });
  const { total } = worthOf(books, accountOf(books, investor, 'margin')!);
  expect(await screen.findByTestId('stock_portfolio.total_assets.text')).toHaveTextContent(inDong(total));
});
