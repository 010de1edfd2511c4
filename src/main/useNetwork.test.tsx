/*
 * Drives the hook through the callback that it hands to the mocked followNetwork, and counts the
 * calls of renewUnlocked while fake timers move the clock.
 */
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renewUnlocked } from '@/core/session';
import { store } from '@/core/state';
import { followNetwork } from '@/platform/network';
import { useNetwork } from './useNetwork';

jest.mock('@/platform/network', () => ({ followNetwork: jest.fn(() => () => undefined) }));
jest.mock('@/core/session', () => ({ renewUnlocked: jest.fn() }));

test('what shows is read anew when a connection has returned, and not each time that it flickers', async () => {
  jest.useFakeTimers();
  await renderHook(useNetwork, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  const [[tell]] = jest.mocked(followNetwork).mock.calls as [[(isConnected: boolean | null) => void]];
  const renewals = () => jest.mocked(renewUnlocked).mock.calls.length;
  // The first network is no returned one, nor is another one that takes its place.
  [null, true, true].forEach(tell);
  jest.advanceTimersByTime(60_000);
  expect(renewals()).toBe(0);

  // Each report clears the pending timer, so two returns leave one, due 1000 ms after the last.
  [false, true, false, true].forEach(tell);
  expect(renewals()).toBe(0);
  jest.advanceTimersByTime(1000);
  expect(renewals()).toBe(1);

  // Each return sets the timer for what is left of the 15 s since the renewal: 15 s, then 13 s,
  // down to 5 s. It stays due at 15 s, and the loop ends at 12 s.
  for (let second = 0; second < 12; second += 2) {
    tell(false);
    tell(true);
    jest.advanceTimersByTime(2000);
  }
  expect(renewals()).toBe(1);
  jest.advanceTimersByTime(15_000);
  expect(renewals()).toBe(2);
  jest.useRealTimers();
});
