import { inVietnam, serverNow } from '@/core/utils';

const EVENING = 22 * 3600;
const MORNING = 6 * 3600;

/** From ten in the evening to six in the morning, in Vietnam, nobody is written to. */
export const isNight = (time = serverNow()): boolean => {
  const now = inVietnam(time);
  const second = now.hour() * 3600 + now.minute() * 60 + now.second();
  return second > EVENING || second < MORNING;
};
