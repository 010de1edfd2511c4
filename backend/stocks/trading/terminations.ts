// Own accounts that have ended. Their reports are kept for the customer.
import type { Customer } from '../../frame/customer.ts';
import { dayOf } from '../../frame/dates.ts';
import { inDong } from '../../frame/dong.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { answerDocument, type Paragraph } from '../../savings/pdf.ts';

interface Termination {
  accountNumber: string;
  openedAt: number;
  endedAt: number;
  /** What was sold and paid out at the end, in dong. */
  sold: number;
  paidOut: number;
}

const terminations = defineState('stocks.terminations', () => new Map<string, Termination>());

/** Once an own account has ended, opening another one earns nothing. */
export const hasEnded = (store: Store, { id }: Pick<Customer, 'id'>) => terminations(store).has(id);

export const recordTermination = (store: Store, customerId: string, termination: Termination) =>
  terminations(store).set(customerId, termination);

const head = (title: string, { accountNumber }: Termination, name: string): Paragraph[] => [
  { text: title, size: 18 },
  { text: `Khách hàng: ${name}`, above: 20 },
  { text: `Tài khoản: ${accountNumber}` },
];

const REPORTS: Record<string, (termination: Termination, name: string) => Paragraph[]> = {
  'Báo cáo tất toán.pdf': (termination, name) => [
    ...head('BÁO CÁO TẤT TOÁN TÀI KHOẢN', termination, name),
    { text: `Ngày mở: ${dayOf(termination.openedAt)}` },
    { text: `Ngày đóng: ${dayOf(termination.endedAt)}` },
    { text: `Đã trả về tài khoản ngân hàng: ${inDong(termination.paidOut)}`, above: 20 },
    { text: `Số dư còn lại: ${inDong(0)}` },
  ],
  'Sao kê giao dịch cuối.pdf': (termination, name) => [
    ...head('SAO KÊ GIAO DỊCH CUỐI', termination, name),
    { text: `${dayOf(termination.endedAt)}: bán toàn bộ cổ phiếu, ${inDong(termination.sold)}`, above: 20 },
    { text: `${dayOf(termination.endedAt)}: phí và thuế, ${inDong(termination.sold - termination.paidOut)}` },
    { text: `${dayOf(termination.endedAt)}: rút về ngân hàng, ${inDong(termination.paidOut)}` },
  ],
};

/** The address of a report needs no more than its owner's id, which friends learn: it opens while the owner looks. */
const OPEN_FOR = 60 * 60_000;
const listedAt = defineState('stocks.termination-lists', () => new Map<string, number>());

/** Lists the reports, which can be opened from now on for a while. */
export const reportsOf = (store: Store, customer: Pick<Customer, 'id'>) => {
  if (!hasEnded(store, customer)) return [];
  listedAt(store).set(customer.id, store.clock.now());
  return Object.keys(REPORTS);
};

export const REPORTS_FOLDER = '/documents/stock/termination/reports/';

/** Answers one report: the folder has a part for each customer. */
export const serveReport = async (request: Request, store: Store) => {
  const path = decodeURIComponent(new URL(request.url).pathname).slice(REPORTS_FOLDER.length);
  const [customerId = '', name = ''] = path.normalize('NFC').split('/');
  const termination = terminations(store).get(customerId);
  const report = Object.hasOwn(REPORTS, name) ? REPORTS[name] : undefined;
  const isOpen = (listedAt(store).get(customerId) ?? -Infinity) + OPEN_FOR > store.clock.now();
  if (!termination || !report || !isOpen) return new Response(null, { status: 404 });
  const owner = store.customers.get(customerId)?.kyc?.full_name ?? '';
  return answerDocument(request, report(termination, owner));
};
