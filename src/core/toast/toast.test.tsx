import { act, render, screen } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { toastConfig } from '@/libs/ui';
import { showApiError } from '.';

const drawn = async (error: unknown) => {
  const { unmount } = await render(<Toast config={toastConfig} />);
  await act(() => showApiError(error));
  const text = screen.queryByTestId('toastText1')?.props.children ?? null;
  await unmount();
  return text;
};

test('a failed call shows the translation of the first error that the server sent', async () => {
  const errors = [{ message: 'error_toast.session_expired' }, { message: 'common.error' }];
  expect(await drawn({ graphQLErrors: errors })).toBe('Phiên đăng nhập đã hết hạn. Bạn đăng nhập lại nhé.');
});

test.each([
  ['no answer of the server', new Error('Network request failed')],
  ['an empty list', { graphQLErrors: [] }],
  ['an empty first message', { graphQLErrors: [{ message: '' }, { message: 'common.error' }] }],
  ['no error', undefined],
])('%s shows nothing', async (_, error) => {
  expect(await drawn(error)).toBeNull();
});
