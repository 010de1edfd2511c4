// What a customer does with a phone in hand. The screen on top is drawn last, so the last match counts.
import { errors, type Locator, type Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { hear } from './hearing.ts';
import type { Customer, Journey } from './journey.ts';
import { BESIDE } from './session.ts';
import { moveDate } from './when.ts';

/** Text as it stands on the screen. Whoever can't see it must get along there, too. */
export const see = async (page: Page, text: string | RegExp) => {
  await page
    .getByText(text, { exact: typeof text === 'string' })
    .filter({ visible: true })
    .last()
    .waitFor();
  await hear(page);
};

/** A keyboard goes on from what says so: the focus has come there, and has not fallen to the page. */
export const seeFocus = (page: Page, text: string | RegExp) =>
  page.locator(':focus').filter({ hasText: text }).waitFor();

/** How long each try to press something may take, in ms. */
const TRIES = [500, 1000, 2000, 4000, 8000, 16_000, 32_000];

/** Whether the browser got the press before the time was up. What it got for another element it has not passed on. */
const wasPressed = ({ message }: Error) => {
  const [, ...presses] = message.split('performing click action');
  return presses.length > 0 && !presses.at(-1)!.includes('intercepts pointer events');
};

/**
 * Presses what lies on top of all that is found. A try holds on to what it has found, even beneath a screen or a sheet
 * that opens meanwhile: the next one looks again.
 */
export const pressTop = async (found: Locator) => {
  const top = found.filter({ visible: true }).last();
  let failure: unknown;
  for (const timeout of TRIES) {
    try {
      await top.click({ timeout });
      return;
    } catch (error) {
      if (!(error instanceof errors.TimeoutError)) throw error;
      if (wasPressed(error)) return;
      failure = error;
    }
  }
  throw failure;
};

export const press = (page: Page, text: string | RegExp) => pressTop(page.getByText(text, { exact: true }));

/** Presses one key of a keypad after another. */
export const pressKeys = async (page: Page, keys: Iterable<string>) => {
  for (const key of keys) await press(page, key);
};

const parts = (page: Page, name: string) =>
  page.locator(`[data-testid$=".${name}"], [data-testid="${name}"]`);

/** Presses what carries no text, by the end of its test id. */
export const touch = (page: Page, name: string) => pressTop(parts(page, name));

export const fill = (page: Page, field: string, text: string) =>
  parts(page, `${field}_input.text_input`).last().fill(text);

const readsCodes = () => document.activeElement?.getAttribute('autocomplete') === 'one-time-code';

/** From here on the code's boxes take the keys. */
export const focusCode = async (page: Page) => {
  await touch(page, 'otp_digit.box');
  await page.waitForFunction(readsCodes);
};

/** Types a one-time code where the screen is ready for it by itself. */
export const typeCode = async (page: Page, code: string) => {
  await page.waitForFunction(readsCodes);
  await page.keyboard.type(code);
};

/** Types a one-time code and confirms it. */
export const enterCode = async (page: Page, code: string) => {
  await focusCode(page);
  await page.keyboard.type(code);
  await press(page, 'Xác nhận');
};

/** Waits for what happens at the back end, where no screen tells of it. */
export const until = async <Found>(page: Page, find: () => Found | null | undefined | false) => {
  for (;;) {
    const found = find();
    if (found) return found;
    await page.waitForTimeout(50);
  }
};

/** Waits for the code that the app has just asked for, after the `last` one if that is still unused. */
export const receiveCode = (
  page: Page,
  backend: Journey['backend'],
  to: string,
  last: string | null = null,
) =>
  until(page, () => {
    const code = backend.control.identity.sentCode({ to });
    return code !== last && code;
  });

export const enterSentCode = async (page: Page, backend: Journey['backend'], to: string) =>
  enterCode(page, await receiveCode(page, backend, to));

export const enterPin = (page: Page, pin: string) => pressKeys(page, pin);

/** Strikes a key every `pause` ms, whether the app follows or not. */
export const inRhythm = (
  page: Page,
  keys: readonly string[],
  pause: number,
  strike: (key: string) => Promise<void>,
) =>
  Promise.all(
    keys.map(async (key, position) => {
      await page.waitForTimeout(position * pause);
      await strike(key);
    }),
  );

/** A finger rests on a key for a moment. */
const FINGER_RESTS = 80;

/** Taps the number pad on the screen, in rhythm. */
export const tapPad = async (page: Page, keys: readonly string[], pause: number) => {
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
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  let lifted = Promise.resolve();
  await inRhythm(page, keys, pause, (key) => {
    const [x, y] = places.get(key)!;
    lifted = lifted.then(async () => {
      await touch('touchStart', { x, y });
      await page.waitForTimeout(FINGER_RESTS);
      await touch('touchEnd');
    });
    return lifted;
  });
};

export const goBack = (page: Page) => pressTop(page.locator('[data-testid$="_nav_bar_back.touch_area"]'));

/** The customer has arrived at the home tab. */
export const seeHome = (page: Page) =>
  page.getByTestId('main_screen.home_tab_invest.text').filter({ visible: true }).waitFor();

/** The home tab has buttons of the same names, and stays to be seen until the portfolio is drawn. */
export const seePortfolio = (page: Page) =>
  page.locator('[data-testid*="portfolio_screen."]').filter({ visible: true }).first().waitFor();

export const openPortfolio = async (page: Page) => {
  await press(page, 'Tài sản');
  await seePortfolio(page);
};

/** Our own savings in the portfolio, and what stands on their page. */
const SAVINGS = {
  flexible: ['Tích luỹ linh hoạt', 'Tổng tích luỹ'],
  term: ['Tích luỹ kỳ hạn', 'Khoản đang tích luỹ'],
} as const;

/** Whoever saves already opens the app, and then the savings. */
export const comeToSavings = async (journey: Journey, kind: keyof typeof SAVINGS) => {
  const { page } = journey;
  const [name, title] = SAVINGS[kind];
  await comeHome(journey, 'invested');
  await seeHome(page);
  await openPortfolio(page);
  await press(page, 'Tích luỹ');
  await press(page, name);
  await see(page, title);
};

/**
 * From the next page on the phone's calendar agrees with the back end's. Timers and frames stay the browser's own: with
 * made ones a sheet may rise in steps, and a press goes beside what it was meant for.
 */
export const agreeOnDate = ({ page, backend }: Pick<Journey, 'page' | 'backend'>) =>
  page.addInitScript(moveDate, Date.parse(backend.control.clock.now()) - Date.now());

/** From the next page on the browser keeps its notifications, so that they can be pressed. */
export const listenToPushes = (page: Page) =>
  page.addInitScript(() => {
    const { Notification } = window;
    const pushes: Notification[] = [];
    Object.assign(window, { pushes });
    window.Notification = class extends Notification {
      constructor(title: string, options?: NotificationOptions) {
        super(title, options);
        pushes.push(this);
      }
    };
  });

/** Presses the latest push of that title, whatever came after it, and forgets those before it. */
export const pressPush = async (page: Page, title: string) => {
  const push = await page.waitForFunction((wanted) => {
    const { pushes = [] } = window as { pushes?: Notification[] };
    return pushes.splice(0, pushes.findLastIndex((one) => one.title === wanted) + 1).at(-1);
  }, title);
  await push.evaluate((shown) => shown && shown.dispatchEvent(new Event('click')));
};

/** Opens the app with the customer's session, and unlocks it. */
export const comeHome = async ({ page, comeBackAs }: Journey, name: Customer) => {
  await comeBackAs(name);
  await see(page, 'Nhập mã PIN');
  await enterPin(page, seededCustomers[name].pin ?? '');
};

/** Pulls the screen down from its top. */
export const pullDown = async (page: Page) => {
  const phone = await page.context().newCDPSession(page);
  const finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 200, y }] });
  await finger('touchStart', 150);
  for (let y = 170; y <= 350; y += 20) await finger('touchMove', y);
  await finger('touchEnd');
  await phone.detach();
};

