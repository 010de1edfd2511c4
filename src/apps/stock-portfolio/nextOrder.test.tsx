/*
 * Checks which partner sub-account an order page opens for, and which actions in the portfolio
 * choose an account for the next purchase. The tests drive the real screens, then either call the
 * hook that opens the order page and look for the account's number in the address of the current
 * route, or read `subAccountNoToBuyStock` from the app's state. That state and the order pages
 * outlive a screen, so each test connects a backend, clears the customer and signs in before it
 * opens anything. Numbers come from the backend's records, never from literals.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { StockAccount } from '@/core/constants/stock';
import { navigationRef, popTo } from '@/core/navigation';
import { keepOrderPage, useRodizoRequestOrder, type OrderPage } from '@/core/securities';
import { store } from '@/core/state';
import { setSubAccountNoToBuyStock } from '@/core/state/slices/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { seededCustomers } from '../../../backend/index';
import { limitsOf } from '../../../backend/stocks/trading/placing';
import { stockPortfolioRoutes } from './routes';
import './screens/STPortfolioDetailScreen'; // Else its code loads while the test waits for the screen.

const NAMES = { normal: /Rodizo thường/i, margin: /Ký quỹ/i };

// Only the margin account holds HDB; MBB lies on both.
test.each([
  ['margin', { symbol: 'FPT', orderType: 'buy' }, 'margin', 0],
  ['margin', { symbol: 'MBB', orderType: 'sell' }, 'margin', 0],
  ['normal', { symbol: 'MBB', orderType: 'sell' }, 'normal', 0],
  ['normal', { symbol: 'HDB', orderType: 'sell' }, 'margin', 0],
  // By a link, for instance.
  [undefined, { symbol: 'HDB', orderType: 'sell' }, 'margin', 0],
  [undefined, { symbol: 'HDB', orderType: 'buy' }, 'normal', 0],
  // All of it is on sale there already.
  ['margin', { symbol: 'MBB', orderType: 'sell' }, 'margin', 100],
] as const)(
  'who has opened the %s sub-account places %j on the %s one',
  async (seen, order, expected, onSale) => {
    const { control, store: books } = connectBackend();
    // The exchange is held before the sale is placed, and the price is the day's ceiling, so the
    // order stays open and its 100 shares stay bound. The case then shows that the opened account
    // is kept even with nothing left to sell on it.
    if (onSale) {
      control.outside.hold({ actor: 'exchange' });
      const account = { customerId: seededCustomers.investor.id, account: 'margin' } as const;
      const price = limitsOf(books, 'MBB').ceiling;
      control.trading.placeLimitOrder({ ...account, code: 'MBB', side: 'SELL', quantity: onSale, price });
    }
    await clearCustomer();
    await signInAs('investor');
    const numberOf = (account: 'normal' | 'margin') =>
      control.trading.records({ customerId: seededCustomers.investor.id, account }).account.number;
    // The order page belongs to another feature, so its route has to be named in `others` for the
    // navigation to reach it.
    await openApp({
      routes: stockPortfolioRoutes,
      open: [['STPortfolioScreen']],
      others: ['STRodizoWebview'],
    });
    // Pressing the tab alone isn't enough here: the details are opened as well, and their total is
    // awaited, so that the account counts as opened before the order is asked for. Without `seen`
    // the portfolio stays as it came up.
    if (seen) {
      await fireEvent.press(await screen.findByRole('radio', { name: NAMES[seen] }));
      await fireEvent.press(await screen.findByText('Xem chi tiết'));
      await screen.findByText('Tổng tài sản');
    }
    // The hook is rendered apart from the screens; it meets them only through the shared state and
    // navigation.
    const { result } = await renderHook(useRodizoRequestOrder);
    await act(() => result.current.openOrderWebview(order));
    // The `&` after the number ends the match: account 12 would otherwise be found in
    // `?account=123` too.
    await waitFor(() =>
      expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
        url: expect.stringContaining(`?account=${numberOf(expected)}&`),
      }),
    );
  },
);

test('a share that is pressed in the margin account’s list is sold there from its page, and bought with own money', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  const numberOf = (account: 'normal' | 'margin') =>
    control.trading.records({ customerId: seededCustomers.investor.id, account }).account.number;
  // The normal account is set as the one to buy with beforehand, so a sale on the margin account
  // can only come from the share pressed in its list.
  store.dispatch(setSubAccountNoToBuyStock(numberOf('normal')));
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STPortfolioScreen']],
    others: ['STStockDetailScreen', 'STRodizoWebview'],
  });
  await fireEvent.press(await screen.findByRole('radio', { name: NAMES.margin }));
  // HDB lies on the margin account alone, so its appearance proves that the list has changed
  // before MBB, which both accounts hold, is pressed.
  await screen.findByText('HDB');
  await fireEvent.press(screen.getByText('MBB'));
  const { result } = await renderHook(useRodizoRequestOrder);
  // Opens an order page for MBB, waits until the route carries the expected account, and only then
  // hands back the params, which would otherwise still be those of the page before.
  const order = async (orderType: 'buy' | 'sell', account: 'normal' | 'margin') => {
    await act(() => result.current.openOrderWebview({ symbol: 'MBB', orderType }));
    const url = expect.stringContaining(`?account=${numberOf(account)}&`);
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ url }));
    return navigationRef.getCurrentRoute()?.params as { expiredAt: string; order: OrderPage };
  };
  // The params of this first sale are kept for the last step, which needs its order and its
  // expiry.
  const sale = await order('sell', 'margin');
  // The pressed list decides for sales only: the purchase still goes to the account set at the
  // start.
  await order('buy', 'normal');
  // Whoever comes to the same share in another way has pressed no account.
  await act(() => popTo('STPortfolioScreen'));
  await order('sell', 'normal');
  // But nobody sells twice what may be sold by now.
  await keepOrderPage(sale.order, sale.expiredAt);
  // The same request as the one before, which led to the normal account; the kept page of the
  // first sale alone turns it to the margin one.
  await order('sell', 'margin');
});

test('who only looks at what the margin account holds and did chooses it for no order', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  const margin = { customerId: seededCustomers.investor.id, account: 'margin' } as const;
  const accountId = control.trading.records(margin).account.number;
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STPortfolioScreen'], ['STHistoryScreen', { kind: 'orders', accountId }]],
  });
  // Waits until the history has named the account, so that going back happens after the visit and
  // not before it.
  await screen.findByText(/Ký quỹ/i);
  await act(async () => navigationRef.goBack());
  await fireEvent.press(await screen.findByRole('radio', { name: /Ký quỹ/i }));
  await screen.findByText('HDB');
  // Neither the visit to the history nor the tab pressed in the portfolio may have set a number;
  // undefined and null pass alike.
  expect(store.getState().stock.subAccountNoToBuyStock).toBeFalsy();
});

test('whoever opens the margin account by its part of the total chooses it, too', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  const margin = { customerId: seededCustomers.investor.id, account: 'margin' } as const;
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioScreen']] });
  // Its tab comes first.
  await waitFor(() => expect(screen.getAllByText(NAMES.margin)).toHaveLength(2));
  // Two texts match by now, and the last one is the part of the total. Pressing the first would
  // only change the tab.
  await fireEvent.press(screen.getAllByText(NAMES.margin).at(-1)!);
  await screen.findByText('Đổi tài khoản');
  expect(store.getState().stock.subAccountNoToBuyStock).toBe(control.trading.records(margin).account.number);
});

test('the page of the margin account chooses it for no order when the way back leads there, or a deposit', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  const numberOf = (account: 'normal' | 'margin') =>
    control.trading.records({ customerId: seededCustomers.investor.id, account }).account.number;
  const shown = { accountType: StockAccount.RODIZO, tabIndex: 0, accountId: numberOf('margin') };
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STPortfolioDetailScreen', shown], ['STStockDetailScreen']],
  });
  // The stock's page lies on top, so the account's page is reached by going back and not by a
  // press.
  await act(async () => navigationRef.goBack());
  await screen.findByText('Tổng tài sản');
  expect(store.getState().stock.subAccountNoToBuyStock).toBeFalsy();
  await fireEvent.press(await screen.findByText('Đổi tài khoản'));
  await fireEvent.press(await screen.findByText(NAMES.normal));
  // A press on another account on the same page does choose it, which shows that the empty value
  // above wasn't for want of a working choice.
  expect(store.getState().stock.subAccountNoToBuyStock).toBe(numberOf('normal'));
});
