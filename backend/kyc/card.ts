// The customer's identity card: what stands on it, how it is drawn, and how it is read again from a photo of it.
import { create } from 'qrcode';
import type { Customer } from '../frame/customer.ts';
import type { Store } from '../frame/store.ts';
import { checkOf, usualCard, type Card } from './records.ts';

export type Side = 'front' | 'back';

/** What the code on each side says, in this order. */
const CODED = {
  front: ['soCmt', 'hoVaTen', 'namSinh', 'gioiTinh', 'quocTich', 'noiTru'],
  back: ['soCmt', 'ngayCap', 'noiCap', 'ngayHetHan', 'loaiCmt'],
} as const satisfies Record<Side, (keyof Card)[]>;

/** What the code on a side says. */
export const codeOf = (card: Card, side: Side) =>
  [side, ...CODED[side].map((field) => card[field] ?? '')].join('|');

/** What a side's code says; nothing when it is that of another side, or of something else. */
export const readCode = (text: string, wanted: Side): Partial<Card> | undefined => {
  // Values are matched to fields by position, so writing and reading must share the order in
  // CODED. An empty value is left out: front|012||01/02/2000 gives soCmt 012 and namSinh
  // 01/02/2000, without hoVaTen.
  const [side, ...values] = text.split('|');
  if (side !== wanted) return undefined;
  return Object.fromEntries(
    CODED[wanted].flatMap((field, index) => (values[index] ? [[field, values[index]]] : [])),
  );
};

/**
 * Keeps the date part and turns it round: 1990-05-20T00:00:00.000Z becomes 20/05/1990. Null gives
 * undefined.
 */
const date = (iso: string | null) => iso?.slice(0, 10).split('-').reverse().join('/');

/** Whoever is verified holds the card that was verified. */
const verifiedCard = ({ kyc }: Customer): Partial<Card> =>
  kyc?.status === 'approved' && kyc.document_number
    ? {
        soCmt: kyc.document_number,
        hoVaTen: kyc.full_name,
        namSinh: date(kyc.birthday),
        gioiTinh: kyc.gender === 'male' ? 'NAM' : 'NỮ',
        noiTru: kyc.address ?? '',
        ngayCap: date(kyc.idcard_issue_date),
        noiCap: kyc.idcard_issue_place ?? '',
        ngayHetHan: date(kyc.idcard_expire_date),
      }
    : {};

/**
 * Later spreads win: the card of the current check over the verified one, and that over the usual
 * one. A key that is present but undefined overwrites too, so a verified card without an expiry
 * date hides the usual date.
 */
export const cardOf = (store: Store, customer: Customer): Card => ({
  ...usualCard(customer),
  ...verifiedCard(customer),
  ...checkOf(store, customer.id).card,
});

/**
 * The camera page's style selects the drawing by this width, svg[width='1280'], so the two must
 * change together.
 */
const WIDTH = 1280;
const HEIGHT = 960;

/**
 * A single pass, so the ampersand of a replacement is not escaped again: & becomes &#38; and <
 * becomes &#60;. Undefined gives an empty string.
 */
const escape = (text = '') => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const drawCode = (text: string, x: number, y: number, width: number) => {
  const { size, data } = create(text, { errorCorrectionLevel: 'L' }).modules;
  // The modules come as one flat row-by-row array. With size 21, index 45 is column 3 of row 2,
  // drawn as the unit square M3 2h1v1h-1z.
  const dots = [...data].flatMap((dot, index) =>
    dot ? [`M${index % size} ${Math.floor(index / size)}h1v1h-1z`] : [],
  );
  // A light border in modules, which readers need to tell the code from its surroundings. Size 21
  // gives a view box of 27 by 27 starting at -3.
  const margin = 3;
  return `<svg x="${x}" y="${y}" width="${width}" height="${width}" shape-rendering="crispEdges"
    viewBox="${-margin} ${-margin} ${size + 2 * margin} ${size + 2 * margin}">
    <path fill="#fff" d="M${-margin} ${-margin}h${size + 2 * margin}v${size + 2 * margin}h${-size - 2 * margin}z"/>
    <path d="${dots.join('')}"/></svg>`;
};

