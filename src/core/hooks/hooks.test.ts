import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appGraphql } from '@/core/graphql';
import { connectBackend, signInAs } from '@/testing/backend';
import { seededCustomers } from '../../../backend/index';
import { daysHeld } from '../../../backend/savings/term';
import { movePoints } from '../../../backend/tiers/points';
import { useCountDown, usePaginatedList, useTimeProgress } from '.';

const FUNDS = appGraphql(`
  query funds($input: GetAssetsInput) {
    mutual_fund_assets(input: $input) {
      total
      docs {
        code
      }
    }
  }
`);

const POINTS = appGraphql(`
  query points($input: PointTransactionsInput) {
    vo_point_transactions(input: $input) {
      total
      docs {
        pointsAmount
      }
    }
  }
`);

const useFunds = (onError?: () => void, size = 1, most = 100) =>
  usePaginatedList(FUNDS, {
    limit: size,
    parseVariables: (page, limit) => ({ input: { page, limit: Math.min(limit, most) } }),
    parseData: ({ mutual_fund_assets: page }) => ({ docs: page?.docs ?? [], total: page?.total ?? 0 }),
    onError,
  });

describe('a list that loads page by page', () => {
  let backend: ReturnType<typeof connectBackend>;
  beforeAll(async () => {
    backend = connectBackend();
    await signInAs('invested');
  });
  const open = async (onError = () => undefined) => {
    backend.sent.length = 0;
    const { result } = await renderHook(() => useFunds(onError));
    await waitFor(() => expect(result.current.data?.docs).toHaveLength(1));
    return result;
  };
  const codesOf = (list: { data?: { docs: unknown[] } }) =>
    list.data?.docs.map((fund) => (fund as any)?.code);

  test('loads more only after a scroll, and one page at a time', async () => {
    const list = await open();
    await act(() => list.current.loadMore());
    expect(list.current.data?.docs).toHaveLength(1);

    await act(async () => {
      list.current.onScroll();
      list.current.onScroll();
      await list.current.loadMore();
    });
    await waitFor(() => expect(list.current.data?.docs).toHaveLength(2));
    expect(new Set(codesOf(list.current)).size).toBe(2);
  });

  test('asks for a page that failed again', async () => {
    const onError = jest.fn();
    const list = await open(onError);
    list.current.onScroll();
    backend.control.faults.add({ kind: 'failing', operation: 'mutual_fund_assets', times: 1 });
    await act(() => list.current.loadMore());
    expect(onError).toHaveBeenCalledTimes(1);
    expect(list.current).toMatchObject({ loadingMore: false, data: { docs: [{}] } });

    const first = codesOf(list.current);
    await act(() => list.current.loadMore());
    await act(() => list.current.refresh());
    expect(codesOf(list.current)).toEqual(first);
    const pages = backend.sent.flatMap(({ body }) => /"page":(\d)/.exec(body)?.[1] ?? []);
    expect(pages).toEqual(['1', '2', '2', '1']);
  });

  test('leaves nothing out where the server gives less at once than it is asked for', async () => {
    const { result: list } = await renderHook(() => useFunds(undefined, 2, 3));
    await waitFor(() => expect(list.current.data?.docs).toHaveLength(2));
    list.current.onScroll();
    await act(() => list.current.loadMore());
    const all = codesOf(list.current);
    expect(new Set(all).size).toBe(4);
    await act(() => list.current.renew());
    await act(() => list.current.loadMore());
    expect(codesOf(list.current)).toEqual(all);
  });

  test('shows what comes meanwhile, and everything once', async () => {
    const move = (points: number) =>
      movePoints(backend.store, {
        customerId: seededCustomers.invested.id,
        points,
        description: 'refund_points',
      });
    [1, 2, 3].forEach(move);
    const { result: list } = await renderHook(() =>
      usePaginatedList(POINTS, {
        limit: 2,
        parseVariables: (page, limit) => ({ input: { page, limit } }),
        parseData: ({ vo_point_transactions }) => vo_point_transactions,
      }),
    );
    const amounts = () => list.current.data?.docs.slice(0, 4).map(({ pointsAmount }) => pointsAmount);
    await waitFor(() => expect(amounts()).toEqual([3, 2]));
    move(4);
    list.current.onScroll();
    await act(() => list.current.loadMore());
    expect(amounts()).toEqual([4, 3, 2, 1]);
  });

  test('ends with an empty page, though the server counts more', async () => {
    backend.sent.length = 0;
    const { result: list } = await renderHook(() =>
      usePaginatedList(FUNDS, {
        limit: 4,
        parseVariables: (page, limit) => ({ input: { page, limit } }),
        parseData: ({ mutual_fund_assets: page }) => ({ docs: page?.docs, total: 99 }),
      }),
    );
    await waitFor(() => expect(list.current.data?.docs).toHaveLength(4));
    list.current.onScroll();
    for (let drawing = 0; drawing < 4; drawing += 1) await act(() => list.current.loadMore());
    expect(new Set(codesOf(list.current)).size).toBe(7);
    expect(backend.sent).toHaveLength(3);
  });

  test('a page that arrives after a refresh is not appended to the new list', async () => {
    const list = await open();
    list.current.onScroll();
    const next = backend.holdAnswer({ operation: 'mutual_fund_assets' });
    await act(async () => {
      const more = list.current.loadMore();
      await list.current.refresh();
      next.answer();
      await more;
    });
    expect(list.current.data?.docs).toHaveLength(1);
    expect(list.current.loadingMore).toBe(false);
  });
});

