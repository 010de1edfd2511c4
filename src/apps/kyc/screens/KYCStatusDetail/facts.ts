import { formatKeptDate } from '../../logic/dates';

const LONG_PLACE = 'cục trưởng cục cảnh sát quản lý hành chính về trật tự xã hội';
const SHORT_PLACE = 'Cục CSQLHC về TTXH';

/** Hides the fourth to the sixth character; a number that is too short is not shown at all. */
export const maskNumber = (number?: string | null) =>
  number && number.length >= 9 ? `${number.slice(0, 3)}***${number.slice(6)}` : '--';

export const shortenPlace = (place?: string | null) =>
  place?.toLowerCase() === LONG_PLACE ? SHORT_PLACE : (place ?? '');

export const showDate = (date?: string | null) => formatKeptDate(date) || '--';
