import { dayjs, serverNow } from '@/core/utils';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

export interface TimeLeft {
  hours: number;
  minutes: number;
}

/**
 * How long a PIN stays blocked. Nothing when nobody knows, when the block is over, or when it would last longer
 * than a block can.
 */
export const timeLeftOfBlock = (
  unlockAt: string | null | undefined,
  blockingHours: number,
  now = serverNow(),
): TimeLeft | undefined => {
  const left = unlockAt ? dayjs(unlockAt).valueOf() - now : 0;
  const hours = Math.floor(left / HOUR);
  if (!(left > 0) || hours > blockingHours) return undefined;
  return { hours, minutes: Math.floor((left % HOUR) / MINUTE) };
};
