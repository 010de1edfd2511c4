import { act, fireEvent, screen } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { PATIENCE } from '@/core/utils';
import {
  Text,
  usePaymentMethod,
  WPaymentMethods,
  WPaymentMethodSelection,
  type WPaymentMethodSelectionProps,
} from '@/libs/ui';
import { draw } from '@/testing/draw';
import { nextTurn } from '@/testing/turns';

let answer: object;
beforeEach(() => {
  globalThis.fetch = async () => Response.json(answer);
});

const withBalance = (amount: number) => {
  answer = { data: { fs_withdrawable_amount: { amount } } };
};

// What an owner's function gives back is nobody's business.
const reports = jest.fn(() => 'kept');
beforeEach(() => reports.mockClear());
const reported = () => reports.mock.calls.flat();

const choice = (props: WPaymentMethodSelectionProps) => (
  <WPaymentMethodSelection onChangeMethod={reports} {...props} />
);
const open = async (props: WPaymentMethodSelectionProps) => {
  const drawn = await draw(choice(props));
  await nextTurn();
  return drawn;
};

const card = (name: string) => screen.getByTestId(`payment_method_selection_${name}.touch_area`);
const balanceCard = () => card('saving_balance');
const bankCard = () => card('bank_transfer');

const BALANCE = 1_500_000;

test.each([
  ['enough', { paymentAmount: BALANCE }, ['flexible_savings'], true],
  ['one dong short', { paymentAmount: BALANCE + 1 }, ['bank_transfer'], false],
  ['nothing to pay yet', { paymentAmount: 0 }, ['bank_transfer', 'bank_transfer'], true],
  [
    'switched off by the screen',
    { paymentAmount: 1, disabledFlexibleMethod: true },
    ['bank_transfer', 'bank_transfer'],
    false,
  ],
])('balance: %s', async (_, props, methods, isEnabled) => {
  withBalance(BALANCE);
  await open(props);
  expect(reported()).toEqual(methods);
  expect(screen.getByText('1,500,000 đ')).toBeTruthy();
  expect(!!screen.queryByText(/không đủ số dư/)).toBe(!isEnabled);

  await fireEvent.press(balanceCard());
  expect(reported().length - methods.length).toBe(isEnabled ? 1 : 0);
});

test('a press holds for another amount, too, as long as it can pay', async () => {
  withBalance(BALANCE);
  const { rerender } = await open({ paymentAmount: 500_000 });
  await fireEvent.press(bankCard());
  await rerender(choice({ paymentAmount: 500_000, selectedMethod: 'bank_transfer' }));
  expect(reported()).toEqual(['flexible_savings', 'bank_transfer']);

  await rerender(choice({ paymentAmount: 600_000, selectedMethod: 'bank_transfer' }));
  expect(reported().at(-1)).toBe('bank_transfer');

  await fireEvent.press(balanceCard());
  await rerender(choice({ paymentAmount: 700_000 }));
  expect(reported().at(-1)).toBe('flexible_savings');
  await rerender(choice({ paymentAmount: BALANCE + 1 }));
  expect(reported().at(-1)).toBe('bank_transfer');
});

test('what was chosen stands when the balance comes late', async () => {
  let answerNow: (answer: Response) => void = () => undefined;
  globalThis.fetch = () => new Promise((resolve) => (answerNow = resolve));
  await open({ isWithdraw: true });
  await fireEvent.press(balanceCard());
  answerNow(Response.json({ data: { fs_withdrawable_amount: { amount: BALANCE } } }));
  expect(await screen.findByText('1,500,000 đ')).toBeTruthy();
  expect(reported().at(-1)).toBe('flexible_savings');
});

test('the bank alone is reported too', async () => {
  withBalance(BALANCE);
  await open({ paymentAmount: 1, hasFlexibleMethod: false });
  expect(new Set(reported())).toEqual(new Set(['bank_transfer']));
});