export const unlock = async (page: Page, pin: string) => {
  await see(page, 'Nhập mã PIN');
  await enterPin(page, pin);
  await seeHome(page);
};

/** The first page of a stock tells whoever has no price alert of the bell. */
export const closeBellTip = async (page: Page) => {
  await see(page, 'Đặt cảnh báo giá');
  await pressTop(page.getByRole('button', { name: 'Đóng', exact: true }));
};

/** New customers are shown around at home. */
export const skipTour = (page: Page) =>
  page.evaluate(() => localStorage.setItem('home_non_invest_walkthrough', 'true'));

/** Before that they choose a product. */
export const skipFirstSteps = async (page: Page) => {
  await skipTour(page);
  await page.evaluate(() => localStorage.setItem('skip_onboarding', 'true'));
};

/** Whoever opens the savings for the first time is told what is new. */
export const readIntroduction = async (page: Page) => {
  await see(page, 'Vì sao tích luỹ tại Mavelo?');
  await press(page, 'Khám phá ngay');
};

/** Opens the app on a phone where it is not open yet. */
export const openApp = async (page: Page) => {
  if (page.url().endsWith(BESIDE)) await page.goto(new URL('/', page.url()).href);
};

/** Past the pictures of a first launch. */
export const openWelcome = async (page: Page) => {
  await openApp(page);
  await press(page, 'Tiếp tục');
  await press(page, 'Tiếp tục');
  await see(page, 'Đăng nhập');
};

