import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import Toast from 'react-native-toast-message';
import { toastConfig } from '@/libs/ui';
import * as keys from '@/platform/keys';
import { wait } from '../utils/wait';
import { showApiError, showEndOfSession, showFailure, showToast, showWhile } from '.';

const drawn = async (error: unknown) => {
  const { unmount } = await render(<Toast config={toastConfig} />);
  await act(() => showApiError(error));
  const text = screen.queryByTestId('toastText1')?.props.children ?? null;
  await unmount();
  return text;
};

test('a failed call shows the translation of the first error that the server sent', async () => {
  const errors = [{ message: 'error_toast.session_expired' }, { message: 'common.error' }];
  expect(await drawn({ graphQLErrors: errors })).toBe('Phiên đăng nhập đã kết thúc. Hãy đăng nhập lại.');
});

test.each([
  ['no answer of the server', new Error('Network request failed')],
  ['an empty list', { graphQLErrors: [] }],
  ['an empty first message', { graphQLErrors: [{ message: '' }, { message: 'common.error' }] }],
  ['no error', undefined],
])('%s shows nothing', async (_, error) => {
  expect(await drawn(error)).toBeNull();
});

const riseOfToast = (): number => {
  let view = screen.getByTestId('toastText1').parent;
  while (view && view.props.style?.width !== '100%') view = view.parent;
  return -view?.props.style.transform[0].translateY;
};

test.each([
  ['android', 1334 - 40 - 700 + 16],
  // The library has lifted it already.
  ['ios', 0],
] as const)('a message doesn’t lie under the keyboard: %s', async (system, rise) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(keys, 'keyboardTop').mockReturnValue(700);
  await render(<Toast config={toastConfig} />);
  await act(() => showFailure(new Error()));
  await waitFor(() => expect(riseOfToast()).toBeCloseTo(rise));
  jest.restoreAllMocks();
});

test('the failures that follow the end of a session do not take the place of its reason', async () => {
  await render(<Toast config={toastConfig} />);
  await act(() => showEndOfSession('Phiên đăng nhập đã kết thúc.'));
  await act(() => showApiError({ graphQLErrors: [{ message: 'unauthorized' }] }));
  expect(screen.getByTestId('toastText1').props.children).toBe('Phiên đăng nhập đã kết thúc.');

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
  await act(() => showFailure(new Error()));
  expect(screen.getByTestId('toastText1').props.children).toContain('Chưa nhận được trả lời');
  jest.restoreAllMocks();
});

test('what is under way is said, but in no other message’s place', async () => {
  await render(<Toast config={toastConfig} />);
  const { promise, resolve } = Promise.withResolvers<void>();
  const start = () => void showWhile(promise, 'Đang tải', () => true);
  await act(start);
  await screen.findByText('Đang tải');
  await act(() => {
    start();
    showToast('Đã lưu');
  });
  await act(() => wait(400));
  expect(screen.getByTestId('toastText1').props.children).toBe('Đã lưu');
  resolve();
});
