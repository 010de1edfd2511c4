import { act, fireEvent, screen } from '@testing-library/react-native';
import { visitAgain } from '@/core/reading';
import { runningBanners } from '@/core/hooks/useAdsBannersInfo';
import { store, updateUserInfo } from '@/core/state';
import { AdsBannerList, PromotionBanners } from '@/libs/ui';
import { recordedCalls } from '@/platform/recorded-calls';
import { draw } from '@/testing/draw';
import { openApp } from '@/testing/openApp';

const mockOpen = jest.fn();
jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  navigate: (...target: unknown[]) => mockOpen(...target),
}));
jest.mock('@/core/links', () => ({ handleLaunchUrl: (link: string) => mockOpen(link) }));
jest.mock('@/platform/open-url', () => ({ openUrl: (url: string) => mockOpen(url) }));

// Scrolling is the phone's: a test says what is on the screen.
const mockScreen = { scroll: (_isInView: boolean) => undefined as void };
jest.mock('../molecules/InView', () => ({
  InView: ({ onChange, children }: { onChange: typeof mockScreen.scroll; children: unknown }) => {
    mockScreen.scroll = onChange;
    return children;
  },
}));

let content: object;
const logged = (name: string) =>
  recordedCalls
    .filter(({ service, values }) => service === 'analytics' && values[0] === name)
    .map(({ values }) => values[1]);
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  mockOpen.mockClear();
  recordedCalls.length = 0;
  globalThis.fetch = async () => Response.json(content);
  store.dispatch(updateUserInfo({ id: 'customer' }));
});
afterEach(() => jest.useRealTimers());

const campaign = { start_date: '2020-01-01', end_date: '2999-01-01', title: 'Ưu đãi', campaign_name: 'Tết' };

test('a campaign counts as seen after three seconds on the screen, once a stay', async () => {
  content = { banners: [{ ...campaign, campaign_id: 7 }] };
  await draw(<AdsBannerList />);
  await wait(10);

  await act(() => mockScreen.scroll(true));
  await wait(2999);
  await act(() => mockScreen.scroll(false));
  await wait(5000);
  expect(logged('impression_banner')).toEqual([]);

  await act(() => mockScreen.scroll(true));
  await wait(10_000);
  expect(logged('impression_banner')).toEqual([
    { campaign_id: 7, campaign_name: 'Tết', timestamp: expect.stringMatching(/Z$/), user_id: 'customer' },
  ]);
});

test.each([
  ['its own link', { banner_cta: { url: 'https://example.com' } }, ['https://example.com']],
  ['its page', {}, ['AdsDetailScreen', { campaign_id: 7 }]],
])('a press on a campaign opens %s', async (_, link, target) => {
  content = { banners: [{ ...campaign, ...link, campaign_id: 7 }] };
  await draw(<AdsBannerList />);
  await wait(10);
  await fireEvent.press(screen.getByText('Ưu đãi'));
  await wait(10);
  expect(mockOpen.mock.calls).toEqual([target]);
  expect(logged('click_banner')).toHaveLength(1);
});

test('a campaign that has ended is gone when the customer comes back', async () => {
  content = { banners: [{ ...campaign, campaign_id: 7 }] };
  await openApp({ routes: { MenuScreen: () => <AdsBannerList /> }, open: [['MenuScreen']] });
  await wait(10);
  expect(screen.getByText('Ưu đãi')).toBeOnTheScreen();
  content = { banners: [{ ...campaign, campaign_id: 7, end_date: '2021-01-01' }] };
  await act(visitAgain);
  await wait(10);
  expect(screen.queryByText('Ưu đãi')).toBeNull();
});

test('only running campaigns are there, the latest first among equal orders', () => {
  const now = Date.parse('2025-06-15T00:00:00Z');
  const from = (start_date: string, order?: number, end_date = '2026-01-01') => ({
    start_date,
    end_date,
    order,
  });
  const [late, early, last] = [from('2025-06-01', 1), from('2025-01-01', 1), from('2025-06-10')];
  const over = from('2025-01-01', 0, '2025-06-15T00:00:00Z');
  expect(runningBanners([last, early, over, { order: 0 }, late], now)).toEqual([late, early, last]);
});

test('promotions stand in their order; a web page wins over an in-app link', async () => {
  content = {
    data: [
      { banner: 3, image_url: 'c' },
      { banner: 1, image_url: 'a', web_url: 'https://example.com', app_url: 'app://x' },
      { banner: 2, image_url: 'b', app_url: 'app://x' },
    ],
  };
  const onPress = jest.fn();
  await draw(<PromotionBanners documentPath="configs/home_screen" onPress={onPress} />);
  await wait(10);
  for (const index of [0, 1, 2]) {
    await fireEvent.press(screen.getByTestId(`.promotion_banners_${index}.touch_area`));
  }
  await wait(10);
  expect(mockOpen.mock.calls).toEqual([['WebViewScreen', { url: 'https://example.com' }], ['app://x']]);
  expect(logged('tap_banner')).toEqual([
    { image_url: 'a', position: 1, url: 'web_url' },
    { image_url: 'b', position: 2, url: 'app_url' },
  ]);
  expect(onPress.mock.calls.flat().map(({ image_url }) => image_url)).toEqual(['a', 'b', 'c']);
});
