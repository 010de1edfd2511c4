/*
 * Checks the parts of the portfolio that concern the customer's own account: the offer to open
 * one, savings that can't be read, the growth of shares, and the lists of orders. Some tests open
 * the whole screen through its routes, others draw one component with handmade props. They share
 * the `backend` variable, which is replaced before each test, while the app's state is a single
 * store that has to be cleared.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { store } from '@/core/state';
import { setIsEnabledFRS } from '@/core/state/slices/stock';
import type { FrsStockTransaction } from '@/core/stock';
import i18n from '@/core/texts';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { draw } from '@/testing/draw';
import { openApp, openScreens } from '@/testing/openApp';
import { STPortfolioAccountCard } from './components/accounts/STPortfolioAccountCard';
import { STFRSPendingTrans } from './components/assets/pendingOrders';
import { STFRSPortfolioTransactions } from './components/histories/orderHistories';
import { STPortfolioPieChart } from './components/proportion/STPortfolioPieChart';
import { stockPortfolioRoutes } from './routes';

let backend: ReturnType<typeof connectBackend>;
// A new backend comes first, so that no fault or request of the test before is left in it; the
// customer is cleared since the app's store lives on.
beforeEach(async () => {
  backend = connectBackend();
  await clearCustomer();
});

test('who has no own account is offered one in its place', async () => {
  await signInAs('verified');
  store.dispatch(setIsEnabledFRS(true));
  const own = { accountType: StockAccount.FRS, tabIndex: FRSPortfolioTabIndex.assets };
  // The terms that open next are another feature's screen and have to be named for the press to
  // lead anywhere.
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STPortfolioDetailScreen', own]],
    others: ['STFRSTAndC'],
  });
  await fireEvent.press(await screen.findByText('Mở tài khoản'));
  await waitFor(() => expect(openScreens()).toContain('STFRSTAndC'));
});

test('a text of the server that names the missing account is filled in', async () => {
  const key = 'stock.main_portfolio.have_no_account';
  // Puts a text with a placeholder in place of the app's own, as a text from the server would. It
  // stays in the shared `i18n` for the tests after this one.
  i18n.addResource('vi', 'translation', key, 'Chưa có tài khoản {{accountName}}');
  await draw(<STPortfolioAccountCard disabled label="Mavelo" />);
  screen.getByText('Chưa có tài khoản Mavelo');
});

test('savings that could not be read are not called none, and are asked for again with the menu', async () => {
  await signInAs('investor');
  store.dispatch(setIsEnabledFRS(true));
  // Only the savings fail. The rest of the account still loads, so its menu can be opened.
  backend.control.faults.add({ kind: 'failing', operation: 'disposable_savings' });
  const own = { accountType: StockAccount.FRS, tabIndex: FRSPortfolioTabIndex.assets };
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioDetailScreen', own]] });
  await fireEvent.press(await screen.findByText('Nạp/rút'));
  // Dashes stand for an unknown amount; a 0 here would claim that there are no savings.
  await screen.findByText('----');
  await fireEvent.press(screen.getByLabelText('Đóng'));
  backend.control.faults.clear();
  // The screen stays open throughout, so it is opening the menu again that asks anew, and now a
  // real 0 may show.
  await fireEvent.press(screen.getByText('Nạp/rút'));
  await waitFor(() => expect(screen.getByText(/^Số dư tích luỹ/)).toHaveTextContent('Số dư tích luỹ: 0 đ'));
});

// Shares worth 37,000 đ that grew by 7,400 cost 29,600, and 7,400 / 29,600 is 25%. A gift cost
// nothing, so its whole worth is growth and there is no rate to show.
test.each([
  ['were a gift', 37_000, 0, '37,000 đ'],
  ['were bought', 7_400, 25, '7,400 đ (25.0%)'],
])('shares that %s have grown by %s đ', async (_, growthAmount, growthRate, shown) => {
  await draw(<STPortfolioPieChart data={[]} {...{ growthAmount, growthRate }} marketValue={37_000} />);
  expect(screen.getAllByText(/đ/).at(-1)).toHaveTextContent(shown);
});

describe('the older service', () => {
  // Builds only the fields these tests need, with a different code for each order so that rows can
  // be counted; the casts hide the missing rest from the type checker.
  const pending = (count: number) =>
    Array.from(
      { length: count },
      (_, place) =>
        ({ id: `${place}`, stock_code: `ST${place}`, matching_type: 'GTC' }) as never as FrsStockTransaction,
    );

  // Five is the limit itself: all show and no link is needed. The sixth order is not drawn, and
  // the link to all of them appears.
  test.each([
    [5, 5, false],
    [6, 5, true],
  ])('of %s waiting orders %s show', async (count, shown, hasLink) => {
    await draw(<STFRSPendingTrans pendingTrans={pending(count)} />);
    expect(screen.getAllByText(/ST\d/)).toHaveLength(shown);
    expect(!!screen.queryByText('Tất cả')).toBe(hasLink);
  });

  test('tells of all orders', async () => {
    await signInAs('firstShares');
    await draw(<STFRSPortfolioTransactions />);
    await screen.findByText(/VNM/);
    // The stock code has been awaited above, so the request has been sent by now and `find` has
    // something to return.
    const { body } = backend.sent.find((request) => request.body.includes('get_frs_stock_transactions'))!;
    expect(JSON.parse(body).variables.input).toMatchObject({ limit: 20, skip: 0 });
  });
});
