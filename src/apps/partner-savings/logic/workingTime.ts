import { dayjs, serverNow } from '@/core/utils';
import type { WorkingTime } from '../api/hours';

/** Vietnam, in minutes from UTC. */
const ZONE = 420;

/** Whether the partner handles withdrawals right now; its bounds don't count. */
export const validatedIsWithinWorkingTime = ({ from, to }: WorkingTime): boolean => {
  const now = dayjs(serverNow());
  return now.isAfter(from) && now.isBefore(to);
};

/** The hour in Vietnam, wherever the phone is: 08h00. */
export const formattedHours = (time: string): string => dayjs(time).utcOffset(ZONE).format('HH[h]mm');