describe('a count-down', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const pass = (seconds: number) => act(async () => void jest.advanceTimersByTime(seconds * 1000));

  test('ends at its end, counts time in the background, and never runs twice at once', async () => {
    const { result } = await renderHook(() => useCountDown(60));
    await act(async () => result.current.startCountdown());
    await pass(1);
    await act(async () => result.current.startCountdown());
    await pass(1);
    expect(result.current.countdown).toBe(58);

    jest.setSystemTime(Date.now() + 40_000);
    await pass(1);
    expect(result.current.countdown).toBe(17);
    await pass(30);
    expect(result.current.countdown).toBe(0);

    await act(async () => result.current.resetCountdown());
    expect(result.current.countdown).toBe(60);
  });
});

test.each([
  ['2024-01-01', '2024-04-10', { totalDays: 100, holdingDays: 50, daysLeft: 50, percentage: 50 }],
  ['2024-01-01', '2024-02-10', { totalDays: 40, holdingDays: 50, daysLeft: -10, percentage: 125 }],
  ['2024-02-20T00:00:00Z', '2024-02-20T08:00:00Z', { totalDays: 0, percentage: 100 }],
  [undefined, '2024-02-10', { totalDays: 0, holdingDays: 0, daysLeft: 0, percentage: 0 }],
])('the progress from %s to %s', async (start, end, progress) => {
  jest.useFakeTimers({ now: new Date('2024-02-20T12:00:00Z') });
  const { result } = await renderHook(() => useTimeProgress(start, end));
  jest.useRealTimers();
  expect(result.current).toMatchObject(progress);
});

test.each([0, 0.5, 23.2, 24 * 9 + 23.5, 24 * 30, -12])(
  'the app counts the days of a term as the server does: after %d hours',
  async (hours) => {
    const { store: server } = connectBackend();
    const startedAt = server.clock.now() - hours * 3_600_000;
    const maturesAt = startedAt + 90 * 24 * 3_600_000;
    jest.useFakeTimers({ now: server.clock.now() });
    const [start, end] = [startedAt, maturesAt].map((time) => new Date(time).toISOString());
    const { result } = await renderHook(() => useTimeProgress(start, end));
    jest.useRealTimers();
    expect(result.current.holdingDays).toBe(daysHeld(server, { startedAt, maturesAt }));
  },
);

test('a page that stays open for days counts them when it is drawn anew', async () => {
  jest.useFakeTimers({ now: new Date('2026-01-01T02:00:00Z') });
  const { result, rerender } = await renderHook(() => useTimeProgress('2026-01-01', '2026-01-31'));
  expect(result.current.daysLeft).toBe(30);
  jest.setSystemTime(new Date('2026-01-04T02:00:00Z'));
  await rerender(undefined);
  expect(result.current.daysLeft).toBe(27);
  jest.useRealTimers();
});
