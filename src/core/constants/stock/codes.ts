// The stock section's vocabulary: codes as the servers send and accept them, and those of the section's own screens.

const codes = <const Code extends string>(...names: Code[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Name in Code]: Name };

/** The kinds of stock account: our own in fractions of shares, the broker's, the partner's. */
export const StockAccount = codes('FRS', 'WS', 'RODIZO');
export type StockAccount = keyof typeof StockAccount;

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

/** The main account's status at the depository: only C may move money and shares. */
export const RodizoVsdMainAccountStatus = codes('C');

/** A sub-account is active. */
export const RodizoSubAccountStatus = codes('A');

/** The normal sub-account and the one that trades with a loan. */
export const RodizoSubAccountType = codes('NM', 'MG');
export type RodizoSubAccountType = keyof typeof RodizoSubAccountType;

/** What became of a request to open an account at the partner. */
export const StockRodizoCreateAccountProcess = codes(
  'NEW',
  'EXIST',
  'REJECTED',
  'INVALID_KYC',
  'INVALID_PHONE_NUMBER',
  'FAILED',
);
export type StockRodizoCreateAccountProcess = keyof typeof StockRodizoCreateAccountProcess;

/** Compared with the answer's code in lower case, like the messages below. */
export const ST_PARTNER_OPEN_ACCOUNT_ERROR_CODE = {
  INVALID_KYC: 'invalid_kyc',
  INVALID_PHONE_NUMBER: 'invalid_phone_number',
} as const;

export const ST_PARTNER_OPEN_ACCOUNT_EKYC_FAILED_MESSAGE = {
  DOCUMENT_TYPE_MUST_BE_ID_CARD: 'document_type_must_be_id_card',
  ID_CARD_TYPE_MUST_BE_VALID: 'id_card_type_must_be_valid',
  /** Our own identity check first has to pass a clerk. */
  MANUAL_REVIEW_STATUS_MUST_BE_SUCCESS: 'manual_review_status_must_be_success',
  USER_MUST_BE_OF_AGE: 'user_must_be_of_age',
  USER_MUST_BE_VIETNAMESE: 'user_must_be_vietnamese',
} as const;

/** Fields of the document "configs/stock_rodizo". */
export const StockRodizoValue = { DISABLE_FEATURE: 'DISABLE_FEATURE', APP_DEEPLINK: 'app_deeplink' } as const;

/** How the pages of a partner can be shown on this phone. */
export const StockWebviewSupport = codes('WEBVIEW', 'IN_APP_BROWSER', 'UNSUPPORTED');
export type StockWebviewSupport = keyof typeof StockWebviewSupport;

/** FNV marks an order at the partner. */
export const STPartner = codes('FNV');

// Orders

export const STOrderStatus = codes(
  'NEW',
  'QUEUED',
  'PENDING_ACCEPTED',
  'FULLY_FILLED',
  'CANCELLED',
  'EXPIRED',
  'REJECTED',
);
export type STOrderStatus = keyof typeof STOrderStatus;

export const STOrderBidaskType = codes('BUY', 'SELL');
export type STOrderBidaskType = keyof typeof STOrderBidaskType;

/**
 * MP is filled at the market's price, ATO and ATC in its auctions, GTC waits for the next session. DIV and STG are
 * entries that no customer ordered.
 */
export const STOrderMatchingType = codes('MP', 'GTC', 'ATO', 'ATC', 'DIV', 'STG');
export type STOrderMatchingType = keyof typeof STOrderMatchingType;

/** The same kinds at the older service. */
export const TransactionType = codes('MP', 'GTC', 'ATO', 'ATC');
export type TransactionType = keyof typeof TransactionType;

/** Where an entry that no customer ordered comes from. */
export const STOrigin = codes('dividend', 'share_bonus', 'convert_from_gift');
export type STOrigin = keyof typeof STOrigin;

export const STOrderSortKey = codes('CREATED_AT');

/** The side of an order at the partner. */
export const RodizoExecuteType = codes('BUY', 'SELL');
export type RodizoExecuteType = keyof typeof RodizoExecuteType;

