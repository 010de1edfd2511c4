import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { draw } from '@/testing/draw';
import { SwipePages } from './SwipePages';
import { Swiper } from './Swiper';

jest.mock('./Swiper', () => ({ Swiper: jest.fn(() => null) }));

test('a page that is passed on the way to another one is not chosen; one that a finger brings is', async () => {
  const chosen: number[] = [];
  const pages = (index: number) => (
    <SwipePages index={index} onChangeIndex={(page) => void chosen.push(page)}>
      <Text>1</Text>
      <Text>2</Text>
      <Text>3</Text>
    </SwipePages>
  );
  await draw(pages(0));
  await screen.rerender(pages(2));
  const swiper = () => jest.mocked(Swiper).mock.lastCall![0];
  const arriveAt = (page: number) => act(() => swiper().onIndexChanged!(page));
  await arriveAt(1);
  await arriveAt(2);
  expect(chosen).toEqual([]);
  await act(() => swiper().onHold!(true));
  await arriveAt(1);
  expect(chosen).toEqual([1]);
});
