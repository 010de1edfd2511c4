import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { seededCustomers } from '../../../backend/index';
import { topicsOf } from '../../../backend/community/forum';
import { changeSession } from '@/core/session/current';
import { store } from '@/core/state';
import { clearCustomer } from '@/core/user';
import { serverNow } from '@/core/utils';
import * as serverTime from '@/core/utils/serverTime';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { toastConfig } from '@/libs/ui';
import { fetchUnreadNotification } from './api/forum/account';
import { addCommentToPost } from './api/forum/news';
import { ageOf, getTimeKey, stripHtmlTags } from './logic/texts';
import { isNight } from './logic/night';
import { startCommunity } from './logic/start';
import { useForumList } from './logic/useForumList';
import { useLike } from './logic/useLike';
import { useTopic } from './logic/useTopic';
import { communityRoutes } from './routes';

const { id } = seededCustomers.verified;
let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  await clearCustomer();
  backend = connectBackend();
  await signInAs('verified');
});

const customer = () => backend.store.customers.get(id)!;
const join = () => startCommunity(customer() as never);
const newsCalled = (start: string) => topicsOf(backend.store).find(({ title }) => title.startsWith(start))!;
const open = (name: string, params?: object) => openApp({ routes: communityRoutes, open: [[name, params]] });
const field = () => screen.getByTestId(/\.message_input\.text_input$/);
const write = async (text: string) => {
  await fireEvent.changeText(field(), text);
  await fireEvent.press(screen.getByTestId('send-comment'));
};

test('the forum counts only when it is the one of this build, to the letter', async () => {
  await join();
  const isRight = () => store.getState().discourse.isCorrectDomain;
  await waitFor(() => expect(isRight()).toBe(true));
  const path = 'documents/configs/discourse';
  backend.control.documents.change({ path, fields: { domain: 'http://localhost:4000/forum/' } });
  await waitFor(() => expect(isRight()).toBe(false));
  backend.control.documents.change({ path, fields: { domain: 'http://localhost:4000/forum' } });
  await waitFor(() => expect(isRight()).toBe(true));
});

test('a comment is written, answered and found again; one that fails stays in the field', async () => {
  await join();
  await open('CommPostDetailScreen', { topicId: newsCalled('Giá thuê').id, section: 'comment' });
  await screen.findByTestId(/message_input\.text_input$/);
  backend.control.faults.add({ kind: 'failing', path: '/forum/posts.json', times: 1 });
  await write('Mình mới chuyển nhà');
  const isSent = () => backend.sent.some(({ path }) => path === '/forum/posts.json');
  await waitFor(() => expect(isSent()).toBe(true));
  await waitFor(() => expect(field().props.editable).toBe(true));
  expect(field().props.value).toBe('Mình mới chuyển nhà');
  backend.control.faults.add({ kind: 'lost', path: '/forum/posts.json', times: 1 });
  await fireEvent.press(screen.getByTestId('send-comment'));
  await waitFor(() => expect(field().props.value).toBe(''));
  await waitFor(() => expect(backend.control.community.posts({ customerId: id })).toHaveLength(1));
  expect((await screen.findAllByText('Mình mới chuyển nhà')).length).toBeGreaterThan(0);
  backend.store.clock.advance(60_000);
  await fetchUnreadNotification();
  expect(store.getState().discourse.unReadNotifications).toBe(2);
});

test('a comment that is too long for the forum stays in the field, and its writer reads why', async () => {
  await join();
  await openApp({
    routes: communityRoutes,
    open: [['CommPostDetailScreen', { topicId: newsCalled('Giá thuê').id, section: 'comment' }]],
    above: <Toast config={toastConfig} />,
  });
  await screen.findByTestId(/message_input\.text_input$/);
  const text = 'a'.repeat(5_001);
  await write(text);
  // It stands beside the sheet.
  await screen.findByText('Nội dung quá dài. Hãy viết ngắn hơn.', { includeHiddenElements: true });
  expect(field().props.value).toBe(text);
  await write(text.slice(1));
  await waitFor(() => expect(field().props.value).toBe(''));
});

test('the pages of comments follow each other; one that fails is read again', async () => {
  const topicId = newsCalled('Quy tắc').id;
  const { result } = await renderHook(() => useTopic(topicId), { wrapper: NavigationContainer });
  const numbers = () => result.current.comments.map(({ post_number }) => post_number);
  await waitFor(() => expect(numbers()).toHaveLength(19));
  backend.control.faults.add({ kind: 'failing', path: '/forum/t/', times: 1 });
  for (const count of [19, 39, 50, 50]) {
    await act(async () => result.current.loadMore());
    expect(numbers()).toHaveLength(count);
    expect(result.current.isMoreUnread).toBe(count === 19);
  }
  expect(numbers()).toEqual(Array.from({ length: 50 }, (_, index) => index + 2));
});

