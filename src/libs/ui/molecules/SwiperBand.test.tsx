import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { draw } from '@/testing/draw';
import { Swiper } from './Swiper';

const turner = () => screen.getByRole('adjustable');
const turn = (actionName: string) =>
  fireEvent(turner(), 'accessibilityAction', { nativeEvent: { actionName } });

test('who listens to a phone turns the pages, and hears which one shows', async () => {
  await draw(
    <Swiper>
      <Text>Một</Text>
      <Text>Hai</Text>
    </Swiper>,
  );
  const shows = (text: string) => expect(turner()).toHaveAccessibilityValue({ text });
  shows('1 / 2');
  await turn('decrement');
  shows('1 / 2');
  await turn('increment');
  await waitFor(() => shows('2 / 2'));
});
