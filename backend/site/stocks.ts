import { inDong } from '../frame/dong.ts';
import type { Store } from '../frame/store.ts';
import { priceOf } from '../stocks/market/prices.ts';
import { findStock, INDUSTRIES } from '../stocks/market/stocks.ts';
import { same, type Page } from './pages.ts';

/** The page of a listed company, to which the news lead. */
export const stockPageAt = (path: string, store: Store): Page | undefined => {
  const stock = findStock(/^\/co-phieu\/(\w+)$/.exec(path)?.[1]);
  if (!stock) return undefined;
  const { code, name, exchange, industry } = stock;
  const { vi, en } = INDUSTRIES[industry];
  return {
    title: [`${code} – ${name.vi}`, `${code} – ${name.en}`],
    facts: [
      [['Giá', 'Price'], same(inDong(priceOf(store, code)))],
      [
        ['Ngành', 'Industry'],
        [vi, en],
      ],
      [['Sàn', 'Exchange'], same(exchange)],
    ],
    paragraphs: [
      [
        'Biểu đồ, báo cáo và tin tức của cổ phiếu này có trong ứng dụng Mavelo.',
        'Its charts, reports and news are in the Mavelo app.',
      ],
    ],
  };
};
