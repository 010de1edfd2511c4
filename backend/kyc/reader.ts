// Stands in for the outside service that reads identity documents. It reads no pictures: every picture of a card shows
// the card that its customer holds (`control.kyc.holdCard`).
import type { Customer } from '../frame/customer.ts';
import { randomToken, sameText } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { readCaller } from '../identity/sessions.ts';
import { checkOf, usualCard } from './records.ts';

interface Answer {
  status: number;
  data?: unknown;
  message?: string;
}

interface Call {
  store: Store;
  customer: Customer;
  body: Record<string, any>;
}

const transactionsOf = defineState('kyc.reader', () => new Map<string, string>());

const refused = (message: string, status = 400): Answer => ({ status, message });

const JPEG_START = '/9j/';
const isPicture = (image: unknown) => typeof image === 'string' && image.startsWith(JPEG_START);

const openTransaction = ({ store, customer }: Call): Answer => {
  const code = randomToken();
  transactionsOf(store).set(code, customer.id);
  return { status: 200, data: code };
};

const listKinds = (): Answer => ({ status: 200, data: [{ ma: 'cccd' }, { ma: 'cmtnd' }, { ma: 'hc' }] });

const readCard = ({ store, customer, body }: Call): Answer => {
  if (!isPicture(body.anhMatTruoc) || !isPicture(body.anhMatSau)) {
    return refused('Chưa đọc được giấy tờ. Bạn chụp lại rõ cả hai mặt nhé.');
  }
  return { status: 200, data: { ...usualCard(customer), ...checkOf(store, customer.id).card } };
};

const compareFaces = ({ store, customer, body }: Call): Answer => {
  const check = checkOf(store, customer.id);
  const frames = Array.isArray(body.anhVideo) ? body.anhVideo : [];
  if (frames.length !== 3 || !frames.every(({ anh }) => isPicture(anh))) {
    return refused('Ảnh chân dung chưa đủ ba góc. Bạn chụp lại nhé.');
  }
  if (!check.looksAlike || !body.soCmt) {
    return refused('Khuôn mặt chưa khớp với ảnh trên giấy tờ. Bạn chụp lại ở nơi đủ sáng nhé.');
  }
  check.recognised = body.soCmt;
  return { status: 200, data: {} };
};

const OPERATIONS: Record<string, (call: Call) => Answer> = {
  'ma-giao-dich': openTransaction,
  'giay-to-xac-thuc': listKinds,
  'doc-noi-dung-ocr': readCard,
  'xac-thuc-faceid': compareFaces,
};

const answer = async (request: Request, store: Store): Promise<Answer> => {
  const name = new URL(request.url).pathname.split('/').at(-1) ?? '';
  const operation = Object.hasOwn(OPERATIONS, name) ? OPERATIONS[name] : undefined;
  if (!operation) return refused('Không có dịch vụ này.', 404);
  const access = request.headers.get('authorization')?.replace(/^Bearer /, '');
  const customer = access ? readCaller(store, access)?.customer : undefined;
  const isClient = sameText(request.headers.get('token') ?? '', store.settings.kycReaderToken);
  if (!customer || !isClient) return refused('Bạn cần đăng nhập để tiếp tục.', 401);
  const transaction = transactionsOf(store).get(request.headers.get('code_transaction') ?? '');
  if (operation !== openTransaction && transaction !== customer.id) {
    return refused('Phiên xác thực đã hết hạn. Bạn bắt đầu lại nhé.');
  }
  const body = request.method === 'POST' ? ((await request.json()) as Record<string, unknown>) : {};
  return operation({ store, customer, body });
};

export const serveReader = async (request: Request, store: Store) =>
  Response.json(await answer(request, store));

/** The street address of a position. */
export const serveAddress = () =>
  Response.json({ results: [{ formatted_address: '2 Công xã Paris, Bến Nghé, Quận 1, TP. Hồ Chí Minh' }] });
