import { DEFAULT_DATE_FORMAT } from '../constants/stock';
import i18n from '../texts';
import { inVietnam } from '../utils/dates';
import { dayjs } from '../utils/dayjs';
import { serverNow } from '../utils/serverTime';

/** How long ago something was, in words. What has just happened is never still to come, whatever clocks say. */
export const fromNowFormat = (date: dayjs.ConfigType) => {
  const now = serverNow();
  return dayjs(Math.min(dayjs(date).valueOf(), now))
    .locale(i18n.language)
    .from(now);
};

/** How many days one date lies after another. */
export const getDiffDate = (date: dayjs.ConfigType, other: dayjs.ConfigType) =>
  Math.round(dayjs(date).startOf('day').diff(dayjs(other).startOf('day'), 'day', true));

// A partner's histories are asked for by days in Vietnam, written "DD/MM/YYYY".
const read = (date: string) => dayjs(date, DEFAULT_DATE_FORMAT);

/** The last days up to today. */
export const getDateRange = (days: number) => {
  const today = inVietnam(serverNow());
  return {
    startDate: today.subtract(days, 'day').format(DEFAULT_DATE_FORMAT),
    endDate: today.format(DEFAULT_DATE_FORMAT),
  };
};

/** Whether a day lies after another one, or after today. */
export const isDateAfterDate = (date: string, other?: string) =>
  read(date).isAfter(read(other ?? getDateRange(0).endDate));

export const isBiggerThanDays = (startDate: string, endDate: string, days: number) =>
  getDiffDate(read(endDate), read(startDate)) > days;

/** Partners write a day in either order. */
const PARTNER_TIMES = [`${DEFAULT_DATE_FORMAT} HH:mm:ss`, 'YYYY-MM-DD HH:mm:ss'];

/** A partner's date and time as one date; nothing when they are none. */
export const convertToISOFormat = (date: string, time: string) => {
  const moment = dayjs(`${date} ${time}`, PARTNER_TIMES, true);
  return moment.isValid() ? moment.toISOString() : undefined;
};
