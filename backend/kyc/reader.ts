// Stands in for the outside service that reads identity documents. It reads the cards that this back end draws: they
// carry a code on each side.
import type { Customer } from '../frame/customer.ts';
import { randomToken, sameText } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { readCaller } from '../identity/sessions.ts';
import { languageOf, type Language } from '../notifications/notify.ts';
import { dropPicture, keepPicture } from '../uploads/index.ts';
import { cardOf, readCode, type Side } from './card.ts';
import { compareFaces, openEyes, readCodeIn } from './eyes.ts';
import { checkOf, type Card } from './records.ts';
import { frontOf } from './selfies.ts';

interface Answer {
  status: number;
  data?: unknown;
  message?: Words;
}

/** What the app shows of an answer, word for word. */
type Words = Record<Language, string>;

interface Call {
  store: Store;
  customer: Customer;
  body: Record<string, any>;
}

const transactionsOf = defineState('kyc.reader', () => new Map<string, string>());

const refused = (message: Words, status = 400): Answer => ({ status, message });

const REFUSALS = {
  front: {
    vi: 'Chưa đọc được mặt trước. Hãy chụp lại rõ nét.',
    en: 'The front could not be read. Please take a clear photo of it again.',
  },
  back: {
    vi: 'Chưa đọc được mặt sau. Hãy chụp lại rõ nét.',
    en: 'The back could not be read. Please take a clear photo of it again.',
  },
  poses: {
    vi: 'Ảnh chân dung chưa đủ ba góc. Hãy chụp lại.',
    en: 'Your selfies do not show all three angles. Please take them again.',
  },
  person: {
    vi: 'Khuôn mặt chưa khớp với ảnh trên giấy tờ. Hãy chụp lại ở nơi đủ sáng.',
    en: 'Your face does not match the photo on your document. Please take the selfie again in good light.',
  },
  service: { vi: 'Không có dịch vụ này.', en: 'There is no such service.' },
  stranger: { vi: 'Bạn cần đăng nhập để tiếp tục.', en: 'Please sign in to continue.' },
  ended: {
    vi: 'Phiên xác thực đã hết hạn. Hãy bắt đầu lại.',
    en: 'This session has expired. Please start again.',
  },
};

/** The app goes on with one of the latest: an answer may have been late, or lost. */
const MOST_TRANSACTIONS = 10;

const openTransaction = ({ store, customer }: Call): Answer => {
  if (checkOf(store, customer.id).isAlike === undefined) openEyes();
  const transactions = transactionsOf(store);
  const own = [...transactions].filter(([, owner]) => owner === customer.id);
  for (const [old] of own.slice(0, 1 - MOST_TRANSACTIONS)) transactions.delete(old);
  const code = randomToken();
  transactions.set(code, customer.id);
  return { status: 200, data: code };
};

const listKinds = (): Answer => ({ status: 200, data: [{ ma: 'cccd' }, { ma: 'cmtnd' }, { ma: 'hc' }] });

/** What stands on a side of the card; nothing when the picture shows another one, or none. */
export const readSide = async (picture: unknown, side: Side) =>
  readCode((typeof picture === 'string' && (await readCodeIn(picture))) || '', side);

/** What was read counts, with the pictures that it was read from. */
const note = ({ store, customer, body }: Call, read: Partial<Card>): Answer => {
  const check = checkOf(store, customer.id);
  const used = [customer.kyc, check.review?.kyc].map((kyc) => kyc?.idcard_front_page);
  const { pictures: last } = check;
  if (last && !used.includes(last.front)) for (const path of Object.values(last)) dropPicture(store, path);
  const keep = (name: string, picture: unknown) =>
    keepPicture(store, customer.id, name, new Uint8Array(Buffer.from(String(picture ?? ''), 'base64')));
  const pictures = { front: keep('front.jpg', body.anhMatTruoc), back: keep('back.jpg', body.anhMatSau) };
  Object.assign(check, { read, pictures });
  return { status: 200, data: read };
};

const readCard = async (call: Call): Promise<Answer> => {
  const { store, customer, body } = call;
  if (checkOf(store, customer.id).isAlike !== undefined) return note(call, cardOf(store, customer));
  const front = await readSide(body.anhMatTruoc, 'front');
  if (!front) return refused(REFUSALS.front);
  const back = await readSide(body.anhMatSau, 'back');
  if (!back || back.soCmt !== front.soCmt) return refused(REFUSALS.back);
  return note(call, { ...front, ...back });
};

/** What speaks against the selfie. */
const findProblem = async ({ store, customer, body }: Call) => {
  const card = await frontOf(store, customer, String(body.soCmt));
  const poses = Array.isArray(body.anhVideo) ? body.anhVideo.map(({ anh }) => String(anh)) : [];
  return card ? compareFaces(card, poses) : 'person';
};

const matchFace = async (call: Call): Promise<Answer> => {
  const { store, customer, body } = call;
  const check = checkOf(store, customer.id);
  const pretended = check.isAlike ? undefined : 'person';
  const problem = check.isAlike === undefined ? await findProblem(call) : pretended;
  check.selfie = { card: String(body.soCmt), isOwner: problem !== 'person' };
  if (problem) return refused(REFUSALS[problem]);
  check.recognised = body.soCmt;
  return { status: 200, data: {} };
};

const OPERATIONS: Record<string, (call: Call) => Answer | Promise<Answer>> = {
  'ma-giao-dich': openTransaction,
  'giay-to-xac-thuc': listKinds,
  'doc-noi-dung-ocr': readCard,
  'xac-thuc-faceid': matchFace,
};

const callerOf = (request: Request, store: Store) => {
  const access = request.headers.get('authorization')?.replace(/^Bearer /, '');
  return access ? readCaller(store, access)?.customer : undefined;
};

const answer = async (request: Request, store: Store, customer?: Customer): Promise<Answer> => {
  const name = new URL(request.url).pathname.split('/').at(-1) ?? '';
  const operation = Object.hasOwn(OPERATIONS, name) ? OPERATIONS[name] : undefined;
  if (!operation) return refused(REFUSALS.service, 404);
  const isClient = sameText(request.headers.get('token') ?? '', store.settings.kycReaderToken);
  if (!customer || !isClient) return refused(REFUSALS.stranger, 401);
  const transaction = transactionsOf(store).get(request.headers.get('code_transaction') ?? '');
  if (operation !== openTransaction && transaction !== customer.id) {
    return refused(REFUSALS.ended);
  }
  const body = request.method === 'POST' ? ((await request.json()) as Record<string, unknown>) : {};
  return operation({ store, customer, body });
};

export const serveReader = async (request: Request, store: Store) => {
  const customer = callerOf(request, store);
  const { message, ...told } = await answer(request, store, customer);
  const language = customer ? languageOf(store, customer.id) : 'vi';
  return Response.json({ ...told, message: message?.[language] });
};

/** The street address of a position. */
export const serveAddress = () =>
  Response.json({ results: [{ formatted_address: '2 Công xã Paris, Bến Nghé, Quận 1, TP. Hồ Chí Minh' }] });
