import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { TSKeyboard, type TSKeyboardProps } from '@/libs/ui';
import { draw } from '@/testing/draw';

const LIMIT = 500_000_000;

const Screen = ({ start, ...props }: Partial<TSKeyboardProps> & { start: number }) => {
  const [amount, setAmount] = useState(start);
  return (
    <TSKeyboard
      {...props}
      value={amount}
      onChangeValue={(next) => {
        setAmount(Math.min(next, LIMIT));
        props.onChangeValue?.(next);
      }}
      onConfirm={jest.fn()}
    />
  );
};

/** All in one go, faster than the screen is drawn. */
const type = (keys: string[]) =>
  act(async () => {
    const areas = screen.getAllByTestId('.keyboard_item.touch_area');
    for (const key of keys) {
      const area = areas.find((each) =>
        key === 'del' ? !within(each).queryByText(/./) : within(each).queryByText(key),
      );
      area?.props.onClick({ persist: () => undefined });
    }
  });

test.each([
  ['digits build a number', 0, ['5', '0', '000'], 50_000],
  ['noughts before anything is typed', 0, ['000', '0'], 0],
  ['the first delete clears what was there, later ones take a digit', 500_000, ['del', '1', '2', 'del'], 1],
  ['deleting the last digit leaves 0', 9, ['del', '7', 'del', 'del'], 0],
])('%s', async (_, start, keys, expected) => {
  const onChangeValue = jest.fn();
  await draw(<Screen start={start} onChangeValue={onChangeValue} />);
  await type(keys);
  expect(onChangeValue).toHaveBeenLastCalledWith(expected);
});

test.each([
  [['5', '000', '000'], 5_000_000],
  [['000', '5'], 500_000_005],
])('an amount that nobody typed gives way to the first digit: %j', async (keys, expected) => {
  const onChangeValue = jest.fn();
  await draw(<Screen isProposed start={50_000} onChangeValue={onChangeValue} />);
  await type(keys);
  expect(onChangeValue).toHaveBeenLastCalledWith(expected);
});

test('keys build on what the screen keeps, not on what it turned down', async () => {
  const onChangeValue = jest.fn();
  await draw(<Screen start={LIMIT} onChangeValue={onChangeValue} />);
  await type(['9']);
  await type(['1']);
  expect(onChangeValue).toHaveBeenLastCalledWith(LIMIT * 10 + 1);
});

test('a chip replaces the amount; hidden, only the button stays', async () => {
  const onChangeValue = jest.fn();
  const chips = { suggestionList: [10_000_000], minSuggestion: 200_000, maxSuggestion: LIMIT };
  await draw(<Screen start={1_234} onChangeValue={onChangeValue} suggestCurrency=" đ" {...chips} />);
  await fireEvent.press(screen.getByText('1,234,000 đ'));
  expect(onChangeValue).toHaveBeenCalledWith(1_234_000);

  await draw(<Screen start={0} visibleKeyboard={false} {...chips} />);
  expect(screen.getByText('Tiếp tục')).toBeTruthy();
  expect(screen.queryByText('10,000,000')).toBeNull();
});
