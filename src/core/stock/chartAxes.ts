// The labels and the grid of charts over days and years.
import { DEFAULT_DATE_FORMAT, DEFAULT_MONTH_FORMAT } from '../constants/stock';
import { dayjs } from '../utils/dayjs';

const LABEL_FORMATS: Partial<Record<string, string>> = {
  D: 'DD/MM HH:mm',
  '1W': 'DD/MM HH:mm',
  '1M': DEFAULT_DATE_FORMAT,
  '3M': DEFAULT_DATE_FORMAT,
  '1Y': DEFAULT_DATE_FORMAT,
  '5Y': DEFAULT_DATE_FORMAT,
};

/** A moment of a price series, in seconds, as a chart of that period names it. */
export const convertTimestamp = (seconds: number, period: string) => {
  const format = LABEL_FORMATS[period];
  return format && dayjs.unix(seconds).format(format);
};

/** A label that stands for this many dates needs no day. */
const DATES_PER_MONTH_LABEL = 30;

/** Dates that stand under a chart, evenly spread from the first to the last. */
export const getTimeLabels = (dates: readonly dayjs.ConfigType[], count = 4) => {
  const step = Math.round(dates.length / (count - 1));
  // Only the last label may stand for the last date.
  const before = dates.length - 2;
  const chosen =
    dates.length <= count
      ? dates
      : [
          ...Array.from({ length: count - 1 }, (_, index) => dates[Math.min(index * step, before)]),
          dates.at(-1),
        ];
  const format = dates.length > count * DATES_PER_MONTH_LABEL ? DEFAULT_MONTH_FORMAT : DEFAULT_DATE_FORMAT;
  return chosen.map((date) => dayjs(date).format(format));
};

/** The next multiple of the step, away from zero. */
export const getNextDozenValue = (value: number, step = 10) =>
  (value < 0 ? Math.floor(value / step) : Math.ceil(value / step)) * step;

/** The line of a grid that stands nearest above zero; 0 when none lies below it. */
export const getClosetZeroValue = (values: readonly number[]) => {
  const above = values.filter((value) => value >= 0);
  return above.length && above.length < values.length ? Math.min(...above) : 0;
};
