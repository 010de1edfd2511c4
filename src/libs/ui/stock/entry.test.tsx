import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { draw } from '@/testing/draw';
import { store, updateUserInfo } from '@/core/state';
import { convertText2Number } from './numberText';
import { STBottomMenuItem } from './STBottomMenuItem';
import { STInputNumberWithKeyboard } from './STInputNumberWithKeyboard';
import { STInputPinCode } from './STInputPinCode';
import { STText } from './STText';
import { STOTPTemplate } from './templates/STOTPTemplate';

const mockReadSms = jest.fn<() => void, [onMessage: (text: string) => void]>(() => () => undefined);
jest.mock('@/platform/sms-code', () => ({
  readSms: (onMessage: (text: string) => void) => mockReadSms(onMessage),
}));

const type = async (...keys: string[]) => {
  for (const key of keys) await fireEvent.press(screen.getByText(key));
};

test('the screen judges each amount; one that it turns down leaves what was there, and is offered again', async () => {
  const onChangeText = jest.fn((text: string) => convertText2Number(text) <= 500);
  await draw(
    <STInputNumberWithKeyboard onlyInteger minValue={1} maxValue={99} onChangeText={onChangeText} />,
  );
  expect(onChangeText.mock.calls).toEqual([['0', false]]);
  await type('5', '0', '1', '1');
  expect(onChangeText.mock.calls.slice(1).map(([text]) => text)).toEqual(['5', '50', '501', '501']);
  expect(screen.getByText('50 đ')).toBeTruthy();
});

test('the whole row of a choice is pressed, its figures too', async () => {
  const onPress = jest.fn();
  await draw(<STBottomMenuItem title="Rodizo" figures={<STText>1,000 đ</STText>} onPress={onPress} />);
  await fireEvent.press(screen.getByText('1,000 đ'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('an entry that loses the focus begins anew, and its screen knows', async () => {
  const onChangeText = jest.fn(() => true);
  const entry = (focused: boolean) => (
    <STInputNumberWithKeyboard focused={focused} suggestionData={[10]} onChangeText={onChangeText} />
  );
  const { rerender } = await draw(entry(true));
  await type('7');
  await rerender(entry(false));
  expect(onChangeText).toHaveBeenLastCalledWith('0', false);
  await rerender(entry(true));
  await type('3');
  expect(onChangeText).toHaveBeenLastCalledWith('3', false);
  await type('10');
  expect(onChangeText).toHaveBeenLastCalledWith('10', true);
});

test("a PIN has as many digits as the customer's, and is cleared by its screen", async () => {
  store.dispatch(updateUserInfo({ pin_type: '6-digit' }));
  const onChangeCode = jest.fn();
  const { rerender } = await draw(<STInputPinCode value="" onChangeCode={onChangeCode} />);
  await type('1', '2', '3', '4', '5', '6', '7');
  expect(onChangeCode.mock.calls.map(([code]) => code)).toEqual([
    '',
    '1',
    '12',
    '123',
    '1234',
    '12345',
    '123456',
  ]);
  await rerender(<STInputPinCode value="1" onChangeCode={onChangeCode} />);
  await rerender(<STInputPinCode value="" onChangeCode={onChangeCode} />);
  expect(onChangeCode).toHaveBeenLastCalledWith('');
});

test('the code of the broker is sent as soon as its message is there, but no other number', async () => {
  const onSubmit = jest.fn(async () => ({}));
  await draw(<STOTPTemplate onRequestOTP={async () => undefined} onSubmit={onSubmit} errorAlertTitle="" />);
  await act(() => mockReadSms.mock.lastCall![0]('27/12/2026: OTP 1234'));
  expect(onSubmit).not.toHaveBeenCalled();
  await act(() => mockReadSms.mock.lastCall![0]('OTP 1234'));
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith('1234'));
});

test('no digit of the broker’s code is lost when two keys come before the first one is drawn', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  const onSubmit = jest.fn(async () => ({}));
  await draw(<STOTPTemplate onRequestOTP={async () => undefined} onSubmit={onSubmit} errorAlertTitle="" />);
  for (const keys of [
    ['1', '2'],
    ['3', '4'],
  ])
    await act(async () => {
      for (const key of keys) void fireEvent.press(screen.getByText(key));
    });
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith('1234'));
  system.restore();
});
