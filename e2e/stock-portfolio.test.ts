import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { readBooks } from '../backend/ledger/ledger.ts';
import { accountOf, ordersOf, type AccountKind } from '../backend/stocks/trading/records.ts';
import { worthOf } from '../backend/stocks/trading/values.ts';
import { dong } from './books.ts';
import { goTo } from './days.ts';
import {
  closeBellTip,
  comeHome,
  enterPin,
  goBack,
  press,
  pressTop,
  see,
  signUp,
  skipFirstSteps,
} from './hand.ts';
import { journey, type Customer, type Journey } from './journey.ts';
import { PHONE } from './session.ts';

/** In the section's own tab bar, which has no texts. */
const openTab = (page: Page, name: string) => pressTop(page.getByLabel(name, { exact: true }));

/** What an account is worth in the books. The market is closed: prices stand still. */
const worthIn = ({ backend: { store } }: Journey, name: Customer, kind: AccountKind) => {
  const account = accountOf(store, seededCustomers[name], kind);
  assert(account);
  return worthOf(store, account);
};

const closeMarket = (phone: Journey) => goTo(phone, '20:00');

journey(
  'an investor looks into the own account and those at the partner, and finds what moved there',
  async (phone) => {
    const { page } = phone;
    closeMarket(phone);
    await comeHome(phone, 'investor');
    await press(page, 'Cổ phiếu');
    const [own, normal, margin] = (['own', 'normal', 'margin'] as const).map((kind) =>
      worthIn(phone, 'investor', kind),
    );
    assert(own && normal && margin);
    await see(page, dong(own.total + normal.total + margin.total));

    await press(page, 'Xem chi tiết');
    await see(page, 'Lệnh chờ khớp');
    await see(page, dong(own.total));
    await see(page, dong(own.cash));
    await press(page, 'Cổ phiếu');
    await see(page, dong(own.shares));
    await see(page, 'Cổ phiếu của bạn');
    await press(page, 'Lệnh theo giỏ');
    await see(page, 'Mua giỏ Ngân hàng dẫn đầu');
    await press(page, 'Tài sản');
    await press(page, 'Lịch sử nạp và rút tiền');
    await see(page, `+${dong(30_000_000)}`);

    await press(page, 'Đổi tài khoản');
    await press(page, 'Rodizo ký quỹ - MG');
    await see(page, dong(margin.total));
    await press(page, 'Khoản vay');
    await see(page, dong(0));
    await press(page, 'Đổi tài khoản');
    await press(page, 'Rodizo thường');
    await see(page, dong(normal.total));
    // A normal account has no loans.
    assert.equal(await page.getByText('Khoản vay', { exact: true }).filter({ visible: true }).count(), 0);

    await openTab(page, 'Quay lại');
    await openTab(page, 'Lịch sử giao dịch');
    await see(page, 'Không có lệnh nào trong thời gian này.');
    await press(page, 'Rodizo thường');
    await press(page, 'Chứng khoán Mavelo');
    await see(page, 'Bán GAS');
  },
);

journey(
  'an order at the partner waits in the history of its sub-account, and of its stock',
  async (phone) => {
    const { page, backend, comeBackAs } = phone;
    const { id: customerId, pin } = seededCustomers.investor;
    closeMarket(phone);
    const order = { code: 'VHM', side: 'SELL', quantity: 10, price: 80_000 } as const;
    backend.control.trading.placeLimitOrder({ customerId, account: 'normal', ...order });
    const orders = () => page.getByText('1 lệnh', { exact: true }).filter({ visible: true });
    await comeHome(phone, 'investor');
    await press(page, 'Cổ phiếu');
    await openTab(page, 'Lịch sử giao dịch');
    await orders().waitFor();
    await press(page, 'Rodizo thường');
    await press(page, 'Rodizo ký quỹ - MG');
    await see(page, 'Không có lệnh nào trong thời gian này.');
    assert.equal(await orders().count(), 0);
    await press(page, 'Rodizo ký quỹ - MG');
    await press(page, 'Rodizo thường');
    await see(page, 'Bán VHM');

    await comeBackAs('investor', 'tamberlowv2://stock-detail/VHM');
    await see(page, 'Nhập mã PIN');
    await enterPin(page, pin);
    await closeBellTip(page);
    await press(page, 'Lịch sử VHM tại Rodizo thường');
    await see(page, 'Bán VHM');
  },
);

journey('who has closed a stock account still reads its reports', async (phone) => {
  const { page } = phone;
  await skipFirstSteps(page);
  await comeHome(phone, 'formerInvestor');
  await press(page, 'Cổ phiếu');
  await openTab(page, 'Danh mục cổ phiếu');
  await press(page, 'Xem báo cáo');
  await see(page, 'Báo cáo tất toán.pdf');
  const report = page.waitForResponse(
    (answer) =>
      answer.url().includes('/termination/reports/') &&
      answer.headers()['content-type'] === 'application/pdf',
  );
  await press(page, 'Xem');
  await report;
  await goBack(page);
  await see(page, 'Báo cáo tất toán.pdf');
});

