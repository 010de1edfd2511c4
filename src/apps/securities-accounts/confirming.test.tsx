// The last look before money leaves a sub-account at the partner.
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { goBack, navigate, navigationRef } from '@/core/navigation';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { namePayeeAccount, payeeAccountsOf } from '../../../backend/stocks/partner-money/bankAccounts';
import { securitiesAccountsRoutes } from './routes';

const VPBANK = '970432';

const start = async () => {
  const backend = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  for (const route of Object.values(securitiesAccountsRoutes)) await route.preload?.();
  const customer = backend.store.customers.get(seededCustomers.investor.id)!;
  const { account } = backend.control.trading.records({ customerId: customer.id, account: 'normal' });
  return { ...backend, customer, cash: { subAccountNo: account.number, amount: 100_000 } };
};

const openWithdrawal = (cash: object) =>
  openApp({
    routes: { STRodizoWithdrawConfirmScreen: securitiesAccountsRoutes.STRodizoWithdrawConfirmScreen },
    open: [['STRodizoWithdrawConfirmScreen', cash]],
    others: ['STRodizoOTPInputScreen'],
  });

test('money goes to the chosen one of two banks that have given out the same number', async () => {
  const { store, customer, cash } = await start();
  const [first] = payeeAccountsOf(store, customer);
  namePayeeAccount(store, customer, { ...first!, bankId: VPBANK });
  await openWithdrawal(cash);
  await fireEvent.press(await screen.findByText(/^Vietcombank - /));
  await fireEvent.press(screen.getByText('Xác nhận'));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ bankId: first!.bankId }),
  );
  expect(first!.bankId).not.toBe(VPBANK);
});

test('a bank whose fee can’t be read hides no other one, and its fee can be read again', async () => {
  const { store, control, customer, cash } = await start();
  const [first] = payeeAccountsOf(store, customer);
  namePayeeAccount(store, customer, { ...first!, bankId: VPBANK });
  control.faults.add({ kind: 'failing', operation: first!.bankId });
  await openWithdrawal(cash);
  await screen.findByText('Miễn phí');
  await fireEvent.press(screen.getByText(/^Vietcombank - /));
  control.faults.clear();
  await fireEvent.press(await screen.findByText('Thử lại'));
  await screen.findByText('3,300 đ');
});

test('the mark stays with its bank when another one’s fee can be read at last', async () => {
  const backend = await start();
  const { store, control, customer, cash } = backend;
  const [first] = payeeAccountsOf(store, customer);
  namePayeeAccount(store, customer, { ...first!, bankId: VPBANK });
  control.faults.add({ kind: 'failing', operation: VPBANK });
  await openWithdrawal(cash);
  await screen.findByText('3,300 đ');
  control.faults.clear();
  await act(() => navigate('STRodizoOTPInputScreen', { ...cash, bankId: first!.bankId }));
  await act(() => goBack());
  await settled(backend);
  expect(screen.getByRole('radio', { name: /Vietcombank/ })).toBeChecked();
});

test('the bank stays as it was confirmed while the partner looks at it', async () => {
  const { store, customer, cash, holdAnswer } = await start();
  const [first] = payeeAccountsOf(store, customer);
  namePayeeAccount(store, customer, { ...first!, bankId: VPBANK });
  await openWithdrawal(cash);
  await fireEvent.press(await screen.findByText(/^VPBank - /));
  const check = holdAnswer({ operation: 'st_partner_validate_withdrawal_info' });
  await fireEvent.press(screen.getByText('Xác nhận'));
  await check.arrived;
  await fireEvent.press(screen.getByText(/^Vietcombank - /));
  expect(screen.getByRole('radio', { name: /VPBank/ })).toBeChecked();
  check.answer();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ bankId: VPBANK }));
});

test('a receiver whose state can’t be read is read again when the customer asks for it', async () => {
  const { control, cash } = await start();
  const operation = 'st_partner_sub_account_asset_detail';
  control.faults.add({ kind: 'failing', operation });
  const { STRodizoInternalTransferConfirmScreen } = securitiesAccountsRoutes;
  await openApp({
    routes: { STRodizoInternalTransferConfirmScreen },
    open: [['STRodizoInternalTransferConfirmScreen', cash]],
    others: ['STRodizoTransferInternalSuccessScreen'],
  });
  const retry = await screen.findByText('Thử lại');
  control.faults.clear();
  await fireEvent.press(retry);
  const confirm = await screen.findByText('Xác nhận');
  await waitFor(async () => {
    await fireEvent.press(confirm);
    expect(navigationRef.getCurrentRoute()?.name).toBe('STRodizoTransferInternalSuccessScreen');
  });
});