// What every list of the partner is asked for.
export const ST_PARTNER_EXECUTE_TYPE = codes('ALL');
export const ST_PARTNER_ORDER_STATUS = codes('ALL');
export const ST_PARTNER_ORDER_SORT = codes('LAST_DATE');
export const ST_PARTNER_SUB_ACCOUNT_PORTFOLIO_SORT_BY = codes('ALLOCATION');
export const ST_PARTNER_SUB_ACCOUNT_PORTFOLIO_SORT_TYPE = codes('DESC');

export const ST_PARTNER_ORDER_WEBVIEW_ACTION = codes('BUY', 'SELL', 'SHOW');

/** What moves money on a sub-account. */
export const RodizoSubAccountTransactionType = codes(
  'ALL',
  'BUY',
  'SELL',
  'DEPOSIT',
  'WITHDRAW',
  'STOCK_TRANSFER',
  'CASH_TRANSFER',
  'OTHER',
);
export type RodizoSubAccountTransactionType = keyof typeof RodizoSubAccountTransactionType;

export const RodizoMarginLoanStatus = codes('IN_TIME', 'OUT_OF_TIME', 'PAID');
export type RodizoMarginLoanStatus = keyof typeof RodizoMarginLoanStatus;

// Moving the own account to the partner

export const FrsPartnerConversionRequestStatus = codes(
  'NEW',
  'ORDER_FORCE_SELL_COMPLETED',
  'REWARD_DEPOSIT_COMPLETED',
  'WITHDRAWAL_CREATED',
  'PARTNER_CASH_TRANSFER_RECEIVED',
);
export type FrsPartnerConversionRequestStatus = keyof typeof FrsPartnerConversionRequestStatus;

export const FrsPartnerConversionRequestType = codes('CASH_TRANSFER', 'STOCK_TRANSFER');
export type FrsPartnerConversionRequestType = keyof typeof FrsPartnerConversionRequestType;

// Baskets of stocks

export const STGroupOrderBidAskType = codes('BUY', 'SELL', 'REBALANCE');
export type STGroupOrderBidAskType = keyof typeof STGroupOrderBidAskType;

export const STRebalanceType = codes('INITIAL', 'NEXT', 'DONE', 'LATEST_DONE');
export type STRebalanceType = keyof typeof STRebalanceType;

export const STThemeBasketRebalanceStatus = codes('REGISTERED', 'SUCCESS', 'FAILED');
export type STThemeBasketRebalanceStatus = keyof typeof STThemeBasketRebalanceStatus;

export const STThemeRebalanceScheduleStatus = codes('NEW', 'REBALANCED', 'CANCELLED');
export type STThemeRebalanceScheduleStatus = keyof typeof STThemeRebalanceScheduleStatus;

export const STThemeRisk = codes('LOW', 'MEDIUM', 'HIGH');
export type STThemeRisk = keyof typeof STThemeRisk;

export const STThemeSortKeys = codes('ORDER_INDEX');

export const STThemeSubcriptionPeriod = codes('MONTH', 'YEAR');
export type STThemeSubcriptionPeriod = keyof typeof STThemeSubcriptionPeriod;

export const STThemeSubscribeFailedReason = codes('BUYING_POWER_NOT_ENOUGH');
export const STThemeSubscriptionTransactionStatus = codes('SUCCESS', 'FAILED');
export const SubscriptionSortKeys = codes('CREATED_AT');
export const ThemeBasketGroupOrderSortKeys = codes('CREATED_AT');

export const ST_THEME_DETAIL_SECTION = codes(
  'HEADER_WARNING',
  'DESCRIPTION',
  'THEME_PORTFOLIO',
  'BASKET_PERFORMANCE',
  'HISTORICAL_PERFORMANCE',
  'REBALANCE_HISTORY',
);

// Price alerts

/** A price, a change over a period, or the customer's own gain. */
export const StockPricingAlertType = codes('PRICE', 'PERCHANGE', 'GROWTH');
export type StockPricingAlertType = keyof typeof StockPricingAlertType;

