import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { useNewsPages } from './useNewsFeed';

test('older news that can not be read are not said to be on their way, until they are asked for again', async () => {
  const answers = [true, false];
  const again = Promise.withResolvers<boolean>();
  const getPage = async () => answers.shift() ?? again.promise;
  const news = { newsList: [], hasNext: true };
  const { result } = await renderHook(() => useNewsPages({ news, getPage }), {
    wrapper: NavigationContainer,
  });
  const signs = () => [result.current.nextPage.loadingMore, result.current.nextPage.isMoreUnread];
  expect(signs()).toEqual([true, false]);
  await act(async () => result.current.readMore());
  expect(signs()).toEqual([false, true]);
  await act(async () => void result.current.nextPage.loadMore());
  expect(signs()[0]).toBe(true);
  await act(async () => again.resolve(true));
  expect(signs()).toEqual([true, false]);
});
