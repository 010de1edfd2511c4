// What who can't see the screen must be able to do: by names, roles and messages, and by the keyboard.
import assert from 'node:assert/strict';
import { seededCustomers } from '../backend/index.ts';
import { holdings } from './books.ts';
import { goTo } from './days.ts';
import { openSignIn, seeFocus, skipTour } from './hand.ts';
import { shutEyes } from './hearing.ts';
import { journey, type Customer, type Journey } from './journey.ts';

/**
 * Opens the app as a seeded customer and hands back the reader through which the rest of the
 * journey is heard and operated. A wrong PIN goes first, to make sure its message is spoken, so
 * the customer's own PIN must not be 000000.
 */
const comeHome = async ({ page, comeBackAs }: Journey, name: Customer) => {
  await skipTour(page);
  await comeBackAs(name);
  const reader = await shutEyes(page);
  await reader.hear('Nhập mã PIN');
  await reader.type('000000');
  await reader.hear(/^Mã PIN chưa đúng/);
  await reader.type(seededCustomers[name].pin ?? '');
  return reader;
};

journey('a first purchase with the eyes shut', async (phone) => {
  const { control } = phone.backend;
  const { id, phone: number } = seededCustomers.verified;
  const { hear, activate, type } = await comeHome(phone, 'verified');
  await hear('Bạn muốn bắt đầu với sản phẩm nào?', 'heading');
  await activate(/^Tích luỹ/);
  await activate(/Nạp và rút bất cứ lúc nào/);
  await hear('Bạn muốn tích luỹ bao nhiêu?', 'heading');
  // The field's spoken name contains its current amount, so it is found by the zero it starts
  // with. It has to be activated before typing, to receive the keys.
  await activate('Số tiền 0 đ');
  await type('2350000');
  await hear('2,350,000 đ');
  await activate('Tiếp tục');
  await hear('Xác nhận khoản tích luỹ', 'heading');
  await activate('Tiếp tục');
  await hear('Bạn muốn chuyển khoản thế nào?', 'heading');
  await activate(/^Sao chép thông tin/);
  await hear(/^1\. /);
  await activate('Tiếp tục');
  await hear(/^2\. /);
  await activate('Tiếp tục');
  await activate('Số tài khoản Sao chép');
  await hear('Đã sao chép số tài khoản');
  // The order is read from the backend for its content, which the transfer below must carry to be
  // matched with it.
  const [order] = control.savings.orders({ customerId: id });
  assert(order);
  // The account number is 963 followed by the last nine digits of the customer's phone number, so
  // a leading zero of a ten-digit number drops out.
  control.bank.creditTransfer({
    accountNumber: `963${number.slice(-9)}`,
    amount: 2_350_000,
    content: order.content,
  });
  await hear('Đã nhận được tiền');
  // The whole holding equals the deposit, which holds because this customer starts without
  // savings.
  assert.equal(holdings(phone, id).savings, 2_350_000);
});

journey('a withdrawal with the eyes shut', async (phone) => {
  const { id, pin } = seededCustomers.invested;
  const { hear, activate, type } = await comeHome(phone, 'invested');
  // Taken before the order, so that the check at the end measures the difference and doesn't
  // depend on what the customer was seeded with.
  const before = holdings(phone, id).savings;
  await activate('Tài sản', 'tab');
  await activate(/^Tích luỹ \d/);
  await activate(/^Tích luỹ linh hoạt/);
  await activate('Rút tiền');
  await activate('Lý do khác');
  await hear('Bạn muốn rút bao nhiêu?', 'heading');
  await type('1500000');
  await hear('1,500,000');
  await activate('Tiếp tục');
  // The bar says "Rút tiền" all the way.
  await seeFocus(phone.page, 'Thông tin rút tiền');
  await activate('Xác nhận');
  await activate('Rút tiền');
  await seeFocus(phone.page, 'Nhập mã PIN');
  await type(pin);
  await hear(/^Đã nhận lệnh rút tiền/);
  // Nobody approves the withdrawal here: the 1,500,000 leave the savings as soon as the order is
  // taken.
  assert.equal(holdings(phone, id).savings, before - 1_500_000);
});

journey('an order of shares with the eyes shut', async (phone) => {
  const { control } = phone.backend;
  // The clock is set before the app opens, to an hour at which shares are traded. Outside those
  // hours the purchase couldn't be expected to be filled at once.
  goTo(phone, '10:00');
  // With the price fixed at 25,000, the ten shares typed below cost 250,000 before any fees,
  // whatever the market data would say.
  control.stocks.setPrice({ code: 'HPG', price: 25_000 });
  const { hear, activate, type } = await comeHome(phone, 'firstShares');
  await activate('Cổ phiếu');
  await activate('Khám phá cổ phiếu', 'tab');
  await activate('Tìm theo mã hoặc tên công ty', 'textbox');
  await type('HPG');
  await hear('1 kết quả');
  await activate(/^HPG/);
  await hear('Đặt cảnh báo giá');
  await activate('Đóng');
  await activate('Mua');
  await activate(/^Chứng khoán Mavelo/);
  await hear(/^Nạp tiền Sức mua/, 'button');
  await type('10');
  await activate('Tiếp tục');
  await activate('Xác nhận');
  await hear('Nhập mã PIN của bạn', 'heading');
  await type(seededCustomers.firstShares.pin);
  await hear('Mua thành công');
  // The newest order stands last in these records, hence at(-1).
  const { orders } = control.trading.records({ customerId: seededCustomers.firstShares.id, account: 'own' });
  assert.equal(orders.at(-1)?.status, 'FULLY_FILLED');
});

journey('somebody at a keyboard types on after Enter', async ({ anotherPhone }) => {
  const page = await anotherPhone({ hasTouch: false });
  await openSignIn(page);
  // The keys follow each other without a wait for the screen. Enter after "09" must neither take
  // the focus away nor empty the field, or the "01" would be lost.
  for (const key of ['0', '9', 'Enter', '0', '1']) await page.keyboard.press(key);
  // Reads whichever element has the focus, so it checks two things at once: that the focus is
  // still in the field, and that the field holds all four digits.
  await page.waitForFunction(() => (document.activeElement as HTMLInputElement).value === '0901');
});
