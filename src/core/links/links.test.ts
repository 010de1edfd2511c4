import { renderHook, waitFor } from '@testing-library/react-native';
import { Config } from '@/core/config';
import {
  forgetCustomer,
  setCurrentScreen,
  setInitialUrl,
  setIsFirstVerifyPincode,
  store,
  updateUserInfo,
} from '@/core/state';
import { setDisableStockFeatures, setRodizoAccount, setWSAccountStatus } from '../state/slices/stock';
import { lock } from '../state/slices/pinCode';
import {
  dynamicLinkParser,
  FIREBASE_DOMAIN,
  FRESH_CHAT_DEEP_LINK,
  handleDynamicLink,
  handleLaunchUrl,
  handleStockDeepLink,
  openWhenUnlocked,
  registerOpeners,
  useDeepLink,
  useFirebaseDynamicLink,
  useInitialLink,
} from '.';

const mockOpened: [string, unknown?][] = [];
jest.mock('../navigation', () => ({
  navigate: (name: string, params?: object) => void mockOpened.push(params ? [name, params] : [name]),
  noteScreen: () => () => true,
}));

const mockPhone = { launchUrl: null as string | null, handlers: new Set<(url: string) => void>() };
jest.mock('@/platform/app-links', () => ({
  appLinks: {
    getLaunchUrl: async () => mockPhone.launchUrl,
    onUrl: (handler: (url: string) => void) => {
      mockPhone.handlers.add(handler);
      return () => mockPhone.handlers.delete(handler);
    },
    resolve: jest.requireActual('@/platform/dynamic-links').resolveDynamicLink,
  },
}));
const open = (url: string) => mockPhone.handlers.forEach((handler) => handler(url));

// No server answers: links open all the same.
globalThis.fetch = () => Promise.reject(new TypeError('unreachable'));

const APP = 'tamberlowv2://';
const parked = () => store.getState().navigator.initialUrl;

const CUSTOMER = { id: 'a', phone: '0901234500', verified_phone: true };
const signedIn = () => {
  store.dispatch(updateUserInfo(CUSTOMER));
  store.dispatch(setIsFirstVerifyPincode(false));
};
const states = {
  'signed out': () => undefined,
  locked: () => {
    signedIn();
    store.dispatch(lock());
  },
  'signed in, before the first unlock': () => void store.dispatch(updateUserInfo(CUSTOMER)),
  'unlocked, without a phone number': () => void store.dispatch(updateUserInfo({ id: 'a' })),
  unlocked: signedIn,
};

beforeEach(() => {
  mockOpened.length = 0;
  store.dispatch(forgetCustomer());
  store.dispatch(setInitialUrl({ url: '' }));
  store.dispatch(setCurrentScreen({ currentScreen: 'HomeScreen' }));
  registerOpeners({
    groupSaving: async (...given) => mockOpened.push(['group', given]),
    gift: async (id) => mockOpened.push(['gift', id]),
  });
});

const ADDRESS = `${Config.WEB_SITE}/promotion`;

