import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { setAppTheme, store, updateUserInfo } from '@/core/state';
import { unlock } from '@/core/state/slices/pinCode';
import { showWait } from '@/core/utils';
import { recordedCalls } from '@/platform/recorded-calls';
import {
  Box,
  Button,
  STButton,
  Text,
  TextInput,
  TouchArea,
  WButton,
  type ButtonProps,
  type TouchAreaProps,
} from '@/libs/ui';

const MINUTE = 60_000;

const taps = () => {
  jest.advanceTimersByTime(1);
  return recordedCalls
    .filter(({ service, values }) => service === 'analytics' && values[0] === 'user_tap')
    .map(({ values }) => values[1] as Record<string, unknown>);
};

const draw = (element: React.ReactElement) => render(<Provider store={store}>{element}</Provider>);

beforeEach(async () => {
  jest.useFakeTimers();
  recordedCalls.length = 0;
  store.dispatch(updateUserInfo({ id: 'customer', has_pin_code: true }));
  store.dispatch(unlock());
  store.dispatch(setAppTheme({ appTheme: 'default' }));
});
afterEach(() => jest.useRealTimers());

const isLocked = () => store.getState().pinCode.isLocked;

test('every press starts the time until the lock anew, also one that is not logged', async () => {
  await draw(<TouchArea testID="area" enableTracking={false} />);
  const press = () => fireEvent.press(screen.getByTestId('area'));

  await press();
  await act(() => jest.advanceTimersByTime(4 * MINUTE));
  await press();
  await act(() => jest.advanceTimersByTime(4 * MINUTE));
  expect(isLocked()).toBe(false);
  expect(taps()).toEqual([]);

  await act(() => jest.advanceTimersByTime(MINUTE));
  expect(isLocked()).toBe(true);
});

test.each([
  ['on a phone', { pageX: 200, pageY: 780, timestamp: 1000 }, { pageX: 205, pageY: 776, timestamp: 1180 }],
  ['in a browser', { detail: 1, timeStamp: 1000 }, { detail: 2, timeStamp: 1180 }],
])('a double tap %s presses nothing that its first half has put there', async (_, first, second) => {
  const done: string[] = [];
  const Steps = () => {
    const [label, setLabel] = useState('Tiếp tục');
    const press = () => {
      done.push(label);
      if (done.length > 1) setLabel('Tôi đã chuyển khoản');
    };
    return <Button label={label} accessibilityLabel="next" testIDScreen="a" onPress={press} />;
  };
  await draw(<Steps />);
  const tap = (label: string, nativeEvent: object) =>
    fireEvent.press(screen.getByText(label), { nativeEvent });
  // What stands still can be pressed as quickly as a finger can.
  await tap('Tiếp tục', first);
  await tap('Tiếp tục', second);
  await tap('Tôi đã chuyển khoản', second);
  expect(done).toEqual(['Tiếp tục', 'Tiếp tục']);
  await tap('Tôi đã chuyển khoản', { ...first, timestamp: 3000, timeStamp: 3000 });
  expect(done).toHaveLength(3);
});

const row = (
  <Box>
    <Box />
    <Text>Nạp tiền</Text>
  </Box>
);

