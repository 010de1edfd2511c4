import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { createAlert } from '../backend/stocks/follow/alerts.ts';
import { articles } from '../backend/stocks/follow/articles.ts';
import { reactionsTo } from '../backend/stocks/follow/news.ts';
import { closeBellTip, comeHome, press, pressTop, see, seeHome } from './hand.ts';
import { journey, type Journey } from './journey.ts';

const openNews = async (app: Journey) => {
  await app.page.context().grantPermissions(['notifications']);
  await comeHome(app, 'investor');
  await seeHome(app.page);
  await press(app.page, 'Cổ phiếu');
  await tap(app.page, 'button', /^Tin tức và thông báo/);
  await see(app.page, 'Dành cho bạn');
};

/** By what a screen reader calls it. */
const tap = (page: Page, role: 'button' | 'link', name: string | RegExp) =>
  pressTop(page.getByRole(role, { name, exact: true }));

/** Takes the picture that the app gives to the browser for sharing. */
const listenToSharing = (page: Page) =>
  page.evaluate(() => {
    navigator.canShare = () => true;
    navigator.share = async ({ files } = {}) => {
      Object.assign(globalThis, { shared: files?.[0]?.size });
    };
  });

journey('an article about a stock is read, liked and shared, and leads to the stock', async (app) => {
  const { page, backend } = app;
  await openNews(app);
  await page.getByText('Doanh nghiệp', { exact: true }).tap();
  // The first tab's news stay there, covered.
  await page.locator('[inert]').getByText('Bạn đã xem hết thông báo').waitFor({ state: 'attached' });
  const article = page
    .getByRole('button', { name: /sau một tuần/ })
    .and(page.locator(':not([inert] *)'))
    .first();
  const [title = ''] = (await article.innerText()).split('\n');
  await article.tap();
  await page.getByText(/ở mức [\d,]+/).waitFor();
  await see(page, title);

  await tap(page, 'button', 'Thích');
  await page.getByRole('button', { name: 'Bỏ thích' }).last().waitFor();
  await listenToSharing(page);
  await tap(page, 'button', 'Chia sẻ');
  await page.waitForFunction(() => (globalThis as { shared?: number }).shared);

  const code = await page.getByRole('link').first().innerText();
  await tap(page, 'link', code);
  await closeBellTip(page);
  await see(page, '1 NGÀY');
  await see(page, code);

  const { id } = articles(backend.store).find((one) => one.title.vi === title)!;
  assert.deepEqual(reactionsTo(backend.store, id), { likes: 1, shares: 1 });
  await tap(page, 'button', 'Quay lại');
  await see(page, title);
  await tap(page, 'button', 'Quay lại');
  // The list knows what was done in the article.
  await page.getByRole('button', { name: 'Bỏ thích' }).waitFor();
});

journey('a reached price alert leads to its stock and counts as read', async (app) => {
  const { page, backend } = app;
  const { id } = seededCustomers.investor;
  const { price } = backend.control.stocks.price({ code: 'FPT' });
  const wish = {
    stockId: 'stock-fpt',
    type: 'PRICE',
    direction: 'INCREASE',
    frequency: 'ONCE',
    period: null,
  } as const;
  createAlert(backend.store, id, { ...wish, value: price + 1000 });
  backend.control.stocks.setPrice({ code: 'FPT', price: price + 2000 });

  await openNews(app);
  await see(page, 'Thông báo mới (1)');
  await page.getByText('FPT đã tăng đến giá bạn đặt').tap();
  await closeBellTip(page);
  await see(page, '1 NGÀY');
  await see(page, 'FPT');
  const [notice] = backend.control.notifications.of({ customerId: id });
  assert(notice?.readAt);

  await tap(page, 'button', 'Quay lại');
  await see(page, 'Bạn đã xem hết thông báo');
});
