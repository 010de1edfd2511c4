import { act, renderHook } from '@testing-library/react-native';
import { Subject } from 'rxjs';
import { client, stockGraphql, useLazyStockSubcription } from '..';

const STATUS = stockGraphql(`subscription status { ping }`);
const SECOND = 1000;

const open: Subject<unknown>[] = [];
jest.spyOn(client, 'subscribe').mockImplementation(() => {
  const events = new Subject();
  open.push(events);
  return events as never;
});

const setUp = async () => {
  open.length = 0;
  const { result, unmount } = await renderHook(() => useLazyStockSubcription(STATUS));
  const subscribe = () => act(async () => result.current[0]());
  const pass = (time: number) => act(async () => void jest.advanceTimersByTime(time));
  return { subscribe, pass, unmount, state: () => result.current[1] };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('reports the time-out also after data has come, and closes', async () => {
  const { subscribe, pass, state } = await setUp();
  await subscribe();
  await act(async () => open[0]?.next({ data: { ping: true } }));
  expect(state()).toEqual({ data: { ping: true } });
  await pass(30 * SECOND);
  expect(state()).toEqual({ error: 'SOCKET_TIME_OUT' });
  expect(open[0]?.observed).toBe(false);
});

test('a new subscription takes the place of the earlier one and of its count-down', async () => {
  const { subscribe, pass, state } = await setUp();
  await subscribe();
  await pass(20 * SECOND);
  await subscribe();
  expect(open.map(({ observed }) => observed)).toEqual([false, true]);
  await pass(20 * SECOND);
  expect(state()).toEqual({});
  expect(open[1]?.observed).toBe(true);
  await pass(10 * SECOND);
  expect(state()).toEqual({ error: 'SOCKET_TIME_OUT' });
});

test('ends with its component', async () => {
  const { subscribe, unmount } = await setUp();
  await subscribe();
  await unmount();
  expect(open[0]?.observed).toBe(false);
});
