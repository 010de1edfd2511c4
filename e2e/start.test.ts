import assert from 'node:assert/strict';
import type { Response } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { enterPin, goBack, openApp, press, see, seeHome } from './hand.ts';
import { journey, type Journey } from './journey.ts';
import { BESIDE } from './session.ts';

type Page = Journey['page'];

const { invested, verified } = seededCustomers;
const RENEWAL = 'mutation refreshToken';

const seeWelcome = (page: Page) =>
  page.getByTestId('welcome_screen.screen_container.safe_area_view').first().waitFor();
const seeLock = (page: Page) => see(page, 'Nhập mã PIN');
const secret = (page: Page, name: string) =>
  page.evaluate((key) => sessionStorage.getItem(key), `secret:${name}`);

/** A phone has the app's code on it and knows that it is offline; a reloaded page would know neither. */
const startOffline = async ({ page, backend, comeBackAs }: Journey) => {
  await page.route(/\/($|_expo|assets|fonts|favicon)/, async (route) => {
    const file = await backend.fetch(route.request().url());
    const body = Buffer.from(await file.arrayBuffer());
    await route.fulfill({ status: file.status, headers: Object.fromEntries(file.headers), body });
  });
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { value: false, configurable: true });
  });
  await page.context().setOffline(true);
  await comeBackAs('verified');
};

const findNetwork = async (page: Page) => {
  await page.context().setOffline(false);
  await page.evaluate(() => {
    Object.defineProperty(navigator, 'onLine', { value: true });
    dispatchEvent(new Event('online'));
  });
};

journey('without a session the app opens on the welcome screen', async ({ page }) => {
  await openApp(page);
  await seeWelcome(page);
  assert.equal(await page.title(), 'Mavelo');
});

journey('a stored session ends at the lock, with new tokens', async ({ page, comeBackAs }) => {
  const renewal = page.waitForResponse((reply) => !!reply.request().postData()?.includes(RENEWAL));
  await comeBackAs('verified');
  await seeLock(page);
  const { data } = await (await renewal).json();
  assert.match((await secret(page, 'refresh_token')) ?? '', new RegExp(data.refresh_token.refresh_token));
});

journey('an outage signs nobody out: the customer sees it, and tries again', async (phone) => {
  const { page, backend, comeBackAs } = phone;
  for (const operation of ['refreshToken', 'me']) {
    backend.control.faults.add({ kind: 'failing', operation });
    await comeBackAs('verified');
    await see(page, 'Chưa mở được tài khoản của bạn');
    backend.control.faults.clear();
    await press(page, 'Thử lại');
    await seeLock(page);
  }
});

journey('a session without its customer is removed', async ({ page, comeBackAs }) => {
  await comeBackAs('verified');
  await seeLock(page);
  await page.evaluate(() => localStorage.removeItem('@user_id'));
  await page.reload();
  await seeWelcome(page);
  assert.equal(await secret(page, 'access_token'), null);
});

journey(
  'a session that the server has ended is told to the customer',
  async ({ page, backend, comeBackAs }) => {
    await comeBackAs('verified');
    await seeLock(page);
    // Closed first: an app that is still asking for something would hear of it before it opens again.
    await page.goto(`${backend.origin}${BESIDE}`);
    backend.control.identity.endSession({ customer: verified.phone });
    await openApp(page);
    await see(page, 'Phiên đăng nhập đã kết thúc. Hãy đăng nhập lại.');
    await seeWelcome(page);
    assert.equal(await secret(page, 'access_token'), null);
  },
);

journey('a start without a network waits for it, and the stored session is still there', async (phone) => {
  await startOffline(phone);
  await see(phone.page, 'Mất kết nối mạng');
  await findNetwork(phone.page);
  await seeLock(phone.page);
  assert.equal(await phone.page.getByText('Mất kết nối mạng').count(), 0);
});

journey('an outdated version asks for the update, before the lock', async (phone) => {
  const { page, backend, comeBackAs } = phone;
  const publish = (version: string) =>
    backend.control.documents.replace({
      path: 'documents/configs/notify_new_version',
      value: { android_latest_version: '9.0.0', app_latest_version: version },
    });
  publish('0.9.10');
  await openApp(page);
  await seeWelcome(page);
  assert.equal(await page.getByText('Đã có phiên bản mới').count(), 0);
  publish('9.0.0');
  backend.control.faults.add({ kind: 'failing', path: '/cloud/documents/configs/notify', times: 1 });
  await comeBackAs('verified');
  await see(page, 'Đã có phiên bản mới');
  await page.getByText('Cập nhật ngay').click({ trial: true });
});

journey('the link that started the app opens once it is unlocked, and only once', async (phone) => {
  const { page, comeBackAs } = phone;
  await page.clock.install();
  await comeBackAs('invested', 'tamberlowv2://pending-payment');
  await seeLock(page);
  await enterPin(page, invested.pin);
  await see(page, 'Chờ thanh toán');
  await goBack(page);
  await seeHome(page);

  await page.clock.fastForward('05:05');
  await seeLock(page);
  await enterPin(page, invested.pin);
  await page.getByText('Nhập mã PIN').waitFor({ state: 'detached' });
  await page.clock.runFor(1000);
  assert.equal(await page.getByText('Chờ thanh toán').count(), 0);
});

journey('a refused token is renewed once for all requests in flight', async (phone) => {
  const { page, backend, comeBackAs } = phone;
  const answers: { status: number; asked: string }[] = [];
  const note = (response: Response) => {
    const asked = response.request().postData();
    if (asked && /\/(api|graphql\/.*)$/.test(response.url()))
      answers.push({ status: response.status(), asked });
  };
  // The token runs out right after the customer is known: all that the home needs is asked for with the old one.
  let hasRunOut = false;
  await page.route('**/api', async (route) => {
    const isCustomer = route.request().postData()?.includes('"operationName":"me"');
    if (hasRunOut || !isCustomer) return route.continue();
    hasRunOut = true;
    const response = await route.fetch();
    backend.control.clock.advance({ minutes: 20 });
    page.on('response', note);
    return route.fulfill({ response });
  });
  await comeBackAs('invested');
  await seeLock(page);
  await enterPin(page, invested.pin);
  await seeHome(page);

  const withStatus = (wanted: number) =>
    answers.filter(({ status }) => status === wanted).map(({ asked }) => asked);
  const refused = withStatus(403);
  assert.ok(refused.length > 5, `${refused.length} requests were refused`);
  assert.equal(withStatus(200).filter((asked) => asked.includes(RENEWAL)).length, 1);
  assert.deepEqual(
    refused.filter((asked) => !withStatus(200).includes(asked)),
    [],
  );
});
