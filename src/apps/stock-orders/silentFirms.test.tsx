// What the menu of a stock's order says while a firm that takes orders, or the market, doesn't answer.
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import Toast, { type ToastShowParams } from 'react-native-toast-message';
import { navigate, navigationRef } from '@/core/navigation';
import { store, updateUserInfo } from '@/core/state';
import { setIsEnabledFRS, setRodizoAccount } from '@/core/state/slices/stock';
import { clearCustomer } from '@/core/user';
import { announce } from '@/platform/announce';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { STGroupOrderButton } from './components/STGroupOrderButton';
import { stockOrdersRoutes } from './routes';
import './screens/STFRSConfirmOrder';
import { texts } from './texts';

jest.mock('@/platform/announce', () => ({ announce: jest.fn() }));

let backend: ReturnType<typeof connectBackend>;

/** One that nobody here holds. */
const Stock = () => <STGroupOrderButton code="MSN" fromScreen="STStockDetailScreen" />;
const PAGES = ['STFRSBuyInput', 'STFRSSellInput', 'STRodizoWebview'];

/** Without what answers `silent`. */
const openStock = async (name: 'investor' | 'verified', silent?: string) => {
  await Promise.all([texts.load(), signInAs(name)]);
  if (silent) backend.control.faults.add({ kind: 'failing', operation: silent });
  store.dispatch(setIsEnabledFRS(true));
  await openApp({ routes: { STStockDetailScreen: Stock }, open: [['STStockDetailScreen']], others: PAGES });
};
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const isTop = (name: string) => waitFor(() => expect(openScreens().at(-1)).toBe(name));

beforeEach(async () => {
  backend = connectBackend();
  const { control, store: kept } = backend;
  const morning = Date.parse('2027-03-10T10:00:00+07:00');
  control.clock.advance({ seconds: (morning - kept.clock.now()) / 1000 });
  await clearCustomer();
});

const NO_ACCOUNT = /^Bạn chưa có tài khoản/;
const CLOSED = 'Thị trường đang đóng cửa';

test.each([
  ['get_frs_stock_account', 'Chưa tải được tài khoản', 'Khớp ngay theo giá thị trường'],
  ['get_stock_trading_account', 'Chưa tải được tài khoản', 'Mua theo lô 100 với giá bạn chọn'],
  ['st_partner_main_account', 'Chưa tải được tài khoản', 'Đặt lệnh trên sàn với giá bạn chọn'],
  ['get_market_information', 'Chưa tải được trạng thái thị trường', 'Khớp ngay theo giá thị trường'],
])('without %s a row says so, and reads it again', async (operation, unread, read) => {
  await openStock('investor', operation);
  await press('Mua');
  expect((await screen.findAllByText(unread)).length).toBeGreaterThan(0);
  expect(announce).toHaveBeenCalledWith(expect.stringContaining(unread));
  expect(screen.queryByText(NO_ACCOUNT)).toBeNull();
  expect(screen.queryByText(CLOSED)).toBeNull();
  expect(screen.queryByText(read)).toBeNull();

  backend.control.faults.clear();
  await fireEvent.press(screen.getAllByText('Thử lại')[0]!);
  await screen.findByText(read);
  expect(screen.queryByText('Thử lại')).toBeNull();
});

test('whoever can’t be told the market’s phase, or the money, can still sell', async () => {
  await openStock('investor', 'get_market_information');
  await press('Mua');
  await screen.findAllByText('Chưa tải được trạng thái thị trường');
  await press('Chứng khoán Mavelo');
  await isTop('STFRSBuyInput');
  await screen.unmount();

  backend.control.faults.add({ kind: 'failing', operation: 'get_frs_stock_account' });
  const sale = { code: 'FPT', type: 'quantity', price: 100_000, value: 1, estimate: 100_000, feeAmount: 0 };
  const params = { ...sale, orderType: 'Sell', rewardBalance: 0, usingRewardBalance: 0, kindOfOrder: 'MP' };
  await openApp({
    routes: { STFRSConfirmOrder: stockOrdersRoutes.STFRSConfirmOrder },
    open: [['STFRSConfirmOrder', params]],
    others: ['STFRSOrderMSInputPinCode'],
  });
  await press('Xác nhận');
  await isTop('STFRSOrderMSInputPinCode');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ buying_power: 0 });
});