test('what the customer has written stands at its place, and later pages are renewed with the first one', async () => {
  await join();
  const { id: topicId } = newsCalled('Quy tắc');
  const { result } = await renderHook(() => useTopic(topicId), { wrapper: NavigationContainer });
  await waitFor(() => expect(result.current.comments).toHaveLength(19));
  const own = await addCommentToPost({ topicId, raw: 'Hay quá' });
  await act(async () => result.current.addComment(own));
  backend.store.clock.advance(60_000);
  await act(async () => backend.store.catchUp());
  await act(async () => result.current.refresh());
  await waitFor(() => expect(result.current.comments.at(-1)).toMatchObject({ id: own.id, reply_count: 1 }));
  await act(async () => result.current.loadMore());
  await act(async () => result.current.loadMore());
  const numbers = result.current.comments.map(({ post_number }) => post_number);
  expect(numbers).toEqual(Array.from({ length: 52 }, (_, index) => index + 2));
});

test('a comment of which nothing is known is looked up before it is sent again', async () => {
  await join();
  const comment = { topicId: newsCalled('Giá thuê').id, raw: 'Chỉ một lần' };
  backend.control.faults.add({ kind: 'lost', path: '/forum/posts.json', times: 1 });
  backend.control.faults.add({ kind: 'failing', path: '/forum/t/', times: 2 });
  await expect(addCommentToPost(comment)).rejects.toThrow();
  await expect(addCommentToPost(comment)).rejects.toThrow();
  expect(await addCommentToPost(comment)).toMatchObject({ yours: true });
  expect(backend.control.community.posts({ customerId: id })).toHaveLength(1);
});

test('a page that stands in the way of the forum is no answer', async () => {
  await join();
  await open('CommPostDetailScreen', { topicId: newsCalled('Giá thuê').id, section: 'comment' });
  await screen.findByTestId(/message_input\.text_input$/);
  backend.control.faults.add({ kind: 'nonsense', path: '/forum/' });
  await write('Có ai đọc không?');
  await waitFor(() => expect(field().props.value).toBe('Có ai đọc không?'));
  await fireEvent.press(screen.getAllByText('Trả lời')[0]!);
  await waitFor(() => expect(backend.sent.at(-1)?.path).toMatch(/replies/));
  expect(await screen.findByText('Tất cả bình luận')).toBeTruthy();
});

test('an account that arrives late is not the next customer’s', async () => {
  const joining = backend.holdAnswer({ operation: 'sign_up_discourse' });
  const late = join().catch(() => undefined);
  await joining.arrived;
  changeSession();
  await clearCustomer();
  await signInAs('fourDigitPin');
  joining.answer();
  await late;
  expect(store.getState().discourse.user?.username).not.toBe(customer().uid);
});

test('an entry that moves on to the next page stands in the list once', async () => {
  const pages = [
    [3, 2],
    [2, 1],
  ];
  const read = jest.fn(async (page: number) => ({
    nodes: pages[page],
    page_info: { has_next_page: page === 0, end_cursor: String(page + 1) },
  }));
  const idOf = (entry: number) => entry;
  const onFailure = jest.fn();
  const { result } = await renderHook(() => useForumList(read, idOf, { onFailure }), {
    wrapper: NavigationContainer,
  });
  await waitFor(() => expect(result.current.rows).toEqual([3, 2]));
  await act(async () => result.current.loadMore());
  expect(result.current.rows).toEqual([3, 2, 1]);
  read.mockRejectedValueOnce(new Error('offline'));
  await act(async () => result.current.refresh());
  expect(onFailure).toHaveBeenCalled();
  expect(result.current.rows).toEqual([3, 2, 1]);
});

test('a row that is used again shows the likes of its own post', async () => {
  const [one, other] = [{ id: 1 }, { id: 2 }];
  const useThree = (record: { id: number }) => useLike({ record, id: record.id, count: 3 });
  const { result, rerender } = await renderHook(useThree, { initialProps: one });
  await act(async () => result.current.toggle());
  expect(result.current).toMatchObject({ isLiked: true, count: 4 });
  await rerender(other);
  expect(result.current).toMatchObject({ isLiked: false, count: 3 });
  await rerender(one);
  expect(result.current).toMatchObject({ isLiked: true, count: 4 });
});

