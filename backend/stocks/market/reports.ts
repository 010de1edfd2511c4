// A broker house's report as a document.
import { inDong } from '../../frame/dong.ts';
import type { Store } from '../../frame/store.ts';
import { answerDocument } from '../../savings/pdf.ts';
import { findReport, type Report } from './analysts.ts';
import { describe } from './profiles.ts';

export const REPORTS = '/stock-reports/';

export const reportPath = ({ id }: Report) => `${REPORTS}${id}.pdf`;

const ADVICE = { BUY: 'MUA', HOLD: 'NẮM GIỮ', SELL: 'BÁN' };

export const serveReport = async (request: Request, store: Store) => {
  const id = decodeURIComponent(new URL(request.url).pathname.slice(REPORTS.length)).replace(/\.pdf$/, '');
  const report = findReport(store, id);
  if (!report) return new Response('not found', { status: 404 });
  const { house, stock, at, priceThen, target, advice } = report;
  const gain = ((target / priceThen - 1) * 100).toFixed(1);
  return answerDocument(request, [
    { text: `${stock.code}: ${ADVICE[advice]}`, size: 24 },
    { text: stock.name.vi, size: 14, above: 0 },
    {
      text: `${house.name} · ${new Date(at).toLocaleDateString('vi-VN', { timeZone: 'Asia/Ho_Chi_Minh' })}`,
      above: 4,
    },
    { text: `Giá mục tiêu: ${inDong(target)}`, size: 16, above: 20 },
    { text: `Giá khi phát hành: ${inDong(priceThen)} · Lợi nhuận kỳ vọng: ${gain}%` },
    { text: 'Doanh nghiệp', size: 14, above: 20 },
    { text: describe(stock, 'vi') },
    { text: 'Lưu ý', size: 14, above: 20 },
    {
      text: 'Báo cáo mang tính tham khảo và không phải là lời mời mua hay bán chứng khoán. Giá cổ phiếu có thể tăng hoặc giảm; kết quả trong quá khứ không bảo đảm cho tương lai.',
    },
  ]);
};
