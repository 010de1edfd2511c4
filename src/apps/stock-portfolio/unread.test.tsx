import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import {
  FRSAccountStatus,
  FRSPortfolioTabIndex,
  RodizoPortfolioTabIndex,
  StockAccount,
} from '@/core/constants/stock';
import { EndPointContext, isSilent } from '@/core/graphql';
import { goBack, navigate, navigationRef } from '@/core/navigation';
import { visitAgain } from '@/core/reading';
import { store } from '@/core/state';
import {
  setDisableStockFeatures,
  setFRSAccountStatus,
  setIsEnabledFRS,
  setIsEnabledRodizoWithdrawal,
  setRodizoAccount,
} from '@/core/state/slices/stock';
import { useStockAccountStatus } from '@/core/stock';
import { clearCustomer } from '@/core/user';
import { changeAnswers, connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { apply, signApplication } from '../../../backend/stocks/partner-pages/mainAccounts';
import { stockPortfolioRoutes } from './routes';

const start = async (name: Parameters<typeof signInAs>[0]) => {
  const backend = connectBackend();
  await clearCustomer();
  await signInAs(name);
  return backend;
};
afterEach(() => jest.useRealTimers());

test('an account that could not be read is not called missing, and is there on the next try', async () => {
  const { control } = await start('firstShares');
  store.dispatch(setIsEnabledFRS(true));
  control.faults.add({ kind: 'failing', operation: 'get_frs_stock_account' });
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioScreen']] });
  await screen.findByText('Chưa tải được tài khoản chứng khoán Mavelo');
  expect(screen.queryByText('Chứng khoán Mavelo')).toBeNull();

  control.faults.clear();
  await fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText('VNM');
});

test('shares of the own account that could not be read are not called none', async () => {
  const { control } = await start('firstShares');
  store.dispatch(setIsEnabledFRS(true));
  store.dispatch(setFRSAccountStatus({ status: FRSAccountStatus.APPROVED }));
  control.faults.add({ kind: 'failing', operation: 'get_frs_stock_account' });
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioScreen']] });
  await screen.findByText('Chưa tải được cổ phiếu của bạn');
  expect(screen.queryByText('Bạn chưa có cổ phiếu nào trong tài khoản này.')).toBeNull();
  control.faults.clear();
  await fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText('VNM');
});

test('shares at the partner that could not be read are not called none', async () => {
  const { control } = await start('investor');
  const { id: customerId } = seededCustomers.investor;
  const accountId = control.trading.records({ customerId, account: 'normal' }).account.number;
  control.faults.add({ kind: 'failing', operation: 'st_partner_sub_account_portfolio' });
  const shown = { accountType: StockAccount.RODIZO, tabIndex: RodizoPortfolioTabIndex.proportion, accountId };
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioDetailScreen', shown]] });
  await screen.findByText('Chưa tải được tài sản');
  control.faults.clear();
  await fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText('Cổ phiếu của bạn');
});

test('sub-accounts that could not be read are not called missing in the history', async () => {
  const { control } = await start('investor');
  store.dispatch(setIsEnabledFRS(false));
  store.dispatch(setRodizoAccount({ custody_code: '068C000001', status: 'APPROVED' }));
  control.faults.add({ kind: 'failing', operation: 'st_partner_sub_account_assets_over_view' });
  await openApp({ routes: stockPortfolioRoutes, open: [['STHistoryScreen']] });
  await screen.findByText('Thử lại');
  expect(screen.queryByText('Bạn chưa có tài khoản chứng khoán Mavelo hay Rodizo.')).toBeNull();
  control.faults.clear();
  await fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText('Rodizo thường');
});

test.each([
  ['STPortfolioScreen', 'Rodizo thường'],
  // The history of the own account stays; its name shows as soon as there are others to choose.
  ['STHistoryScreen', 'Chứng khoán Mavelo'],
] as const)(
  'who has an own account, too, is told on %s that the sub-accounts could not be read',
  async (page, found) => {
    const { control } = await start('investor');
    store.dispatch(setIsEnabledFRS(true));
    store.dispatch(setFRSAccountStatus({ status: FRSAccountStatus.APPROVED }));
    store.dispatch(setRodizoAccount({ custody_code: '068C000001', status: 'APPROVED' }));
    control.faults.add({ kind: 'failing', operation: 'st_partner_sub_account_assets_over_view' });
    await openApp({ routes: stockPortfolioRoutes, open: [[page]] });
    await screen.findByText('Chưa tải được tài khoản Rodizo');
    control.faults.clear();
    await fireEvent.press(screen.getByText('Thử lại'));
    await screen.findAllByText(found);
    expect(screen.queryByText('Chưa tải được tài khoản Rodizo')).toBeNull();
  },
);

test('accounts at a firm that is only slow are not called unread', async () => {
  const { holdAnswer } = await start('investor');
  const account = holdAnswer({ operation: 'st_partner_main_account' });
  jest.useFakeTimers({ advanceTimers: true });
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioScreen']] });
  await account.arrived;
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(screen.queryByText(/^Chưa tải được/)).toBeNull();
  account.answer();
  await screen.findAllByText('Rodizo thường');
});

test('accounts that could not be read are not called missing in the history', async () => {
  const { control } = await start('investor');
  control.faults.add({ kind: 'failing', path: '/graphql/' });
  await openApp({ routes: stockPortfolioRoutes, open: [['STHistoryScreen']] });
  await screen.findByText('Thử lại');
  expect(screen.queryByText('Bạn chưa có tài khoản chứng khoán Mavelo hay Rodizo.')).toBeNull();
  control.faults.clear();
  await fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText('Rodizo thường');
});

test.each([
  [StockAccount.FRS, 'orders'],
  [StockAccount.WS, 'get_pending_stock_transactions'],
])(
  'waiting orders of an account (%s) that could not be read are not called none',
  async (accountType, operation) => {
    const { control } = await start('investor');
    store.dispatch(setFRSAccountStatus({ status: FRSAccountStatus.APPROVED }));
    control.faults.add({ kind: 'failing', operation });
    await openApp({
      routes: stockPortfolioRoutes,
      open: [['STPortfolioDetailScreen', { accountType, tabIndex: 0 }]],
    });
    await screen.findByText('Chưa tải được lệnh chờ khớp');
    expect(screen.queryByText('Không có lệnh nào đang chờ khớp.')).toBeNull();
    // The account's money is known all the same.
    screen.getByText('Nạp/rút');
    control.faults.clear();
    await fireEvent.press(screen.getByText('Thử lại'));
    await screen.findByText('Không có lệnh nào đang chờ khớp.');
  },
);

test('who has no own account still finds all price alerts', async () => {
  await start('verified');
  const alerts = { accountType: StockAccount.FRS, tabIndex: FRSPortfolioTabIndex.priceAlerts };
  await openApp({ routes: stockPortfolioRoutes, open: [['STStockDetailScreen']] });
  await act(() => navigate('STPortfolioScreen', alerts));
  await waitFor(() => expect(openScreens()).toContain('STPortfolioDetailScreen'));
  await screen.findByText('Cảnh báo giá');
});

test('a notice about one of two sub-accounts leads to that one', async () => {
  const { control } = await start('investor');
  await (await renderHook(useStockAccountStatus)).result.current.fetchRodizo();
  const { id: customerId } = seededCustomers.investor;
  const accountId = control.trading.records({ customerId, account: 'margin' }).account.number;
  await openApp({ routes: stockPortfolioRoutes, open: [['STStockDetailScreen']] });
  await act(() => navigate('STPortfolioScreen', { accountType: StockAccount.RODIZO, accountId }));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'STPortfolioDetailScreen',
      params: { accountId },
    }),
  );
});