test('who has no account on the forum reads the news, and writes nothing for anybody', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'sign_up_discourse', times: 9 });
  await open('CommPostDetailScreen', { topicId: newsCalled('Giá thuê').id, section: 'comment' });
  await screen.findByTestId(/message_input\.text_input$/);
  await write('Của ai đây?');
  await waitFor(() => expect(field().props.value).toBe('Của ai đây?'));
  const written = backend.sent.filter(({ path, body }) => path === '/forum/posts.json' && body);
  expect(written).toEqual([]);
});

test('a question whose answer was lost is asked once, also when the chat can’t be looked up', async () => {
  await join();
  const news = newsCalled('Lãi suất');
  await open('CommAIChatScreen', { topicId: news.id, title: news.title, initialQuestion: '' });
  await waitFor(() => expect(field().props.editable).toBe(true));
  backend.control.faults.add({ kind: 'lost', path: '/forum/posts.json', times: 1 });
  backend.control.faults.add({ kind: 'failing', path: '/forum/t/', times: 1 });
  await write('Nên chọn kỳ hạn nào?');
  await waitFor(() => expect(field().props.value).toBe('Nên chọn kỳ hạn nào?'));
  await fireEvent.press(screen.getByTestId('send-comment'));
  await waitFor(() => expect(field().props.value).toBe(''));
  expect(await screen.findByText('Nên chọn kỳ hạn nào?')).toBeTruthy();
  expect(backend.control.community.posts({ customerId: id })).toHaveLength(1);
});

test('a question is answered live, and its chat is in the list', async () => {
  await join();
  const news = newsCalled('Lãi suất');
  backend.control.faults.add({ kind: 'lost', path: '/forum/posts.json', times: 1 });
  await open('CommAIChatScreen', { topicId: news.id, title: news.title, initialQuestion: 'Chia nhỏ sổ?' });
  expect(await screen.findByText('Chia nhỏ sổ?')).toBeTruthy();
  await waitFor(() => expect(backend.control.community.posts({ customerId: id })).toHaveLength(1));
  backend.store.clock.advance(5000);
  await act(async () => backend.store.catchUp());
  expect(await screen.findByText(/^Theo bài/)).toBeTruthy();
  await screen.unmount();
  await open('CommChatListScreen');
  await fireEvent.press(await screen.findByText(news.title));
  expect(openScreens()).toContain('CommAIChatScreen');
});

test.each([
  [0, false],
  [60_000, true],
])('while a question has had no answer for %d ms, another one can be written: %s', async (age, isOpen) => {
  await join();
  const { id: topicId, title } = newsCalled('Lãi suất');
  await open('CommAIChatScreen', { topicId, title, initialQuestion: 'Chia nhỏ sổ?' });
  await waitFor(() => expect(backend.control.community.posts({ customerId: id })).toHaveLength(1));
  await screen.unmount();
  const now = serverNow();
  jest.spyOn(serverTime, 'serverNow').mockReturnValue(now + age);
  await open('CommAIChatScreen', { topicId, title, initialQuestion: '' });
  await screen.findByText('Chia nhỏ sổ?');
  await settled(backend);
  expect(field().props.editable).toBe(isOpen);
  expect(screen.queryAllByText(/^Trợ lý chưa trả lời/)).toHaveLength(isOpen ? 1 : 0);
});

test.each([
  [59, 'second_ago', 59],
  [89, 'minutes_ago', 1],
  [90, 'minutes_ago', 2],
  [3569, 'minutes_ago', 59],
  [3570, 'hours_ago', 1],
  [29.4 * 86_400, 'days_ago', 29],
])('%d seconds ago is %s %d', (seconds, key, value) => {
  const date = new Date(serverNow() - seconds * 1000).toISOString();
  expect(getTimeKey(date)).toEqual({ key: `comm_news_component.${key}`, value });
});

test('what has just been written is not 0 seconds old', () => {
  expect(ageOf(new Date(serverNow()).toISOString())).toBe('vừa xong');
});

test('HTML becomes text', () => {
  expect(stripHtmlTags('<p>Lãi &#60; 5% &amp; tăng</p> <b')).toBe('Lãi < 5% & tăng ');
  expect(stripHtmlTags('&#9999999; &constructor;')).toBe('&#9999999; &constructor;');
});

test.each([
  ['21:59:00', false],
  ['22:30:00', true],
  ['02:00:00', true],
  ['06:30:00', false],
])('at %s in Vietnam it is night: %s', (time, expected) => {
  expect(isNight(Date.parse(`2026-03-02T${time}+07:00`))).toBe(expected);
});
