import { fireEvent, screen, within } from '@testing-library/react-native';

const key = (text: string) => {
  const keys = screen.getAllByTestId(/\.keyboard_item\.touch_area$/);
  return text === 'del' ? keys.at(-1)! : keys.find((item) => within(item).queryByText(text))!;
};

/** Types on the number pad, one key after another. */
export const typeDigits = async (digits: string) => {
  for (const digit of digits) await fireEvent.press(key(digit));
};

export const deleteDigit = () => fireEvent.press(key('del'));
