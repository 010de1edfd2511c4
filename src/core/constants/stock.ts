// Codes of the stock section that the whole app knows.

const codes = <const Code extends string>(...names: Code[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Name in Code]: Name };

/** The fractional-share account. */
export const FRSAccountStatus = codes('NEW', 'APPROVED', 'PENDING_CONTRACT_SIGNED');
export type FRSAccountStatus = keyof typeof FRSAccountStatus;

/** The broker account. */
export const WSAccountStatus = codes('NEW', 'PENDING', 'REJECTED', 'APPROVED');
export type WSAccountStatus = keyof typeof WSAccountStatus;

export const EKYCStatus = codes('APPROVED', 'REJECTED', 'MANUAL', 'MANUAL_IOS', 'MANUAL_SUPPORT');
export type EKYCStatus = keyof typeof EKYCStatus;

/** The main account at the partner securities firm. */
export const ST_PARTNER_MAIN_ACCOUNT_STATUS = codes(
  'NEW',
  'ACCOUNT_OPENED',
  'PENDING_REVIEW',
  'PENDING',
  'APPROVED',
  'REJECTED',
  'BINDING_FAILED',
);
export type STPartnerMainAccountStatus = keyof typeof ST_PARTNER_MAIN_ACCOUNT_STATUS;

/** The promotion of a conversion of fractional shares. */
export const FrsPartnerConvertPromotion = codes('FREE_TAX', 'REWARD');
export type FrsPartnerConvertPromotion = keyof typeof FrsPartnerConvertPromotion;

/** What a page of the partner securities firm is opened for. */
export const RodizoOpenWebviewVariant = codes(
  'LOGIN',
  'BINDING',
  'ORDER',
  'OPEN_ORDERS',
  'ACCOUNT',
  'BENEFICIARY_BANK_ACCOUNT',
  'CREATE_MARGIN_SUB_ACCOUNT',
);
export type RodizoOpenWebviewVariant = keyof typeof RodizoOpenWebviewVariant;

/** Errors of the partner's API that concern the customer's login there. */
export const ST_PARTNER_ERROR_KEYS = {
  CUSTOMER_REFRESH_TOKEN_EXPIRED: 'CUSTOMER_REFRESH_TOKEN_EXPIRED',
  INVALID_CUSTOMER_REFRESH_TOKEN: 'INVALID_CUSTOMER_REFRESH_TOKEN',
  /** Compared with the message in lower case. */
  FORBIDDEN: 'forbidden',
} as const;

export const STSocketError = codes('SOCKET_TIME_OUT');
export type STSocketError = keyof typeof STSocketError;

/** The first part of a link into the stock section. */
export const STOCK_DEEP_LINK_CATEGORY = {
  STOCK: 'stock',
  STOCK_DISCOVERY: 'stock-discovery',
  STOCK_DETAIL: 'stock-detail',
  PRICE_ALERT_TO_STOCK_DETAIL: 'price-alert-to-stock-detail',
  STOCK_PORTFOLIO: 'stock-portfolio',
  STOCK_MAIN_PORTFOLIO: 'stock-main-portfolio',
  OPEN_ACCOUNT_RODIZO: 'open-account-rodizo',
  CONVERSION: 'conversion',
} as const;

/** The tabs of the stock portfolio. */
export const FRSPortfolioTabIndex = {
  assets: 0,
  proportion: 1,
  orderHistory: 2,
  themeOrderHistory: 3,
  cashHistory: 4,
  priceAlerts: 5,
} as const;
