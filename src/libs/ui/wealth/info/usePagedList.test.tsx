import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useCursorList, type CursorPage } from '@/core/hooks';
import { draw, PHONE } from '@/testing/draw';
import { nextTurn } from '@/testing/turns';
import { usePagedList } from './usePagedList';

const listOf = async (state: 'loading' | 'read') => {
  const pages = {
    state,
    refreshing: false,
    loadingMore: false,
    isMoreUnread: false,
    refresh: jest.fn(),
    loadMore: jest.fn(),
    loadFirstTime: jest.fn(),
    onScroll: jest.fn(),
  };
  const { result } = await renderHook(() => usePagedList({ pages, testIDScreen: 'test' }), {
    wrapper: ({ children }) => <SafeAreaProvider initialMetrics={PHONE}>{children}</SafeAreaProvider>,
  });
  const lay = (list: number, rows: number) => {
    result.current.onLayout({ nativeEvent: { layout: { height: list } } } as never);
    result.current.onContentSizeChange(390, rows);
  };
  return { pages, lay };
};

test('rows that leave room on the screen bring the next page, since nobody can scroll them', async () => {
  const { pages, lay } = await listOf('read');
  lay(700, 701);
  expect(pages.loadMore).not.toHaveBeenCalled();
  lay(700, 600);
  expect(pages.onScroll).toHaveBeenCalled();
  expect(pages.loadMore).toHaveBeenCalledTimes(1);
});

test('placeholders bring none', async () => {
  const { pages, lay } = await listOf('loading');
  lay(700, 300);
  expect(pages.loadMore).not.toHaveBeenCalled();
});

test('a next page that could not be read says so, and is asked for again when the customer wants it', async () => {
  const answers: (CursorPage<string> | undefined)[] = [
    { nodes: ['a'], page_info: { end_cursor: '1', has_next_page: true } },
    undefined,
    { nodes: ['b'] },
  ];
  const read = jest.fn(async () => answers.shift());
  let rows: readonly string[] | undefined;
  let list: ReturnType<typeof usePagedList>;
  const Page = () => {
    const pages = useCursorList(read);
    const drawn = usePagedList({ pages, what: 'các lệnh', testIDScreen: 'test' });
    useEffect(() => {
      rows = pages.rows;
      list = drawn;
    });
    return drawn.ListFooterComponent;
  };
  await draw(<Page />);
  // Each drawing tells once more that the end is near.
  for (let drawing = 0; drawing < 3; drawing += 1) await act(() => list.onEndReached());
  expect(read).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Chưa tải được các lệnh')).toBeTruthy();
  await fireEvent.press(screen.getByText('Thử lại'));
  expect(rows).toEqual(['a', 'b']);
  expect(screen.queryByText('Thử lại')).toBeNull();
});

test('“Thử lại” asks once for a list that is read only once', async () => {
  let answer: (page: CursorPage<string>) => void;
  const read = jest.fn<Promise<CursorPage<string> | undefined>, []>(async () => undefined);
  const Page = () => {
    const pages = useCursorList(read, { isReadOnce: true });
    return usePagedList({ pages, testIDScreen: 'test' }).ListEmptyComponent;
  };
  await draw(<Page />);
  read.mockImplementation(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  await fireEvent.press(screen.getByText('Thử lại'));
  await nextTurn();
  await act(() => answer({ nodes: ['a'] }));
  expect(read).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Thử lại')).toBeNull();
});
