import type { Store } from '../frame/store.ts';
import { answerDocument } from '../savings/pdf.ts';
import { PARTNER } from './partner.ts';
import { stateOf } from './records.ts';

const ARTICLES = [
  'Công ty quản lý quỹ mở cho khách hàng một tài khoản giao dịch chứng chỉ quỹ mở đứng tên khách hàng.',
  'Khách hàng đặt lệnh mua và bán trên ứng dụng Mavelo. Mỗi lệnh được xác nhận bằng mã xác thực của công ty quản lý quỹ.',
  'Tiền mua được chuyển thẳng đến tài khoản của công ty quản lý quỹ. Lệnh có hiệu lực khi tiền đã đến.',
  'Tiền bán chỉ được chuyển đến tài khoản ngân hàng đứng tên khách hàng.',
  'Giá trị chứng chỉ quỹ có thể tăng hoặc giảm. Kết quả trong quá khứ không đảm bảo cho tương lai.',
];

/** Answers the contract of an account as a PDF document. */
export const serveContract = async (request: Request, store: Store) => {
  const { pathname } = new URL(request.url);
  const account = [...stateOf(store).accounts.values()].find(({ contract }) => contract === pathname);
  const customer = account && store.customers.get(account.customerId);
  if (!customer) return new Response(null, { status: 404 });
  const { kyc, phone, email } = customer;
  const { bank } = account;
  return answerDocument(request, [
    { text: 'HỢP ĐỒNG MỞ TÀI KHOẢN GIAO DỊCH CHỨNG CHỈ QUỸ', size: 16 },
    { text: `Công ty quản lý quỹ: ${PARTNER.name}`, above: 20 },
    { text: `Khách hàng: ${kyc?.full_name ?? ''}` },
    { text: `Số giấy tờ: ${kyc?.document_number ?? ''}` },
    { text: `Điện thoại: ${phone ?? ''}. Email: ${email ?? ''}` },
    { text: `Tài khoản nhận tiền: ${bank?.account_number ?? ''}, ${bank?.bank_name ?? ''}` },
    ...ARTICLES.flatMap((text, index) => [{ text: `Điều ${index + 1}`, size: 12, above: 16 }, { text }]),
  ]);
};
