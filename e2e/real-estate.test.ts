import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { grantReward } from '../backend/savings/rewards.ts';
import { dong } from './books.ts';
import {
  comeHome,
  goBack,
  openPortfolio,
  press,
  pressKeys,
  pressTop,
  see,
  seeHome,
  signUp,
  touch,
} from './hand.ts';
import { journey, type Journey } from './journey.ts';

const { shareholder } = seededCustomers;

/** Every share has one holder and every dong one place; what the section keeps. */
const books = ({ backend }: Journey) => {
  const all = backend.control.realEstate.books();
  for (const { shares, held } of all.shares) assert.equal(held, shares);
  assert.equal(
    Object.values(all.balances).reduce((sum, balance) => sum + balance, 0),
    0,
  );
  assert.equal(all.balances.unmatched ?? 0, 0);
  return all;
};

/** From the home; the button names what the portfolio tab offers. */
const openOffers = async (page: Page, button: string) => {
  await openPortfolio(page);
  await press(page, button);
  await touch(page, 'start_invest_re.touch_area');
  await see(page, 'Mua bán cổ phần');
};

const takeOffer = async (page: Page) => {
  await page.getByText('Căn hộ Vườn Sen').filter({ visible: true }).first().click();
  await press(page, 'Đầu tư ngay');
  await see(page, 'Bạn muốn mua bao nhiêu cổ phần?');
  await touch(page, 'increase.touch_area');
  await press(page, 'Tiếp tục');
  await see(page, 'Xác nhận mua');
};

journey(
  'a new customer buys two shares, finds the package, and pays an instalment partly by reward',
  async (phone) => {
    const { page, backend } = phone;
    await signUp(phone, '0912345671');
    const customer = [...backend.store.customers.values()].at(-1)!;
    await openOffers(page, 'Bắt đầu ngay');
    await takeOffer(page);
    await press(page, 'Xác nhận');
    await press(page, 'Nhập thông tin');
    await press(page, 'Tôi đã chuyển khoản');
    await see(page, 'Chúng tôi đang chờ tiền về');
    backend.control.clock.advance({ seconds: 10 });
    await see(page, 'Đã nhận được tiền');
    await touch(page, 'close.touch_area');
    await see(page, 'Lệnh của tôi');
    const [bought] = books(phone).packages.filter(({ ownerId }) => ownerId === customer.id);
    assert.equal(bought!.shares, 2);

    grantReward(backend.store, customer, 300_000);
    await goBack(page);
    await seeHome(page);
    await openPortfolio(page);
    await press(page, 'Bất động sản');
    await press(page, 'Căn hộ Vườn Sen');
    await see(page, 'Tổng thanh toán');
    await touch(page, 'use_reward.switch');
    await press(page, 'Thanh toán');
    await see(page, 'Số tiền cần chuyển');
    const { amount, rewardAmount } = books(phone).bills.at(-1)!;
    assert.equal(rewardAmount, 300_000);
    await see(page, dong(amount));
    await touch(page, 'close.touch_area');
    await see(page, 'Đang chờ bạn chuyển khoản');
    backend.control.clock.advance({ minutes: 2 });
    await goBack(page);
    await press(page, 'Căn hộ Vườn Sen');
    await see(page, 'Tổng thanh toán');
    const paid = books(phone).packages.find(({ id }) => id === bought!.id)!;
    assert.equal(paid.installments.filter(({ paidAt }) => paidAt).length, 2);
  },
);

journey('a holder sells a part of a package to the last share, and cancels another offer', async (phone) => {
  const { page, backend } = phone;
  await comeHome(phone, 'shareholder');
  await seeHome(page);
  await openOffers(page, 'Khám phá thêm sản phẩm');
  const offer = async () => {
    await press(page, 'Rao bán');
    await press(page, 'Căn hộ Đồi Thông');
    await see(page, 'Bạn muốn bán bao nhiêu cổ phần?');
    await pressKeys(page, '500000');
    await press(page, 'Tiếp tục');
    await see(page, 'Bạn nhận được');
    await press(page, 'Xác nhận');
    await see(page, 'Đã rao bán cổ phần');
    await pressTop(page.getByRole('button', { name: 'Đóng', exact: true }));
    await see(page, 'Chọn gói để bán');
    await goBack(page);
  };
  await offer();
  const own = () => books(phone).sellRequests.filter(({ sellerId }) => sellerId === shareholder.id);
  backend.control.clock.advance({ seconds: 30 });
  assert.equal(own()[0]!.status, 'ended');
  backend.control.outside.hold({ actor: 'property buyers' });
  await offer();
  await press(page, 'Lệnh của tôi');
  await press(page, 'Căn hộ Đồi Thông');
  await press(page, 'Huỷ lệnh bán');
  await press(page, 'Đồng ý');
  await see(page, 'Không có lệnh nào ở đây.');
  assert.equal(own()[1]!.status, 'cancelled');
});

journey(
  'a purchase whose answer is lost is there once, and the customer comes to its payment',
  async (phone) => {
    const { page, backend } = phone;
    await comeHome(phone, 'invested');
    await seeHome(page);
    await openOffers(page, 'Khám phá thêm sản phẩm');
    await takeOffer(page);
    backend.control.faults.add({ kind: 'lost', operation: 'create_buy_request', times: 1 });
    await press(page, 'Xác nhận');
    await see(page, 'Nhập thông tin');
    assert.equal(books(phone).buyRequests.length, 1);
  },
);
