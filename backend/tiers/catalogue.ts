// The vouchers that customers may take for their points.
import { defineState, type Store } from '../frame/store.ts';

interface Words {
  vi: string;
  en: string;
}

export const CATEGORIES: { id: string; title: Words }[] = [
  { id: 'food', title: { vi: 'Ăn uống', en: 'Food and drinks' } },
  { id: 'shopping', title: { vi: 'Mua sắm', en: 'Shopping' } },
  { id: 'leisure', title: { vi: 'Giải trí', en: 'Leisure' } },
  { id: 'care', title: { vi: 'Sức khoẻ và làm đẹp', en: 'Health and beauty' } },
];

interface Brand {
  name: string;
  /** The file's name. */
  picture: string;
  category: string;
  addresses: string[];
}

const BRANDS: Brand[] = [
  {
    name: 'Cà phê Sương Sớm',
    picture: 'coffee',
    category: 'food',
    addresses: [
      '12 Lý Tự Trọng, Quận 1, TP. Hồ Chí Minh',
      '48 Trần Hưng Đạo, Hoàn Kiếm, Hà Nội',
      '7 Bạch Đằng, Hải Châu, Đà Nẵng',
    ],
  },
  {
    name: 'Bếp Lá Sen',
    picture: 'kitchen',
    category: 'food',
    addresses: ['101 Võ Văn Tần, Quận 3, TP. Hồ Chí Minh', '22 Phan Chu Trinh, Hoàn Kiếm, Hà Nội'],
  },
  {
    name: 'Siêu thị Vườn Nhà',
    picture: 'market',
    category: 'shopping',
    addresses: [
      '215 Điện Biên Phủ, Bình Thạnh, TP. Hồ Chí Minh',
      '90 Cầu Giấy, Cầu Giấy, Hà Nội',
      '31 Đường 30 Tháng 4, Ninh Kiều, Cần Thơ',
    ],
  },
  {
    name: 'Nhà sách Trang Mới',
    picture: 'books',
    category: 'shopping',
    addresses: ['60 Lê Lợi, Quận 1, TP. Hồ Chí Minh', '17 Đinh Lễ, Hoàn Kiếm, Hà Nội'],
  },
  {
    name: 'Rạp phim Đom Đóm',
    picture: 'cinema',
    category: 'leisure',
    addresses: ['5 Nguyễn Văn Linh, Quận 7, TP. Hồ Chí Minh', '130 Láng Hạ, Đống Đa, Hà Nội'],
  },
  {
    name: 'Spa Lá Bạc Hà',
    picture: 'spa',
    category: 'care',
    addresses: ['33 Nguyễn Đình Chiểu, Quận 3, TP. Hồ Chí Minh', '8 Xuân Diệu, Tây Hồ, Hà Nội'],
  },
];

/** What a voucher is worth, in dong, and from which tier on it may be taken. */
const VALUES = [
  { price: 50_000, tier: '1', left: 500 },
  { price: 100_000, tier: '1', left: 300 },
  { price: 200_000, tier: '2', left: 120 },
  { price: 500_000, tier: '3', left: 60 },
  { price: 1_000_000, tier: '4', left: 20 },
];
const DONG_PER_POINT = 100;

export const DAYS_VALID = 90;

const itemsOf = (items: string[]) => `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>`;

export const NOTE: Words = {
  vi: itemsOf([
    'Phiếu dùng <b>một lần</b>, không đổi thành tiền mặt.',
    'Đưa mã cho nhân viên trước khi thanh toán, (không gửi ảnh chụp mã cho người khác).',
    'Phiếu có giá trị thấp hơn hoá đơn thì bạn trả thêm phần còn lại.',
  ]),
  en: itemsOf([
    'A voucher works <b>once</b> and can’t be exchanged for cash.',
    'Show the code before you pay; (never send anybody a picture of it).',
    'If the bill is higher than the voucher, you pay the rest.',
  ]),
};

const toGifts = ({ name, picture, category, addresses }: Brand, brandPlace: number) =>
  VALUES.map(({ price, tier, left }, place) => ({
    id: String(brandPlace * VALUES.length + place + 1),
    pid: `gift-${brandPlace + 1}-${price / 1000}`,
    brand: name,
    picture,
    category,
    addresses,
    price,
    points: price / DONG_PER_POINT,
    tier,
    /** How many are left. */
    quantity: left,
    isActive: true,
  }));

export type StoreGift = ReturnType<typeof toGifts>[number];

/** The cheapest first. */
export const catalogueOf = defineState('tiers.catalogue', () =>
  BRANDS.flatMap(toGifts).toSorted((one, other) => one.price - other.price),
);

export const findGift = (store: Store, pid: string | null | undefined) =>
  catalogueOf(store).find((gift) => gift.pid === pid);