test.each<[string, [string, unknown?] | undefined]>([
  [`${APP}saving`, ['SavingsHomeScreen']],
  [`${APP}home/`, ['HomeScreen']],
  [`${APP}portfolio`, ['PortfolioScreen']],
  ['tamberlow://saving', ['SavingsHomeScreen']],
  [`${APP}fs-transaction-detail/42`, ['FSTransactionDetailScreen', { depositWithdrawId: '42' }]],
  [`${APP}term-saving/account-detail/p-1?from=push`, ['TSAccountDetailScreen', { id: 'p-1' }]],
  [`${APP}term-saving`, ['TSHomeScreen']],
  [`${APP}kafi/account-rejected`, ['SavingsKafiOpenAccountResultScreen', { status: 'failed' }]],
  [`${APP}kyc`, ['KYCGuide', { useAsTemplate: false }]],
  [`${APP}tier-trial-end`, ['TierAhaScreen', { variant: 'end_trial' }]],
  [
    `${APP}banner/${ADDRESS}?extract=${APP}saving`,
    ['BannerDetailScreen', { url: `${ADDRESS}?extract=${APP}saving` }],
  ],
  [`${APP}banner/${Config.WEB_SITE}/?a=1`, ['BannerDetailScreen', { url: `${Config.WEB_SITE}?a=1` }]],
  [`${APP}banner/${new URL(Config.WEB_SITE).origin}.other.example/`, undefined],
  [`${APP}pdf-viewer/${ADDRESS}.pdf?target_url=x`, ['PDFViewerScreen', { uri: `${ADDRESS}.pdf` }]],
  [`${APP}gifting/g1`, ['gift', 'g1']],
  [`${APP}group-savings/detail/g1/u1`, ['group', [['detail', 'g1', 'u1'], 'notification']]],
  [
    `${APP}group-savings/detail/g1/x/u1?referral-code=R`,
    ['group', [['detail', 'g1', 'x', 'u1?referral-code=R'], 'link']],
  ],
  [`${FIREBASE_DOMAIN}/link=${APP}saving`, ['SavingsHomeScreen']],
  [`${FIREBASE_DOMAIN}/gift-sa/g1/x`, ['GiftReceiveIntroScreen', { ids: ['g1'], fromDeeplink: true }]],
  [`https://a.example/b?c=1&deep_link_value=${encodeURIComponent(`${APP}saving`)}`, ['SavingsHomeScreen']],
  // What comes from outside opens neither foreign pages nor anything that no screen stands for.
  [`${APP}pdf-viewer/https://evil.example/a.pdf`, undefined],
  [`${APP}pdf-viewer/${Config.STATIC_IMAGE_HOST}@evil.example/a.pdf`, undefined],
  [`${APP}banner/javascript:alert(1)`, undefined],
  // What customers have sent stands beside our pages.
  [`${APP}banner/${Config.RN_CDN}uploads/files/a/page.html`, undefined],
  [`${APP}pdf-viewer/${Config.RN_CDN}static/../%75ploads/files/a/contract.pdf`, undefined],
  [`${APP}blog`, ['BlogScreen']],
  [`${APP}blog/..%2F..%2Fadmin`, undefined],
  [`${APP}mf-detail`, undefined],
  [`${APP}constructor`, undefined],
  [`${APP}MenuScreen`, undefined],
  ['other://saving', undefined],
  ['saving', undefined],
  ['', undefined],
])('%s', async (link, screen) => {
  signedIn();
  handleLaunchUrl(link);
  await waitFor(() => expect(mockOpened).toEqual(screen ? [screen] : []));
});

describe('a link that is opened while the app runs', () => {
  const SCHEME = `${APP}saving?from=push`;
  const DYNAMIC = `${FIREBASE_DOMAIN}/link=${APP}saving`;
  const GIFT = `${FIREBASE_DOMAIN}/gift-sa/g1`;
  const opened = 'SavingsHomeScreen';

  test.each<[keyof typeof states, string, { opened?: string; parked?: string }]>([
    ['signed out', SCHEME, {}],
    ['locked', SCHEME, { parked: `${APP}saving` }],
    ['signed in, before the first unlock', SCHEME, { parked: `${APP}saving` }],
    ['unlocked', SCHEME, { opened }],
    ['unlocked, without a phone number', SCHEME, { opened }],
    ['unlocked', 'https://www.tamberlow.example', {}],
    ['signed out', DYNAMIC, { parked: DYNAMIC }],
    ['locked', DYNAMIC, { parked: DYNAMIC }],
    ['unlocked', DYNAMIC, { opened }],
    ['signed out', GIFT, { opened: 'GiftReceiveIntroScreen', parked: GIFT }],
    ['locked', GIFT, { parked: GIFT }],
  ])('%s: %s', async (state, url, expected) => {
    states[state]();
    const { unmount } = await renderHook(() => {
      useDeepLink();
      useFirebaseDynamicLink();
    });
    open(url);
    await waitFor(() =>
      expect({ opened: mockOpened[0]?.[0], parked: parked() || undefined }).toEqual({
        opened: expected.opened,
        parked: expected.parked,
      }),
    );
    await unmount();
    expect(mockPhone.handlers.size).toBe(0);
  });
});

test('a service that has no link to report erases none', () => {
  openWhenUnlocked(FRESH_CHAT_DEEP_LINK);
  openWhenUnlocked('');
  expect(parked()).toBe(FRESH_CHAT_DEEP_LINK);
});