export const StockPricingAlertDirection = codes('INCREASE', 'DECREASE');
export type StockPricingAlertDirection = keyof typeof StockPricingAlertDirection;

export const StockPricingAlertFrequency = codes('EVERYDAY', 'ONCE');
export type StockPricingAlertFrequency = keyof typeof StockPricingAlertFrequency;

export const StockPricingAlertPeriodTime = codes('WEEK', 'MONTH', 'QUARTER', 'YEAR');
export type StockPricingAlertPeriodTime = keyof typeof StockPricingAlertPeriodTime;

// The stock detail

export const StockStatsCode = codes('PE', 'PB', 'AvgVolM', 'MarketCapital', 'Yield');
export type StockStatsCode = keyof typeof StockStatsCode;

/** Texts about a stock that the editors write. */
export const STStockContentCode = codes('PE_1', 'PB_1', 'ANALYST_RCMD_1');
export type STStockContentCode = keyof typeof STStockContentCode;

export const STStockContentSortKeys = codes('PUBLISHED_AT', 'PRIORITY');
export type STStockContentSortKeys = keyof typeof STStockContentSortKeys;

export const ST_STOCK_DETAIL_TAB_NAME = codes('OVERALL', 'EVALUATION', 'VALUATION');
export type ST_STOCK_DETAIL_TAB_NAME = keyof typeof ST_STOCK_DETAIL_TAB_NAME;

/** What is reported once it has been read. */
export const ST_STOCK_DETAIL_SECTION = codes(
  'LINE_CHART',
  'PRICE_INTRADAY',
  'HOLDING_STOCK',
  'KEY_METRICS',
  'DESCRIPTION',
  'CATEGORIES',
  'INVESTMENT_HIGHTLIGHTS',
  'ADVANTAGE_DISADVANTAGE',
  'EVALUATION',
  'COMPARE_WITH_INDUSTRY',
  'VALUATION_BY_EXPERT',
  'RCMD_DETAIL',
  'MF_LIST',
);
export type ST_STOCK_DETAIL_SECTION = keyof typeof ST_STOCK_DETAIL_SECTION;

/** How much room an analyst's recommendation has. */
export const RcmdCardType = codes('FULL_WIDTH', 'SMALL');
export type RcmdCardType = keyof typeof RcmdCardType;

/** The securities partner's entry in the document of stock banners. */
export const STStockBannerKey = codes('JBSV');

// Screens

/** The own account's tabs. The first and the last in the row of tabs are 0 and 4. */
export const FRSPortfolioTabIndex = {
  assets: 0,
  proportion: 1,
  orderHistory: 2,
  themeOrderHistory: 3,
  priceAlerts: 4,
  cashHistory: 5,
} as const;
export type FRSPortfolioTabIndex = (typeof FRSPortfolioTabIndex)[keyof typeof FRSPortfolioTabIndex];

/** The tabs of a sub-account at the partner. */
export const RodizoPortfolioTabIndex = { assets: 0, proportion: 1, marginLoan: 2 } as const;
export type RodizoPortfolioTabIndex = (typeof RodizoPortfolioTabIndex)[keyof typeof RodizoPortfolioTabIndex];

export const RodizoHistoryTabIndex = { stockTrading: 0, stockInternalTransfer: 1, moneyTrading: 2 } as const;
export const MaveloHistoryTabIndex = { stockTrading: 0, moneyTrading: 1 } as const;
export const RodizoMarginLoanTabIndex = { inTime: 0, outTime: 1, paid: 2 } as const;

/** What the list of the customer's stocks tells of each. */
export const PortfolioMyStockMode = codes('LastPriceAndAveragePrice', 'ProfitAndLoss', 'Proportion');
export type PortfolioMyStockMode = keyof typeof PortfolioMyStockMode;

/** The steps that lead a newcomer to a first stock. */
export const STUserFunctionStatusType = codes(
  'OPEN_MAVELO_ACCOUNT',
  'SETUP_PIN',
  'DEPOSIT_FRS_ACCOUNT',
  'BUY_FRS_STOCK',
);
export type STUserFunctionStatusType = keyof typeof STUserFunctionStatusType;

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
