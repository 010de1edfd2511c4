import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setDisableStockMonoFeature, type DisabledStockFeatures } from '@/core/state/slices/stock';
import { seededCustomers } from '../../../backend/index';
import { favoritesOf } from '../../../backend/funds/favorites';
import { watchListsOf } from '../../../backend/stocks/follow/watchLists';
import { loadStorage, ONBOARDING_PRODUCT, removeStorage, SKIP_ONBOARDING } from '@/core/config';
import { navigationRef } from '@/core/navigation';
import { forgetCustomer, store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { onboardingV2Routes } from './routes';

const { id: customerId } = seededCustomers.verified;
const OTHERS = ['OnboardingSavingScreen', 'STRodizoIntroductionScreen', 'StockApp'];

let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  store.dispatch(forgetCustomer());
  await Promise.all([removeStorage(ONBOARDING_PRODUCT), removeStorage(SKIP_ONBOARDING)]);
  backend = connectBackend();
  await signInAs('verified');
});

const open = async (name: keyof typeof onboardingV2Routes, params?: object) => {
  for (const screenOf of Object.values(onboardingV2Routes)) await screenOf?.preload?.();
  await openApp({ routes: onboardingV2Routes, open: [['HomeTabBar'], [name, params]], others: OTHERS });
};
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const isTop = (name: string) => waitFor(() => expect(openScreens().at(-1)).toBe(name));

describe('the questions', () => {
  const FIXED = ['Thu nhập cố định', 'Tiếp tục'];
  const GROWTH = ['Đầu tư để tăng trưởng', 'Tiếp tục'];
  const MIX = ['Kết hợp cả hai', 'Tiếp tục'];
  const BOLD = 'Tôi chấp nhận biến động mạnh để có lợi nhuận cao';
  const CALM = 'Giảm nhẹ trong ngắn hạn cũng không sao';
  const noStocks = { hideMPOrder: true };

  test.each<[product: string, answers: string[], hidden?: DisabledStockFeatures]>([
    ['sa', [...FIXED, 'Trên 12 tháng', 'Hoàn tất']],
    ['st', [...GROWTH, BOLD, 'Hoàn tất']],
    ['mf', [...GROWTH, BOLD, 'Hoàn tất'], noStocks],
    ['st', [...MIX, CALM, 'Tiếp tục', '1 – 3 tháng', 'Hoàn tất']],
    ['mf', [...MIX, CALM, 'Tiếp tục', 'Trên 12 tháng', 'Hoàn tất']],
  ])('lead to %s by %j', async (type, answers, hidden = {}) => {
    store.dispatch(setDisableStockMonoFeature(hidden));
    await open('OnboardingRecommendationStep1Screen');
    await press('Tiếp tục');
    expect(openScreens().at(-1)).toBe('OnboardingRecommendationStep1Screen');
    for (const answer of ['Tôi chưa từng đầu tư', 'Tiếp tục', ...answers]) await press(answer);
    await isTop('OnboardingProductRecommendationScreen');
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
      type,
      investing_experiences: 'not_invested',
    });
  });

  test('can be answered again, and what they find is where the customer begins', async () => {
    await open('OnboardingRecommendationStep1Screen');
    for (const answer of ['Cổ phiếu', 'Tiếp tục', ...FIXED, 'Tôi chưa chắc', 'Hoàn tất']) await press(answer);
    await press('Trả lời lại');
    await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'OnboardingRecommendationStep1Screen']));
    for (const answer of ['Cổ phiếu', 'Tiếp tục', ...FIXED, 'Tôi chưa chắc', 'Hoàn tất']) await press(answer);
    await press('Bắt đầu ngay');
    await isTop('OnboardingSavingScreen');
    await waitFor(async () => expect(await loadStorage(ONBOARDING_PRODUCT)).toBe(`{"${customerId}":"sa"}`));
  });
});

test.each([
  ['mf', 'safe', 1],
  ['mf', 'balanced', 0],
  ['sa', 'safe', 0],
])('%s warns who wants it %s of losses: %d', async (type, risk_tendency, warnings) => {
  await open('OnboardingProductRecommendationScreen', { type, risk_tendency });
  await screen.findByText('Bắt đầu ngay');
  await settled(backend);
  expect(screen.queryAllByText(/Tiền gốc của bạn không được bảo toàn/)).toHaveLength(warnings);
});

test.each([
  ['without an account', 'STRodizoIntroductionScreen', () => undefined],
  ['with one', 'StockApp', () => backend.control.trading.records({ customerId, account: 'normal' })],
  [
    'while the partner is silent',
    'STRodizoIntroductionScreen',
    () => backend.control.faults.add({ kind: 'failing', operation: 'st_partner_main_account' }),
  ],
])('who chooses stocks %s comes to %s', async (_, name, prepare) => {
  prepare();
  await open('OnboardingSelectProductScreen');
  await press('Cổ phiếu');
  await isTop(name);
  // The other firms have no say in it.
  expect(backend.sent.some(({ body }) => body.includes('get_stock_trading_account'))).toBe(false);
});

test('who leaves the product list is not asked again until the next sign-in', async () => {
  await open('OnboardingSelectProductScreen');
  await fireEvent.press(await screen.findByTestId(/nav_bar_back\.touch_area$/));
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar']));
  expect(await loadStorage(SKIP_ONBOARDING)).toBe('true');
});

test('the funds that are picked become favourites, also when one of them fails', async () => {
  await open('OnboardingMFListScreen', { mfClass: 'high_growth' });
  for (const code of ['DCDS', 'MVSF', 'MVEF']) await press(code);
  await press('MVEF');
  backend.control.faults.add({ kind: 'failing', operation: 'add_mf_favorite', times: 1 });
  await press('Thêm vào yêu thích');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar']));
  expect(favoritesOf(backend.store, customerId).map(({ code }) => code)).toEqual(['MVSF']);
});

test('the first watch list holds the stocks in the order of their choice; a second visit adds to it', async () => {
  const stocksOf = () => watchListsOf(backend.store, customerId).map(({ stockIds }) => stockIds);
  const pick = async (...codes: string[]) => {
    await open('OnboardingStockListScreen', { categoryId: 'stock_cat_4', categoryName: 'Ngân hàng' });
    for (const code of codes) await press(code);
  };
  await pick('VCB', 'CTG');
  expect(screen.getByText('Chọn ít nhất 3 cổ phiếu')).toBeTruthy();
  await press('MBB');
  backend.control.faults.add({ kind: 'lost', operation: 'create_watch_list_category', times: 1 });
  await press('Tạo danh sách theo dõi');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar']));
  const first = ['stock-vcb', 'stock-ctg', 'stock-mbb'];
  expect(stocksOf()).toEqual([first]);

  await screen.unmount();
  await pick('CTG', 'TCB', 'BID');
  await press('Tạo danh sách theo dõi');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar']));
  expect(stocksOf()).toEqual([[...first, 'stock-tcb', 'stock-bid']]);
});
