// Which ways an order can go, and what stands on each of them.
import { ST_PARTNER_MAIN_ACCOUNT_STATUS } from '@/core/constants';
import type { AccountState, TradingTime } from '@/core/stock';
import type { TextKey } from '@/core/texts';
import { dayjs } from '@/core/utils/dayjs';

export type Side = 'Buy' | 'Sell';
type Time = string | null | undefined;

interface Way {
  account: AccountState;
  onCreateAccount: () => void;
  onPress: () => void;
  /** There are shares to sell. Missing as long as nobody has told: the way itself tells then. */
  sellable?: boolean;
}

interface AppsWay extends Way {
  supportTrading: boolean;
  supportDevice: boolean;
  maintenanceMode?: boolean | null;
  maintenanceTime?: Time;
}

export interface MPConfig extends AppsWay {
  /** Missing as long as nobody has told. */
  tradingTime?: TradingTime;
  hideOrderMenu?: boolean;
  gtcMaintenanceMode?: boolean | null;
  gtcMaintenanceTime?: Time;
  atoMaintenanceMode?: boolean | null;
  atcMaintenanceMode?: boolean | null;
}

export interface LOConfig extends AppsWay {
  /** The market's status; missing as long as nobody has told. */
  tradingTime?: string;
}

export interface RodizoConfig extends Way {
  hideOrderMenu?: boolean;
  loading?: boolean;
}

/** Why a way is closed, or what an order there does. `until` ends a maintenance. */
export interface WayState {
  isDisabled: boolean;
  text: TextKey;
  until?: string;
  /** Nobody has told yet what the way hangs on, and `text` names it. */
  isUnread?: boolean;
}

/** Customers who have asked for an account have none yet. */
export const isMissing = (account: AccountState) => account === 'none' || account === 'opening';

const menu = <Name extends string>(name: Name) => `stock.stock_order_menu.${name}` as const;
const closed = (text: TextKey): WayState => ({ isDisabled: true, text });
const unread = (what: 'account' | 'market'): WayState => ({
  isDisabled: true,
  isUnread: true,
  text: menu(`${what}_unread`),
});
const held = (time: Time): WayState => ({
  isDisabled: true,
  text: menu('maintenance_mode'),
  until: dayjs(time ?? '').isValid() ? dayjs(time).format('HH:mm DD/MM/YYYY') : '',
});

const isPhaseHeld = (config: MPConfig, time: TradingTime) =>
  ({
    'gtc-hour': config.gtcMaintenanceMode,
    'ato-hour': config.atoMaintenanceMode,
    'atc-hour': config.atcMaintenanceMode,
    'in-hour': false,
    'out-of-trading': false,
  })[time];

/** The own account. */
export const stateOfMP = (config: MPConfig, side: Side): WayState => {
  if (!config.supportDevice) return closed(menu('only_support_on_android'));
  if (config.account === 'unknown') return unread('account');
  if (isMissing(config.account)) return closed(menu('do_not_have_mavelo_account'));
  if (!config.supportTrading) return closed(menu('do_not_support_trading'));
  if (config.maintenanceMode) return held(config.maintenanceTime);
  const { tradingTime } = config;
  // The order can be placed all the same: the server decides when it is matched.
  if (!tradingTime) return { ...unread('market'), isDisabled: false };
  if (tradingTime === 'out-of-trading') return closed(menu('gtc_out_of_trading'));
  if (isPhaseHeld(config, tradingTime)) return held(config.gtcMaintenanceTime);
  const texts = {
    'ato-hour': menu('ato_trading_time'),
    'atc-hour': menu('atc_trading_time'),
    'in-hour': menu('mp_description'),
    'gtc-hour': side === 'Buy' ? menu('buy_gtc_description') : menu('sell_gtc_description'),
  } as const;
  return { isDisabled: false, text: texts[tradingTime] };
};

/** The broker. */
export const stateOfLO = (config: LOConfig, side: Side): WayState => {
  if (!config.supportDevice) return closed(menu('only_support_on_android'));
  if (config.account === 'unknown') return unread('account');
  if (isMissing(config.account)) return closed(menu('do_not_have_ACBS_account'));
  if (!config.supportTrading) return closed(menu('do_not_support_trading'));
  if (config.maintenanceMode) return held(config.maintenanceTime);
  if (!config.tradingTime) return unread('market');
  if (config.tradingTime === 'CLOSED') return closed(menu('lo_out_of_trading'));
  return {
    isDisabled: false,
    text: side === 'Buy' ? menu('buy_lo_description') : menu('sell_lo_description'),
  };
};

const cta = <Name extends string>(name: Name) => `stock.create_account_cta.${name}` as const;

/** Where the opening of the partner's account stands, and the next step of it. */
const openingOf = (
  status: string | null | undefined,
  isInReview: boolean,
): { text: TextKey; next?: TextKey } => {
  const { NEW, ACCOUNT_OPENED, PENDING_REVIEW, REJECTED, BINDING_FAILED } = ST_PARTNER_MAIN_ACCOUNT_STATUS;
  if (status === PENDING_REVIEW || (status === NEW && isInReview))
    return { text: cta('open_account_pending') };
  if (status === NEW) return { text: cta('continue_open_rodizo_account'), next: cta('continue') };
  if (status === ACCOUNT_OPENED) return { text: cta('account_opened'), next: cta('linking_account') };
  if (status === REJECTED || status === BINDING_FAILED)
    return { text: cta('open_account_try_again'), next: cta('try_again') };
  return { text: cta('open_account_rodizo'), next: cta('open_account') };
};

interface Opening {
  status?: string | null;
  /** A clerk looks at the customer's identity. */
  isInReview: boolean;
}

/** The partner; `next` names what the row leads to while there is no account to order with. */
export const stateOfRodizo = (
  { account }: RodizoConfig,
  side: Side,
  { status, isInReview }: Opening,
): WayState & { next?: TextKey } => {
  if (account === 'unknown') return unread('account');
  if (account === 'loggedOut') return { ...closed(menu('rodizo_need_login')), next: menu('rodizo_login') };
  const isDisabled = account !== 'ready';
  const opening = openingOf(status, isInReview);
  const next = side === 'Buy' && isDisabled ? opening.next : undefined;
  if (status !== ST_PARTNER_MAIN_ACCOUNT_STATUS.APPROVED) return { isDisabled, text: opening.text, next };
  const text = side === 'Buy' ? menu('buy_rodizo_description') : menu('sell_rodizo_description');
  return { isDisabled, text, next };
};