export const openSignIn = async (page: Page) => {
  await openWelcome(page);
  await press(page, 'Đăng nhập');
  await see(page, 'Số điện thoại hoặc email');
};

/** From the screen that asks for a phone number or an e-mail address. */
export const signInByPassword = async (page: Page, identifier: string, password: string) => {
  await fill(page, 'username_input', identifier);
  await press(page, 'Đăng nhập bằng mật khẩu');
  await fill(page, 'password_input', password);
  await press(page, 'Đăng nhập');
};

const NEW_PIN = '246813';

/** Signs a new customer up, from the welcome screen to the choice of a PIN. */
export const register = async ({ page, backend }: Pick<Journey, 'page' | 'backend'>, phone: string) => {
  await press(page, 'Đăng ký');
  await fill(page, 'phone_input', phone);
  await touch(page, 'select-watch-list-item');
  await press(page, 'Nhận mã xác thực');
  await see(page, 'Nhập mã xác thực');
  await enterSentCode(page, backend, phone);
  await fill(page, 'last_name_input', 'Nguyễn Hoàng');
  await fill(page, 'first_name_input', 'Yến');
  await press(page, 'Tiếp tục');
  await see(page, 'Tạo mã PIN');
};

/** A new customer on a phone that is opened for the first time; their PIN is 246813. Ends where a friend's code is asked for. */
export const openAccount = async (phone: Pick<Journey, 'page' | 'backend'>, number: string) => {
  const { page } = phone;
  await openWelcome(page);
  await register(phone, number);
  for (const title of ['Tạo mã PIN', 'Nhập lại mã PIN để xác nhận.', 'Nhập mã PIN']) {
    await see(page, title);
    await enterPin(page, NEW_PIN);
  }
};

/** The same without a friend's code. Ends on the home. */
export const signUp = async (journey: Journey, phone: string) => {
  const { page } = journey;
  await openAccount(journey, phone);
  await skipTour(page);
  await see(page, 'Bạn được ai giới thiệu?');
  await press(page, 'Bỏ qua');
  await press(page, 'Bắt đầu');
  // The home tab lies beneath the first choice of a product.
  await see(page, 'Bạn muốn bắt đầu với sản phẩm nào?');
  await goBack(page);
  await seeHome(page);
};

/** Both sides of the card, from the guide that opens the identity check to what was read. */
export const photographCard = async (page: Page) => {
  await see(page, 'Chuẩn bị căn cước gắn chip của bạn');
  await press(page, 'Tiếp tục');
  for (const side of ['front', 'back']) {
    await touch(page, `capture-${side}-cccd.touch_area`);
    await touch(page, 'capture.touch_area');
    await page.getByTestId(`kyc_capture_document_screen.capture-${side}-cccd.image`).waitFor();
  }
  await press(page, 'Tiếp tục');
  await see(page, 'Số giấy tờ');
};

/** The camera sees the customer look straight, to the right and to the left; what it takes is sent by itself. */
export const takeSelfie = (page: Page) => press(page, 'Bắt đầu');

/**
 * Takes a customer through the whole identity check, from its first screen ("Chuẩn bị căn cước gắn chip của bạn") back
 * to where it was opened, or on to the contract when that is not signed yet. The camera needs nothing from the journey.
 */
export const proveIdentity = async (page: Page) => {
  await photographCard(page);
  await press(page, 'Tiếp tục');
  await see(page, 'Chụp chân dung của bạn');
  await press(page, 'Tiếp tục');
  await takeSelfie(page);
  await see(page, 'Xác minh thành công');
  await press(page, 'Hoàn tất');
};

/** Signs the service contract that is shown. */
export const signContract = async ({ page, backend }: Journey, phone: string) => {
  await press(page, 'Ký hợp đồng');
  await press(page, 'Đồng ý và nhận mã');
  await enterSentCode(page, backend, phone);
  await see(page, 'Hợp đồng đã có hiệu lực');
};

/**
 * The first withdrawal of a customer who has no bank account yet: from its conditions ("Điều kiện rút tiền") to the
 * account, back to the conditions, and on to the withdrawal.
 */
export const recordBankAccount = async (page: Page, number = '19033344455566') => {
  await see(page, 'Điều kiện rút tiền');
  await press(page, 'Cập nhật');
  await touch(page, 'choose-bank.touch_area');
  await press(page, 'Techcombank');
  await touch(page, 'choose-city.touch_area');
  await press(page, 'Hà Nội');
  await fill(page, 'account_number', number);
  await press(page, 'Lưu tài khoản');
  await see(page, 'Điều kiện rút tiền');
  await press(page, 'Tiếp tục');
};
