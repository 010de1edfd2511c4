import { t } from '@/core/texts';
import { formatDate, formatLastDay, normalizeDate } from '@/core/utils';
import type { FollowedGift } from '../api/following';

export interface TrackingStep {
  /** The gift's status with which the step is reached; some steps are only passed. */
  status: string;
  title: string;
  description: string;
}

const day = (date?: string | null) => formatDate(normalizeDate(date));

const step = (status: string, title: string, description: string): TrackingStep => ({
  status,
  title,
  description,
});

const expired = (gift: FollowedGift, description: 'expired_description' | 'returned_description') =>
  step(
    'expired',
    t('gift_tracking.expired_title'),
    t(`gift_tracking.${description}`, { date: formatLastDay(gift.expired_at) }),
  );

const claimed = (gift: FollowedGift, title: string) =>
  step('claimed', title, t('gift_tracking.received_description', { date: day(gift.claimed_at) }));

const senderSteps = (gift: FollowedGift) => [
  step(
    'new',
    t('gift_tracking.created'),
    t('gift_tracking.created_description', { date: day(gift.created_at) }),
  ),
  gift.status === 'cancelled'
    ? step('cancelled', t('gift_tracking.cancelled_title'), t('gift_tracking.cancelled_description'))
    : step('paid', t('gift_tracking.paid'), t('gift_tracking.paid_description')),
  step(
    'claimable',
    t('gift_tracking.waiting'),
    t('gift_tracking.waiting_description', {
      name: gift.receiverName ?? '',
      date: formatLastDay(gift.expired_at),
    }),
  ),
  gift.status === 'expired'
    ? expired(gift, 'returned_description')
    : claimed(gift, t('gift_tracking.received')),
];

const receiverSteps = (gift: FollowedGift) => [
  step(
    'claimable',
    t('gift_tracking.ready'),
    t('gift_tracking.ready_description', { date: formatLastDay(gift.expired_at) }),
  ),
  gift.status === 'expired'
    ? expired(gift, 'expired_description')
    : claimed(gift, t('gift_tracking.received_by_you')),
];

const FAILURES = ['cancelled', 'expired'];

/** The way of a gift as its sender or its receiver sees it, and how far it has come. */
export const timelineOf = (gift: FollowedGift, side: 'sender' | 'receiver') => {
  const steps = side === 'sender' ? senderSteps(gift) : receiverSteps(gift);
  const position = steps.findIndex(({ status }) => status === gift.status);
  return steps.map((one, index) => ({
    ...one,
    isReached: position >= index,
    hasFailed: position === index && FAILURES.includes(one.status),
  }));
};
