// What the servers of stock orders answer to a PIN, in the customer's words.
import i18n, { tx } from '@/core/texts';
import { dayjs } from '@/core/utils/dayjs';

/** CODE_1 stands under the PIN; CODE_2 has a popup, and so has CODE_3, for what passes with time. */
export interface STPinError {
  code: 'CODE_1' | 'CODE_2' | 'CODE_3';
  message: string;
  /** The server's key. */
  originalMessage?: string;
  /** The PIN has to be typed anew. */
  clearsPin?: boolean;
  /** Until then no PIN is looked at. */
  blockedUntil?: string;
}

export interface Refusal {
  message?: string | null;
  /** A record, or one as JSON. */
  metadata?: unknown;
}

/** Each service has its own names for the same. */
const SERVICES = {
  transactions: {
    blocked: 'pin_retries_is_blocked',
    blockEnd: 'pin_blocked_expired_at',
    attemptsLeft: 'remain_pin_retries',
  },
  orders: { blocked: 'pin_retries_blocked', blockEnd: 'expiredAt', attemptsLeft: 'remainPinRetries' },
} as const;
export type PinService = keyof typeof SERVICES;

/** What the older service may say; anything else is put in general words. */
const TRANSACTION_KEYS: readonly string[] = [
  'account_is_blocked',
  'too_many_transactions',
  'frs_stock_account_not_exists',
  'buying_power_not_matched',
  'invalid_amount_placed',
  'total_amount_lower_than_min',
  'stock_not_found',
  'buying_power_not_enough',
  'quantity_out_of_range',
  'selling_stock_not_available',
  'invalid_sell_quantity',
  'invalid_bidask_type',
  'can_not_fetch_stock_trading_info',
  'invalid_last_price',
  'frs_account_not_found',
  'user_must_have_at_least_one_deposit',
  'user_must_have_at_least_one_buying_transaction',
  'invalid_withdraw_amount',
  'savings_limit_reached',
  'block_create_frs_buy_order',
  'can_not_place_order_in_eod_settlement',
  'stock_is_inactive',
  'order_not_found',
  'only_cancel_queued_order',
  'can_not_cancel_order',
];

type Values = Record<string, string | number>;
const text = (key: string, values?: Values) => tx(`stock.order_error.${key}`, values);

/** The text of a table, or general words when it has none. */
export const textOfOrderError = (key: string, table = 'order_error') =>
  i18n.exists(`stock.${table}.${key}`) ? tx(`stock.${table}.${key}`) : text('base_error_message');

const recordOf = (metadata: unknown): Values => {
  try {
    return ((typeof metadata === 'string' ? JSON.parse(metadata) : metadata) as Values | null) ?? {};
  } catch {
    return {};
  }
};

const wrongPin = (attemptsLeft?: string | number): STPinError => ({
  code: 'CODE_1',
  clearsPin: true,
  message: attemptsLeft
    ? text('invalid_pin_code', { remain_pin_retries: attemptsLeft })
    : text('base_pin_error'),
});

const blockedPin = (end?: string | number): STPinError => ({
  code: 'CODE_2',
  blockedUntil: end ? String(end) : undefined,
  message: end
    ? text('pin_blocked_expired_at', { expired_at: dayjs(end).format('HH:mm:ss DD/MM/YYYY') })
    : text('blocked_order'),
});

const OF_THE_TIME = ['cannot_place_order_on_lunch_break', 'gtc_order_is_under_maintenance'];
const TOO_MUCH_TO_WITHDRAW = 'buying_power_not_enough_to_withdraw';

const wordsOf = (service: PinService, key: string) => {
  if (service === 'transactions')
    return TRANSACTION_KEYS.includes(key) ? textOfOrderError(key) : text('base_error_message');
  if (key.includes('being_maintenance')) return text('place_order_being_maintenance');
  return key.startsWith('tmt_') ? textOfOrderError(key, 'thematic_order_error') : textOfOrderError(key);
};

/** `askBuyingPower` gives the customer's money as a text, for whoever wants to withdraw more than that. */
export const readPinError = async (
  service: PinService,
  { message, metadata }: Refusal,
  askBuyingPower: () => Promise<string>,
): Promise<STPinError> => {
  const names = SERVICES[service];
  const key = message ?? '';
  if (key === names.blocked) return blockedPin(recordOf(metadata)[names.blockEnd]);
  if (key.includes('invalid_pin_code')) return wrongPin(recordOf(metadata)[names.attemptsLeft]);
  if (key.includes(TOO_MUCH_TO_WITHDRAW)) {
    const words = text(TOO_MUCH_TO_WITHDRAW, { buying_power: await askBuyingPower() });
    return { code: 'CODE_2', clearsPin: true, message: words, originalMessage: key };
  }
  const ofTheTime = OF_THE_TIME.find((one) => key.includes(one));
  if (ofTheTime) return { code: 'CODE_3', message: text(ofTheTime), originalMessage: key };
  return { code: 'CODE_2', message: wordsOf(service, key), originalMessage: key };
};
