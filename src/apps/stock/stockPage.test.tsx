import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { goBack, navigate } from '@/core/navigation';
import { visitAgain } from '@/core/reading';
import { forgetCustomer, store } from '@/core/state';
import { setIsEnabledFRS } from '@/core/state/slices/stock';
import { useStockAccountStatus } from '@/core/stock';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { stockDetailRoutes } from './detailRoutes';
import './screens/STSelectStock';
import './screens/STStockDetailScreen';

let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('verified');
});
afterEach(() => jest.useRealTimers());

const open = (code: string, params: object = {}) =>
  openApp({
    routes: stockDetailRoutes,
    open: [['HomeTabBar'], ['STStockDetailScreen', { code, ...params }]],
  });

const periods = () =>
  backend.sent
    .filter(({ body }) => body.includes('GetStockIntradayStats'))
    .map(({ body }) => JSON.parse(body).variables.type);

test('who comes back to a stock sees the period that was chosen', async () => {
  await open('FPT');
  await fireEvent.press(await screen.findByText('1 NĂM'));
  await act(async () => navigate('STSelectStock'));
  await screen.findByText('Chọn cổ phiếu');
  await act(async () => goBack());
  await waitFor(() => expect(periods()).toEqual(['D', '1Y', '1Y']));
});

test('a line that was chosen stays when it can’t be read again', async () => {
  await open('FPT');
  for (const period of ['1 THÁNG', '1 NGÀY']) {
    await fireEvent.press(await screen.findByText(period));
    await settled(backend);
  }
  backend.control.faults.add({ kind: 'failing', operation: 'get_stock_intraday_stats' });
  await act(visitAgain);
  await settled(backend);
  expect(periods()).toEqual(['D', '1M', 'D', 'D']);
  expect(screen.queryByText('Thử lại')).toBeNull();
});

test('who only looks at the shares of a sub-account goes on ordering where they did', async () => {
  await signInAs('investor');
  await (await renderHook(useStockAccountStatus)).result.current.fetchRodizo();
  await open('MBB');
  const isShown = async (name: string) =>
    (await screen.findByRole('tab', { name })).props.accessibilityState?.selected;
  await waitFor(async () => expect(await isShown('Rodizo thường')).toBe(true));
  await fireEvent.press(screen.getByText('Rodizo ký quỹ'));
  await waitFor(async () => expect(await isShown('Rodizo ký quỹ')).toBe(true));
  expect(store.getState().stock.subAccountNoToBuyStock).toBeFalsy();
});

test('shares at a firm that is silent are missing with a word, and there once it answers', async () => {
  await signInAs('investor');
  await (await renderHook(useStockAccountStatus)).result.current.fetchAllAccount();
  backend.control.faults.add({ kind: 'failing', operation: 'st_partner_sub_account_portfolio' });
  await open('MBB');
  await screen.findByText('Chưa tải được cổ phiếu của bạn tại Rodizo, nếu có');
  backend.control.faults.clear();
  await fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText('Rodizo thường');
  expect(screen.queryByText(/Chưa tải được/)).toBeNull();
});

test('all that was missing on a page comes with one press, and stays when it can’t be read again', async () => {
  await signInAs('investor');
  store.dispatch(setIsEnabledFRS(true));
  await (await renderHook(useStockAccountStatus)).result.current.fetchAllAccount();
  const breakDown = () =>
    ['theme_baskets', 'stock_contents', 'stock_news_list', 'sector'].forEach((operation) =>
      backend.control.faults.add({ kind: 'failing', operation }),
    );
  breakDown();
  await open('VCB');
  await screen.findByText('Chưa tải được cổ phiếu của bạn tại giỏ cổ phiếu Mavelo, nếu có');
  backend.control.faults.clear();
  await fireEvent.press(screen.getByText('Thử lại'));
  const parts = [/trong các giỏ được giữ/, 'Điểm nhấn đầu tư', 'Tin tức', 'So sánh với ngành'];
  for (const part of parts) await screen.findByText(part, { includeHiddenElements: true });
  backend.control.clock.advance({ seconds: 1 });
  breakDown();
  await act(visitAgain);
  await settled(backend);
  for (const part of parts) screen.getByText(part, { includeHiddenElements: true });
});

test('shares at a partner that is only slow are not called missing, and come', async () => {
  await signInAs('investor');
  await (await renderHook(useStockAccountStatus)).result.current.fetchAllAccount();
  backend.control.faults.add({ kind: 'slow', operation: 'st_partner_sub_account_\\w+', delay: 3000 });
  jest.useFakeTimers({ advanceTimers: true });
  await open('MBB');
  for (let second = 0; second < 10; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(screen.queryByText(/^Chưa tải được/)).toBeNull();
  }
  await screen.findByText('Rodizo thường');
});

test('a fund without a valuation can be left for its chart', async () => {
  await open('E1VFVN30', { tabIndex: 2 });
  await fireEvent.press(await screen.findByText('Tổng quan'));
  await waitFor(() => expect(screen.queryByText('Tổng quan')).toBeNull());
  expect(screen.getByText('1 NGÀY')).toBeTruthy();
});

test('what could not be read is no price, and one press reads it all anew', async () => {
  backend.control.faults.add({ kind: 'failing', path: '/graphql/ws-stock' });
  await open('FPT');
  const retry = await screen.findByText('Thử lại');
  expect(screen.queryByText('0.00')).toBeNull();
  backend.control.faults.clear();
  await fireEvent.press(retry);
  await screen.findByText('Tập đoàn FPT');
  await waitFor(() => expect(screen.queryByText('Thử lại')).toBeNull());
});

test('a stock that could not be read beside its chart is read again with one press', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'get_stock_details' });
  await open('FPT');
  const retry = await screen.findByText('Thử lại');
  screen.getByText('Chưa tải được thông tin cổ phiếu');
  backend.control.faults.clear();
  await fireEvent.press(retry);
  await screen.findByText('Tập đoàn FPT');
  await waitFor(() => expect(screen.queryByText('Thử lại')).toBeNull());
});

test('while nobody knows what the page may show, its second tab says so', async () => {
  backend.control.faults.add({ kind: 'failing', path: '/cloud' });
  await open('FPT', { tabIndex: 1 });
  const retry = await screen.findByText('Thử lại');
  backend.control.faults.clear();
  await fireEvent.press(retry);
  await screen.findByText('Đánh giá cổ phiếu');
});

test('a rating that could not be read says so, and keeps its tab', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'stock_evaluation' });
  await open('FPT', { tabIndex: 1 });
  const retry = await screen.findByText('Thử lại');
  expect(screen.getByText('Đánh giá')).toBeTruthy();
  backend.control.faults.clear();
  await fireEvent.press(retry);
  await screen.findByText('Đánh giá cổ phiếu');
});