test.each<[string, TouchAreaProps, Record<string, unknown>]>([
  [
    'the text that is read',
    { testID: 'a', accessibilityLabel: 'b', children: row },
    { label: 'Nạp tiền', button_id: 'a' },
  ],
  [
    'a label of its own',
    { accessibilityLabel: 'b', label: 'Back', children: row },
    { label: 'Back', button_id: 'b' },
  ],
  [
    'nothing to read',
    { type: 'tab', extraLogParams: { tab: 'fs' } },
    { label: 'NO LABEL', button_id: '', type: 'tab', tab: 'fs' },
  ],
])('a press is logged with %s', async (_, props, logged) => {
  await draw(<TouchArea onPress={() => undefined} {...props} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(taps()).toEqual([expect.objectContaining({ type: 'button', ...logged })]);
});

const drawButton = async (props: ButtonProps) => {
  const onPress = jest.fn();
  await draw(
    <Button
      testIDScreen="pay_screen"
      accessibilityLabel="pay"
      label="Thanh toán"
      onPress={onPress}
      {...props}
    />,
  );
  await fireEvent.press(screen.getByTestId('pay_screen.pay.touch_area'));
  return onPress;
};

test('a loading button takes no order, but a press still counts as activity and is logged', async () => {
  expect(await drawButton({})).toHaveBeenCalledTimes(1);
  expect(await drawButton({ loading: true })).not.toHaveBeenCalled();
  expect(screen.getByTestId('pay_screen.pay_loading.activity_indicator')).toBeTruthy();
  expect(taps().map(({ label }) => label)).toEqual(['Thanh toán', 'NO LABEL']);

  await act(() => jest.advanceTimersByTime(5 * MINUTE));
  expect(isLocked()).toBe(true);
});

type FaceProps = Pick<ButtonProps, 'loading' | 'onPress'>;

test.each([
  ['WButton', (props: FaceProps) => <WButton {...props} label="Thanh toán" />],
  ['STButton', (props: FaceProps) => <STButton {...props} title="Thanh toán" />],
])('%s is the same button by another name', async (_, ButtonFace) => {
  const onPress = jest.fn();
  const { rerender } = await draw(<ButtonFace onPress={onPress} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Thanh toán' }));
  await rerender(
    <Provider store={store}>
      <ButtonFace loading onPress={onPress} />
    </Provider>,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Thanh toán', busy: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a disabled button takes no press at all', async () => {
  expect(await drawButton({ disabled: true })).not.toHaveBeenCalled();
  expect(taps()).toEqual([]);
});

test("who can't see it is told what a picture means, every figure beside it, and no test id", async () => {
  await draw(
    <>
      <TouchArea testID="bell" spokenLabel="Thông báo" onPress={() => undefined}>
        <Text testID="bell_count.text">3</Text>
      </TouchArea>
      <TextInput testIDScreen="pay" accessibilityLabel="amount" label="Số tiền" />
    </>,
  );
  expect(screen.getByRole('button', { name: 'Thông báo 3' })).toBeTruthy();
  expect(screen.getByLabelText('Số tiền').props.testID).toBe('pay.amount_input.text_input');
  expect(screen.queryByLabelText(/bell|pay/)).toBeNull();
});

test('an area with buttons in it is a button beside them', async () => {
  const open = jest.fn();
  await draw(
    <TouchArea ownButton="Tích luỹ linh hoạt" onPress={open}>
      <Text>Tích luỹ linh hoạt</Text>
      <Text>1,000,000 đ</Text>
      <Button label="Nạp tiền" onPress={() => undefined} />
    </TouchArea>,
  );
  expect(screen.queryByText('Tích luỹ linh hoạt', { includeHiddenElements: false })).toBeNull();
  expect(screen.getAllByRole('button')).toHaveLength(2);
  await fireEvent.press(screen.getByRole('button', { name: 'Nạp tiền' }));
  expect(open).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button', { name: 'Tích luỹ linh hoạt' }));
  expect(open).toHaveBeenCalledTimes(1);
});

test('a press shows that what it opens takes long, and no other promise changes anything', async () => {
  let answer = () => {};
  const open = jest.fn(() => showWait(new Promise<void>((resolve) => (answer = resolve))));
  const other = jest.fn(() => new Promise(() => {}));
  await draw(
    <>
      <TouchArea testID="area" onPress={open} />
      <Button label="Mở" accessibilityLabel="open" testIDScreen="a" onPress={open} />
      <TouchArea testID="other" onPress={other} />
    </>,
  );
  const pressLong = async (id: string) => {
    await fireEvent.press(screen.getByTestId(id));
    expect(screen.getByTestId(id)).not.toBeBusy();
    await act(() => jest.advanceTimersByTime(300));
  };
  for (const id of ['area', 'a.open.touch_area']) {
    await pressLong(id);
    expect(screen.getByTestId(id)).toBeBusy();
    await fireEvent.press(screen.getByTestId(id));
    await act(async () => answer());
    expect(screen.getByTestId(id)).not.toBeBusy();
  }
  expect(open).toHaveBeenCalledTimes(2);
  await pressLong('other');
  await pressLong('other');
  expect(other).toHaveBeenCalledTimes(2);
});
