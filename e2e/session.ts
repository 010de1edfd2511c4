// The way into the app past the sign-in screens, with a session that was opened earlier.
import type { Page } from 'playwright-core';
import type { AppSettingState } from '../src/core/state/slices/appSetting';
import { seededCustomers, type Backend, type startBackend } from '../backend/index.ts';
import { signIn } from '../backend/identity/sessions.ts';

export const PHONE = { width: 390, height: 844 };

export type Customer = keyof typeof seededCustomers;
export type RunningBackend = Awaited<ReturnType<typeof startBackend>>;

/** A session that was opened earlier: whose it is, and the secrets that the app keeps of it. */
export const openSession = ({ store }: Pick<Backend, 'store'>, name: Customer) => {
  const customer = store.customers.get(seededCustomers[name].id);
  if (!customer) throw new Error(`no customer ${name}`);
  const { access_token, refresh_token } = signIn(store, customer, { device: 'journey' });
  const secrets = Object.entries({ access_token, refresh_token }).map(([key, secret]) => [
    key,
    JSON.stringify({ account: customer.id, secret }),
  ]);
  return { id: customer.id, secrets: secrets as [key: string, secret: string][] };
};

/** Lets the browser's app find the session. */
const storeSession = async (page: Page, backend: RunningBackend, name: Customer) => {
  const { id, secrets } = openSession(backend, name);
  await page.evaluate(
    ({ secrets, id }) => {
      for (const [key, secret] of secrets) sessionStorage.setItem(`secret:${key}`, secret);
      localStorage.setItem('@user_id', id);
    },
    { secrets, id },
  );
};

const SETTINGS = 'persist:root';

/** What a first launch keeps, as far as it is not "no". */
const FIRST_SETTINGS = {
  isConnected: true,
  isShowRETradingIntroCard: true,
  mfListingSort: 'amount',
  mfListingInterestDisplay: 'amount',
  appTheme: 'default',
  lang: 'vi',
} satisfies Partial<AppSettingState>;

/** A page beside the app, with the same storage. */
export const BESIDE = '/fonts/faces.css';

/** Whoever comes back has read what the home tells of once. */
const knowNews = (page: Page) =>
  page.evaluate(
    ({ key, first }) => {
      const kept = JSON.parse(localStorage.getItem(key) ?? '{}');
      const settings = kept.appSetting ? JSON.parse(kept.appSetting) : first;
      const appSetting = JSON.stringify({ ...settings, seenNewFeatureIntroBanner: true });
      localStorage.setItem(key, JSON.stringify({ ...kept, appSetting }));
    },
    { key: SETTINGS, first: FIRST_SETTINGS },
  );

/** Opens the app as a customer whom it knows. */
export const comeBack = async (page: Page, backend: RunningBackend, customer: Customer, link = '') => {
  // Closed first: the open app would end a session that it doesn't know.
  await page.goto(`${backend.origin}${BESIDE}`);
  await storeSession(page, backend, customer);
  await knowNews(page);
  await page.goto(`${backend.origin}/#${link}`);
};