test('the link that started the app is parked once', async () => {
  const { result } = await renderHook(() => useInitialLink());
  mockPhone.launchUrl = `${APP}saving`;
  expect(await result.current()).toBe(`${APP}saving`);
  expect(parked()).toBe(`${APP}saving`);
  store.dispatch(setInitialUrl({ url: '' }));
  expect(await result.current()).toBeUndefined();
  expect(parked()).toBe('');
  // Android can begin the app's screens anew, for another link.
  mockPhone.launchUrl = `${APP}gift`;
  const { result: anew } = await renderHook(() => useInitialLink());
  expect(await anew.current()).toBe(`${APP}gift`);
});

describe('a dynamic link', () => {
  const REFERRAL = `${FIREBASE_DOMAIN}/join?ref-code=ABC_1`;

  test.each([
    ['new', {}, 'ReferralByLinkScreen'],
    ['invested', { status: 'invested' }, 'HomeScreen'],
    ['referred already', { status: 'invested', referred_code: 'X' }, 'ReferrerReferralScreen'],
  ])('with a referral for a customer who is %s', (_, user, screen) => {
    store.dispatch(updateUserInfo({ id: 'a', ...user }));
    dynamicLinkParser(REFERRAL);
    expect(store.getState().auth).toMatchObject({ refCode: 'ABC_1', fromDeepLink: true });
    expect(mockOpened).toEqual([[screen]]);
  });

  test('with a referral names the code without what a messenger has added', () => {
    dynamicLinkParser(`${REFERRAL}&fbclid=IwAR0`);
    expect(store.getState().auth.refCode).toBe('ABC_1');
  });

  test('with a referral takes nobody out of group saving', () => {
    store.dispatch(setInitialUrl({ url: REFERRAL }));
    store.dispatch(setCurrentScreen({ currentScreen: 'GSHomeScreen' }));
    handleDynamicLink(REFERRAL);
    expect([parked(), mockOpened]).toEqual(['', []]);
  });

  test('into a group keeps the group and who shared it', () => {
    dynamicLinkParser(`${FIREBASE_DOMAIN}/group-savings/g1/u1?referral-code=R`);
    expect(store.getState().onboarding).toMatchObject({ groupPid: 'g1', inviterUid: 'u1' });
    expect(mockOpened).toEqual([['group', [['', 'group-savings', 'g1', 'u1?referral-code=R'], 'direct']]]);
  });
});

describe('a stock link', () => {
  const approved = () => store.dispatch(setWSAccountStatus({ status: 'APPROVED' }));
  const detail = { code: 'VNM/x', fromScreen: 'stock-detail-deeplink' };

  test.each<[string, () => unknown, [string, unknown?][]]>([
    ['stock-detail/VNM/x', approved, [['STStockDetailScreen', detail]]],
    [
      'stock-detail/VNM/x',
      () => undefined,
      [['STStockLaunchScreen', { screenName: 'STStockDetailScreen', screenParams: detail }]],
    ],
    ['stock', approved, [['STStockLaunchScreen']]],
    ['conversion/7', approved, [['STConversionDetailScreen', { id: '7' }]]],
    [
      'conversion/7',
      () => {
        approved();
        store.dispatch(setDisableStockFeatures({ disabledFeatures: { disableFRSConversion: true } }));
      },
      [['StockApp', { screen: 'STPortfolioScreen' }]],
    ],
    [
      'open-account-rodizo',
      () => store.dispatch(setRodizoAccount({ status: 'PENDING_REVIEW' })),
      [['STStockLaunchScreen']],
    ],
    [
      'open-account-rodizo',
      approved,
      [['StockApp', { screen: 'STStockLaunchScreen' }], ['STRodizoIntroductionScreen']],
    ],
    [
      'stock-detail/VNM',
      () => {
        approved();
        store.dispatch(setDisableStockFeatures({ disabledFeatures: { hideStockInHomeScreen: true } }));
      },
      [],
    ],
  ])('%s', (link, prepare, screens) => {
    prepare();
    handleStockDeepLink(APP + link);
    expect(mockOpened).toEqual(screens);
  });
});
