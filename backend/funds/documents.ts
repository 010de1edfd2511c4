// What is written about a fund: its documents, articles of the web site, and short texts.
import type { Context } from '../frame/context.ts';
import type { Language } from '../notifications/notify.ts';
import { answerDocument } from '../savings/pdf.ts';
import { findFund, sellFeesOf, type Fund } from './catalogue.ts';

const FACTSHEET = /^\/fund-documents\/(\w+)\.pdf$/;

const percent = (rate: number) => `${(rate * 100).toLocaleString('en-US', { maximumFractionDigits: 2 })}%`;

const feeLines = (fund: Fund) =>
  sellFeesOf(fund).map(({ fromDays, toDays, rate }) => ({
    text: `Phí bán khi giữ ${toDays === null ? `từ ${fromDays} ngày` : `dưới ${toDays} ngày`}: ${percent(rate)}`,
  }));

/** Answers a fund's key facts as a PDF document. */
export const serveFactsheet = async (request: Request) => {
  const [, code] = FACTSHEET.exec(new URL(request.url).pathname) ?? [];
  const fund = findFund(code?.toUpperCase());
  if (!fund) return new Response(null, { status: 404 });
  return answerDocument(request, [
    { text: 'BẢN THÔNG TIN TÓM TẮT', size: 18 },
    { text: `${fund.code} – ${fund.name.vi}`, size: 13, above: 4 },
    { text: `Công ty quản lý quỹ: ${fund.issuer.name}`, above: 20 },
    { text: fund.strategy.vi },
    { text: `Phí mua: ${percent(fund.buyFeeRate)}`, above: 20 },
    ...feeLines(fund),
    { text: 'Thuế thu nhập cá nhân khi bán: 0.1% giá trị bán' },
    { text: 'Kết quả trong quá khứ không đảm bảo cho kết quả trong tương lai.', above: 20 },
  ]);
};

export const documentsOf = ({ code }: Fund, { origin, language }: Context) => [
  {
    title: { vi: 'Bản thông tin tóm tắt', en: 'Key facts' }[language],
    url: `${origin}/fund-documents/${code.toLowerCase()}.pdf`,
  },
];

const ARTICLES = [
  { path: 'chung-chi-quy', vi: 'Chứng chỉ quỹ là gì?', en: 'What is a fund unit?' },
  {
    path: 'blog/chon-quy-theo-muc-tieu',
    vi: 'Chọn quỹ theo mục tiêu của bạn',
    en: 'Choosing a fund by your goal',
  },
];

export const articlesOf = ({ origin, language }: Context) =>
  ARTICLES.map(({ path, ...title }) => ({ title: title[language], url: `${origin}/site/${path}` }));

const RISKS: Record<Fund['class'], Record<Language, string>> = {
  etf: {
    vi: 'Khi thị trường giảm, quỹ giảm theo gần như tương ứng.',
    en: 'When the market falls, the fund falls with it.',
  },
  high_growth: {
    vi: 'Trong một năm kém thuận lợi, giá trị quỹ có thể giảm trên 20%.',
    en: 'In a bad year the fund can lose more than 20% of its value.',
  },
  balanced: {
    vi: 'Trong một năm kém thuận lợi, giá trị quỹ có thể giảm khoảng 10%.',
    en: 'In a bad year the fund can lose about 10% of its value.',
  },
  safe: {
    vi: 'Giá trị quỹ có thể giảm nhẹ khi lãi suất tăng nhanh.',
    en: 'The fund can lose a little when interest rates rise fast.',
  },
};

export const textsOf = (fund: Fund, { language }: Context) => [
  {
    title: { vi: 'Chiến lược đầu tư', en: 'Strategy' }[language],
    content: `<p>${fund.strategy[language]}</p>`,
  },
  {
    title: { vi: 'Rủi ro cần biết', en: 'What can happen' }[language],
    content: `<p>${RISKS[fund.class][language]}</p>`,
  },
];

/** True of the local back end: see batches.ts. */
export const scheduleIn = (language: Language) => ({
  data: {
    vi: [
      { title: 'Đặt lệnh', text: 'Bất cứ lúc nào' },
      { title: 'Khớp lệnh', text: 'Theo giá công bố gần nhất' },
      { title: 'Có kết quả', text: 'Trong ngày' },
    ],
    en: [
      { title: 'Place your order', text: 'At any time' },
      { title: 'Traded', text: 'At the latest published price' },
      { title: 'Result', text: 'On the same day' },
    ],
  }[language],
});
