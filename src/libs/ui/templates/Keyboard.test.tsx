import { fireEvent, screen, within } from '@testing-library/react-native';
import { Keyboard } from '@/libs/ui';
import { draw } from '@/testing/draw';

// [what happens, on which key]
type Step = ['touchStart' | 'touchEnd' | 'press', string];

test.each<[string, Step[], string[]]>([
  [
    'a touch, and the press that the system makes of it',
    [
      ['touchStart', '1'],
      ['touchEnd', '1'],
      ['press', '1'],
    ],
    ['1'],
  ],
  [
    'the next thumb comes down before the last one leaves',
    [
      ['touchStart', '1'],
      ['touchStart', '2'],
      ['touchEnd', '1'],
      ['touchEnd', '2'],
    ],
    ['1', '2'],
  ],
  [
    'a press without a touch',
    [
      ['press', '3'],
      ['press', '3'],
    ],
    ['3', '3'],
  ],
])('keys: %s', async (_, steps, expected) => {
  const keys: string[] = [];
  await draw(<Keyboard onKeyPress={(key) => keys.push(key)} />);
  const all = screen.getAllByTestId('.keyboard_item.touch_area');
  for (const [event, text] of steps) {
    await fireEvent(
      all.find((key) => within(key).queryByText(text))!,
      event,
    );
  }
  expect(keys).toEqual(expected);
});
