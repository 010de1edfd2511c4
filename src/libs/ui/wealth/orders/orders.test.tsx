import { fireEvent, screen } from '@testing-library/react-native';
import { WDCPendingOrder, WHistoryItem, WPendingOrder } from '@/libs/ui';
import { navigate } from '@/core/navigation';
import { draw } from '@/testing/draw';
import { countdownAt, hoursAndMinutes } from './countdown';

jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  navigate: jest.fn(),
}));
const opened = jest.mocked(navigate);
beforeEach(() => opened.mockClear());

test.each([
  ['dc', 'payment', false, 'Thanh toán', ['MFDCPaymentInfoScreen', { id: 'a' }]],
  ['fs', 'payment', true, 'Chi tiết', ['PaymentInfoScreen', { id: 'a', type: 'fs' }]],
  ['mf', 'confirm', false, 'Chi tiết', ['PaymentInfoScreen', { id: 'a', type: 'mf' }]],
  [
    'ts',
    'payment',
    false,
    'Thanh toán',
    ['TSBankMethodInfoScreen', { id: 'a', type: 'ts', canGoBack: true }],
  ],
  ['ts', 'expired', false, 'Chi tiết', undefined],
  ['gold', 'payment', false, 'Thanh toán', undefined],
])(
  'a "%s" order in the group "%s" (declared paid: %s) says "%s"',
  async (type, variant, paid, label, route) => {
    await draw(<WPendingOrder item={{ id: 'a', type, confirmed_payment: paid }} variant={variant} />);
    await fireEvent.press(screen.getByText(label));
    await fireEvent.press(screen.getByTestId('.pending_order_a.touch_area'));
    expect(opened.mock.calls).toEqual(route ? [route, route] : []);
  },
);

test("a partner's order opens its payment; without a logo or an amount it is drawn all the same", async () => {
  await draw(<WDCPendingOrder item={{ id: 'b' }} fund={{ code: 'FUND' }} />);
  expect(screen.getByText('0 đ')).toBeTruthy();
  await fireEvent.press(screen.getByText('Thanh toán'));
  expect(opened).toHaveBeenCalledWith('MFDCPaymentInfoScreen', { id: 'b' });
});

const MOVEMENT = {
  pid: 'p',
  totalAmount: 1_000_000,
  // The same day wherever the test runs.
  createdAt: '2024-03-05 19:30:00+07:00',
  status: 'success',
};

test.each([
  ['deposit', 'income', ['+1,000,000 đ', 'Thành công', '05/03/2024']],
  ['withdrawal', 'outcome', ['-1,000,000 đ', 'Thành công', '05/03/2024']],
  ['unheard-of', 'outcome', ['1,000,000 đ', '05/03/2024']],
])('a movement "%s" in a history', async (description, type, texts) => {
  await draw(<WHistoryItem item={{ ...MOVEMENT, description, type }} />);
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  await fireEvent.press(screen.getByTestId('.ts_history_item.touch_area'));
  expect(opened).toHaveBeenCalledWith('TSTransactionDetailScreen', { id: 'p' });
});

test.each([
  [86_399, '23:59'],
  [59, '00:00'],
  [360_000, '100:00'],
])('%d seconds are %s', (seconds, text) => expect(hoursAndMinutes(seconds)).toBe(text));

const HOUR = 3_600_000;
const NOW = Date.UTC(2026, 7, 15, 9);

test.each([
  ['just begun', 1, { isRunning: true, partLeft: 23 / 24, isEndNear: false }],
  ['near its end', 21, { isRunning: true, partLeft: 3 / 24, isEndNear: true }],
  ['not begun', -1, { isRunning: false, partLeft: 1, isEndNear: false }],
  ['over', 25, { isRunning: false, partLeft: 1, isEndNear: false }],
])('a count-down that is %s', (_, hoursAgo, state) => {
  const startDate = new Date(NOW - hoursAgo * HOUR).toISOString();
  expect(countdownAt(NOW, (24 - hoursAgo) * 3600, { startDate })).toEqual(state);
});
