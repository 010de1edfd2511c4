import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { seededCustomers } from '../../../../backend/index';
import { sendWithdrawalCode } from './money';
import { confirmWithdrawal, transferCash } from './moves';

const { id: customerId, phone } = seededCustomers.investor;
const VIETCOMBANK = '970436';

const start = async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  const records = (account: 'normal' | 'margin') => control.trading.records({ customerId, account });
  return { control, records };
};

test('a transfer that never arrived is not taken for an equal one just before it', async () => {
  const { control, records } = await start();
  const [source_account, destination_account] = [
    records('normal').account.number,
    records('margin').account.number,
  ];
  const before = records('margin').cash;
  const transfer = () => transferCash({ amount: 20_000, source_account, destination_account });
  const operation = 'st_partner_transfer_cash_internal';
  control.faults.add({ kind: 'lost', operation, times: 1 });
  expect(await transfer()).toMatchObject({ isDone: true });
  control.faults.add({ kind: 'unreachable', operation, times: 1 });
  expect(await transfer()).toMatchObject({ isDone: false, isUnclear: true });
  expect(records('margin').cash).toBe(before + 20_000);
});

test('a withdrawal of which nobody knows leaves once, although it is confirmed again with the next code', async () => {
  const { control, records } = await start();
  const { account, cash } = records('normal');
  const withdraw = async () => {
    const { transactionId = '' } = await sendWithdrawalCode({
      subAccountNo: account.number,
      amount: 200_000,
    });
    return confirmWithdrawal({
      sub_account: account.number,
      amount: 200_000,
      bank_id: VIETCOMBANK,
      transaction_id: transactionId ?? '',
      otp: control.identity.sentCode({ to: phone }) ?? '',
    });
  };
  control.faults.add({ kind: 'lost', operation: 'st_partner_verify_withdrawal_otp', times: 1 });
  control.faults.add({ kind: 'failing', operation: 'st_partner_sub_account_transactions' });
  expect(await withdraw()).toMatchObject({ isUnclear: true });
  control.faults.clear();
  expect(await withdraw()).toMatchObject({ isDone: true });
  expect(records('normal').cash).toBe(cash - 203_300);
});

test('a wrong code after a request that never arrived is called wrong, also where nothing has moved yet', async () => {
  const { control, records } = await start();
  const { fetch } = globalThis;
  // The firm leaves out a list that is empty.
  const history = { __typename: 'StPartnerSubAccountTransactionResult', sub_account_transactions: null };
  globalThis.fetch = async (...request) =>
    String(request[1]?.body).includes('st_partner_sub_account_transactions')
      ? Response.json({ data: { st_partner_sub_account_transactions: history } })
      : fetch(...request);
  const sub_account = records('normal').account.number;
  const { transactionId } = await sendWithdrawalCode({ subAccountNo: sub_account, amount: 300_000 });
  const withdrawal = { sub_account, amount: 300_000, bank_id: VIETCOMBANK, transaction_id: transactionId! };
  control.faults.add({ kind: 'unreachable', operation: 'st_partner_verify_withdrawal_otp', times: 1 });
  const otp = control.identity.sentCode({ to: phone })!;
  expect(await confirmWithdrawal({ ...withdrawal, otp })).toMatchObject({ isUnclear: true });
  const wrong = otp === '123456' ? '654321' : '123456';
  expect(await confirmWithdrawal({ ...withdrawal, otp: wrong })).toEqual({
    isDone: false,
    refusal: 'invalid_otp',
  });
});
