import { dayjs, serverNow } from '@/core/utils';

const ZONE = 7;
const EVENING = 22 * 3600;
const MORNING = 6 * 3600;

/** From ten in the evening to six in the morning, in Vietnam, nobody is written to. */
export const isNight = (time = serverNow()): boolean => {
  const now = dayjs(time).utcOffset(ZONE * 60);
  const second = now.hour() * 3600 + now.minute() * 60 + now.second();
  return second > EVENING || second < MORNING;
};