test('who goes on while the portfolio still loads is not called away by a notice', async () => {
  const backend = await start('investor');
  await (await renderHook(useStockAccountStatus)).result.current.fetchRodizo();
  const accounts = backend.holdAnswer({ operation: 'st_partner_sub_account_assets_over_view' });
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STPortfolioScreen', { accountType: StockAccount.RODIZO }]],
    others: ['STStockDetailScreen'],
  });
  await accounts.arrived;
  await act(() => navigate('STStockDetailScreen', { code: 'FPT', fromScreen: 'STPortfolioScreen' }));
  accounts.answer();
  await settled(backend);
  expect(openScreens()).toEqual(['STPortfolioScreen', 'STStockDetailScreen']);
  await act(goBack);
  await waitFor(() => expect(openScreens()).toContain('STPortfolioDetailScreen'));
});

test('the history on show stays while a silent firm is asked again', async () => {
  const { control } = await start('investor');
  store.dispatch(setIsEnabledFRS(true));
  store.dispatch(setFRSAccountStatus({ status: FRSAccountStatus.APPROVED }));
  const path = '/graphql/stock';
  control.faults.add({
    kind: 'slow',
    path,
    operation: 'st_partner_main_account',
    until: () => new Promise(() => undefined),
  });
  jest.useFakeTimers({ advanceTimers: true });
  await openApp({ routes: stockPortfolioRoutes, open: [['STHistoryScreen']] });
  await act(() => jest.advanceTimersByTimeAsync(6000));
  await screen.findByText('Tiền');
  await act(async () => {
    visitAgain();
    await jest.advanceTimersByTimeAsync(1000);
  });
  expect(screen.getByText('Tiền')).toBeTruthy();
});

