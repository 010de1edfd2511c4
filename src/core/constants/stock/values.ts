import { colorSet } from '../../theme';
import { ST_PARTNER_OPEN_ACCOUNT_EKYC_FAILED_MESSAGE, STThemeSubcriptionPeriod } from './codes';

// Measures of the price chart and its cursor, in points.
export const ARROW_SIZE = 12;
export const CHART_LINE_HEIGHT = 10;
export const CURSOR_CIRCLE_WIDTH = 10;
export const CURSOR_LABEL_HEIGHT = 28;
export const CURSOR_LABEL_WIDTH = 104;
/** The room above and below the line. */
export const PADDING_CHART = 20;
/** How far the cursor's label may pass the chart's edges. */
export const PADDING_TOOLTIP = 12;

/** Decimals of a number of shares. */
export const DECIMAL_NUMBER = 2;

export const DEFAULT_DATE_FORMAT = 'DD/MM/YYYY';
export const DEFAULT_DATE_TIME_FORMAT = 'DD/MM/YYYY HH:mm';
export const DEFAULT_HOUR_FORMAT = 'HH:mm';
export const DEFAULT_MONTH_FORMAT = 'MM/YYYY';

/** Stands where a value is missing. */
export const LABEL_DEFAULT_VALUE = '--';

/** What opening the own account earns, in dong, and the words for it. */
export const DEFAULT_CREATE_ACCOUNT_AMOUNT = 10_000;
export const DEFAULT_CREATE_ACCOUNT_DESCRIPTION = 'stock.gift.create_account_description';

/** The first day of the partner's service. */
export const RODIZO_RELEASE_DATE = '01/06/2023';

/** The most watch lists a customer may have; a page holds them all. */
export const LIMIT_TO_CREATE_WATCH_LIST = 10;
export const LIMIT_WATCH_LIST_ITEM = 10;

/** How many shares an order of the own account may be for: more than the one, less than the other. */
export const MIN_FRS_QUANTITY_ORDER = 0.01;
export const MAX_FRS_QUANTITY_ORDER = 100;

export const TRANSACTION_PAGE_SIZE = 20;

/** A year's subscription beside a month's. */
export const THEME_PERIOD_RATE: Record<STThemeSubcriptionPeriod, number> = { MONTH: 1, YEAR: 12 };

/** The ring of a portfolio: one slot a place, the last one alone when there is nothing to show. */
export const PIE_CHART_DEFAULT_DATA = [
  colorSet.majorelleBlue,
  colorSet.heliotrope,
  colorSet.cyclamen,
  colorSet.vividGamboge,
  colorSet.gray3,
  colorSet.gray6,
].map((color, index, slots) => ({ x: `slot-${index + 1}`, y: index === slots.length - 1 ? 100 : 0, color }));

// Why the partner refuses an account: another document, another selfie, or another phone number mends it.
export const documentRelatedErrors: readonly string[] = [
  'document_expired',
  'document_not_clear',
  'document_not_match',
  'document_not_verified',
  ST_PARTNER_OPEN_ACCOUNT_EKYC_FAILED_MESSAGE.DOCUMENT_TYPE_MUST_BE_ID_CARD,
  ST_PARTNER_OPEN_ACCOUNT_EKYC_FAILED_MESSAGE.ID_CARD_TYPE_MUST_BE_VALID,
];
export const selfieRelatedErrors: readonly string[] = ['selfie_not_clear', 'selfie_not_match'];
export const userPhoneRelatedErrors: readonly string[] = ['phone_number_invalid', 'phone_number_existed'];

/** A stock's code stands behind this in a link to its page, up to the next "-". */
export const urlIncludeStockCode = '/co-phieu/';
