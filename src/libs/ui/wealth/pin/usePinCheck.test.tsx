import { act, screen, waitFor } from '@testing-library/react-native';
import { getKYCState } from '@/core/session';
import { store, updateUserInfo } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { draw } from '@/testing/draw';
import { seededCustomers } from '../../../../../backend/index';
import { usePinCheck } from './usePinCheck';
import { WPinCheck } from './WPinCheck';

const Lock = () => (
  <WPinCheck check={usePinCheck({ mindsEarlierBlock: true, onCorrect: jest.fn() })} testIDScreen="lock" />
);

const MINUTE = 60_000;
const isBlocked = () => screen.queryByText('Mã PIN tạm thời bị khoá') !== null;
const pass = (minutes: number) => act(async () => void jest.advanceTimersByTime(minutes * MINUTE));

afterEach(() => jest.useRealTimers());

test.each([
  ['ends by itself while the screen stays open', false, false],
  ['that support must lift does not', true, true],
])('a block %s', async (_, pin_enable_manual_unblock, staysBlocked) => {
  jest.useFakeTimers();
  const pin_unblock_at = new Date(Date.now() + 60 * MINUTE).toISOString();
  store.dispatch(updateUserInfo({ pin_unblock_at, pin_enable_manual_unblock }));
  await draw(<Lock />);
  await pass(59);
  expect(isBlocked()).toBe(true);
  await pass(2);
  expect(isBlocked()).toBe(staysBlocked);
});

test('who is locked out gets in again as soon as support has lifted the block', async () => {
  const backend = connectBackend();
  await signInAs('blockedPin');
  await getKYCState();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  await draw(<Lock />);
  await act(() => jest.advanceTimersByTimeAsync(MINUTE));
  expect(isBlocked()).toBe(true);
  backend.control.identity.unblockPin({ customer: seededCustomers.blockedPin.phone });
  await act(() => jest.advanceTimersByTimeAsync(MINUTE));
  await waitFor(() => expect(isBlocked()).toBe(false));
});
