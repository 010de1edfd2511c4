// A journey drives the built app in a real browser, phone-sized, against a back end of its own.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { after, test, type TestContext } from 'node:test';
import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';
import { startBackend } from '../backend/index.ts';

const root = join(import.meta.dirname, '..');
export const PHONE = { width: 390, height: 844 };

export interface Journey {
  page: Page;
  backend: Awaited<ReturnType<typeof startBackend>>;
  /** Another phone at the same back end. */
  anotherPhone: () => Promise<Page>;
}

let browser: Promise<Browser> | undefined;
const launch = () =>
  (browser ??= chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' }));
after(async () => (await browser)?.close());

export const journey = (name: string, steps: (journey: Journey, t: TestContext) => Promise<void>) =>
  test(name, { timeout: 120_000 }, async (t) => {
    const backend = await startBackend({ port: 0, staticFolder: join(root, 'dist/web'), controls: true });
    const phones: BrowserContext[] = [];
    const openPhone = async () => {
      const context = await (
        await launch()
      ).newContext({
        viewport: PHONE,
        deviceScaleFactor: 2,
        hasTouch: true,
        locale: 'vi-VN',
      });
      context.setDefaultTimeout(15_000);
      phones.push(context);
      const page = await context.newPage();
      await page.goto(backend.origin);
      return page;
    };
    try {
      const page = await openPhone();
      await steps({ page, backend, anotherPhone: openPhone }, t);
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
