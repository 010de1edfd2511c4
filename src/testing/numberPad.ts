import { fireEvent, screen, within } from '@testing-library/react-native';

const key = (digit: string) =>
  screen.getAllByTestId(/\.keyboard_item\.touch_area$/).find((item) => within(item).queryByText(digit))!;

/** Types on the number pad, one key after another. */
export const typeDigits = async (digits: string) => {
  for (const digit of digits) await fireEvent.press(key(digit));
};
