// Short texts that editors write about each stock, with places for its figures.
import type { Store } from '../../frame/store.ts';
import { consensusOn } from './analysts.ts';
import { evaluationOf } from './evaluations.ts';
import { metricsOf, ratiosOf } from './figures.ts';
import { reviewedAt } from './categories.ts';
import { stocks, type Stock } from './stocks.ts';

type Language = 'vi' | 'en';
type Figures = Record<string, string>;

interface Draft {
  code: string;
  icon: string;
  vi: string;
  en: string;
}

/** The most important first. */
const DRAFTS: Draft[] = [
  {
    code: 'STRENGTH_1',
    icon: 'star',
    vi: '{{strength}}',
    en: '{{strength}}',
  },
  {
    code: 'ANALYST_RCMD_1',
    icon: 'chartLineUp',
    vi: 'Số công ty chứng khoán khuyến nghị mua {{stock}}: {{buy}} trên {{houses}}.',
    en: 'Brokers that recommend buying {{stock}}: {{buy}} of {{houses}}.',
  },
  {
    code: 'PE_1',
    icon: 'coins',
    vi: 'Nhà đầu tư trả {{pe}} đồng cho mỗi đồng lợi nhuận của {{stock}}; trung bình ngành là {{industry_pe}} đồng.',
    en: 'Investors pay {{pe}} dong for each dong that {{stock}} earns; the average of its industry is {{industry_pe}} dong.',
  },
  {
    code: 'PB_1',
    icon: 'bank',
    vi: 'Giá cổ phiếu bằng {{pb}} lần giá trị sổ sách; trung bình ngành là {{industry_pb}} lần.',
    en: 'The price is the book value times {{pb}}; the average of its industry is {{industry_pb}}.',
  },
];

const figuresOf = (store: Store, stock: Stock, language: Language): Figures => {
  const [ratios, industry] = [ratiosOf(store, stock), metricsOf(store, stock.industry)];
  const consensus = consensusOn(store, stock);
  const write = (value: number | undefined) => value?.toLocaleString('en-US', { maximumFractionDigits: 1 });
  return Object.fromEntries(
    Object.entries({
      stock: stock.code,
      strength: evaluationOf(store, stock, language)?.advantage_1,
      houses: write(consensus?.recommendations.length),
      buy: write(consensus?.buy),
      pe: write(ratios?.pe),
      pb: write(ratios?.pb),
      industry_pe: write(industry?.pe.average),
      industry_pb: write(industry?.pb.average),
    }).flatMap(([name, value]) => (value ? [[name, value]] : [])),
  );
};

const PLACE = /\{\{(\w+)\}\}/g;

const fill = (text: string, figures: Figures) =>
  text.replace(PLACE, (_, name: string) => figures[name] ?? '');

const isComplete = (text: string, figures: Figures) =>
  [...text.matchAll(PLACE)].every(([, name]) => figures[name!]);

export const contentFor = (store: Store, stock: Stock, { content }: Content, language: Language) =>
  fill(content, figuresOf(store, stock, language));

export interface Content {
  id: string;
  stockId: string;
  code: string;
  icon: string;
  content: string;
  publishedAt: string;
}

/** The texts of every stock, by the importance that the editors give them. Those without their figures are left out. */
export const allContents = (store: Store, language: Language): Content[] =>
  stocks.flatMap((stock) => {
    const figures = figuresOf(store, stock, language);
    return DRAFTS.filter((draft) => isComplete(draft[language], figures)).map((draft) => ({
      id: `${stock.id}-${draft.code}`,
      stockId: stock.id,
      code: draft.code,
      icon: `/static/mavelo-apps-v2/stock/category/${draft.icon}.svg`,
      content: draft[language],
      publishedAt: reviewedAt(store),
    }));
  });
