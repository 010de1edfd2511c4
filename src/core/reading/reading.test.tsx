import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { appGraphql, useWQuery } from '@/core/graphql';
import {
  useCursorList,
  useFocusedRead,
  useOnceRead,
  usePaginatedList,
  useReturning,
  useWhile,
  type CursorList,
} from '@/core/hooks';
import { goBack, navigate } from '@/core/navigation';
import '@/core/session';
import { store, updateUserInfo } from '@/core/state';
import { lock, unlock } from '@/core/state/slices/pinCode';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { nextTurn, settled } from '@/testing/turns';

const SHOWN = appGraphql(`query shown { ping }`);
const LISTED = appGraphql(`
  query listed($input: GetAssetsInput) {
    mutual_fund_assets(input: $input) { total docs { code } }
  }
`);

let backend: ReturnType<typeof connectBackend>;
beforeAll(async () => {
  backend = connectBackend();
  await signInAs('invested');
});

const timesSent = (operation: string) =>
  backend.sent
    .map(({ body }) => body)
    .join()
    .split(`"operationName":"${operation}"`).length - 1;

test('what a screen shows is read anew each time that the customer comes to it', async () => {
  const visit = jest.fn(async () => 'read');
  const tell = jest.fn();
  const Page = () => {
    useOnceRead(useWQuery(SHOWN).data, tell);
    useFocusedRead(visit);
    const list = usePaginatedList(LISTED, {
      limit: 1,
      parseVariables: (page, limit) => ({ input: { page, limit } }),
      parseData: ({ mutual_fund_assets }) => mutual_fund_assets,
    });
    const { onScroll, loadMore } = list;
    const isRead = list.state === 'read';
    useEffect(() => {
      if (!isRead) return;
      onScroll();
      void loadMore();
    }, [isRead, onScroll, loadMore]);
    return null;
  };
  const reads = async () => {
    await settled(backend);
    return [timesSent('shown'), timesSent('listed'), visit.mock.calls.length];
  };
  await openApp({ routes: { MenuScreen: Page }, open: [['MenuScreen'], ['SettingScreen']] });
  // Under another screen nobody has seen it yet.
  expect(await reads()).toEqual([1, 2, 0]);
  await act(goBack);
  expect(await reads()).toEqual([2, 3, 1]);
  // Both pages of the list come at once.
  expect(backend.sent.findLast(({ body }) => body.includes('listed'))?.body).toContain('"limit":2');
  // A link may lead to the screen that shows.
  await act(() => navigate('MenuScreen'));
  expect(await reads()).toEqual([3, 4, 2]);
  await act(() => navigate('SettingScreen'));
  expect(await reads()).toEqual([3, 4, 2]);
  expect(tell).toHaveBeenCalledTimes(1);
});

test('who comes back to a list finds all that was read of it, and what comes next still comes', async () => {
  const asked: string[] = [];
  let list: CursorList<string>;
  const Page = () => {
    const read = useCursorList(async (after = '0') => {
      asked.push(after);
      return { nodes: [after], page_info: { end_cursor: `${Number(after) + 1}`, has_next_page: true } };
    });
    useEffect(() => {
      list = read;
    });
    return null;
  };
  await openApp({ routes: { MenuScreen: Page }, open: [['MenuScreen']], others: ['SettingScreen'] });
  await act(() => list.loadMore());
  await act(() => navigate('SettingScreen'));
  await act(goBack);
  expect(list!.rows).toEqual(['0', '1']);
  expect(asked).toEqual(['0', '1', '0', '1']);
  // It is read anew while the next page is on its way.
  await act(() => Promise.all([list.loadMore(), list.renew()]));
  expect(list!.rows).toEqual(['0', '1', '2']);
});

test('a page without rows does not end a list that goes on', async () => {
  const pages = [[], ['a'], [], ['b'], []];
  const read = async (after = '0') => ({
    nodes: pages[Number(after)],
    // The last page says that there is more, and names itself.
    page_info: { end_cursor: `${Math.min(Number(after) + 1, 4)}`, has_next_page: true },
  });
  const { result } = await renderHook(() => useCursorList<string>(read), { wrapper: NavigationContainer });
  await waitFor(() => expect(result.current.rows).toEqual(['a']));
  await act(() => result.current.loadMore());
  expect(result.current.rows).toEqual(['a', 'b']);
  await act(() => result.current.loadMore());
  expect(result.current).toMatchObject({ rows: ['a', 'b'], state: 'read', loadingMore: false });
});

test('a server may leave out an empty list, but a page that is missing was not read', async () => {
  const { result: list } = await renderHook(
    () => ({
      empty: useCursorList(async () => ({ nodes: null })),
      missing: useCursorList(async () => undefined),
      emptyPage: usePaginatedList(LISTED, {
        parseVariables: (page, limit) => ({ input: { page, limit } }),
        parseData: () => ({ docs: null, total: null }),
      }),
      missingPage: usePaginatedList(LISTED, {
        parseVariables: (page, limit) => ({ input: { page, limit } }),
        parseData: () => null,
      }),
    }),
    { wrapper: NavigationContainer },
  );
  await waitFor(() => {
    const { empty, missing, emptyPage, missingPage } = list.current;
    const states = [empty, missing, emptyPage, missingPage].map(({ state }) => state);
    expect(states).toEqual(['read', 'failed', 'read', 'failed']);
  });
  expect(list.current.emptyPage.data?.docs).toEqual([]);
});

