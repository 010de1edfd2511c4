/*
 * Lays the opened STFABMenu above a screen and checks what it does to its surroundings. The first
 * test follows the account kept in the store and the order in which the back key closes things;
 * the second follows the menu's choice between the two accounts' lists of stocks. Both load the
 * texts and sign in before the app opens.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { store } from '@/core/state';
import { setIsEnabledFRS, setSubAccountNoToBuyStock } from '@/core/state/slices/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { STFABMenu } from './components/STFABMenu';
import { stockOrdersRoutes } from './routes';
import './screens/STBuyListing';
import { texts } from './texts';

const MENU = { disableMPOrder: false, disableWSOrder: false, hideMPOrder: false };

test('the floating menu forgets the account that was looked at, and the back key closes what lies on top', async () => {
  connectBackend();
  await clearCustomer();
  await Promise.all([texts.load(), signInAs('investor')]);
  // Put into the store before the app opens, so the empty value expected below shows that opening
  // has cleared it.
  store.dispatch(setSubAccountNoToBuyStock('088C000001MG'));
  // The spy has to stand before openApp, or listeners added while mounting would not be recorded.
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const onCloseMenu = jest.fn();
  await openApp({
    routes: {},
    open: [['STHomeScreen']],
    above: <STFABMenu {...MENU} type="Buy" opened onCloseMenu={onCloseMenu} />,
  });
  expect(store.getState().stock.subAccountNoToBuyStock).toBe('');

  await fireEvent.press(await screen.findByText('Tài khoản Rodizo'));
  await screen.findByText(/Rodizo ký quỹ/);
  // Plays the back key as React Native does: the listener added last is asked first, and the first
  // to return true ends the round. So the first press closes the sheet on top without reaching
  // onCloseMenu.
  const pressBack = () =>
    act(async () => void listen.mock.calls.toReversed().some(([, hear]) => hear({} as never)));
  await pressBack();
  expect(screen.queryByText(/Rodizo ký quỹ/)).toBeNull();
  expect(onCloseMenu).not.toHaveBeenCalled();
  await pressBack();
  expect(onCloseMenu).toHaveBeenCalled();
});

test('the broker’s list gives way to that of the own account, also while nobody tells the market’s phase', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await Promise.all([texts.load(), signInAs('investor')]);
  store.dispatch(setIsEnabledFRS(true));
  control.faults.add({ kind: 'failing', operation: 'get_market_information' });
  const { STBuyListing } = stockOrdersRoutes;
  await openApp({
    routes: { STBuyListing },
    open: [['STBuyListing', { orderType: 'LO' }]],
    above: <STFABMenu {...MENU} type="Buy" opened onCloseMenu={jest.fn()} />,
  });
  await fireEvent.press(await screen.findByLabelText('Tìm kiếm'));
  await screen.findAllByText('Chưa tải được trạng thái thị trường');
  // The search has gone from the broker's list, so finding it again after the press below proves
  // that the own account's list has taken its place.
  expect(screen.queryByLabelText('Tìm kiếm')).toBeNull();
  await fireEvent.press(screen.getByText('Chứng khoán Mavelo'));
  await screen.findByLabelText('Tìm kiếm');
});
