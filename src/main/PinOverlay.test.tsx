import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { profileRoutes } from '@/apps/profile/routes';
import '@/apps/profile/screens/SettingScreen';
import { loadStorage, saveStorage, STORAGE_KEY_ENABLE_BIOMETRIC } from '@/core/config';
import { Category, openWhenUnlocked } from '@/core/links';
import { navigate } from '@/core/navigation';
import { verifyPinNotifier } from '@/core/session';
import { forgetCustomer, store, updateUserInfo, useAppSelector } from '@/core/state';
import {
  lock,
  settingFlow,
  unlock,
  updateFeatureFlags,
  updateInWhitelist,
} from '@/core/state/slices/pinCode';
import { Modal, Text } from '@/libs/ui';
import { biometrics } from '@/platform/biometrics';
import { connectBackend, signInAs } from '@/testing/backend';
import { typeDigits } from '@/testing/numberPad';
import { openApp, openScreens } from '@/testing/openApp';
import { nextTurn } from '@/testing/turns';
import { LockCurtain } from './LockCurtain';
import { PinOverlay } from './PinOverlay';

const FAST = '135790';

let backend: ReturnType<typeof connectBackend>;
beforeEach(() => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
});
afterEach(() => jest.restoreAllMocks());

const open = (...names: string[]) =>
  openApp({
    routes: {},
    open: names.map((name) => [name] as const),
    others: ['HomeTabBar', 'ForgotPinCodeScreen'],
    above: <PinOverlay />,
  });

const pad = () => screen.queryByText('Nhập mã PIN');
const isLocked = () => store.getState().pinCode.isLocked;
const rollOut = () => {
  store.dispatch(updateInWhitelist(true));
  store.dispatch(updateFeatureFlags({ enabledPin6ForNewUser: true, enabledPin6ForExistingUser: true }));
};

// [what is on top, the customer's PIN, whether the upgrade is meant for the customer, whether the lock covers it]
test.each([
  ['SettingScreen', '4-digit', true, true],
  ['ForgotPinCodeOTPScreen', '6-digit', false, false],
  ['ForceUpdatePinCodeScreen', '4-digit', false, true],
  ['ForceUpdatePinCodeScreen', '4-digit', true, false],
  ['UpgradePinCodeScreen', null, false, false],
  ['UpgradePinCodeSuccessScreen', '6-digit', true, true],
])('locked on %s, PIN %s, upgrade %s: covered %s', async (name, pin_type, isUpgraded, isCovered) => {
  if (isUpgraded) rollOut();
  store.dispatch(updateUserInfo({ id: 'a', has_pin_code: true, pin_type }));
  store.dispatch(lock());
  await open(name);
  expect(!!pad()).toBe(isCovered);
});

test('a dialog that opens by itself waits for the unlock, and one that was open stays as it was', async () => {
  const Screen = ({ name }: { name: string }) => (
    <Modal isVisible={useAppSelector(({ user }) => !!user?.first_name?.includes(name))}>
      <Text>{name}</Text>
    </Modal>
  );
  const SettingScreen = () => (
    <LockCurtain route="SettingScreen">
      <Screen name="before" />
      <Screen name="after" />
    </LockCurtain>
  );
  store.dispatch(updateUserInfo({ id: 'a', has_pin_code: true, pin_type: '6-digit', first_name: 'before' }));
  await openApp({ routes: { SettingScreen }, open: [['SettingScreen']] });
  const seen = () => screen.queryAllByText(/^(before|after)$/, { includeHiddenElements: true }).length;
  expect(seen()).toBe(1);
  await act(() => store.dispatch(lock()));
  await act(() => store.dispatch(updateUserInfo({ first_name: 'before after' })));
  expect(seen()).toBe(1);
  await act(() => store.dispatch(unlock()));
  expect(seen()).toBe(2);
});

test('an old PIN opens the app with its own digits, whatever the rollout says', async () => {
  await signInAs('fourDigitPin');
  rollOut();
  await open('SettingScreen');
  expect(pad()).toBeNull();
  await act(() => store.dispatch(lock()));
  await typeDigits('1357');
  await waitFor(() => expect(isLocked()).toBe(false));
  expect(pad()).toBeNull();
});

test('keys that come faster than the screen is drawn all count, and the PIN is checked once', async () => {
  await signInAs('verified');
  store.dispatch(lock());
  await open('SettingScreen');
  await act(async () => {
    await Promise.all([...FAST, '7'].map((digit) => typeDigits(digit)));
  });
  await waitFor(() => expect(isLocked()).toBe(false));
  expect(backend.sent.filter(({ body }) => body.includes('validate_pin_code')).length).toBe(1);
});

test('wrong PINs count down to the block, which a new start still knows until its time is over', async () => {
  await signInAs('verified');
  store.dispatch(updateUserInfo({ pin_allowed_attempts: 5 }));
  store.dispatch(lock());
  await open('SettingScreen');
  for (const message of [/Sau 5 lần nhập sai/, /sai 2 lần, còn 3/, /sai 3 lần, còn 2/, /sai 4 lần, còn 1/]) {
    await typeDigits('000000');
    await screen.findByText(message);
  }
  await typeDigits('000000');
  await screen.findByText('Mã PIN tạm thời bị khoá');
  expect(Date.parse(store.getState().user!.pin_unblock_at!)).toBeGreaterThan(Date.now());

  await screen.unmount();
  await open('SettingScreen');
  expect(pad()).toBeNull();

  await screen.unmount();
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(store.getState().user!.pin_unblock_at!) + 60_000);
  await open('SettingScreen');
  expect(pad()).toBeTruthy();
});

