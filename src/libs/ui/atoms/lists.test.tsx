import { fireEvent, render, screen } from '@testing-library/react-native';
import { store } from '@/core/state';
import { FlatList, ScrollView, SectionList } from '@/libs/ui';

const drag = { nativeEvent: { contentOffset: { x: 0, y: 0 }, velocity: { x: 0, y: 0 } } };
const isScrolling = () => store.getState().fab.scrolling;

test.each([
  ['ScrollView', () => <ScrollView testID="list" />],
  ['FlatList', () => <FlatList testID="list" data={[]} renderItem={() => null} />],
  ['SectionList', () => <SectionList testID="list" sections={[]} />],
])('%s tells while a finger drags it', async (_, List) => {
  await render(<List />);
  await fireEvent(screen.getByTestId('list'), 'scrollBeginDrag', drag);
  expect(isScrolling()).toBe(true);
  await fireEvent(screen.getByTestId('list'), 'scrollEndDrag', drag);
  expect(isScrolling()).toBe(false);
});
