import { act, renderHook, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { store } from '@/core/state';
import { t } from '@/core/texts';
import { connectBackend } from '@/testing/backend';
import { setRodizoAccount, setRodizoLoginLink } from '../../state/slices/stock';
import {
  appGraphql,
  frsGraphql,
  stockGraphql,
  useFRSQuery,
  useLazyFRSQuery,
  useLazyStockQuery,
  useLazyWQuery,
  useStockMutation,
  useWMutation,
  useWQuery,
} from '..';
import { push } from '../../navigation';

jest.mock('../../navigation', () => ({ closeShowing: jest.fn(), push: jest.fn() }));

const PING = appGraphql(`query ping { ping }`);
const PING_IT = appGraphql(`mutation ping { ping }`);
const PING_FRS = frsGraphql(`query ping { ping }`);
const PING_STOCK = stockGraphql(`query ping { ping }`);
const PING_STOCK_IT = stockGraphql(`mutation ping { ping }`);

let backend: ReturnType<typeof connectBackend>;
const refuse = (message: string) =>
  backend.control.faults.add({ kind: 'refusing', operation: 'ping', message });

beforeEach(() => {
  backend = connectBackend();
  jest.clearAllMocks();
});

test('a query tells of each answer; a refetch keeps data and loading, and its failure needs no catch', async () => {
  const onCompleted = jest.fn();
  const onError = jest.fn();
  const drawn: boolean[] = [];
  const { result } = await renderHook(() => {
    const query = useWQuery(PING, { onCompleted, onError });
    drawn.push(query.loading);
    return query;
  });
  await waitFor(() => expect(onCompleted).toHaveBeenCalledWith({ ping: true }));
  drawn.length = 0;

  await act(async () => {
    await result.current.refetch();
  });
  expect(onCompleted).toHaveBeenCalledTimes(2);
  refuse('common.busy');
  await act(async () => {
    void result.current.refetch();
  });
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
  await act(async () => {
    void result.current.refetch();
  });
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(2));
  expect(onError.mock.lastCall[0].graphQLErrors[0].message).toBe('common.busy');
  await act(async () => {
    await result.current.renew();
  });
  expect(result.current.error).toBeDefined();
  expect(onError).toHaveBeenCalledTimes(2);
  expect(result.current.data).toEqual({ ping: true });
  expect(drawn).not.toContain(true);
});

test('what loads by itself tells by itself why it was refused', async () => {
  const toast = jest.spyOn(Toast, 'show').mockImplementation();
  refuse('invalid_pin_code');
  await renderHook(() => useWQuery(PING));
  await waitFor(() =>
    expect(toast).toHaveBeenCalledWith(expect.objectContaining({ text1: t('invalid_pin_code') })),
  );
});

test('a cached query is drawn at once and asked again', async () => {
  const first = await renderHook(() => useFRSQuery(PING_FRS));
  await waitFor(() => expect(first.result.current.loading).toBe(false));
  const second = await renderHook(() => useFRSQuery(PING_FRS));
  expect(second.result.current.data).toEqual({ ping: true });
  await waitFor(() => expect(backend.sent).toHaveLength(2));
});

test('a mutation rejects without an error handler and resolves with one', async () => {
  refuse('invalid_pin_code');
  const onError = jest.fn();
  const { result } = await renderHook(() => ({
    bare: useWMutation(PING_IT),
    handled: useWMutation(PING_IT, { onError }),
  }));
  await act(async () => {
    await expect(result.current.bare[0]()).rejects.toMatchObject({
      graphQLErrors: [{ message: 'invalid_pin_code' }],
    });
    expect((await result.current.handled[0]()).data).toBeUndefined();
  });
  expect(onError).toHaveBeenCalledTimes(1);
  expect(result.current.handled[1]).toMatchObject({ called: true, loading: false, error: expect.anything() });
});

test('no lazy query rejects', async () => {
  refuse('common.busy');
  const onError = jest.fn();
  const { result } = await renderHook(() => ({
    main: useLazyWQuery(PING, { onError }),
    frs: useLazyFRSQuery(PING_FRS, { onError } as never),
  }));
  expect(result.current.frs[1].loading).toBe(true);
  await act(async () => {
    expect(await result.current.main[0]()).toEqual({ error: expect.anything() });
    expect(await result.current.frs[0]()).toMatchObject({ data: {}, error: expect.anything() });
  });
  expect(onError).toHaveBeenCalledTimes(1);
  expect(result.current.frs[1]).toMatchObject({ loading: false, error: expect.anything() });
});

test('the latest run of a lazy query decides what is shown', async () => {
  const { result } = await renderHook(() => useLazyWQuery(PING));
  await act(async () => {
    const first = backend.holdAnswer({ operation: 'ping' });
    const slow = result.current[0]({ variables: { word: 'v' } as never });
    await first.arrived;
    refuse('common.busy');
    await result.current[0]({ variables: { word: 'vn' } as never });
    first.answer();
    expect((await slow).data).toEqual({ ping: true });
  });
  expect(result.current[1]).toMatchObject({ loading: false, error: expect.anything() });
  expect(result.current[1].data).toBeUndefined();
});

test('a stock query shows the latest answer only, and what was read stands when it fails', async () => {
  const { result } = await renderHook(() => useLazyFRSQuery(PING_FRS));
  await act(async () => {
    const first = backend.holdAnswer({ operation: 'ping' });
    const slow = result.current[0]({ variables: { word: 'v' } as never });
    await first.arrived;
    await result.current[0]({ variables: { word: 'vn' } as never });
    refuse('common.busy');
    await result.current[0]({ variables: { word: 'vn' } as never });
    first.answer();
    await slow;
  });
  expect(result.current[1]).toMatchObject({ data: { ping: true }, error: expect.anything() });
  await act(async () => {
    await result.current[0]({ variables: { word: 'vnm' } as never });
  });
  expect(result.current[1].data).toBeUndefined();
});

test('an expired login at the securities partner opens its page once, and a refused customer is marked', async () => {
  store.dispatch(setRodizoAccount({ status: 'APPROVED', custody_code: '088C1 & 2' }));
  store.dispatch(setRodizoLoginLink('https://partner.example/login'));
  const onError = jest.fn();
  const { result } = await renderHook(() => ({
    query: useLazyStockQuery(PING_STOCK),
    mutation: useStockMutation(PING_STOCK_IT, { onError }),
  }));

  refuse('CUSTOMER_REFRESH_TOKEN_EXPIRED');
  await act(async () => {
    await result.current.query[0]();
    expect((await result.current.mutation[0]()).data).toBeUndefined();
  });
  expect(onError).toHaveBeenCalledTimes(1);
  expect(store.getState().stock).toMatchObject({
    rodizoAccount: { status: 'APPROVED', tokenExpired: true },
    isUserBlockedToUseRodizo: false,
  });
  expect(push).toHaveBeenCalledTimes(1);
  const opened = jest.mocked(push).mock.lastCall?.[1] as { url: string } | undefined;
  expect(new URL(opened?.url ?? '').searchParams.get('username')).toBe('088C1 & 2');

  backend.control.faults.clear();
  refuse('Forbidden');
  await act(async () => {
    await result.current.query[0]();
  });
  expect(store.getState().stock.isUserBlockedToUseRodizo).toBe(true);
});
