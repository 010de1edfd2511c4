import assert from 'node:assert/strict';
import { seededCustomers } from '../backend/index.ts';
import { approveAccount, saveAtPartner } from '../backend/partner-savings/testing.ts';
import {
  agreeOnDate,
  comeHome,
  enterCode,
  enterSentCode,
  fill,
  goBack,
  openPortfolio,
  press,
  pressKeys,
  proveIdentity,
  receiveCode,
  recordBankAccount,
  see,
  signUp,
  skipTour,
  touch,
  until,
} from './hand.ts';
import { journey, type Customer, type Journey } from './journey.ts';

/** Where the customer's money is. What was credited is all there: nothing is earned within a day. */
const findMoney = ({ backend: { control } }: Journey, customerId: string, credited: number) => {
  const { contracts, balance } = control.partnerSavings.records({ customerId });
  const { balances, moves } = control.savings.books();
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
  const own = contracts.map(({ id }) => `partner-contract:${id}`);
  const paidOut = sum(
    moves.filter(({ from, to }) => own.includes(from) && to === 'outside').map(({ amount }) => amount),
  );
  const saved = sum(contracts.map(({ held }) => held));
  assert.equal(saved + balance + paidOut, credited);
  assert.equal(sum(Object.values(balances)), 0);
  return { saved, balance, paidOut };
};

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
/** Vietnam, from UTC. */
const ZONE = 7 * 60 * MINUTE;

/** The next time at which it is so late in Vietnam, for the phone and the back end alike. */
const waitUntil = async (phone: Journey, hour: number, minute = 0) => {
  const { clock } = phone.backend.control;
  const now = Date.parse(clock.now());
  const wanted = (hour * 60 + minute) * MINUTE - ZONE;
  const milliseconds = (((wanted - now) % DAY) + DAY) % DAY;
  clock.advance({ seconds: milliseconds / 1000 });
  await agreeOnDate(phone);
};

const openContract = async (phone: Journey, name: Customer, product: string) => {
  const { page } = phone;
  await comeHome(phone, name);
  await openPortfolio(page);
  await press(page, 'Tích luỹ Kafi');
  await see(page, 'Hợp đồng đang tích luỹ');
  await press(page, product);
  await see(page, 'Chi tiết hợp đồng');
};

journey('who signed up opens the account, pays a contract by transfer, and finds it', async (phone) => {
  const { page, backend } = phone;
  const number = '901234567';
  await skipTour(page);
  await signUp(phone, number);
  await press(page, 'Tích luỹ Kafi');
  await press(page, 'Mở tài khoản');
  await press(page, 'Căn cước công dân gắn chip');
  await proveIdentity(page);
  await fill(page, 'email_input', 'yen@example.com');
  await press(page, 'Cập nhật');
  await press(page, /^Tôi đã đọc và đồng ý/);
  await press(page, 'Đồng ý và tiếp tục');
  await enterSentCode(page, backend, number);
  const customer = [...backend.store.customers.values()].find(({ phone: own }) => own?.endsWith(number));
  assert(customer);
  const { id: customerId } = customer;
  await until(page, () => backend.control.partnerSavings.records({ customerId }).account?.confirmedAt);
  backend.control.clock.advance({ seconds: 5 });
  await see(page, 'Tài khoản đã sẵn sàng');

  await press(page, 'Tích luỹ ngay');
  await pressKeys(page, ['2', '000', '000']);
  await press(page, 'Tiếp tục');
  await see(page, 'Xác nhận hợp đồng');
  await press(page, 'Xác nhận');
  await see(page, 'Số tiền cần chuyển');
  await see(page, /^Nội dung: QRMVLKF/);
  backend.control.clock.advance({ minutes: 1 });
  await see(page, 'Đã nhận được tiền');
  backend.control.clock.advance({ seconds: 5 });
  await touch(page, 'close.touch_area');

  await see(page, 'Tổng số dư');
  await touch(page, 'go-to-portfolio');
  await see(page, 'Hợp đồng đang tích luỹ');
  await press(page, 'K90');
  await see(page, 'Chi tiết hợp đồng');
  assert.deepEqual(findMoney(phone, customerId, 2_000_000), { saved: 2_000_000, balance: 0, paidOut: 0 });
});

