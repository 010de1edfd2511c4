import { colorSet } from '../../theme';
import { STOrderStatus, type STThemeRisk } from './codes';

/** How a status is shown: `content` is a text key. The boxes are light in both looks. */
export interface StatusLook {
  backgroundColor: string;
  color: string;
  content: string;
}

const tones = {
  waiting: { backgroundColor: colorSet.lightPeach, color: colorSet.amberBrown },
  done: { backgroundColor: colorSet.green10, color: colorSet.turquoiseCyan },
  refused: { backgroundColor: colorSet.red10, color: colorSet.red100 },
  over: { backgroundColor: colorSet.gray6, color: colorSet.gray1 },
};

const look = (tone: keyof typeof tones, word: string): StatusLook => ({
  ...tones[tone],
  content: `stock.order_status.${word}`,
});

/** Placed and not filled yet. */
export const PENDING_ORDER_STATUES: readonly string[] = [
  STOrderStatus.NEW,
  STOrderStatus.QUEUED,
  STOrderStatus.PENDING_ACCEPTED,
];

const LOOKS: Record<STOrderStatus, StatusLook> = {
  NEW: look('waiting', 'new'),
  QUEUED: look('waiting', 'waiting'),
  PENDING_ACCEPTED: look('waiting', 'accepting'),
  FULLY_FILLED: look('done', 'filled'),
  CANCELLED: look('over', 'cancelled'),
  EXPIRED: look('over', 'expired'),
  REJECTED: look('refused', 'rejected'),
};

/** Orders at our own service, whatever status it names. */
export const ORDER_STATUS: Partial<Record<string, StatusLook>> = LOOKS;

/** The same at the older service, in its letters. */
export const FRS_TRANSACTION_STATUS: Record<string, StatusLook> = {
  QE: LOOKS.QUEUED,
  PA: LOOKS.PENDING_ACCEPTED,
  FF: LOOKS.FULLY_FILLED,
  EX: LOOKS.EXPIRED,
  CA: LOOKS.CANCELLED,
};

/** Orders at the broker, who also fills in parts (PF) and changes or refuses what was ordered (AJ, BJ). */
export const TRANSACTION_STATUS: Record<string, StatusLook> = {
  ...FRS_TRANSACTION_STATUS,
  PF: look('waiting', 'partly_filled'),
  AJ: look('over', 'adjusted'),
  BJ: LOOKS.REJECTED,
};

/** Orders at the partner. */
export const RODIZO_TRANSACTION_STATUS: Record<string, StatusLook> = {
  ...LOOKS,
  PARTIALLY_FILLED: look('waiting', 'partly_filled'),
};

export const THEME_RISK: Record<STThemeRisk, { stroke: string; fill: string; text: string }> = {
  LOW: { stroke: colorSet.turquoiseCyan, fill: colorSet.green10, text: 'stock.theme_risk.low' },
  MEDIUM: { stroke: colorSet.amberBrown, fill: colorSet.lightPeach, text: 'stock.theme_risk.medium' },
  HIGH: { stroke: colorSet.red100, fill: colorSet.red10, text: 'stock.theme_risk.high' },
};
