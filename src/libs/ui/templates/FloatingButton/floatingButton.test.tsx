import { act, fireEvent, screen } from '@testing-library/react-native';
import { createdFRSAccountNotifer } from '@/core/hooks';
import {
  setAppTheme,
  setCurrentScreen,
  setMode,
  setPreviousScreen,
  store,
  updateUserInfo,
  type FABMode,
} from '@/core/state';
import {
  clearStockSlice,
  setDisableStockMonoFeature,
  setFRSAccountStatus,
  setIsEnabledFRS,
  setRodizoAccount,
  setWSAccountStatus,
} from '@/core/state/slices/stock';
import { FloatingButton, type StockOrderMenuProps } from '@/libs/ui';
import { recordedCalls } from '@/platform/recorded-calls';
import { draw } from '@/testing/draw';
import { nextTurn } from '@/testing/turns';
import { tellMoved } from '../../atoms/keptClear';
import { restingPlace } from './useDrag';

const OrderMenu = jest.fn<null, [StockOrderMenuProps]>(() => null);
const dispatch = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(() => actions.forEach((action) => store.dispatch(action)));

const LABELS = ['Trang Facebook', 'Chat với chúng tôi', 'Bán cổ phiếu', 'Mua cổ phiếu'];
const offered = () => LABELS.filter((label) => screen.queryByText(label));
const press = (button: 'open' | 'close') =>
  fireEvent.press(screen.getByTestId(`floating_button.${button}.touch_area`));
const stockEvents = async () => {
  await nextTurn();
  return recordedCalls
    .filter(({ service, values }) => service === 'analytics' && String(values[0]).startsWith('stock_'))
    .map(({ values }) => values[0]);
};

beforeEach(async () => {
  OrderMenu.mockClear();
  recordedCalls.length = 0;
  store.dispatch(clearStockSlice());
  store.dispatch(setAppTheme({ appTheme: 'default' }));
  store.dispatch(setPreviousScreen({ previousScreen: '' }));
  await draw(<FloatingButton OrderMenu={OrderMenu} />);
});

test.each<[FABMode, string[], string[]]>([
  ['default', ['Trang Facebook', 'Chat với chúng tôi'], []],
  ['st_chat', ['Chat với chúng tôi'], ['stock_click_fab', 'stock_click_fab']],
  ['st_full', ['Chat với chúng tôi', 'Bán cổ phiếu', 'Mua cổ phiếu'], ['stock_click_fab', 'stock_click_fab']],
])('what a screen of mode %s offers', async (mode, labels, events) => {
  await dispatch(setMode(mode));
  await press('open');
  expect(offered()).toEqual(labels);
  await press('close');
  expect(offered()).toEqual([]);
  expect(await stockEvents()).toEqual(events);
});

test('orders can be hidden, other screens have no button, and the gold one has no menu', async () => {
  await dispatch(setMode('st_full'), setDisableStockMonoFeature({ hideBuySellButton: true }));
  await press('open');
  expect(offered()).toEqual(['Chat với chúng tôi']);
  await press('close');

  await dispatch(setAppTheme({ appTheme: 'premium' }));
  expect(screen.queryByTestId('floating_button.open.touch_area')).toBeNull();
  expect(screen.getByTestId('.floating_chat.touch_area')).toBeTruthy();

  await dispatch(setMode('invisible'));
  expect(screen.queryByTestId('.floating_chat.touch_area')).toBeNull();
});

test('selling needs an account; an order opens the menu of the stock section', async () => {
  await dispatch(setMode('st_full'), setIsEnabledFRS(true));
  await dispatch(setFRSAccountStatus({ status: null }), setWSAccountStatus({ status: 'NEW' }));
  await dispatch(setRodizoAccount({ status: null }));
  await press('open');
  await fireEvent.press(screen.getByText('Bán cổ phiếu'));
  expect(OrderMenu).not.toHaveBeenCalled();

  // As long as a firm has not told of an account, there may be one.
  await dispatch(setRodizoAccount({ status: undefined }));
  await fireEvent.press(screen.getByText('Bán cổ phiếu'));
  expect(OrderMenu.mock.lastCall?.[0]).toMatchObject({ type: 'Sell', opened: true, hideMPOrder: false });
  expect(await stockEvents()).toEqual(['stock_click_fab', 'stock_click_fab_sell']);
});

