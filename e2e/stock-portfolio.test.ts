import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { accountOf, type AccountKind } from '../backend/stocks/trading/records.ts';
import { worthOf } from '../backend/stocks/trading/values.ts';
import { dong } from './books.ts';
import { comeHome, goBack, press, see, skipFirstSteps } from './hand.ts';
import { journey, type Customer, type Journey } from './journey.ts';

/** In the section's own tab bar, which has no texts. */
const openTab = (page: Page, name: string) =>
  page.getByLabel(name, { exact: true }).filter({ visible: true }).last().click();

/** What an account is worth in the books. The market is closed: prices stand still. */
const worthIn = ({ backend: { store } }: Journey, name: Customer, kind: AccountKind) => {
  const account = accountOf(store, seededCustomers[name], kind);
  assert(account);
  return worthOf(store, account);
};

const EVENING = Date.parse('2027-03-10T20:00:00+07:00');

const closeMarket = ({ backend: { control, store } }: Journey) =>
  control.clock.advance({ seconds: (EVENING - store.clock.now()) / 1000 });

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
    await see(page, 'Bán GAS');
    await press(page, 'Tài khoản Mavelo');
    await press(page, 'Rodizo thường');
    await see(page, 'Không có lệnh nào trong thời gian này.');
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
  const report = page.waitForResponse((answer) => answer.url().includes('/termination/reports/'));
  await press(page, 'Xem');
  assert.equal((await report).headers()['content-type'], 'application/pdf');
  await goBack(page);
  await see(page, 'Báo cáo tất toán.pdf');
});
