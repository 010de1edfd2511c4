import { themeColors } from '../../theme';
import { STOrderStatus, type STThemeRisk } from './codes';

/** How a status is shown: `content` is a text key. The colours are those of the look that is on when they are read. */
export interface StatusLook {
  backgroundColor: string;
  color: string;
  content: string;
}

type State = 'waitingState' | 'doneState' | 'refusedState' | 'pastState';

const look = (state: State, word: string): StatusLook => ({
  get backgroundColor() {
    return themeColors[state].backgroundColor;
  },
  get color() {
    return themeColors[state].color;
  },
  content: `stock.order_status.${word}`,
});

/** Placed and not filled yet. */
export const PENDING_ORDER_STATUES: readonly string[] = [
  STOrderStatus.NEW,
  STOrderStatus.QUEUED,
  STOrderStatus.PENDING_ACCEPTED,
];

/** Over without a share. An order with a status that is new to the app may still be filled. */
export const UNFILLED_ORDER_STATUSES: readonly string[] = [
  STOrderStatus.EXPIRED,
  STOrderStatus.REJECTED,
  STOrderStatus.CANCELLED,
];

const LOOKS: Record<STOrderStatus, StatusLook> = {
  NEW: look('waitingState', 'new'),
  QUEUED: look('waitingState', 'waiting'),
  PENDING_ACCEPTED: look('waitingState', 'accepting'),
  FULLY_FILLED: look('doneState', 'filled'),
  CANCELLED: look('pastState', 'cancelled'),
  EXPIRED: look('pastState', 'expired'),
  REJECTED: look('refusedState', 'rejected'),
};

/** Orders at our own service, whatever status it names. */
export const ORDER_STATUS: Partial<Record<string, StatusLook>> = LOOKS;

/** An order that waits, in the letters of the older service and of the broker. */
export const QUEUED_LETTERS = 'QE';

/** The same as `PENDING_ORDER_STATUES` at the older service. */
export const PENDING_LETTERS: readonly string[] = [QUEUED_LETTERS, 'PA'];

/** The same at the older service, in its letters. */
export const FRS_TRANSACTION_STATUS: Record<string, StatusLook> = {
  [QUEUED_LETTERS]: LOOKS.QUEUED,
  PA: LOOKS.PENDING_ACCEPTED,
  FF: LOOKS.FULLY_FILLED,
  EX: LOOKS.EXPIRED,
  CA: LOOKS.CANCELLED,
};

/** Orders at the broker, who also fills in parts (PF) and changes or refuses what was ordered (AJ, BJ). */
export const TRANSACTION_STATUS: Record<string, StatusLook> = {
  ...FRS_TRANSACTION_STATUS,
  PF: look('waitingState', 'partly_filled'),
  AJ: look('pastState', 'adjusted'),
  BJ: LOOKS.REJECTED,
};

/** Orders at the partner. */
export const RODIZO_TRANSACTION_STATUS: Record<string, StatusLook> = {
  ...LOOKS,
  PARTIALLY_FILLED: look('waitingState', 'partly_filled'),
};

export const THEME_RISK: Record<STThemeRisk, { state: State; text: string }> = {
  LOW: { state: 'doneState', text: 'stock.theme_risk.low' },
  MEDIUM: { state: 'waitingState', text: 'stock.theme_risk.medium' },
  HIGH: { state: 'refusedState', text: 'stock.theme_risk.high' },
};
