import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { dong, holdings, orderAs, saveElsewhere } from './books.ts';
import { comeHome, enterSentCode, fill, press, pullDown, see, skipFirstSteps } from './hand.ts';
import { journey, type Customer, type Journey } from './journey.ts';

const total = (journey: Journey, name: Customer) => {
  const { savings, reward } = holdings(journey, seededCustomers[name].id);
  return savings + reward;
};

const seesTotal = (journey: Journey, name: Customer) => see(journey.page, dong(total(journey, name)));

const returnToTab = async (page: Page) => {
  await press(page, 'Mời bạn bè');
  await press(page, 'Đầu tư');
};

journey('an investor sees the balance of the books; a pull and a return bring the new one', async (phone) => {
  const { page } = phone;
  await comeHome(phone, 'invested');
  await see(page, 'Tổng tài sản');
  await seesTotal(phone, 'invested');

  saveElsewhere(phone, 'invested', 1_250_000);
  await pullDown(page);
  await seesTotal(phone, 'invested');

  saveElsewhere(phone, 'invested', 640_000);
  await returnToTab(page);
  await seesTotal(phone, 'invested');

  await press(page, 'Ẩn');
  await see(page, '*** *** ***');
  await page.getByTestId('go-to-portfolio').click();
  await page.getByTestId('portfolio_screen.balance_value.text').filter({ hasText: '***' }).waitFor();
});

journey(
  'beside the app a press sends what it asks for and lets days pass: the savings grow',
  async (phone) => {
    const { page, backend, anotherPhone } = phone;
    await comeHome(phone, 'invested');
    await seesTotal(phone, 'invested');
    const before = total(phone, 'invested');
    orderAs(phone, seededCustomers.invested.id, 5_000_000);
    const beside = await anotherPhone();
    await beside.goto(`${backend.origin}/phone`);
    await beside.locator('li', { hasText: '5,000,000 đ' }).getByText('Chuyển khoản').click();
    await see(beside, '-5,000,000 đ');
    await press(beside, '+30 ngày');
    // From the first day of a long month they end within it.
    await press(beside, '+1 ngày');
    await see(beside, 'Bạn nhận được lợi nhuận');
    await pullDown(page);
    await seesTotal(phone, 'invested');
    assert(total(phone, 'invested') > before + 5_000_000);
  },
);

journey('a first purchase turns the home of a new customer into that of an investor', async (phone) => {
  const { page } = phone;
  await skipFirstSteps(page);
  await comeHome(phone, 'verified');
  await see(page, 'Sản phẩm dành cho bạn');
  saveElsewhere(phone, 'verified', 3_000_000);
  await returnToTab(page);
  await see(page, 'Tổng tài sản');
  await seesTotal(phone, 'verified');
});

journey('while a contract is owed, the reminder stands in the place of the balance', async (phone) => {
  const { page } = phone;
  await skipFirstSteps(page);
  await comeHome(phone, 'withoutContract');
  saveElsewhere(phone, 'withoutContract', 2_000_000);
  await returnToTab(page);
  await see(page, 'Ký hợp đồng dịch vụ');
  assert.equal(await page.getByText('Tổng tài sản').count(), 0);
});

journey('a premium customer has a home of their own', async (phone) => {
  const { page } = phone;
  await comeHome(phone, 'premium');
  await see(page, 'Khách hàng Premium');
  await seesTotal(phone, 'premium');
  saveElsewhere(phone, 'premium', 5_000_000);
  await pullDown(page);
  await seesTotal(phone, 'premium');
});

journey('a service that fails leaves the rest of the home', async (phone) => {
  const { page, backend } = phone;
  for (const operation of ['kyc_force_update', 'referrals_v4', 'vo_user_tier', 'notifications']) {
    backend.control.faults.add({ kind: 'failing', operation });
  }
  backend.control.faults.add({ kind: 'failing', path: '/graphql/stock' });
  backend.control.faults.add({ kind: 'failing', path: '/realtime' });
  backend.control.faults.add({ kind: 'failing', operation: 'portfolioSavingsV2' });
  await comeHome(phone, 'invested');
  await see(page, 'Chưa tải được số dư. Hãy kéo xuống để thử lại.');
  await see(page, 'Hỗ trợ và hướng dẫn');
  await see(page, 'Tích luỹ');

  backend.control.faults.clear();
  await pullDown(page);
  await seesTotal(phone, 'invested');
});

journey('a customer without a phone number adds one', async (phone) => {
  const { page, backend } = phone;
  const customer = backend.store.customers.get(seededCustomers.invested.id);
  assert(customer);
  Object.assign(customer, { phone: null, verified_phone: false });
  await comeHome(phone, 'invested');
  await press(page, 'Cập nhật ngay');
  await fill(page, 'phone_input', '0987654321');
  await press(page, 'Nhận mã xác thực');
  await enterSentCode(page, backend, '0987654321');
  await seesTotal(phone, 'invested');
  assert.equal(await page.getByText('Cập nhật ngay').filter({ visible: true }).count(), 0);
  assert.deepEqual([customer.phone, customer.verified_phone], ['0987654321', true]);
});