/** The gifts stand behind the stock home's box. */
const openGifts = async (page: Page) => {
  await openTab(page, 'Danh mục cổ phiếu');
  await openTab(page, 'Tin tức và thông báo');
  await openTab(page, 'Quà của bạn');
};

journey(
  'a newcomer opens the gift and an account, funds it, buys, and claims what that earns',
  async (phone) => {
    const { page, backend } = phone;
    const { control, store } = backend;
    goTo(phone, '10:00');
    await signUp(phone, '912000888');
    await press(page, 'Cổ phiếu');
    await press(page, 'Chạm vào hộp quà để khám phá');
    await page.getByRole('textbox').last().fill('yen@tamberlow.example');
    await press(page, 'Tôi đã đọc và đồng ý');
    await press(page, 'Hoàn tất');

    await press(page, 'Nạp tiền');
    await press(page, 'Nhập thông tin');
    const [accountNumber, content] = await Promise.all(
      [/^1\d{9}$/, /^MVLCP\d+$/].map((shown) => page.getByText(shown).last().textContent()),
    );
    assert(accountNumber && content);
    control.bank.creditTransfer({ accountNumber, amount: 2_000_000, content });
    await press(page, 'Tôi đã chuyển khoản');
    await press(page, 'Xem tài sản');
    await see(page, dong(2_000_000));

    await pressTop(page.getByTestId('floating_button.open.touch_area'));
    await press(page, 'Mua cổ phiếu');
    await press(page, 'Khớp ngay theo giá thị trường');
    await press(page, 'HPG');
    await see(page, /^Giá thị trường/);
    for (const digit of '20') await press(page, digit);
    await press(page, 'Tiếp tục');
    await press(page, 'Xác nhận');
    await see(page, 'Nhập mã PIN của bạn');
    await enterPin(page, '246813');
    await see(page, 'Mua thành công');

    const customer = [...store.customers.values()].find((one) => one.phone === '0912000888');
    assert(customer);
    const account = accountOf(store, customer, 'own');
    assert(account);
    assert.deepEqual(
      account.holdings.map(({ code }) => code),
      ['HPG'],
    );
    await press(page, 'Xem tài khoản');
    await press(page, 'Cổ phiếu');
    await see(page, 'HPG');
    await openTab(page, 'Quay lại');

    await openGifts(page);
    for (const step of ['Đã nạp tiền lần đầu', 'Đã mua cổ phiếu đầu tiên']) {
      await press(page, step);
      await press(page, 'Hoàn tất');
      await openGifts(page);
    }
    // 10,000 đ for the account, 20,000 đ for the money, 30,000 đ for the shares; the purchase has used some of it.
    const spent = ordersOf(store, account.id)[0]?.fill?.reward ?? 0;
    assert.equal(readBooks(store).balances[`reward:${customer.id}`], 60_000 - spent);

    await press(page, 'Khoảng 20,000 đ cổ phiếu, Mavelo tặng bạn');
    await press(page, 'FPT');
    await see(page, 'Lắc điện thoại để nhận cổ phiếu');
    // At a desk this is how a phone is shaken.
    await page.mouse.dblclick(200, 700);
    await see(page, 'Tuyệt vời!');
    for (const code of ['HPG', 'FPT']) control.stocks.setPrice({ code, price: 50_000 });
    await pressTop(page.getByRole('button', { name: 'Đóng' }));
    await see(page, 'Quà từ Mavelo');
    await openTab(page, 'Quay lại');
    await openTab(page, 'Quay lại');
    await openTab(page, 'Danh mục cổ phiếu');
    await see(page, dong(worthOf(store, account).total));
  },
);

journey('the floating button gives way to the one that takes money in', async (phone) => {
  const { page, backend } = phone;
  closeMarket(phone);
  const { id: customerId } = seededCustomers.verified;
  backend.control.trading.deposit({ customerId, account: 'normal', amount: 20_000_000 });
  await skipFirstSteps(page);
  await comeHome(phone, 'verified');
  await press(page, 'Cổ phiếu');
  const button = page.getByRole('button', { name: 'Nạp tiền', exact: true }).last();
  const floating = page.getByTestId('floating_button.open.touch_area').last();
  await button.waitFor();
  // Where the floating one rests on this phone, from the top.
  const rest = PHONE.height - 136;
  await page.mouse.move(100, 300);
  await page.mouse.wheel(0, (await button.boundingBox())!.y - rest);
  await page.waitForFunction(
    ({ above, below, rest }) => {
      const { top } = below!.getBoundingClientRect();
      return Math.abs(top - rest) < 5 && above!.getBoundingClientRect().bottom < top;
    },
    { above: await floating.elementHandle(), below: await button.elementHandle(), rest },
  );
});