test('nobody begins an order while the market may still say that it takes none', async () => {
  const { promise, resolve } = Promise.withResolvers<void>();
  await openStock('investor');
  backend.control.faults.add({
    kind: 'slow',
    operation: 'get_market_information',
    until: () => promise,
  });
  await press('Mua');
  await screen.findAllByText('Đang tải');
  await press('Chứng khoán Mavelo');
  expect(openScreens()).toEqual(['STStockDetailScreen']);
  resolve();
  await screen.findByText('Khớp ngay theo giá thị trường');
});

test('a firm that is silent holds up neither the menu nor the others', async () => {
  const operation = 'st_partner_main_account';
  const held = [0, 1].map(() => backend.holdAnswer({ operation }));
  await openStock('investor');
  await press('Mua');
  await screen.findByText('Đang tải');
  expect(screen.getByText('Khớp ngay theo giá thị trường')).toBeTruthy();
  held.forEach(({ answer }) => answer());
  await screen.findByText('Đặt lệnh trên sàn với giá bạn chọn');
});

test('an order goes to the partner by itself only when no other account can take it', async () => {
  const { id: customerId } = seededCustomers.verified;
  backend.control.trading.records({ customerId, account: 'normal' });
  await openStock('verified', 'get_stock_trading_account');
  await press('Mua');
  await screen.findByText('Chưa tải được tài khoản');
  expect(openScreens()).toEqual(['STStockDetailScreen']);

  backend.control.faults.clear();
  await press('Thử lại');
  await screen.findByText('Bạn chưa có tài khoản tại ACBS');
  await press('Mua');
  await isTop('STRodizoWebview');
});

test('an account that is opened but not linked leads to the link, not to an order', async () => {
  await openStock('verified');
  await settled(backend);
  await act(async () => {
    store.dispatch(setRodizoAccount({ status: 'ACCOUNT_OPENED', custody_code: '088C000001' }));
  });
  await press('Mua');
  await screen.findByText('Liên kết');
  expect(openScreens()).toEqual(['STStockDetailScreen']);
});

test.each([false, true])(
  'the own account shows that it is being opened, and the menu comes back (gone on: %s)',
  async (hasGone) => {
    const sign = { isShown: false };
    const show = ({ text1 }: ToastShowParams) => (sign.isShown = text1 === 'Đang mở tài khoản');
    jest.spyOn(Toast, 'show').mockImplementation(show);
    jest.spyOn(Toast, 'hide').mockImplementation(() => (sign.isShown = false));
    await Promise.all([texts.load(), signInAs('verified')]);
    store.dispatch(setIsEnabledFRS(true));
    store.dispatch(updateUserInfo({ email: 'an@example.com' }));
    await openApp({
      routes: { STStockDetailScreen: Stock, STFRSTAndC: stockOrdersRoutes.STFRSTAndC },
      open: [['STStockDetailScreen']],
      others: ['STStockGiftCelebration', 'CreatePinCodeScreen', 'STHistoryScreen'],
    });
    await press('Mua');
    await fireEvent.press((await screen.findAllByText('Mở tài khoản'))[0]!);
    await isTop('STFRSTAndC');
    const { arrived, answer } = backend.holdAnswer({ operation: 'create_frs_stock_account' });
    await press('Tôi đã đọc và đồng ý');
    await arrived;
    expect(openScreens()).toEqual(['STStockDetailScreen']);
    await waitFor(() => expect(sign.isShown).toBe(true));
    if (hasGone) {
      await act(async () => navigate('STHistoryScreen'));
      await waitFor(() => expect(sign.isShown).toBe(false));
    }
    answer();
    await settled(backend);
    if (!hasGone) await isTop('STStockGiftCelebration');
    await waitFor(() => expect(sign.isShown).toBe(false));
    await act(async () => navigationRef.goBack());
    expect(openScreens()).toEqual(['STStockDetailScreen']);
    expect(!!screen.queryByText('Khớp ngay theo giá thị trường')).toBe(!hasGone);
  },
);

test('only an answer says that there is nothing to sell', async () => {
  await openStock('investor', 'portfolio');
  await press('Bán');
  await press('Chứng khoán Mavelo');
  await isTop('STFRSSellInput');

  backend.control.faults.clear();
  await act(async () => navigationRef.goBack());
  await press('Bán');
  await press('Chứng khoán Mavelo');
  await screen.findByText(/^Bạn không có cổ phiếu này/);
});
