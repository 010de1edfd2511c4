import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { store } from '@/core/state';
import { setSubAccountNoToBuyStock } from '@/core/state/slices/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { STFABMenu } from './components/STFABMenu';
import { texts } from './texts';

test('the floating menu forgets the account that was looked at, and the back key closes what lies on top', async () => {
  connectBackend();
  await clearCustomer();
  await Promise.all([texts.load(), signInAs('investor')]);
  store.dispatch(setSubAccountNoToBuyStock('088C000001MG'));
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const onCloseMenu = jest.fn();
  const menu = { disableMPOrder: false, disableWSOrder: false, hideMPOrder: false };
  await openApp({
    routes: {},
    open: [['STHomeScreen']],
    above: <STFABMenu {...menu} type="Buy" opened onCloseMenu={onCloseMenu} />,
  });
  expect(store.getState().stock.subAccountNoToBuyStock).toBe('');

  await fireEvent.press(await screen.findByText('Tài khoản Rodizo'));
  await screen.findByText(/Rodizo ký quỹ/);
  const pressBack = () =>
    act(async () => void listen.mock.calls.toReversed().some(([, hear]) => hear({} as never)));
  await pressBack();
  expect(screen.queryByText(/Rodizo ký quỹ/)).toBeNull();
  expect(onCloseMenu).not.toHaveBeenCalled();
  await pressBack();
  expect(onCloseMenu).toHaveBeenCalled();
});
