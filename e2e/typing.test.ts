// Keys come as fast as a practised thumb types them, and never wait for the app.
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { fill, focusCode, press, receiveCode, see } from './hand.ts';
import { journey } from './journey.ts';

const { verified } = seededCustomers;
const KEYS_A_SECOND = 10;

const inRhythm = (page: Page, keys: string[], strike: (key: string) => Promise<void>) =>
  Promise.all(
    keys.map(async (key, position) => {
      await page.waitForTimeout((position * 1000) / KEYS_A_SECOND);
      await strike(key);
    }),
  );

/** Taps the number pad on the screen. */
const tap = async (page: Page, keys: string[]) => {
  const pad = page.locator('[data-testid$=".keyboard_layout.box"]').last();
  const placeOf = async (key: string) => {
    const face =
      key === 'del' ? pad.locator('[data-testid$=".delete_text.icon"]') : pad.getByText(key, { exact: true });
    const { x, y, width, height } = (await face.boundingBox())!;
    return [key, [x + width / 2, y + height / 2]] as const;
  };
  // The pad may still be sliding in.
  await pad.getByText('0', { exact: true }).click({ trial: true });
  const places = new Map(await Promise.all([...new Set(keys)].map(placeOf)));
  await inRhythm(page, keys, (key) => page.touchscreen.tap(...places.get(key)!));
};

journey('at ten keys a second no key of a code, a PIN or an amount is lost', async ({ page, backend }) => {
  await press(page, 'Tiếp tục');
  await press(page, 'Tiếp tục');
  await press(page, 'Đăng nhập');
  await fill(page, 'username_input', verified.phone);
  await press(page, 'Nhận mã xác thực');
  const code = await receiveCode(page, backend, verified.phone);
  await focusCode(page);
  const slip = ['9', '9', 'Backspace', 'Backspace'];
  await inRhythm(page, [...slip, ...code], (key) => page.keyboard.press(key));
  await press(page, 'Xác nhận');

  await see(page, 'Nhập mã PIN');
  await tap(page, ['9', '9', 'del', 'del', ...verified.pin]);
  await press(page, 'Tích luỹ');
  await press(page, 'Nạp và rút bất cứ lúc nào');
  await press(page, '0 đ');
  await tap(page, ['9', 'del', '1', '2', '000', '3', '4', 'del', '5']);
  await see(page, '1,200,035 đ');
});
