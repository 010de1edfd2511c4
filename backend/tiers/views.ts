// Gifts, vouchers and points as the app reads them.
import type { Context } from '../frame/context.ts';
import { DAYS_VALID, findGift, NOTE, type StoreGift } from './catalogue.ts';
import type { PointMovement } from './points.ts';
import { CODE_PICTURES, type Voucher } from './vouchers.ts';

const titleOf = ({ price }: StoreGift, language: Context['language']) => {
  // On one line with its figure.
  const worth = `${price.toLocaleString('en-US')}\u00a0đ`;
  return language === 'en' ? `${worth} voucher` : `Phiếu quà tặng ${worth}`;
};

const pictureOf = ({ picture }: StoreGift, origin: string, form = '') =>
  `${origin}/static/mavelo-apps-v2/tier/vouchers/${picture}${form}.png`;

export const toGift = (gift: StoreGift, { language, origin }: Context) => ({
  id: gift.id,
  pid: gift.pid,
  status: gift.isActive ? 'active' : 'inactive',
  categoryId: gift.category,
  giftId: gift.id,
  title: titleOf(gift, language),
  type: 'voucher',
  price: gift.price,
  point: gift.points,
  image: pictureOf(gift, origin),
  imagesRectangle: JSON.stringify({ square: pictureOf(gift, origin, '-square') }),
  brand: gift.brand,
  brandImage: null,
  appliedFromTierId: gift.tier,
  quantity: gift.quantity,
  note: NOTE[language],
  office: JSON.stringify(gift.addresses.map((address) => ({ address }))),
  expireDuration: language === 'en' ? `${DAYS_VALID} days` : `${DAYS_VALID} ngày`,
  codeDisplay: 'QR code',
  codeDisplayType: 'image',
});

export const toVoucher = (voucher: Voucher, context: Context) => {
  const gift = findGift(context.store, voucher.giftPid);
  return {
    pid: voucher.pid,
    status: 'success',
    expired: new Date(voucher.expiresAt).toISOString(),
    code: voucher.code,
    pin: null,
    serial: voucher.serial,
    codeImage: `${context.origin}${CODE_PICTURES}${voucher.pid}`,
    ubGift: gift ? toGift(gift, context) : null,
  };
};

/** The app counts what is called "income" as spent, and "outcome" as earned. */
export const toPointTransaction = (movement: PointMovement) => ({
  pid: movement.pid,
  type: movement.points < 0 ? 'income' : 'outcome',
  pointsAmount: Math.abs(movement.points),
  description: movement.description,
  createdAt: new Date(movement.at).toISOString(),
  monthlyAvgAum: movement.monthlyAverage,
  highestMonthlyAvgAum: movement.highestAverage,
});
