/*
 * Checks that a feedback server which takes the request but stays silent ends in a normal failure:
 * the waiting stops, the text remains and no thanks appear.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectBackend, signInAs } from '@/testing/backend';
import { EXPERIENCES, useFeedback } from './useFeedback';

afterEach(() => jest.useRealTimers());

test('readers who never answer don’t hold the customer, and what was written stays', async () => {
  const { holdAnswer } = connectBackend();
  await signInAs('verified');
  const post = holdAnswer({ path: '/feedback' });
  const { result } = await renderHook(useFeedback);
  await act(() => {
    result.current.chooseExperience(EXPERIENCES[0]);
    result.current.setText('Rất tốt');
  });
  // Switched on only after signing in and rendering. With advanceTimers the fake clock also moves
  // along with real time, so pending waits can still finish.
  jest.useFakeTimers({ advanceTimers: true });
  await act(() => void result.current.submit());
  await act(() => post.arrived);
  expect(result.current.isSending).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  await waitFor(() => expect(result.current.isSending).toBe(false));
  expect(result.current).toMatchObject({ text: 'Rất tốt', thanks: { isVisible: false } });
});