test('a balance that cannot be read is told once, the bank is chosen, and it can be read again', async () => {
  answer = { errors: [{ message: 'error_toast.session_expired' }] };
  const show = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  await open({ paymentAmount: 1 });
  expect(show).toHaveBeenCalledTimes(1);
  expect(show.mock.calls[0]?.[0].text1).toBe('Phiên đăng nhập đã kết thúc. Hãy đăng nhập lại.');
  expect(reported()).toEqual(['bank_transfer']);
  withBalance(BALANCE);
  await fireEvent.press(screen.getByText('Thử lại'));
  expect(await screen.findByText('1,500,000 đ')).toBeTruthy();
  expect(screen.queryByText('Thử lại')).toBeNull();
  expect(reported().at(-1)).toBe('flexible_savings');
});

/** A purchase that keeps the way itself. */
const Purchase = ({ amount }: { amount: number }) => {
  const { ways, readBalance } = usePaymentMethod({ paymentAmount: amount });
  return (
    <>
      <WPaymentMethods {...ways} />
      <Text onPress={readBalance}>again</Text>
    </>
  );
};
const marked = () => screen.queryAllByRole('radio', { checked: true }).map(({ props }) => props.testID);
const SAVINGS = ['payment_method_selection_saving_balance.touch_area'];
const BANK = ['payment_method_selection_bank_transfer.touch_area'];

test('nothing is marked until the balance is read; a way that is pressed before stands', async () => {
  const answered = Promise.withResolvers<Response>();
  globalThis.fetch = () => answered.promise;
  await draw(<Purchase amount={500_000} />);
  expect(marked()).toEqual([]);
  await fireEvent.press(bankCard());
  answered.resolve(Response.json({ data: { fs_withdrawable_amount: { amount: BALANCE } } }));
  await screen.findByText('1,500,000 đ');
  expect(marked()).toEqual(BANK);
});

test('a balance that is silent holds nobody up: the bank is marked, and stays when it comes', async () => {
  jest.useFakeTimers();
  const answered = Promise.withResolvers<Response>();
  globalThis.fetch = () => answered.promise;
  await draw(<Purchase amount={500_000} />);
  expect(marked()).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(PATIENCE));
  expect(marked()).toEqual(BANK);
  jest.useRealTimers();
  answered.resolve(Response.json({ data: { fs_withdrawable_amount: { amount: BALANCE } } }));
  await screen.findByText('1,500,000 đ');
  expect(marked()).toEqual(BANK);
});

test('no balance that is read anew moves the mark', async () => {
  const readAnew = async (amount: number) => {
    withBalance(amount);
    await fireEvent.press(screen.getByText('again'));
    await nextTurn();
  };
  jest.spyOn(Toast, 'show').mockImplementation(() => {});
  answer = { errors: [{ message: 'error_toast.session_expired' }] };
  await draw(<Purchase amount={500_000} />);
  await nextTurn();
  expect(marked()).toEqual(BANK);
  await readAnew(BALANCE);
  expect(marked()).toEqual(BANK);

  await fireEvent.press(balanceCard());
  await readAnew(400_000);
  expect(marked()).toEqual([]);
  await readAnew(BALANCE);
  expect(marked()).toEqual([]);
  await fireEvent.press(balanceCard());
  expect(marked()).toEqual(SAVINGS);
});

test('a balance without an amount is none, and is not offered to be read again', async () => {
  answer = { data: { fs_withdrawable_amount: null } };
  await open({ paymentAmount: 1 });
  expect(screen.getByText('0 đ')).toBeTruthy();
  expect(screen.queryByText('Thử lại')).toBeNull();
  expect(reported()).toEqual(['bank_transfer']);
});

test('the sign of an unread balance stays while it is read again: a second press chooses no other way', async () => {
  answer = { errors: [{ message: 'error_toast.session_expired' }] };
  jest.spyOn(Toast, 'show').mockImplementation(() => {});
  await open({ paymentAmount: 1 });
  globalThis.fetch = () => new Promise(() => {});
  await fireEvent.press(screen.getByText('Thử lại'));
  await nextTurn();
  expect(screen.getByText('Thử lại')).toBeTruthy();
});
