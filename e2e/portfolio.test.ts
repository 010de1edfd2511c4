import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { createOrder, type NewOrder } from '../backend/savings/orders.ts';
import { FLEXIBLE_OFFER } from '../backend/savings/products.ts';
import { dong, holdings, transferAs } from './books.ts';
import { comeHome, goBack, openPortfolio, press, see, seeHome, touch } from './hand.ts';
import { journey, type Journey } from './journey.ts';

/** Each visit reads what has changed. */
const reopenPortfolio = async (page: Page) => {
  await press(page, 'Đầu tư');
  await openPortfolio(page);
};

const order = ({ backend: { store } }: Journey, id: string, wish: Omit<NewOrder, 'kind' | 'productPid'>) => {
  const customer = store.customers.get(id);
  assert(customer);
  return createOrder(store, customer, { kind: 'fs', productPid: FLEXIBLE_OFFER.id, ...wish });
};

const sees = (page: Page, line: string, amount: number) =>
  page
    .getByTestId(`portfolio_screen.${line}.text`)
    .filter({ hasText: dong(amount) })
    .waitFor();

const seesBooks = async (journey: Journey, customerId: string) => {
  const { savings, reward } = holdings(journey, customerId);
  await sees(journey.page, 'sa_balance', savings);
  await sees(journey.page, 'reward_balance', reward);
  await sees(journey.page, 'balance_value', savings + reward);
};

journey('the portfolio agrees with the books, and an order waits in it until it is paid', async (phone) => {
  const { page } = phone;
  const { id } = seededCustomers.invested;
  await comeHome(phone, 'invested');
  await seeHome(page);
  await reopenPortfolio(page);
  await seesBooks(phone, id);

  const { content, amount } = order(phone, id, { amount: 730_000 });
  await reopenPortfolio(page);
  await see(page, 'Chờ thanh toán');
  await see(page, dong(amount));
  await seesBooks(phone, id);

  transferAs(phone, 'invested', { amount, content });
  await reopenPortfolio(page);
  await seesBooks(phone, id);
  await page.getByText('Chờ thanh toán').waitFor({ state: 'detached' });
});

journey('a new customer looks at one product, and begins with another one', async (phone) => {
  const { page } = phone;
  await comeHome(phone, 'new');
  await see(page, 'Bạn muốn bắt đầu với sản phẩm nào?');
  await press(page, 'Cổ phiếu');
  await see(page, 'Đầu tư cổ phiếu tại Rodizo');
  await see(page, 'điều khoản mở tài khoản');
  await goBack(page);
  await goBack(page);
  await press(page, 'Bắt đầu với sản phẩm bạn thích');
  await see(page, 'Mở tài khoản Rodizo');
  await touch(page, 'choose_product.touch_area');
  await page.locator('[data-testid^="home_guide_card.product_"]').first().click();
  await see(page, 'Chọn gói tích luỹ');
});
