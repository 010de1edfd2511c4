// Scores from 0 to 5 for what makes a stock worth having, and the words for its best and its worst sides.
import type { Store } from '../../frame/store.ts';
import { metricsOf, ratiosOf } from './figures.ts';
import { noise } from './prices.ts';
import { stocks, type Stock } from './stocks.ts';

type Side = { vi: string; en: string };

const CRITERIA = {
  valuation: {
    for: {
      vi: 'Giá thấp hơn mặt bằng chung của ngành so với lợi nhuận.',
      en: 'Cheaper than its industry for what it earns.',
    },
    against: {
      vi: 'Giá cao hơn mặt bằng chung của ngành so với lợi nhuận.',
      en: 'Dearer than its industry for what it earns.',
    },
  },
  growth_potential: {
    for: {
      vi: 'Doanh thu và lợi nhuận tăng nhiều quý liên tiếp.',
      en: 'Revenue and profit have grown for several quarters.',
    },
    against: {
      vi: 'Lợi nhuận tăng chậm lại trong các quý gần đây.',
      en: 'Profit has grown more slowly in recent quarters.',
    },
  },
  performance: {
    for: {
      vi: 'Sử dụng vốn hiệu quả hơn trung bình ngành.',
      en: 'Makes more of its capital than its industry does.',
    },
    against: {
      vi: 'Sử dụng vốn kém hiệu quả hơn trung bình ngành.',
      en: 'Makes less of its capital than its industry does.',
    },
  },
  financial_health: {
    for: { vi: 'Nợ vay thấp, dòng tiền dồi dào.', en: 'Little debt and plenty of cash.' },
    against: {
      vi: 'Nợ vay tăng, cần theo dõi khả năng trả lãi.',
      en: 'Growing debt: watch whether it can pay the interest.',
    },
  },
  dividend: {
    for: { vi: 'Trả cổ tức tiền mặt đều đặn.', en: 'Pays a dividend regularly.' },
    against: { vi: 'Trả ít hoặc không trả cổ tức tiền mặt.', en: 'Pays little or no dividend.' },
  },
} satisfies Record<string, { for: Side; against: Side }>;

type Criterion = keyof typeof CRITERIA;
type Scores = Record<Criterion, number>;
const criteria = Object.keys(CRITERIA) as Criterion[];

const MOST = 5;
const GOOD = 3.4;
const POOR = 2.6;

const rounded = (score: number) => Math.round(Math.min(Math.max(score, 0.5), MOST) * 10) / 10;
const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** What a company earns on its capital. */
const returnOn = (pe: number, pb: number) => pb / pe;

const scoresOf = (store: Store, stock: Stock): Scores | null => {
  const ratios = ratiosOf(store, stock);
  const industry = metricsOf(store, stock.industry);
  if (!ratios || !industry) return null;
  const seeded = (name: Criterion) => rounded(3.2 + noise(`${stock.code} ${name}`, 0) * 1.6);
  return {
    valuation: rounded(3 + (1 - ratios.pe / industry.pe.average) * 4),
    growth_potential: seeded('growth_potential'),
    performance: rounded(
      3 + (returnOn(ratios.pe, ratios.pb) / returnOn(industry.pe.average, industry.pb.average) - 1) * 4,
    ),
    financial_health: seeded('financial_health'),
    dividend: rounded(1 + ratios.yield * 70),
  };
};

const toFields = (scores: Scores) => ({
  evaluation_score: rounded(mean(criteria.map((name) => scores[name]))),
  eval_valuation: scores.valuation,
  eval_growth_potential: scores.growth_potential,
  eval_performance: scores.performance,
  eval_financial_health: scores.financial_health,
  eval_dividend: scores.dividend,
});

/** How a stock is rated; a fund isn't. */
export const evaluationOf = (store: Store, stock: Stock, language: keyof Side) => {
  const scores = scoresOf(store, stock);
  if (!scores) return null;
  const best = criteria.toSorted((one, other) => scores[other] - scores[one]);
  const good = best.filter((name) => scores[name] >= GOOD).map((name) => CRITERIA[name].for[language]);
  const poor = best.filter((name) => scores[name] <= POOR).map((name) => CRITERIA[name].against[language]);
  return {
    ...toFields(scores),
    advantage_1: good[0] ?? null,
    advantage_2: good[1] ?? null,
    advantage_3: good[2] ?? null,
    disadvantage_1: poor.at(-1) ?? null,
    disadvantage_2: poor.at(-2) ?? null,
    disadvantage_3: poor.at(-3) ?? null,
  };
};

/** The average over several stocks; nothing when none of them is rated. */
export const averageEvaluation = (store: Store, has: (stock: Stock) => boolean) => {
  const all = stocks.filter(has).flatMap((stock) => scoresOf(store, stock) ?? []);
  if (!all.length) return null;
  const average = criteria.map((name) => [name, rounded(mean(all.map((scores) => scores[name])))]);
  return toFields(Object.fromEntries(average) as Scores);
};
