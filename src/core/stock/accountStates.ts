// How each of the customer's three kinds of stock account stands. Whoever asks whether there is one asks here.
import {
  EKYCStatus,
  FRSAccountStatus,
  ST_PARTNER_MAIN_ACCOUNT_STATUS,
  WSAccountStatus,
} from '../constants/stock';
import type { StockState } from '../state/slices/stock';

export type AccountState =
  /** Nobody has told yet, which is not the same as none. */
  | 'unknown'
  | 'none'
  /** Asked for, and not open yet; also refused. */
  | 'opening'
  /** Open, but the customer has to link it, or to look at it once, before it takes orders. */
  | 'opened'
  | 'ready'
  /** Ready, but the login at the firm has run out. */
  | 'loggedOut';

/** Somebody has told that there is one, however far its opening has come. */
export const isAccountThere = (state: AccountState) => state !== 'unknown' && state !== 'none';

/** It holds money and shares, or could. */
export const isAccountOpen = (state: AccountState) => isAccountThere(state) && state !== 'opening';

/** It takes orders, once the customer is logged in. */
export const isAccountLinked = (state: AccountState) => state === 'ready' || state === 'loggedOut';

/** The account in the app itself. */
export const ownAccountOf = ({ frsAccount: { status } }: Pick<StockState, 'frsAccount'>): AccountState => {
  if (status === undefined) return 'unknown';
  if (!status || status === FRSAccountStatus.NEW) return 'none';
  return status === FRSAccountStatus.APPROVED ? 'ready' : 'opening';
};

/** The broker has looked at the customer's identity, or does so. Another status than those that are known says nothing. */
export const isCheckBegun = (ekycStatus: unknown) => Object.values<unknown>(EKYCStatus).includes(ekycStatus);

/** The account at the broker. As long as the broker is switched off nobody asks for it. */
export const brokerAccountOf = ({
  wsAccount: { status, ekycStatus, isFirstApprovalVisit },
  disabledStockFeatures,
}: Pick<StockState, 'wsAccount' | 'disabledStockFeatures'>): AccountState => {
  if (!status) return disabledStockFeatures.disableACBS ? 'none' : 'unknown';
  if (status === WSAccountStatus.APPROVED) return isFirstApprovalVisit ? 'opened' : 'ready';
  return status === WSAccountStatus.NEW && !isCheckBegun(ekycStatus) ? 'none' : 'opening';
};

/** The main account at the partner securities firm. It has its number from its opening on. */
export const partnerAccountOf = ({ rodizoAccount }: Pick<StockState, 'rodizoAccount'>): AccountState => {
  const { status, custody_code: number, tokenExpired } = rodizoAccount ?? {};
  if (status === undefined) return 'unknown';
  if (!status) return 'none';
  if (status === ST_PARTNER_MAIN_ACCOUNT_STATUS.ACCOUNT_OPENED) return 'opened';
  if (status !== ST_PARTNER_MAIN_ACCOUNT_STATUS.APPROVED || !number) return 'opening';
  return tokenExpired ? 'loggedOut' : 'ready';
};
