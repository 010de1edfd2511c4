import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { store } from '@/core/state';
import { FlatList, ScrollView, SectionList, UnderButton } from '@/libs/ui';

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

test('the last rows of a list can be scrolled past the floating button, once', async () => {
  const paddingOf = (id: string) =>
    StyleSheet.flatten(screen.getByTestId(id).props.contentContainerStyle)?.paddingBottom;
  await render(
    <UnderButton value>
      <ScrollView testID="pages" horizontal>
        <ScrollView testID="page" contentContainerStyle={{ padding: 16 }}>
          <ScrollView testID="inner" />
        </ScrollView>
      </ScrollView>
    </UnderButton>,
  );
  expect(['pages', 'page', 'inner'].map(paddingOf)).toEqual([undefined, 136, undefined]);
});
