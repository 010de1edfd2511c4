import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { formatNumber } from '@/core/utils';
import { amountAfterKey, WAmountInputScreenTemplate, type WAmountInputScreenTemplateProps } from '@/libs/ui';
import { draw } from '@/testing/draw';

const Deposit = (props: Partial<WAmountInputScreenTemplateProps>) => {
  const [amount, setAmount] = useState(0);
  return (
    <WAmountInputScreenTemplate
      amount={amount ? formatNumber(amount, { decimalCount: 0 }) : ''}
      inputPlaceholder="Nhập số tiền"
      onKeyPress={(key) => setAmount((typed) => amountAfterKey(typed, key))}
      onSuggestionPress={setAmount}
      onUsingMaxAmount={() => setAmount(99_000_000)}
      showInputMax
      showSuggestions
      {...props}
    />
  );
};

const key = (text: string) => screen.getByText(text);
const shownAmount = () => screen.getByTestId('.input_value.text').props.children;

test('keys that come faster than the screen is drawn all count', async () => {
  await draw(<Deposit />);
  const keys = screen.getAllByTestId('.keyboard_item.touch_area');
  const pressed = ['1', '2', '000', '5'].map((text) => keys.find((each) => within(each).queryByText(text))!);
  await act(async () => {
    for (const each of pressed) each.props.onClick({ persist: () => undefined });
  });
  expect(shownAmount()).toBe('120,005');
});

test('a chip and the maximum set the amount; the maximum is offered on an empty field only', async () => {
  await draw(<Deposit initialSuggestions={[10_000_000]} />);
  await fireEvent.press(screen.getByText('Nhập số tối đa'));
  expect(shownAmount()).toBe('99,000,000');
  expect(screen.queryByText('Nhập số tối đa')).toBeNull();
  await fireEvent.press(screen.getByText('990,000,000'));
  expect(shownAmount()).toBe('990,000,000');
});

test('an error is shown and does not keep the customer from going on', async () => {
  const onSubmitPress = jest.fn();
  await draw(<Deposit error="Vượt hạn mức" onSubmitPress={onSubmitPress} />);
  expect(screen.getByText('Vượt hạn mức')).toBeTruthy();
  await fireEvent.press(screen.getByText('Tiếp tục'));
  expect(onSubmitPress).toHaveBeenCalledTimes(1);
});

test.each([
  [true, '000'],
  [false, '.'],
])('with integerOnly %s the last key is "%s"', async (integerOnly, text) => {
  const onKeyPress = jest.fn();
  await draw(<Deposit integerOnly={integerOnly} onKeyPress={onKeyPress} />);
  await fireEvent.press(key(text));
  expect(onKeyPress).toHaveBeenCalledWith(text);
});