test('an account that the partner has opened can be linked from the portfolio', async () => {
  const { store: books, control } = await start('verified');
  const customer = books.customers.get(seededCustomers.verified.id)!;
  signApplication(books, apply(books, customer, false));
  control.clock.advance({ seconds: 3 });
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STPortfolioScreen']],
    others: ['STRodizoWebview'],
  });
  await fireEvent.press(await screen.findByText('Liên kết'));
  await waitFor(() => expect(openScreens()).toContain('STRodizoWebview'));
});

test('who is led to the same part of an account again finds it, whatever was looked at since', async () => {
  await start('firstShares');
  const shares = { accountType: StockAccount.FRS, tabIndex: FRSPortfolioTabIndex.proportion };
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioDetailScreen', shares]] });
  const chosen = (name: string) => screen.findByRole('tab', { name, selected: true });
  await chosen('Cổ phiếu');
  await fireEvent.press(screen.getByRole('tab', { name: 'Cảnh báo giá' }));
  await chosen('Cảnh báo giá');
  await act(async () => navigate('STPortfolioDetailScreen', { ...shares }));
  await chosen('Cổ phiếu');
});

const WITHOUT_PARTNER = 'Chưa gồm tài khoản Rodizo, nếu có.';

test('a total without the accounts at the partner says so, while the login there has run out', async () => {
  const { control } = await start('investor');
  store.dispatch(setIsEnabledFRS(true));
  control.partnerPages.endLogin({ customerId: seededCustomers.investor.id });
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STPortfolioScreen']],
    others: ['STRodizoWebview'],
  });
  // The login opens by itself; the customer may leave it.
  await waitFor(() => expect(openScreens()).toContain('STRodizoWebview'));
  await act(goBack);
  await screen.findByText(WITHOUT_PARTNER);
});

test.each([
  ['the own account', 'get_frs_stock_account', 'Chưa gồm tài khoản chứng khoán Mavelo, nếu có.'],
  ['accounts at the partner', 'st_partner_main_account', WITHOUT_PARTNER],
])('a total says so when nobody knows whether there are %s', async (_, operation, told) => {
  const { control } = await start('investor');
  store.dispatch(setIsEnabledFRS(true));
  control.faults.add({ kind: 'failing', operation });
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioScreen']] });
  await screen.findByTestId('stock_portfolio.total_assets.text');
  await screen.findAllByText(told);
  control.faults.clear();
  await act(visitAgain);
  await waitFor(() => expect(screen.queryAllByText(told)).toEqual([]));
});

test.each([
  ['whose only account takes no more money', 'firstShares', 'VNM'],
  ['whose other accounts could not be read', 'investor', WITHOUT_PARTNER],
] as const)('who pays in, and %s, is asked where to', async (_, name, shown) => {
  const { control } = await start(name);
  store.dispatch(setIsEnabledFRS(true));
  const disabledFeatures = { disableFRSDeposit: name === 'firstShares' };
  store.dispatch(setDisableStockFeatures({ disabledFeatures }));
  control.faults.add({ kind: 'failing', operation: 'st_partner_sub_account_assets_over_view' });
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioScreen']] });
  await screen.findByText(shown);
  await fireEvent.press(screen.getByText('Nạp tiền'));
  await screen.findByText('Nạp tiền vào');
  expect(openScreens()).toEqual(['STPortfolioScreen']);
});

test('what the firms have not told is there soon after they are back, without a press', async () => {
  const { control } = await start('investor');
  store.dispatch(setIsEnabledFRS(true));
  control.faults.add({ kind: 'failing', path: '/graphql/' });
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioScreen']] });
  await screen.findByText('Chưa tải được tài khoản chứng khoán Mavelo, tài khoản Rodizo, tài khoản ACBS');
  control.faults.clear();
  await screen.findAllByText('Rodizo thường');
  await waitFor(() => expect(screen.queryByText(/^Chưa tải được|^----/)).toBeNull());
  screen.getAllByText('Chứng khoán Mavelo');
  screen.getByText('Tài khoản ACBS');
});