journey('money without a transfer content waits for a contract; the partner approves it', async (phone) => {
  const { page, backend } = phone;
  const { id } = seededCustomers.invested;
  const accountNumber = approveAccount(backend, id);
  backend.control.bank.creditTransfer({ accountNumber, amount: 3_000_000, content: 'tiet kiem' });
  await comeHome(phone, 'invested');
  await see(page, 'Tiền đang chờ trong tài khoản Kafi');
  assert.equal(findMoney(phone, id, 3_000_000).balance, 3_000_000);

  await press(page, 'Chọn sản phẩm');
  await press(page, 'Tích luỹ K7');
  await press(page, 'Tiếp tục');
  await see(page, 'Lãi suất theo thời gian nắm giữ');
  await press(page, 'Tiếp tục');
  await see(page, 'Xác nhận hợp đồng');
  await press(page, 'Xác nhận');
  await see(page, 'Kafi đang duyệt hợp đồng K7');
  backend.control.clock.advance({ seconds: 5 });
  await see(page, 'Hợp đồng K7 đã có hiệu lực');
  await press(page, 'Xem tài sản');
  await see(page, 'Tổng tài sản');
  assert.equal(findMoney(phone, id, 3_000_000).saved, 3_000_000);
});

journey('a part of a contract comes back to the new bank account, then the rest', async (phone) => {
  const { page, backend } = phone;
  const { id, phone: number } = seededCustomers.withoutContract;
  await waitUntil(phone, 12);
  approveAccount(backend, id);
  saveAtPartner(backend, id, 'kafi-kf-90', 20_000_000);
  await openContract(phone, 'withoutContract', 'K90');

  await press(page, 'Rút tiền');
  await press(page, 'Rút một phần');
  await recordBankAccount(page);
  await see(page, /^Số dư khả dụng/);
  await pressKeys(page, ['5', '000', '000']);
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
  await see(page, 'Nhập mã xác thực');
  for (const title of ['Xác nhận rút tiền', 'Rút một phần', 'Chi tiết hợp đồng']) {
    await goBack(page);
    await see(page, title);
  }
  await press(page, 'Lịch sử giao dịch');
  await press(page, 'Rút tiền K90');
  const unused = backend.control.identity.sentCode({ to: number });
  await press(page, 'Hoàn tất ngay');
  await enterCode(page, await receiveCode(page, backend, number, unused));
  await see(page, 'Đã nhận lệnh rút tiền');
  backend.control.clock.advance({ seconds: 5 });
  await see(page, 'Tiền đang được chuyển');
  assert.equal(findMoney(phone, id, 20_000_000).paidOut, 5_000_000);

  await touch(page, 'close.touch_area');
  await press(page, 'Rút tiền');
  await press(page, 'Tất toán hợp đồng');
  await see(page, 'Bạn nhận được');
  await press(page, 'Xác nhận');
  await enterSentCode(page, backend, number);
  await see(page, 'Đã nhận lệnh rút tiền');
  backend.control.clock.advance({ seconds: 5 });
  await see(page, 'Tiền đang được chuyển');
  await touch(page, 'close.touch_area');
  await see(page, 'Hiện bạn không có hợp đồng nào');
  assert.equal(findMoney(phone, id, 20_000_000).paidOut, 20_000_000);
});

journey('outside the working hours nothing is taken out', async (phone) => {
  const { page, backend } = phone;
  const { id } = seededCustomers.invested;
  approveAccount(backend, id);
  saveAtPartner(backend, id, 'kafi-kf-90', 20_000_000);
  await waitUntil(phone, 23, 45);
  await openContract(phone, 'invested', 'K90');
  for (const way of ['Rút một phần', 'Tất toán hợp đồng']) {
    await press(page, 'Rút tiền');
    await press(page, way);
    await see(page, 'Ngoài giờ làm việc của Kafi');
    await press(page, 'Đóng');
  }
  assert.equal(findMoney(phone, id, 20_000_000).saved, 20_000_000);
});