test('what is followed shows also when an answer takes longer than the pause', async () => {
  jest.useFakeTimers();
  const answers: (() => void)[] = [];
  const read = jest.fn(() => new Promise<string>((resolve) => answers.push(() => resolve('done'))));
  let shown: string | undefined;
  const Page = () => {
    const { data, retry } = useFocusedRead(read);
    useWhile(!data, retry);
    useEffect(() => {
      shown = data;
    });
    return null;
  };
  await openApp({ routes: { MenuScreen: Page }, open: [['MenuScreen']] });
  await act(() => jest.advanceTimersByTimeAsync(12_000));
  expect(read).toHaveBeenCalledTimes(2);
  await act(async () => answers.at(-1)?.());
  expect(shown).toBe('done');
  jest.useRealTimers();
});

test('the next page of a list that is followed arrives on a slow line, too', async () => {
  jest.useFakeTimers();
  let list: CursorList<string>;
  const Page = () => {
    const read = useCursorList(async (after = '0') => {
      await new Promise((resolve) => setTimeout(resolve, 3000));
      return { nodes: [after], page_info: { end_cursor: '1', has_next_page: after === '0' } };
    });
    useWhile(!!read.rows, read.renew);
    useEffect(() => {
      list = read;
    });
    return null;
  };
  await openApp({ routes: { MenuScreen: Page }, open: [['MenuScreen']] });
  await act(() => jest.advanceTimersByTimeAsync(3000));
  // It is read anew for the first time when its end comes into sight.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  await act(() => void list.loadMore());
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(list!.rows).toEqual(['0', '1']);
  jest.useRealTimers();
});

test('nothing is followed behind the lock', async () => {
  jest.useFakeTimers();
  const read = jest.fn();
  const Page = () => {
    useWhile(true, read);
    return null;
  };
  await openApp({ routes: { MenuScreen: Page }, open: [['MenuScreen']] });
  await act(() => store.dispatch(lock()));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(read).not.toHaveBeenCalled();
  await act(() => store.dispatch(unlock()));
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(read).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a link to another thing has the screen that shows read it once', async () => {
  const read = jest.fn(async () => 'read');
  const Page = () => {
    useFocusedRead(read);
    return null;
  };
  const name = 'TierGiftDetailScreen';
  await openApp({ routes: { [name]: Page }, open: [[name, { giftId: 'shown', source: '' }]] });
  await act(() => navigate(name, { giftId: 'linked', source: '' }));
  await nextTurn();
  expect(read).toHaveBeenCalledTimes(2);
});

test('a page is drawn anew only when something changes that it shows', async () => {
  const answers: (() => void)[] = [];
  const read = () =>
    new Promise<string>((resolve) => answers.push(() => resolve(`answer ${answers.length}`)));
  const drawn: unknown[] = [];
  const { result, rerender } = await renderHook(
    ({ showsState }: { showsState: boolean }) => {
      const reading = useFocusedRead(read, { about: 'id' });
      drawn.push(showsState ? [reading.data, reading.refreshing] : reading.data);
      return reading;
    },
    { initialProps: { showsState: false }, wrapper: NavigationContainer },
  );
  expect(drawn).toEqual([undefined]);
  await act(async () => answers.shift()?.());
  await act(() => void result.current.refresh());
  expect(drawn).toEqual([undefined, 'answer 0']);
  // Whoever looks at more of it from now on sees how that stands, and its end.
  await rerender({ showsState: true });
  await act(async () => answers.shift()?.());
  expect(drawn.slice(2)).toEqual([
    ['answer 0', true],
    ['answer 0', false],
  ]);
});

test('that more is on its way shows only when it takes its time', async () => {
  jest.useFakeTimers();
  const answers: (() => void)[] = [];
  const read = (after = '0') =>
    new Promise<{ nodes: string[]; page_info: object }>((resolve) =>
      answers.push(() =>
        resolve({ nodes: [after], page_info: { end_cursor: `${Number(after) + 1}`, has_next_page: true } }),
      ),
    );
  const signs: boolean[] = [];
  const { result } = await renderHook(
    () => {
      const list = useCursorList(read);
      signs.push(list.loadingMore);
      return list;
    },
    { wrapper: NavigationContainer },
  );
  await act(async () => answers.shift()?.());
  for (const wait of [150, 250]) {
    await act(() => void result.current.loadMore());
    await act(() => jest.advanceTimersByTimeAsync(wait));
    await act(async () => answers.shift()?.());
  }
  expect(result.current.rows).toEqual(['0', '1', '2']);
  expect(signs.filter(Boolean)).toHaveLength(1);
  expect(signs.at(-1)).toBe(false);
  jest.useRealTimers();
});

test('who has no PIN, and so no unlock, finds what is new after a long absence, too', async () => {
  store.dispatch(updateUserInfo({ has_pin_code: false }));
  const visit = jest.fn();
  const Home = () => {
    useReturning(visit);
    return null;
  };
  await openApp({ routes: { MenuScreen: Home }, open: [['MenuScreen']] });
  const turn = (state: string) =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state as never));
  const now = jest.spyOn(Date, 'now');
  for (const minutes of [1, 60]) {
    turn('background');
    now.mockReturnValue(Date.now() + minutes * 60_000);
    turn('active');
    await act(nextTurn);
  }
  now.mockRestore();
  expect(visit).toHaveBeenCalledTimes(1);
});
