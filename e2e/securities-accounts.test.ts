import assert from 'node:assert/strict';
import { seededCustomers } from '../backend/index.ts';
import { readBooks } from '../backend/ledger/ledger.ts';
import { accountOf, cashIn, type AccountKind } from '../backend/stocks/trading/records.ts';
import { dong } from './books.ts';
import { comeHome, enterSentCode, press, pressKeys, see } from './hand.ts';
import { journey, type Journey } from './journey.ts';

const accountIn = ({ backend: { store } }: Journey, kind: AccountKind) => {
  const account = accountOf(store, seededCustomers.investor, kind);
  assert(account);
  return account;
};

const openNormalAccount = async (phone: Journey) => {
  const { page } = phone;
  await comeHome(phone, 'investor');
  for (const step of ['Cổ phiếu', 'Xem chi tiết', 'Đổi tài khoản', 'Rodizo thường']) await press(page, step);
  await see(page, 'Chuyển nội bộ');
};

journey('money goes into a sub-account by its own number, and out to the bank by a code', async (phone) => {
  const { page, backend } = phone;
  const { control, store } = backend;
  const account = accountIn(phone, 'normal');
  await openNormalAccount(phone);
  await press(page, 'Nạp tiền');
  await press(page, 'Nhập thông tin');
  await see(page, account.number);
  const before = cashIn(store, account);
  await press(page, 'Tôi đã chuyển khoản');
  control.bank.creditTransfer({ accountNumber: account.number, amount: 5_000_000, content: 'Nop tien' });
  await see(page, 'Tiền của bạn đang trên đường đến');
  await press(page, 'Xem tài sản');
  await see(page, dong(before + 5_000_000));

  await press(page, 'Rút tiền');
  await see(page, 'Có thể rút');
  await pressKeys(page, ['2', '000', '000']);
  await press(page, 'Tiếp tục');
  await see(page, dong(2_003_300));
  await press(page, 'Xác nhận');
  await enterSentCode(page, backend, seededCustomers.investor.phone);
  await see(page, 'Đã nhận lệnh rút tiền');
  await press(page, 'Xem tài sản');
  await see(page, dong(before + 5_000_000 - 2_003_300));
  control.clock.advance({ seconds: 6 });
  const paid = readBooks(store).moves.filter(
    ({ from, to }) => from.startsWith('partner-withdrawal') && to === 'outside',
  );
  assert.deepEqual(
    paid.map(({ amount }) => amount),
    [2_000_000],
  );
});

journey('cash and shares move to another sub-account', async (phone) => {
  const { page, backend } = phone;
  const [normal, margin] = [accountIn(phone, 'normal'), accountIn(phone, 'margin')];
  const before = cashIn(backend.store, margin);
  await openNormalAccount(phone);
  await press(page, 'Chuyển nội bộ');
  await press(page, 'Chuyển tiền');
  await see(page, 'Có thể chuyển');
  await pressKeys(page, ['1', '000', '000']);
  // The answer to the last step is lost: the history tells that the money has moved.
  backend.control.faults.add({ kind: 'lost', operation: 'st_partner_transfer_cash_internal', times: 1 });
  await press(page, 'Tiếp tục');
  await see(page, margin.number);
  await press(page, 'Xác nhận');
  await see(page, 'Chuyển tiền thành công');
  assert.equal(cashIn(backend.store, margin), before + 1_000_000);
  await press(page, 'Xem tài sản');

  await press(page, 'Chuyển nội bộ');
  await press(page, 'Chuyển cổ phiếu');
  await press(page, 'VHM');
  await pressKeys(page, '150');
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
  await see(page, 'Chuyển cổ phiếu thành công');
  const sharesIn = ({ holdings }: typeof normal) => holdings.find(({ code }) => code === 'VHM')?.quantity;
  assert.deepEqual([sharesIn(normal), sharesIn(margin)], [250, 150]);
  await press(page, 'Xem cổ phiếu của bạn');
  await see(page, 'Cổ phiếu của bạn');
});