test('a silent firm is asked one question, and its account stays', async () => {
  const { control, sent } = await start('investor');
  store.dispatch(setIsEnabledFRS(true));
  store.dispatch(setFRSAccountStatus({ status: FRSAccountStatus.APPROVED }));
  const back = Promise.withResolvers<void>();
  const path = '/graphql/frs-stock';
  control.faults.add({ kind: 'slow', path, until: () => back.promise });
  const { fetchFRS } = (await renderHook(useStockAccountStatus)).result.current;
  const early = fetchFRS();
  await waitFor(() => expect(isSilent(EndPointContext.FRSStock)).toBe(true));
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioScreen']] });
  await screen.findByText('Chưa gồm tài khoản chứng khoán Mavelo, nếu có.');
  screen.getByText('Chưa tải được cổ phiếu của bạn');
  const asked = sent.filter((request) => request.path === path).map(({ body }) => body);
  expect(new Set(asked).size).toBe(1);
  control.faults.clear();
  back.resolve();
  await early;
  await screen.findByText('VNM');
  await waitFor(() => expect(screen.queryByText(/^Chưa gồm/)).toBeNull());
});

test('a ring whose growth could not be read tells none', async () => {
  const { control } = await start('firstShares');
  store.dispatch(setFRSAccountStatus({ status: FRSAccountStatus.APPROVED }));
  control.faults.add({ kind: 'failing', operation: 'get_frs_stock_account_total_balance_history' });
  // On some days a share costs what was paid for it.
  for (const code of ['VNM', 'FPT']) control.stocks.setPrice({ code, price: 1_000_000 });
  const shares = { accountType: StockAccount.FRS, tabIndex: FRSPortfolioTabIndex.proportion };
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioDetailScreen', shares]] });
  await screen.findByText('----');
  expect(screen.queryByText(/^0 đ/)).toBeNull();
});

test.each([
  [FRSPortfolioTabIndex.orderHistory, 'Bạn chưa có lệnh nào'],
  [FRSPortfolioTabIndex.themeOrderHistory, 'Bạn chưa có lệnh nào'],
  [FRSPortfolioTabIndex.cashHistory, 'Chưa có giao dịch tiền nào.'],
])('a list that the server leaves out on tab %i is empty, not unread', async (tabIndex, words) => {
  await start('premiumNew');
  changeAnswers((text) => text.replaceAll('[]', 'null'));
  store.dispatch(setFRSAccountStatus({ status: FRSAccountStatus.APPROVED }));
  const shown = { accountType: StockAccount.FRS, tabIndex };
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STPortfolioDetailScreen', shown]],
  });
  await screen.findByText(words);
});

test('who has no bank account at the partner is told so, also where the server leaves out the list', async () => {
  const { store: books, control } = await start('investor');
  const { id: customerId } = seededCustomers.investor;
  books.customers.get(customerId)!.bank_info = null;
  changeAnswers((text) => text.replace('bank_accounts":[]', 'bank_accounts":null'));
  const { result } = await renderHook(useStockAccountStatus);
  await act(() => result.current.fetchRodizo());
  store.dispatch(setIsEnabledRodizoWithdrawal(true));
  const accountId = control.trading.records({ customerId, account: 'normal' }).account.number;
  const shown = { accountType: StockAccount.RODIZO, tabIndex: RodizoPortfolioTabIndex.assets, accountId };
  await openApp({ routes: stockPortfolioRoutes, open: [['STPortfolioDetailScreen', shown]] });
  await fireEvent.press(await screen.findByLabelText('Rút tiền'));
  await screen.findByText('Chưa có tài khoản nhận tiền');
});

test('orders that no longer wait are not counted on, also where the server leaves out the list', async () => {
  const { control } = await start('investor');
  const { id: customerId } = seededCustomers.investor;
  const accountId = control.trading.records({ customerId, account: 'normal' }).account.number;
  const { fetch } = globalThis;
  let waiting: object[] | null = [{ id: '1', symbol: 'FPT' }];
  globalThis.fetch = async (...request) =>
    String(request[1]?.body).includes('st_partner_open_order_history')
      ? Response.json({ data: { st_partner_open_order_history: { st_partner_orders: waiting } } })
      : fetch(...request);
  await openApp({ routes: stockPortfolioRoutes, open: [['STHistoryScreen', { accountId }]] });
  await screen.findByLabelText('Đang chờ khớp');
  waiting = null;
  await act(visitAgain);
  await waitFor(() => expect(screen.queryByLabelText('Đang chờ khớp')).toBeNull());
});
