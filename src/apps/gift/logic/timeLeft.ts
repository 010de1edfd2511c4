import { t } from '@/core/texts';
import { formatDate, formatLastDay, normalizeDate, serverNow } from '@/core/utils';
import type { ListedGift } from '../api/following';

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;

const untilThen = (moment: number) => Math.max(0, moment - serverNow());

const inHours = (milliseconds: number) => {
  const hours = Math.floor(milliseconds / HOUR);
  return `${hours} ${t('common.hour', { count: hours })}`;
};

const leftOf = (milliseconds: number) => {
  const days = Math.floor(milliseconds / DAY);
  return days > 0 ? `${days} ${t('common.day', { count: days })}` : inHours(milliseconds);
};

type Times = Pick<ListedGift, 'status' | 'created_at' | 'expired_at' | 'claimed_at' | 'cancelled_at'>;

const millisecondsOf = (date?: string | null) => normalizeDate(date).valueOf();

/** How long a gift still waits, or the day on which it stopped. */
export const statusTextOf = (gift: Times) => {
  switch (gift.status) {
    case 'new':
      return t('gift_management.time_left', {
        timeLeft: inHours(untilThen(millisecondsOf(gift.created_at) + DAY)),
      });
    case 'claimable':
      return t('gift_management.time_left', { timeLeft: leftOf(untilThen(millisecondsOf(gift.expired_at))) });
    case 'claimed':
      return formatDate(normalizeDate(gift.claimed_at));
    case 'expired':
      return formatLastDay(gift.expired_at);
    case 'cancelled':
      return formatDate(normalizeDate(gift.cancelled_at));
    default:
      return '';
  }
};
