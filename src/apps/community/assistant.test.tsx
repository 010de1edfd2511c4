import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { store, updateUserInfo } from '@/core/state';
import { clearCustomer } from '@/core/user';
import { toastConfig } from '@/libs/ui';
import { recordedCalls } from '@/platform/recorded-calls';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { isNight } from './logic/night';
import { communityRoutes } from './routes';

jest.mock('./logic/night', () => ({ isNight: jest.fn(() => false) }));

const open = async (name: Parameters<typeof signInAs>[0]) => {
  await clearCustomer();
  recordedCalls.length = 0;
  const backend = connectBackend();
  await signInAs(name);
  store.dispatch(updateUserInfo({ last_name: 'Lê Thị Thu', first_name: 'Hà' }));
  await openApp({
    routes: communityRoutes,
    open: [['AIChatOnboardingScreen']],
    above: <Toast config={toastConfig} />,
  });
  const tryIt = async () => fireEvent.press(await screen.findByText('Dùng thử trên Zalo'));
  return { backend, tryIt };
};

test('the chat app opens at the message that the assistant wrote', async () => {
  const { backend, tryIt } = await open('verified');
  await tryIt();
  await waitFor(() => expect(recordedCalls.some(({ service }) => service === 'open-url')).toBe(true));
  expect(backend.control.aiChat.conversations()).toMatchObject([{ name: 'Lê Thị Thu Hà' }]);
});

test('only the chat app’s own answer means that there is no account there', async () => {
  const { backend, tryIt } = await open('fourDigitPin');
  backend.control.faults.add({ kind: 'failing', operation: 'ai_chat_send_binding_notification', times: 1 });
  await tryIt();
  await waitFor(() =>
    expect(backend.sent.filter(({ body }) => body.includes('binding_notification'))).toHaveLength(1),
  );
  expect(await screen.findByText(/^Chưa nhận được trả lời/)).toBeTruthy();
  expect(screen.queryByText('Chưa tìm thấy tài khoản Zalo')).toBeNull();
  await tryIt();
  expect(await screen.findByText('Chưa tìm thấy tài khoản Zalo')).toBeTruthy();
});

test('at night nobody is written to', async () => {
  const { backend, tryIt } = await open('verified');
  jest.mocked(isNight).mockReturnValue(true);
  await tryIt();
  expect(await screen.findByText('Chưa thể liên kết ban đêm')).toBeTruthy();
  expect(backend.control.aiChat.conversations()).toEqual([]);
});
