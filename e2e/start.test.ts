import assert from 'node:assert/strict';
import { journey, type Journey } from './journey.ts';

type Page = Journey['page'];

const welcome = (page: Page) => page.getByTestId('welcome_screen.screen_container.safe_area_view').first();
const lock = (page: Page) => page.getByText('Nhập mã PIN').first();

journey('a first start ends on the welcome screen', async ({ page }) => {
  await welcome(page).waitFor();
});

journey('a stored session ends at the lock, and its tokens are new', async ({ page, comeBackAs }) => {
  await comeBackAs('verified');
  await lock(page).waitFor();
  const before = await page.evaluate(() => sessionStorage.getItem('secret:refresh_token'));
  await page.reload();
  await lock(page).waitFor();
  const after = await page.evaluate(() => sessionStorage.getItem('secret:refresh_token'));
  assert.notEqual(after, before);
});

journey('a session without its customer is removed', async ({ page, comeBackAs }) => {
  await comeBackAs('verified');
  await lock(page).waitFor();
  await page.evaluate(() => localStorage.removeItem('@user_id'));
  await page.reload();
  await welcome(page).waitFor();
  assert.equal(await page.evaluate(() => sessionStorage.getItem('secret:access_token')), null);
});

journey('an outdated version asks for the update', async ({ page, backend }) => {
  backend.control.documents.replace({
    path: 'documents/configs/notify_new_version',
    value: { android_latest_version: '9.0.0', app_latest_version: '9.0.0' },
  });
  await page.reload();
  await page.getByText('Cập nhật').first().waitFor();
});

journey('without a connection the app says so, and goes on when it is back', async ({ page }) => {
  await welcome(page).waitFor();
  await page.context().setOffline(true);
  await page.getByText('kết nối').first().waitFor();
  await page.context().setOffline(false);
  await welcome(page).waitFor();
});