test('its menus go with the screen that they were opened on', async () => {
  await dispatch(setMode('st_full'), setCurrentScreen({ currentScreen: 'STHomeScreen' }));
  await press('open');
  await dispatch(setCurrentScreen({ currentScreen: 'STDiscoveryScreen' }));
  expect(offered()).toEqual([]);
  await press('open');
  await fireEvent.press(screen.getByText('Mua cổ phiếu'));
  expect(OrderMenu).toHaveBeenCalled();
  await dispatch(setCurrentScreen({ currentScreen: 'WelcomeScreen' }));
  OrderMenu.mockClear();
  await dispatch(setMode('invisible'));
  await dispatch(setMode('st_full'), setCurrentScreen({ currentScreen: 'STHomeScreen' }));
  expect(OrderMenu).not.toHaveBeenCalled();
});

test('the order menu comes back when the customer returns with a new account', async () => {
  await dispatch(setMode('st_full'), updateUserInfo({ id: 'customer', has_pin_code: true }));
  await dispatch(setPreviousScreen({ previousScreen: 'STFRSTAndC' }));
  expect(OrderMenu).not.toHaveBeenCalled();
  await act(() => createdFRSAccountNotifer.notify());
  expect(OrderMenu).toHaveBeenCalled();
});

test('it comes back after a PIN that was still missing, but not once the customer has gone elsewhere', async () => {
  const goTo = (currentScreen: string) =>
    dispatch(
      setPreviousScreen({ previousScreen: store.getState().navigator.currentScreen }),
      setCurrentScreen({ currentScreen }),
    );
  await dispatch(setMode('st_full'), updateUserInfo({ id: 'customer', has_pin_code: false }));
  await goTo('STHomeScreen');
  await act(() => createdFRSAccountNotifer.notify());
  await goTo('SettingScreen');
  await goTo('CreatePinCodeScreen');
  await dispatch(updateUserInfo({ has_pin_code: true }));
  await goTo('SettingScreen');
  expect(OrderMenu).not.toHaveBeenCalled();

  await dispatch(updateUserInfo({ has_pin_code: false }));
  await goTo('STHomeScreen');
  await act(() => createdFRSAccountNotifer.notify());
  await goTo('CreatePinCodeScreen');
  await dispatch(updateUserInfo({ has_pin_code: true }));
  expect(OrderMenu).not.toHaveBeenCalled();
  await goTo('STHomeScreen');
  expect(OrderMenu).toHaveBeenCalled();
});

test('a released button rests at the nearer side, inside its band', () => {
  const { width, height } = { width: 750, height: 1334 };
  const BOTTOM = 1000;
  const right = width - 24 - 56;
  expect(restingPlace(width / 2, 500, BOTTOM)).toEqual({ x: 24, y: 500 });
  expect(restingPlace(width / 2 + 1, BOTTOM, BOTTOM)).toEqual({ x: right, y: BOTTOM });
  expect(restingPlace(2000, 3000, BOTTOM)).toEqual({ x: right, y: BOTTOM });
  expect(restingPlace(-90, -90, BOTTOM)).toEqual({ x: 24, y: 0.2 * height });
});

test('the button looks beneath itself only after something has moved, and not when it has gone', async () => {
  jest.useFakeTimers();
  const isAtRest = async () => {
    await act(() => jest.advanceTimersByTimeAsync(1000));
    return jest.getTimerCount() === 0;
  };
  await dispatch(setMode('st_full'));
  expect(await isAtRest()).toBe(true);
  tellMoved();
  expect(jest.getTimerCount()).toBe(1);
  expect(await isAtRest()).toBe(true);

  await dispatch(setMode('invisible'));
  expect(await isAtRest()).toBe(true);
  tellMoved();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