/** Broken at blanks, as a card has no room for a long address. */
const lines = (text: string, length: number) => text.match(new RegExp(`.{1,${length}}(?= |$)`, 'g')) ?? [];

type Entry = [label: string, value: string | undefined];

/**
 * y runs on through all entries while the strings are built, so each label must be built before
 * its value. From top 236 the first label stands at 270, its value at 306, and the next label at
 * 350; each further line of a value moves the rest down by 36.
 */
const drawEntries = (entries: Entry[], x: number, top: number) => {
  let y = top;
  return entries
    .flatMap(([label, value = '']) => {
      const name = `<text x="${x}" y="${(y += 34)}" font-size="22" fill="#5b6b64">${label}</text>`;
      // An empty value has no lines, so only its label is drawn. Lines after the first begin with
      // the blank they were broken at, hence the trim.
      const text = lines(value, 34).map(
        (line) =>
          `<text x="${x}" y="${(y += 36)}" font-size="31" font-weight="600">${escape(line.trim())}</text>`,
      );
      y += 10;
      return [name, ...text];
    })
    .join('');
};

/**
 * The card of 1200 by 756 is centred on the grey ground: 40 is left at each side, and 102 above
 * and below.
 */
const frame = (
  content: string,
) => `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}"
  viewBox="0 0 ${WIDTH} ${HEIGHT}" font-family="sans-serif" fill="#14211c">
  <path fill="#6d7471" d="M0 0h${WIDTH}v${HEIGHT}H0z"/>
  <rect x="40" y="102" width="1200" height="756" rx="40" fill="#e4efe9"/>
  <path fill="#d3e5db" d="M40 620c300-160 700 120 1200-80v278a40 40 0 0 1-40 40H80a40 40 0 0 1-40-40z"/>
  ${content}</svg>`;

const DRAWINGS: Record<Side, (card: Card, portrait: string) => string> = {
  // The inner view box cuts the middle 330 out of a portrait 480 wide, leaving 75 at either side.
  // The card page's script resets this box when another picture is chosen, and finds the portrait
  // as the first image element in the document.
  front: (card, portrait) =>
    frame(`<text x="90" y="176" font-size="40" font-weight="700" fill="#0d5c3f">CĂN CƯỚC CÔNG DÂN</text>
    <text x="90" y="214" font-size="24" fill="#5b6b64">Bản mẫu của máy chủ thử nghiệm</text>
    <svg x="90" y="260" width="330" height="440" viewBox="75 20 330 440"><image width="480" href="${portrait}"/></svg>
    ${drawEntries(
      [
        ['Số', card.soCmt],
        ['Họ và tên', card.hoVaTen],
        ['Ngày sinh', card.namSinh],
        ['Giới tính', card.gioiTinh],
        ['Quốc tịch', card.quocTich],
        ['Nơi thường trú', card.noiTru],
      ],
      460,
      236,
    )}
    ${drawCode(codeOf(card, 'front'), 900, 130, 310)}`),
  // Takes no portrait. The code ends at 860 + 350 = 1210, in line with the front's 900 + 310.
  back: (card) =>
    frame(`${drawEntries(
      [
        ['Ngày cấp', card.ngayCap],
        ['Nơi cấp', card.noiCap],
        ['Có giá trị đến', card.ngayHetHan],
      ],
      90,
      150,
    )}
    <rect x="90" y="560" width="150" height="120" rx="18" fill="#d9b45b"/>
    <path fill="none" stroke="#8d6f26" stroke-width="4" d="M90 600h50v40H90m150-40h-50v40h50M140 560v120m50-120v120"/>
    ${drawCode(codeOf(card, 'back'), 860, 130, 350)}`),
};

/**
 * The portrait goes into the image's href unescaped, so it has to be an address fit for an
 * attribute, such as the camera's data address.
 */
export const drawCard = (card: Card, side: Side, portrait: string) => DRAWINGS[side](card, portrait);