test('a right PIN that could not be checked is not called wrong', async () => {
  await signInAs('verified');
  store.dispatch(lock());
  await open('SettingScreen');
  backend.control.faults.add({ kind: 'unreachable', operation: 'validate_pin_code', times: 1 });
  await typeDigits(FAST);
  await screen.findByText(/Chưa kiểm tra được mã PIN/);
  await typeDigits(FAST);
  await waitFor(() => expect(isLocked()).toBe(false));
});

test('the way to a new PIN leaves the app locked', async () => {
  await signInAs('verified');
  store.dispatch(lock());
  await open('SettingScreen');
  await fireEvent.press(screen.getByText('Quên mã PIN?'));
  expect([openScreens().at(-1), pad(), isLocked()]).toEqual(['ForgotPinCodeScreen', null, true]);
  await act(() => navigate('SettingScreen'));
  expect(pad()).toBeTruthy();
});

describe('asked for by a screen', () => {
  const heard = jest.fn();
  const Listener = () => {
    verifyPinNotifier.useEventListener(heard);
    return null;
  };
  beforeEach(async () => {
    heard.mockClear();
    await signInAs('verified');
    store.dispatch(settingFlow());
    await openApp({
      routes: {},
      open: [['SettingScreen']],
      others: ['UserProfileScreen'],
      above: (
        <>
          <PinOverlay />
          <Listener />
        </>
      ),
    });
  });
  const close = () => screen.queryByTestId('verify_pin_screen.close_button');

  test('the right PIN is told to the screen', async () => {
    await typeDigits(FAST);
    await waitFor(() => expect(heard).toHaveBeenCalledTimes(1));
    expect(isLocked()).toBe(false);
  });

  test('it can be closed, and then nothing is told', async () => {
    await fireEvent.press(close()!);
    expect([isLocked(), pad()]).toEqual([false, null]);
    expect(heard).not.toHaveBeenCalled();
  });

  test.each([
    ['the right PIN', () => typeDigits(FAST)],
    ['a closed pad', () => fireEvent.press(close()!)],
  ])('%s opens the notice that was tapped meanwhile', async (_, leave) => {
    openWhenUnlocked(`tamberlowv2://${Category.UpdateProfile}`);
    expect(openScreens().at(-1)).toBe('SettingScreen');
    await leave();
    await waitFor(() => expect(openScreens().at(-1)).toBe('UserProfileScreen'));
  });

  test('it can no longer be closed when the time is up', async () => {
    await act(() => store.dispatch(lock()));
    expect(pad()).toBeTruthy();
    expect(close()).toBeNull();
  });
});

describe('the fingerprint', () => {
  // [switched on, end of an earlier block, whether it is asked for]
  test.each([
    ['true', null, true],
    ['false', null, false],
    ['true', '2020-01-01T00:00:00.000Z', false],
  ])('stored "%s", block %s: asked for %s', async (stored, pin_unblock_at, isAsked) => {
    await saveStorage(STORAGE_KEY_ENABLE_BIOMETRIC, stored);
    const verify = jest.spyOn(biometrics, 'verify').mockResolvedValue(true);
    await signInAs('verified');
    store.dispatch(updateUserInfo({ pin_unblock_at }));
    store.dispatch(lock());
    await open('SettingScreen');
    await nextTurn();
    expect(isLocked()).toBe(!isAsked);
    expect(verify).toHaveBeenCalledTimes(isAsked ? 1 : 0);
  });
});

describe('the fingerprint switch of the settings', () => {
  const openSettings = async (sensor: 'fingerprint' | undefined) => {
    await saveStorage(STORAGE_KEY_ENABLE_BIOMETRIC, 'false');
    jest.spyOn(biometrics, 'hasSensor').mockResolvedValue(!!sensor);
    jest.spyOn(biometrics, 'getSensor').mockResolvedValue(sensor);
    await openApp({
      routes: { SettingScreen: profileRoutes.SettingScreen },
      open: [['SettingScreen']],
      others: ['CreatePinCodeScreen'],
      above: <PinOverlay />,
    });
    await screen.findByText('Cài đặt');
  };
  const toggle = async () => fireEvent.press(await screen.findByTestId(/biometric_toggle.switch/));
  const stored = () => loadStorage(STORAGE_KEY_ENABLE_BIOMETRIC);

  test('is missing without a sensor', async () => {
    await openSettings(undefined);
    expect(screen.queryByTestId(/biometric_toggle.switch/)).toBeNull();
  });

  test('goes on with the PIN and then the finger, and off with neither', async () => {
    const verify = jest.spyOn(biometrics, 'verify').mockResolvedValue(true);
    await signInAs('verified');
    await openSettings('fingerprint');
    await toggle();
    expect(verify).not.toHaveBeenCalled();
    await typeDigits(FAST);
    await waitFor(async () => expect(await stored()).toBe('true'));
    await toggle();
    await waitFor(async () => expect(await stored()).toBe('false'));
    expect(verify).toHaveBeenCalledTimes(1);
  });

  test('leads a customer without a PIN to the first one', async () => {
    await signInAs('withoutPin');
    await openSettings('fingerprint');
    await toggle();
    expect(openScreens()).toEqual(['SettingScreen', 'CreatePinCodeScreen']);
    expect(await stored()).toBe('false');
  });
});
