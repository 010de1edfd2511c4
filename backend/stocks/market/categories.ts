// Stocks that have something in common.
import { changeDocument } from '../../documents/index.ts';
import { dayOf } from '../../frame/dates.ts';
import { definePassingState, type Store } from '../../frame/store.ts';
import { midnight } from '../../frame/workingDays.ts';
import { ratiosOf } from './figures.ts';
import { fundsWith } from './funds.ts';
import { changeOf } from './prices.ts';
import { tradingDayAt, tradingDays } from './sessions.ts';
import { stocks, type Industry, type Stock } from './stocks.ts';

type Texts = { vi: string; en: string };

export interface Category {
  id: string;
  name: Texts;
  description: Texts;
  icon: string;
  isHighlighted: boolean;
  /** Holds what funds have chosen: the funds stand beside it. */
  isByFunds: boolean;
  has: (stock: Stock, store: Store) => boolean;
}

const category = (
  number: number,
  icon: string,
  name: Texts,
  description: Texts,
  has: Category['has'],
  { isHighlighted = false, isByFunds = false } = {},
): Category => ({
  id: `stock_cat_${number}`,
  name,
  description,
  icon: `static/mavelo-apps-v2/stock/category/${icon}.svg`,
  isHighlighted,
  isByFunds,
  has,
});

const of =
  (...industries: Industry[]) =>
  ({ industry }: Stock) =>
    industries.includes(industry);

export const categories: readonly Category[] = [
  category(
    1,
    'star',
    { vi: 'VN30', en: 'VN30' },
    {
      vi: '30 doanh nghiệp lớn và được giao dịch nhiều nhất trên sàn HOSE. Danh sách được xem xét lại mỗi sáu tháng.',
      en: 'The thirty largest and most traded companies on HOSE. The list is reviewed every six months.',
    },
    ({ isLarge }) => isLarge,
    { isHighlighted: true },
  ),
  category(
    2,
    'basket',
    { vi: 'Quỹ ETF', en: 'ETFs' },
    {
      vi: 'Một chứng chỉ quỹ, nhiều doanh nghiệp: cách đơn giản để không bỏ hết trứng vào một giỏ.',
      en: 'One unit, many companies: a simple way not to put all eggs into one basket.',
    },
    of('funds'),
  ),
  category(
    3,
    'coins',
    { vi: 'Cổ tức cao', en: 'High dividends' },
    {
      vi: 'Doanh nghiệp trả cổ tức tiền mặt từ 3% giá cổ phiếu mỗi năm.',
      en: 'Companies that pay at least 3% of their price in dividends each year.',
    },
    (stock, store) => (ratiosOf(store, stock)?.yield ?? 0) >= 0.03,
    { isHighlighted: true },
  ),
  category(
    4,
    'bank',
    { vi: 'Ngân hàng', en: 'Banks' },
    { vi: 'Các ngân hàng niêm yết trên sàn.', en: 'The listed banks.' },
    of('banks'),
  ),
  category(
    5,
    'buildings',
    { vi: 'Bất động sản', en: 'Real estate' },
    {
      vi: 'Doanh nghiệp phát triển nhà ở, trung tâm thương mại và khu công nghiệp.',
      en: 'Companies that develop homes, shopping centres and industrial parks.',
    },
    of('realEstate'),
  ),
  category(
    6,
    'shoppingBag',
    { vi: 'Bán lẻ và tiêu dùng', en: 'Retail and consumer goods' },
    {
      vi: 'Những thương hiệu bạn gặp mỗi ngày, từ hộp sữa đến chiếc điện thoại.',
      en: 'Brands that you meet every day, from a carton of milk to a phone.',
    },
    of('retail', 'consumer'),
  ),
  category(
    7,
    'cpu',
    { vi: 'Công nghệ', en: 'Technology' },
    { vi: 'Doanh nghiệp phần mềm và dịch vụ số.', en: 'Companies for software and digital services.' },
    of('technology'),
  ),
  category(
    8,
    'lightning',
    { vi: 'Năng lượng', en: 'Energy' },
    { vi: 'Dầu khí, xăng dầu và điện.', en: 'Oil and gas, fuel and power.' },
    of('energy'),
  ),
  category(
    9,
    'factory',
    { vi: 'Sản xuất', en: 'Industry' },
    {
      vi: 'Thép, hoá chất và cao su: hưởng lợi khi xây dựng và xuất khẩu tăng.',
      en: 'Steel, chemicals and rubber: they gain when building and exports grow.',
    },
    of('materials'),
  ),
  category(
    10,
    'tag',
    { vi: 'Dưới 30,000 đ', en: 'Below 30,000 đ' },
    {
      vi: 'Cổ phiếu có giá dễ bắt đầu, dưới 30,000 đ một cổ phiếu.',
      en: 'Shares that are easy to begin with, below 30,000 đ each.',
    },
    ({ code }, store) => changeOf(store, code).price < 30_000,
  ),
  category(
    11,
    'chartPieSlice',
    { vi: 'Các quỹ nắm giữ', en: 'Held by funds' },
    {
      vi: 'Cổ phiếu mà các quỹ được bán trên Mavelo đang nắm giữ.',
      en: 'Stocks that the funds on sale at Mavelo hold.',
    },
    (stock) => fundsWith(stock).length > 0,
    { isByFunds: true },
  ),
];

export const categoriesOf = (store: Store, stock: Stock) => categories.filter((one) => one.has(stock, store));

/** Whatever has risen most since the day before comes first. */
const byGain = (store: Store, some: readonly Stock[]) =>
  some
    .map((stock) => ({ stock, gain: changeOf(store, stock.code).percentage }))
    .toSorted((one, other) => other.gain - one.gain)
    .map(({ stock }) => stock);

export const stocksIn = (store: Store, { has }: Category) =>
  byGain(
    store,
    stocks.filter((stock) => has(stock, store)),
  );

/** The lists are looked at anew when a month begins. */
export const reviewedAt = ({ clock }: Store) => {
  const today = clock.date();
  return new Date(midnight(Date.UTC(today.getUTCFullYear(), today.getUTCMonth(), 1))).toISOString();
};

const HOT = 8;

/** The stocks that have risen most since the day before. */
export const hotCategory = (store: Store): Category => {
  const hot = byGain(store, stocks).slice(0, HOT);
  return category(
    0,
    'fire',
    { vi: 'Cổ phiếu nổi bật', en: 'Top gainers' },
    {
      vi: 'Những cổ phiếu tăng giá nhiều nhất so với phiên trước.',
      en: 'The stocks that have risen most since the last session.',
    },
    (stock) => hot.includes(stock),
  );
};

const written = definePassingState(() => ({ day: -1 }));

/** The app reads in a document when the lists were last looked at. */
export const dateLists = (store: Store) => {
  const day = tradingDayAt(store.clock.now());
  if (written(store).day === day) return;
  written(store).day = day;
  changeDocument(store, 'documents/configs/stock_category_updated_date', {
    hot_category_updated_date: dayOf(tradingDays()[day]!),
    mf_category_updated_date: dayOf(reviewedAt(store)),
  });
};
