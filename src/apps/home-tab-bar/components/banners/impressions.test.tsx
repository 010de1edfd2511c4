import { act, renderHook } from '@testing-library/react-native';
import { recordedCalls } from '@/platform/recorded-calls';
import { useImpressions } from './useImpressions';

const seen = () =>
  recordedCalls
    .filter(({ service, values }) => service === 'analytics' && values[0] === 'impression_banner')
    .map(({ values }) => (values[1] as { campaign_id: number }).campaign_id);

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('banners count as seen after three quiet seconds in view; every change starts anew', async () => {
  const { result } = await renderHook(useImpressions);
  const show = (...ids: number[]) =>
    act(() =>
      result.current.onViewableItemsChanged?.({
        viewableItems: ids.map((campaign_id) => ({ item: { campaign_id } })),
      } as never),
    );
  await show(1);
  await wait(5000);
  expect(seen()).toEqual([]);

  await act(() => result.current.setIsInView(true));
  await wait(2900);
  await show(1, 2);
  await wait(2900);
  expect(seen()).toEqual([]);
  await wait(200);
  expect(seen()).toEqual([1, 2]);

  await show(1);
  await wait(3100);
  expect(seen()).toEqual([1, 2, 1]);
});
