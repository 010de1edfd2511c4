import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import Toast from 'react-native-toast-message';
import { createOrder } from '../../../../../backend/savings/orders';
import { INSURANCE_PAID_TRANSACTIONS, loadStorage } from '@/core/config';
import { visitAgain } from '@/core/reading';
import { toastConfig, WBankTransferLayout, type WBankTransferLayoutProps } from '@/libs/ui';
import { connectBackend, signInAs } from '@/testing/backend';
import { draw } from '@/testing/draw';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';

let backend: ReturnType<typeof connectBackend>;
beforeAll(async () => {
  backend = connectBackend();
  await signInAs('verified');
});

const customer = () => [...backend.store.customers.values()].find(({ phone }) => phone === '0901234504')!;
const confirmations = () => backend.sent.filter(({ body }) => body.includes('confirm_')).length;

const openOrder = async (given: Partial<WBankTransferLayoutProps> = {}) => {
  const order = createOrder(backend.store, customer(), {
    kind: 'fs',
    productPid: 'offer-flexible-2026',
    amount: 1_000_000,
  });
  backend.sent.length = 0;
  const props: WBankTransferLayoutProps = {
    productType: 'fs',
    orderId: order.partId,
    packageId: order.content,
    amount: order.amount,
    onPressX: jest.fn(),
    ...given,
  };
  await draw(
    <>
      <WBankTransferLayout {...props} />
      <Toast config={toastConfig} />
    </>,
  );
  return { order, props };
};

const banked = () =>
  screen.getByTestId('.confirm-payment-manual.touch_area', { includeHiddenElements: true });
const pressBanked = () => fireEvent.press(banked());
const declared = () => screen.queryByText('Chúng tôi đang chờ tiền về');

test('the customer’s own account receives the money, and one press tells the server once', async () => {
  const { order } = await openOrder();
  await screen.findAllByText('963901234504', { includeHiddenElements: true });
  expect(screen.getByTestId('transfer_qr_code')).toBeTruthy();
  backend.control.faults.add({ kind: 'slow', delay: 50, operation: 'confirm_payment', times: 1 });
  await pressBanked();
  await pressBanked();
  await waitFor(() => expect(declared()).toBeTruthy());
  expect(confirmations()).toBe(1);
  expect(order.declaredAt).toBeTruthy();

  await fireEvent.press(screen.getByText('Xem lại thông tin chuyển khoản'));
  await pressBanked();
  await waitFor(() => expect(declared()).toBeTruthy());
  expect(confirmations()).toBe(1);
});

test.each([
  ['lost', /bạn không cần chuyển lại/],
  ['refusing', /./],
] as const)('a confirmation whose answer is %s leaves the payment as it was', async (kind, text) => {
  await openOrder();
  await screen.findAllByText('963901234504', { includeHiddenElements: true });
  backend.control.faults.add({ kind, operation: 'confirm_payment', times: 1 });
  await pressBanked();
  await waitFor(() => expect(screen.getByTestId('toastText1').props.children).toMatch(text));
  expect(declared()).toBeNull();
  await pressBanked();
  await waitFor(() => expect(declared()).toBeTruthy());
});

test.each<[string, Partial<WBankTransferLayoutProps>, RegExp]>([
  ['was cancelled', { isCancelled: true }, /đã bị huỷ/],
  ['could not be read', { orderId: '', packageId: '', amount: 0 }, /Chưa tải được/],
  ['has no content yet', { packageId: '' }, /Chưa tải được/],
  ['has no amount yet', { amount: 0 }, /Chưa tải được/],
  ['is paid by the reward', { amount: 0, reward_amount: 1_000_000 }, /không cần chuyển khoản/],
  ['is paid', { isPaid: true, isConfirmedPayment: true }, /Đã nhận được tiền/],
  ['was declared before', { isConfirmedPayment: true }, /đang chờ tiền về/],
])('an order that %s asks for no money', async (_, given, text) => {
  await openOrder(given);
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByTestId('transfer_qr_code')).toBeNull();
  expect(screen.queryByText('Tôi đã chuyển khoản')).toBeNull();
});

test('the payment screen can take the press itself', async () => {
  const onPressConfirm = jest.fn();
  await openOrder({ onPressConfirm });
  await pressBanked();
  expect(onPressConfirm).toHaveBeenCalledTimes(1);
  expect(confirmations()).toBe(0);
});

test('who looks at the details again can say again that the money was sent', async () => {
  const Screen = (props: WBankTransferLayoutProps) => {
    const [isDeclared, setIsDeclared] = useState(false);
    const declare = () => setIsDeclared(true);
    return <WBankTransferLayout {...props} isConfirmedPayment={isDeclared} onPressConfirm={declare} />;
  };
  await draw(<Screen productType="fs" orderId="1" packageId="MV1" amount={1_000_000} onPressX={jest.fn()} />);
  await pressBanked();
  await fireEvent.press(screen.getByText('Xem lại thông tin chuyển khoản'));
  expect(declared()).toBeNull();
  await pressBanked();
  expect(declared()).toBeTruthy();
});

test('insurance payments are remembered on the phone', async () => {
  await openOrder({ productType: 'is', orderId: 'policy-1' });
  await pressBanked();
  await waitFor(() => expect(declared()).toBeTruthy());
  expect(await loadStorage(INSURANCE_PAID_TRANSACTIONS)).toBe(',policy-1');
  expect(confirmations()).toBe(0);
});

test('a gift whose receiver has no account closes the screen', async () => {
  backend.control.faults.add({ kind: 'refusing', operation: 'payment_bank_info', times: 1 });
  const { props } = await openOrder({ isGift: true, receiverId: 'nobody' });
  await waitFor(() => expect(props.onPressX).toHaveBeenCalledTimes(1));
});

test('a gift whose account was read stays open when the network is away for a moment', async () => {
  const account = { bank_code: 'VCB', bank_id_no: '970436', account_number: '963900000001' };
  const onPressX = jest.fn();
  const answer = globalThis.fetch;
  let isAway = false;
  globalThis.fetch = async (...request) => {
    if (!String(request[1]?.body).includes('payment_bank_info')) return answer(...request);
    if (isAway) throw new TypeError('Failed to fetch');
    return Response.json({ data: { payment_bank_info: [account] } });
  };
  const gift = {
    productType: 'fs',
    orderId: '',
    packageId: 'MV1',
    amount: 1_000_000,
    isGift: true,
    onPressX,
  };
  await openApp({
    routes: { GiftPaymentInfoScreen: () => <WBankTransferLayout {...gift} /> },
    open: [['GiftPaymentInfoScreen']],
  });
  await screen.findAllByText(account.account_number, { includeHiddenElements: true });
  isAway = true;
  await act(visitAgain);
  await settled(backend);
  expect(onPressX).not.toHaveBeenCalled();
  globalThis.fetch = answer;
});
