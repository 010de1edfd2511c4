// The funds on sale. The fund partner's stand here, too: whoever has no account there buys them with us.
import type { Language } from '../notifications/notify.ts';

type Text = Record<Language, string>;

export interface Issuer {
  id: string;
  code: string;
  name: string;
  image: string;
}

const MAVELO: Issuer = {
  id: 'issuer-mavelo',
  code: 'MAVELO',
  name: 'Mavelo',
  image: '/static/mf-partner/mavelo/sign.png',
};

/** The fund partner, by the code that the app knows it by. */
export const PARTNER: Issuer = {
  id: 'issuer-rovov',
  code: 'ROVOV',
  name: 'Dragon Capital',
  image: '/static/mf-partner/dc/sign.png',
};

export interface Fund {
  id: string;
  code: string;
  name: Text;
  class: 'etf' | 'high_growth' | 'balanced' | 'safe';
  issuer: Issuer;
  /** What a unit costs in December 2026, in dong. */
  usualPrice: number;
  /** Its first trading day. */
  startedAt: number;
  buyFeeRate: number;
  /** What it does with its money. */
  strategy: Text;
}

const fund = (
  code: string,
  about: Omit<Fund, 'id' | 'code' | 'buyFeeRate'> & { buyFeeRate?: number },
): Fund => ({
  buyFeeRate: 0,
  ...about,
  id: `fund-${code.toLowerCase()}`,
  code,
});

const since = (year: number, month: number) => Date.UTC(year, month - 1, 8);

export const FUNDS: readonly Fund[] = [
  fund('MVSF', {
    name: { vi: 'Quỹ cổ phiếu tăng trưởng', en: 'Growth stock fund' },
    class: 'high_growth',
    issuer: MAVELO,
    usualPrice: 21_480,
    startedAt: since(2021, 3),
    strategy: {
      vi: 'Quỹ đầu tư vào cổ phiếu của các doanh nghiệp tăng trưởng nhanh hơn thị trường trong nhiều năm liền. Giá trị có thể giảm mạnh trong thời gian ngắn, nên quỹ phù hợp với mục tiêu từ 3 năm trở lên.',
      en: 'The fund buys shares of companies that have grown faster than the market for years. Its value can fall sharply for a while, so it suits goals that are 3 or more years away.',
    },
  }),
  fund('MVBF', {
    name: { vi: 'Quỹ trái phiếu ổn định', en: 'Steady bond fund' },
    class: 'safe',
    issuer: MAVELO,
    usualPrice: 14_160,
    startedAt: since(2020, 6),
    strategy: {
      vi: 'Quỹ đầu tư vào trái phiếu Chính phủ, trái phiếu của doanh nghiệp lớn và tiền gửi ngân hàng. Giá trị ít biến động, phù hợp với khoản tiền bạn cần dùng sau 6 đến 12 tháng.',
      en: 'The fund holds government bonds, bonds of large companies and bank deposits. Its value moves little: it suits money that you need in 6 to 12 months.',
    },
  }),
  fund('MVIF', {
    name: { vi: 'Quỹ cân bằng', en: 'Balanced fund' },
    class: 'balanced',
    issuer: MAVELO,
    usualPrice: 16_930,
    startedAt: since(2022, 1),
    strategy: {
      vi: 'Quỹ chia tiền giữa cổ phiếu và trái phiếu. Khi cổ phiếu giảm, phần trái phiếu giữ cho khoản đầu tư của bạn ổn định hơn. Quỹ phù hợp với mục tiêu từ 1 đến 3 năm.',
      en: 'The fund divides its money between stocks and bonds. When stocks fall, the bonds keep your investment steadier. It suits goals that are 1 to 3 years away.',
    },
  }),
  fund('MVEF', {
    name: { vi: 'Quỹ chỉ số 30 cổ phiếu lớn', en: 'Index fund of 30 large stocks' },
    class: 'etf',
    issuer: MAVELO,
    usualPrice: 10_870,
    startedAt: since(2026, 4),
    strategy: {
      vi: 'Quỹ giữ cổ phiếu của 30 doanh nghiệp lớn nhất theo đúng tỷ trọng trong chỉ số, nên kết quả bám sát thị trường.',
      en: 'The fund holds the 30 largest companies just as the index does, so it moves with the market.',
    },
  }),
  fund('DCDS', {
    name: { vi: 'Quỹ đầu tư chứng khoán năng động DC', en: 'DC Dynamic Securities Fund' },
    class: 'high_growth',
    issuer: PARTNER,
    usualPrice: 98_750,
    startedAt: since(2015, 6),
    strategy: {
      vi: 'Quỹ chủ động thay đổi tỷ trọng cổ phiếu theo từng giai đoạn của thị trường, tập trung vào doanh nghiệp đầu ngành.',
      en: 'The fund actively changes its share of stocks with the phases of the market, and prefers the leaders of their industries.',
    },
  }),
  fund('DCDE', {
    name: { vi: 'Quỹ đầu tư cổ phiếu tập trung cổ tức DC', en: 'DC Dividend Focus Equity Fund' },
    class: 'high_growth',
    issuer: PARTNER,
    usualPrice: 30_240,
    startedAt: since(2017, 2),
    strategy: {
      vi: 'Quỹ chọn doanh nghiệp trả cổ tức đều đặn và có tài chính vững, để kết quả ổn định hơn thị trường chung.',
      en: 'The fund chooses sound companies that pay dividends year after year, for steadier results than the market’s.',
    },
  }),
  fund('DCBF', {
    name: { vi: 'Quỹ đầu tư trái phiếu DC', en: 'DC Bond Fund' },
    class: 'safe',
    issuer: PARTNER,
    usualPrice: 28_410,
    startedAt: since(2015, 6),
    strategy: {
      vi: 'Quỹ đầu tư vào trái phiếu có chất lượng tín dụng tốt, với mục tiêu sinh lời cao hơn tiền gửi cùng kỳ hạn.',
      en: 'The fund buys bonds of good credit quality and aims to earn more than a deposit of the same length.',
    },
  }),
];

export const findFund = (idOrCode: string | null | undefined) =>
  FUNDS.find(({ id, code }) => id === idOrCode || code === idOrCode);

/** The smallest number of units that one order may sell: whatever is left can always be sold. */
export const MIN_SELL_UNITS = 0.01;

const SELL_FEES = [
  { fromDays: 0, toDays: 180, rate: 0.015 },
  { fromDays: 180, toDays: 365, rate: 0.01 },
  { fromDays: 365, toDays: null, rate: 0 },
];
/** Bonds are left with less. */
const SAFE_SELL_FEES = [
  { fromDays: 0, toDays: 90, rate: 0.005 },
  { fromDays: 90, toDays: null, rate: 0 },
];

/** What a sale costs, by how long the units were held. */
export const sellFeesOf = (fund: Fund) => (fund.class === 'safe' ? SAFE_SELL_FEES : SELL_FEES);
