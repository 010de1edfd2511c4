// A journey drives the built app in a real browser, phone-sized, against a back end of its own.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { after, test, type TestContext } from 'node:test';
import {
  chromium,
  type Browser,
  type BrowserContext,
  type BrowserContextOptions,
  type Page,
} from 'playwright-core';
import { startBackend } from '../backend/index.ts';
import { BESIDE, comeBack, PHONE, type Customer, type RunningBackend } from './session.ts';
import { away, moveDate } from './when.ts';

export { type Customer } from './session.ts';

const root = join(import.meta.dirname, '..');

export interface Journey {
  /** A phone on which the app is not open yet: `openApp` or `comeBackAs` does that. */
  page: Page;
  backend: RunningBackend;
  /** Another phone at the same back end. Its browser names another system, for instance, when `options` say so. */
  anotherPhone: (options?: BrowserContextOptions) => Promise<Page>;
  /** Opens the app again, by a link if one is given, with a customer's session: the way in past the sign-in screens. */
  comeBackAs: (customer: Customer, link?: string) => Promise<void>;
}

/** What the home tells of once is closed as soon as it is in the way. It may be gone again before it is pressed. */
const closeNews = (page: Page) =>
  page.addLocatorHandler(
    page.getByText('Tài khoản tích luỹ tại đối tác'),
    () =>
      page
        .getByTestId('insurance-intro-popup')
        .click({ timeout: 2000 })
        .catch(() => undefined),
    { noWaitAfter: true },
  );

/** Without a camera the app is shown the customer and the card by the back end. What it asks for is allowed. */
const NO_CAMERA = '--use-fake-device-for-media-stream=device-count=0';

/**
 * A list for the address bar, above all: the browser makes one for each phone, of more files than the app's. Only the last
 * such switch counts, so that it repeats what the library turns off, as far as that matters here.
 */
const OFF = [
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxPopup',
  'AimEnabled',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
];

/** A journey is over before code pays that the browser makes faster for the next time. */
const PLAIN_CODE = '--js-flags=--no-opt,--no-maglev,--no-sparkplug';

/** By the film that the browser's camera sees, a file of JPEG pictures in a row. */
const browsers = new Map<string | undefined, Promise<Browser>>();
const launch = (film?: string) => {
  const camera = film
    ? ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`]
    : [NO_CAMERA];
  const browser =
    browsers.get(film) ??
    chromium.launch({
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: [...camera, PLAIN_CODE, '--use-fake-ui-for-media-stream', `--disable-features=${OFF.join()}`],
    });
  browsers.set(film, browser);
  return browser;
};
after(() => Promise.all([...browsers.values()].map(async (browser) => (await browser).close())));

export const journey = (
  name: string,
  steps: (journey: Journey, t: TestContext) => Promise<void>,
  { film }: { film?: string } = {},
) => {
  void test(name, { timeout: 300_000 }, async (t) => {
    const backend = await startBackend({ port: 0, staticFolder: join(root, 'dist/web'), controls: true });
    const phones: BrowserContext[] = [];
    const openPhone = async (options?: BrowserContextOptions) => {
      const context = await (
        await launch(film)
      ).newContext({
        viewport: PHONE,
        deviceScaleFactor: 2,
        hasTouch: true,
        locale: 'vi-VN',
        ...options,
      });
      context.setDefaultTimeout(60_000);
      await context.addInitScript(moveDate, away);
      phones.push(context);
      const page = await context.newPage();
      await closeNews(page);
      await page.goto(`${backend.origin}${BESIDE}`);
      return page;
    };
    try {
      const page = await openPhone();
      const comeBackAs = (customer: Customer, link?: string) => comeBack(page, backend, customer, link);
      await steps({ page, backend, anotherPhone: openPhone, comeBackAs }, t);
    } catch (error) {
      const folder = join(root, 'test-results');
      mkdirSync(folder, { recursive: true });
      const pages = phones.flatMap((phone) => phone.pages());
      for (const [index, page] of pages.entries()) {
        const file = join(folder, `${name.replace(/[^\p{L}\p{N}]+/gu, '-')}-${index}.png`);
        await page.screenshot({ path: file }).catch(() => undefined);
      }
      throw error;
    } finally {
      await Promise.all(phones.map((phone) => phone.close()));
      await backend.close();
    }
  });
};
