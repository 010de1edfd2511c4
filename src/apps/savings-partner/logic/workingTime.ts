import { dayjs, serverNow } from '@/core/utils';
import type { WorkingTime } from '../api/hours';

/** Vietnam, in minutes from UTC. */
const ZONE = 420;

/** Whether the partner handles withdrawals right now; its bounds don't count. */
export const validatedIsWithinWorkingTime = (workingTime?: WorkingTime): boolean =>
  !!workingTime &&
  dayjs(serverNow()).isAfter(workingTime.from) &&
  dayjs(serverNow()).isBefore(workingTime.to);

/** The hour in Vietnam, wherever the phone is: 08h00. */
export const formattedHours = (time: string): string => dayjs(time).utcOffset(ZONE).format('HH[h]mm');

/** Shown until the partner has told its own. */
export const usualWorkingTime = (): WorkingTime => {
  const at = (hour: number) => dayjs(serverNow()).startOf('day').hour(hour).toISOString();
  return { from: at(8), to: at(16) };
};
