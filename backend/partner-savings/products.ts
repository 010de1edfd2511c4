// What customers can save in at the partner, and what it earns.
const CREATED_AT = '2026-01-01T00:00:00.000Z';

export const PARTNER = { id: 'partner-kafi', code: 'KAFI' as const, name: 'Kafi', status: 'ACTIVE' };

interface Rate {
  duration: number;
  duration_unit: 'DAY' | 'WEEK';
  rate: number;
  type: 'INTEREST' | 'PENALTY';
}

/** What speaks for a product, line by line. */
type Lines = Record<'vi' | 'en', string[]>;

/** The app looks for these two characters. */
const LINE_END = '\\n';

const product = (
  code: string,
  name: string,
  rates: Rate[],
  { min_deposit = 500_000, status = 'ACTIVE', logo_url = '', lines = { vi: [], en: [] } as Lines } = {},
) => ({
  id: `kafi-${code.toLowerCase().replace('_', '-')}`,
  created_at: CREATED_AT,
  updated_at: CREATED_AT,
  partner_id: PARTNER.id,
  name,
  code,
  status,
  min_deposit,
  max_deposit: 5_000_000_000,
  logo_url,
  description: lines.vi.join(LINE_END),
  descriptions: { vi: lines.vi.join(LINE_END), en: lines.en.join(LINE_END) },
  rates,
});

export type PartnerProduct = ReturnType<typeof product>;

const PICTURES = 'static/mavelo-apps-v2/home-saving-screen';

/** What each week of holding earns; the last one goes on. */
const weeks = [0.035, 0.04, 0.045, 0.05].map((rate, index): Rate => ({
  duration: index + 1,
  duration_unit: 'WEEK',
  rate,
  type: 'INTEREST',
}));

const term = (rate: number, penalty: number): Rate[] => [
  { duration: 90, duration_unit: 'DAY', rate, type: 'INTEREST' },
  { duration: 90, duration_unit: 'DAY', rate: penalty, type: 'PENALTY' },
];

const ALL = [
  product('KF_SEVEN', 'K7', weeks, {
    logo_url: `${PICTURES}/K-7.png`,
    lines: {
      vi: ['Lãi suất tăng mỗi tuần trong 4 tuần đầu', 'Rút khi bạn cần'],
      en: ['The rate rises every week for 4 weeks', 'Withdraw when you need to'],
    },
  }),
  product('KF_90', 'K90', term(0.062, 0.005), {
    min_deposit: 1_000_000,
    logo_url: `${PICTURES}/K-90.png`,
    lines: {
      vi: ['Lãi suất cố định trong 90 ngày', 'Tự động tái tục khi đáo hạn'],
      en: ['A fixed rate for 90 days', 'Renews automatically at maturity'],
    },
  }),
  // Not sold any more.
  product('KF_EASY', 'K Easy', term(0.05, 0), { status: 'INACTIVE' }),
];

export const PRODUCTS = ALL.filter(({ status }) => status === 'ACTIVE');

export const findProduct = (id: string) => ALL.find((one) => one.id === id);

/** In days; nothing for money that may come back at any time. */
export const termOf = ({ code, rates }: PartnerProduct) =>
  code === 'KF_SEVEN' ? undefined : rates.find(({ type }) => type === 'INTEREST')?.duration;

export const penaltyOf = ({ rates }: PartnerProduct) => rates.find(({ type }) => type === 'PENALTY')?.rate;

/** The yearly rate on a day of holding, counted from 0. */
export const rateOn = ({ rates }: PartnerProduct, day: number) => {
  const steps = rates.filter(({ type }) => type === 'INTEREST');
  return steps[Math.min(Math.floor(day / 7), steps.length - 1)]?.rate ?? 0;
};

/** The yearly rate that money has earned on average after so many days. */
export const earnedRate = (product: PartnerProduct, days: number) => {
  if (days <= 0 || termOf(product)) return rateOn(product, 0);
  const rates = Array.from({ length: days }, (_, day) => rateOn(product, day));
  return rates.reduce((sum, rate) => sum + rate, 0) / days;
};

/** For so many days the promotion adds to a rate: those of the first term, or of the weeks that have a rate of their own. */
export const promotedDays = (product: PartnerProduct) =>
  termOf(product) ?? 7 * product.rates.filter(({ type }) => type === 'INTEREST').length;

/** Adds to what the first deposits earn, up to an amount a customer. */
export const PROMOTION = { code: 'KAFI2026', rate: 0.01, limit: 100_000_000 };
