import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { alertsOf } from '../backend/stocks/follow/alerts.ts';
import { watchListsOf } from '../backend/stocks/follow/watchLists.ts';
import { closeBellTip, enterPin, listenToPushes, press, pressPush, pressTop, see } from './hand.ts';
import { journey, type Journey } from './journey.ts';

const { id, pin } = seededCustomers.investor;

/** By what a screen reader calls it. */
const tap = (page: Page, name: string | RegExp) => pressTop(page.getByRole('button', { name, exact: true }));

const open = async ({ page, comeBackAs }: Journey, place: string) => {
  await page.context().grantPermissions(['notifications']);
  await comeBackAs('investor', `tamberlowv2://${place}`);
  await see(page, 'Nhập mã PIN');
  await enterPin(page, pin ?? '');
};

journey(
  'an alert is set by the bell, reached by the price, opens its stock and is deleted',
  async (phone) => {
    const { page, backend } = phone;
    const { price } = backend.control.stocks.price({ code: 'FPT' });
    const wanted = price + 1000;
    await listenToPushes(page);
    await open(phone, 'stock-detail/FPT');
    await press(page, 'Thử ngay');
    await press(page, 'Báo khi giá tăng');
    await press(page, 'Giá tăng đến mức');
    await see(page, 'Báo cho tôi khi giá FPT tăng đến');
    await page.keyboard.type(String(wanted / 1000));
    await tap(page, 'Tạo cảnh báo');
    await see(page, /Cảnh báo giá cho FPT/);
    assert.deepEqual(
      alertsOf(backend.store, id).map(({ code, value }) => [code, value]),
      [['FPT', wanted]],
    );
    await tap(page, 'Đóng');
    await see(page, '1 NGÀY');

    backend.control.stocks.setPrice({ code: 'FPT', price: wanted + 500 });
    await pressPush(page, 'FPT đã tăng đến giá bạn đặt');
    await see(page, '1 NGÀY');
    await tap(page, 'Cảnh báo giá');
    await see(page, 'Cảnh báo giá FPT');
    await press(page, 'Chọn');
    await press(page, /^FPT tăng đến/);
    await press(page, 'Xoá (1)');
    await press(page, 'Xoá cảnh báo');
    await see(page, '1 NGÀY');
    assert.deepEqual(alertsOf(backend.store, id), []);
  },
);

journey('a first watch list is filled, renamed, changed by the heart, and deleted', async (phone) => {
  const { page, backend } = phone;
  const lists = () => watchListsOf(backend.store, id).map(({ name, stockIds }) => [name, ...stockIds]);
  await open(phone, 'stock-main-portfolio');
  await press(page, 'Tạo danh sách');
  await page.getByPlaceholder('Tên danh sách').fill('Công nghệ');
  await press(page, 'Tạo danh sách');
  await see(page, 'Chọn cổ phiếu');
  await press(page, 'VCB');
  await press(page, 'FPT');
  await press(page, 'Xong');
  await see(page, '2 cổ phiếu');
  assert.deepEqual(lists(), [['Công nghệ', 'stock-vcb', 'stock-fpt']]);

  await press(page, 'Quản lý');
  await press(page, 'Công nghệ');
  await tap(page, 'Chỉnh sửa danh sách');
  await press(page, 'Đổi tên danh sách');
  await page.getByPlaceholder('Tên danh sách').fill('Theo dõi dài hạn');
  await press(page, 'Lưu');
  await see(page, 'Theo dõi dài hạn');

  await press(page, 'FPT');
  await see(page, '1 NGÀY');
  await closeBellTip(page);
  await tap(page, 'Danh sách theo dõi');
  await press(page, 'Theo dõi dài hạn');
  await press(page, 'Xong');
  await see(page, '1 NGÀY');
  assert.deepEqual(lists(), [['Theo dõi dài hạn', 'stock-vcb']]);

  await tap(page, 'Quay lại');
  await tap(page, 'Chỉnh sửa danh sách');
  await press(page, 'Xoá danh sách');
  await see(page, /^Danh sách “Theo dõi dài hạn” sẽ bị xoá/);
  await press(page, 'Xoá danh sách');
  await see(page, 'Tạo danh sách để theo dõi giá các cổ phiếu bạn quan tâm');
  assert.deepEqual(lists(), []);
});
