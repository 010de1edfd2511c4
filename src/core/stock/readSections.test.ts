import { act, renderHook } from '@testing-library/react-native';
import { inViewPort, useCheckSectionInViewPortLogic } from './readSections';

test.each([
  [0, 540, 100, 400, true],
  [0, 540, 200, 400, false],
  [300, 540, 100, 800, true],
  [300, 540, 100, 600, false],
  [0, 540, 0, 0, false],
])('from %s on, %s high: a section at %s, %s high', (top, height, itemTop, itemHeight, isSeen) => {
  expect(inViewPort(top, height, itemTop, itemHeight)).toBe(isSeen);
});

test('a section is read when the customer pauses at it, once a pause', async () => {
  jest.useFakeTimers();
  const read: string[] = [];
  const { result, rerender } = await renderHook(
    ({ isActive }: { isActive: boolean }) =>
      useCheckSectionInViewPortLogic(500, isActive, (section) => read.push(section)),
    { initialProps: { isActive: false } },
  );
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const scroll = (y: number) =>
    result.current.handleScrollEvent({ nativeEvent: { contentOffset: { x: 0, y } } });
  result.current.handleChangeLayout('chart', { offsetY: 0, height: 300 });
  result.current.handleChangeLayout('news', { offsetY: 600, height: 300 });
  await wait(5);
  expect(read).toEqual([]);

  await rerender({ isActive: true });
  await wait(5);
  expect(read).toEqual(['chart']);
  scroll(550);
  await wait(1);
  scroll(560);
  await wait(5);
  expect(read).toEqual(['chart', 'news']);
  jest.useRealTimers();
});
