import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { seededCustomers } from '../../../backend/index';
import { notify } from '../../../backend/notifications/notify';
import { handleLaunchUrl } from '@/core/links';
import { initNotifications } from '@/core/notifications';
import { store } from '@/core/state';
import { clearCustomer } from '@/core/user';
import { engagement } from '@/platform/engagement';
import { recordedCalls } from '@/platform/recorded-calls';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { communityRoutes } from './routes';

jest.mock('@/core/links', () => ({ handleLaunchUrl: jest.fn() }));

const { id } = seededCustomers.verified;
const ID = 'notification_center_screen';
let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  await clearCustomer();
  backend = connectBackend();
  jest.mocked(handleLaunchUrl).mockClear();
  await signInAs('verified');
  engagement.logIn({ Identity: id });
  recordedCalls.length = 0;
});

const open = (params?: object) =>
  openApp({
    routes: communityRoutes,
    open: [['NotificationCenterScreen', params]],
    others: ['WebViewScreen'],
  });

const told = (amount: number) => notify(backend.store, id, 'paid_out', { amount, link: `saving/${amount}` });
const unread = () => store.getState().notification;
const heard = (call: string) =>
  recordedCalls.filter((one) => one.call === call).map(({ values }) => values[0]);

test('a notification opens what it is about, and stays read when more are loaded', async () => {
  for (let amount = 1; amount <= 25; amount += 1) told(amount);
  await open();
  await fireEvent.press(await screen.findByText(/^25 đ đã được chuyển/));
  expect(handleLaunchUrl).toHaveBeenCalledWith('tamberlowv2://saving/25', 'tamberlowv2://saving/25');
  expect(await screen.findByText('Giao dịch (24)')).toBeTruthy();
  const list = screen.getByTestId(`${ID}.notification_list_container.flat_list`);
  await fireEvent(list, 'scroll', { nativeEvent: { contentOffset: { y: 10 } } });
  await act(async () => list.props.onEndReached?.());
  await waitFor(() => expect(unread().transaction.docs).toHaveLength(25));
  expect(unread().transaction.docs![0]).toMatchObject({ read: true });
});

test('read all marks the inbox at once, the rest only when the server has done it', async () => {
  told(100_000);
  initNotifications();
  await open();
  await screen.findByText('Giao dịch (1)');
  await screen.findByText('Tin từ Mavelo (3)');
  backend.control.faults.add({ kind: 'failing', operation: 'mark_as_read_notifications', times: 1 });
  await fireEvent.press(screen.getByText('Đọc tất cả'));
  expect(await screen.findByText('Tin từ Mavelo')).toBeTruthy();
  expect(heard('logInboxClick')).toHaveLength(3);
  expect(screen.getByText('Giao dịch (1)')).toBeTruthy();
  await fireEvent.press(screen.getByText('Đọc tất cả'));
  expect(await screen.findByText('Giao dịch')).toBeTruthy();
  expect(heard('logInboxClick')).toHaveLength(3);
});

const letter = (number: number, more = {}) => {
  const words = { vi: `Tin ${number}`, en: `News ${number}` };
  backend.control.notifications.sendToAll({
    title: words,
    text: words,
    link: 'tamberlowv2://saving',
    ...more,
  });
};

test('the inbox is revealed in tens; its links open in the app only with the scheme of the stores', async () => {
  for (let number = 4; number <= 12; number += 1) letter(number);
  letter(13, { type: 'carousel' });
  await open({ tabIndex: 2 });
  await screen.findByText('Tin từ Mavelo (13)');
  expect(heard('logInboxView').slice(0, 10)).toContain('letter-13');
  expect(screen.queryByText('Tin 13')).toBeNull();
  await fireEvent.press(screen.getAllByText('Tin 12')[0]!);
  expect(openScreens()).toContain('WebViewScreen');
  expect(handleLaunchUrl).not.toHaveBeenCalled();
  expect(unread().cleverTap.unread).toBe(12);
});

test('what could not be read is not called empty', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'notifications', times: 1 });
  await open();
  await fireEvent.press(await screen.findByText('Thử lại'));
  expect(await screen.findByText('Bạn chưa có thông báo nào')).toBeTruthy();
});
