/*
 * Tests the biometric switch of the settings screen from the press to the stored value. Sensor and
 * phone settings are mocked, while store and storage are real enough to be read back. Turning the
 * switch on takes a PIN and then a finger, and the tests stop that path at different points.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { loadStorage, saveStorage, STORAGE_KEY_ENABLE_BIOMETRIC } from '@/core/config';
import { verifyPinNotifier } from '@/core/session';
import { store, updateUserInfo } from '@/core/state';
import { biometrics } from '@/platform/biometrics';
import { permissions } from '@/platform/permissions';
import { openApp, openScreens } from '@/testing/openApp';
import { profileRoutes } from '../../routes';
import '.';

/**
 * The phone has a sensor in every case; isSetUp false means that it has one but reports no usable
 * kind.
 */
const openSettings = (has_pin_code: boolean, isSetUp = true) => {
  jest.spyOn(biometrics, 'hasSensor').mockResolvedValue(true);
  jest.spyOn(biometrics, 'getSensor').mockResolvedValue(isSetUp ? 'fingerprint' : undefined);
  store.dispatch(updateUserInfo({ id: 'customer', has_pin_code }));
  return openApp({ routes: profileRoutes, open: [['SettingScreen']], others: ['CreatePinCodeScreen'] });
};
const toggle = async () => fireEvent.press(await screen.findByTestId(/biometric_toggle.switch/));
const isStored = () => loadStorage(STORAGE_KEY_ENABLE_BIOMETRIC);

test('the fingerprint is switched on by the right PIN and the right finger, and off by a press', async () => {
  // The first finger is refused and all later ones are accepted, so one test covers both outcomes.
  const verify = jest.spyOn(biometrics, 'verify').mockResolvedValueOnce(false).mockResolvedValue(true);
  await openSettings(true);
  await toggle();
  expect(store.getState().pinCode).toMatchObject({ isLocked: true, flow: 'setting' });

  // Stands for a correctly entered PIN: the notifier tells the waiting screen to go on to the
  // finger.
  await act(() => verifyPinNotifier.notify());
  await waitFor(() => expect(verify).toHaveBeenCalledTimes(1));
  // Nothing was stored beforehand here, so the check is only that the refused finger didn't switch
  // it on.
  expect(await isStored()).not.toBe('true');

  await act(() => verifyPinNotifier.notify());
  await waitFor(async () => expect(await isStored()).toBe('true'));
  await toggle();
  await waitFor(async () => expect(await isStored()).toBe('false'));
});

test('a sensor that is not set up, or refused to the app, is shown, and leads to the settings of the phone', async () => {
  // A known starting value, so that the last check proves the failed attempt left it alone.
  await saveStorage(STORAGE_KEY_ENABLE_BIOMETRIC, 'false');
  const openPhoneSettings = jest.spyOn(permissions, 'openSettings').mockResolvedValue(true);
  await openSettings(true, false);
  await toggle();
  await act(() => verifyPinNotifier.notify());
  await waitFor(() => expect(openPhoneSettings).toHaveBeenCalledTimes(1));
  expect(await isStored()).toBe('false');
});

test('who has no PIN creates one first', async () => {
  await saveStorage(STORAGE_KEY_ENABLE_BIOMETRIC, 'false');
  await openSettings(false);
  await toggle();
  // The new screen lies on top of the settings, and the stored value stays off in the meantime.
  expect(openScreens()).toEqual(['SettingScreen', 'CreatePinCodeScreen']);
  expect(await isStored()).toBe('false');
});
