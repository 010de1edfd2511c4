// Points become vouchers, whose codes a shop accepts.
import { randomUUID } from 'node:crypto';
import { toBuffer } from 'qrcode';
import { refuse } from '../frame/errors.ts';
import { randomDigits } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY, midnight } from '../frame/workingDays.ts';
import { catalogueOf, DAYS_VALID } from './catalogue.ts';
import { movePoints, pointsOf } from './points.ts';
import { TIERS, tierOf } from './ranks.ts';

export interface Voucher {
  /** Nobody can guess it: whoever knows it sees the code's picture. */
  pid: string;
  customerId: string;
  giftPid: string;
  code: string;
  serial: string;
  expiresAt: number;
}

const vouchers = defineState('tiers.vouchers', () => [] as Voucher[]);

/** A customer's vouchers, the latest first. */
export const vouchersOf = (store: Store, customerId: string) =>
  vouchers(store)
    .filter((voucher) => voucher.customerId === customerId)
    .reverse();

interface Wish {
  giftId?: string | null;
  quantity?: number | null;
}

/** Takes the points and makes the vouchers, or does nothing. */
export const orderVouchers = (store: Store, customerId: string, { giftId, quantity }: Wish) => {
  const count = quantity ?? 1;
  const gift = catalogueOf(store).find(({ id }) => id === giftId);
  if (!gift?.isActive || !Number.isSafeInteger(count) || count < 1) return refuse('voucher_not_available');
  const place = (tierId: string) => TIERS.findIndex(({ id }) => id === tierId);
  if (place(tierOf(store, customerId).id) < place(gift.tier)) refuse('voucher_of_higher_rank');
  if (gift.quantity < count) refuse('vouchers_gone');
  const price = gift.points * count;
  if (pointsOf(store, customerId) < price) refuse('points_not_enough');

  movePoints(store, { customerId, points: -price, description: 'place_order' });
  gift.quantity -= count;
  // The last day lasts until midnight.
  const expiresAt = midnight(store.clock.now()) + (DAYS_VALID + 1) * DAY - 1;
  const made = Array.from({ length: count }, () => ({
    pid: randomUUID(),
    customerId,
    giftPid: gift.pid,
    code: randomDigits(12),
    serial: randomDigits(8),
    expiresAt,
  }));
  vouchers(store).push(...made);
  return { pid: randomUUID(), vouchers: made };
};

export const CODE_PICTURES = '/voucher-codes/';

/** The picture that a shop reads. */
export const serveCodePicture = async (request: Request, store: Store) => {
  const pid = new URL(request.url).pathname.slice(CODE_PICTURES.length);
  const voucher = vouchers(store).find((one) => one.pid === pid);
  if (!voucher) return new Response('Not found', { status: 404 });
  const picture = await toBuffer(voucher.code, { width: 480 });
  return new Response(new Uint8Array(picture), { headers: { 'content-type': 'image/png' } });
};
