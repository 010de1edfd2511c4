import { Config, isProduction } from '../config';

const PRODUCTION_PREFIX = 'tamberlow://';
const STAGING_PREFIX = 'tamberlowv2://';

/** What the app's own links begin with. */
export const PREFIXES = isProduction ? PRODUCTION_PREFIX : STAGING_PREFIX;
/** Campaigns also write the production form into links that staging builds get. */
const OWN_PREFIXES = [PRODUCTION_PREFIX, STAGING_PREFIX];
/** What an app link says behind its scheme; nothing for a link that is not the app's own. */
export const withoutPrefix = (link: string) => {
  const prefix = OWN_PREFIXES.find((own) => link.startsWith(own));
  return prefix ? link.slice(prefix.length) : undefined;
};

export const HTTPS = 'https://';
export const HTTP = 'http://';

/** Parked in place of a link when a notification of the support chat started the app. */
export const FRESH_CHAT_DEEP_LINK = 'fresh_char_deep_link';
/** Parked in place of a link that leads on with the onboarding. */
export const ONBOARDING_NAVIGATION_LINK = 'onboarding_navigation_link';

/** What the app's dynamic links begin with, without a closing "/". */
export const FIREBASE_DOMAIN = Config.DYNAMIC_LINK_DOMAIN;

/** The first part of an app link. */
export const Category = {
  Saving: 'saving',
  FSTransactionDetail: 'fs-transaction-detail',
  Stock: 'stock',
  MFAccount: 'mf-account',
  Reward: 'reward',
  Referral: 'referral',
  MFDetail: 'mf-detail',
  Blog: 'blog',
  Register: 'register',
  Home: 'home',
  Portfolio: 'portfolio',
  OpenChat: 'open-chat',
  KYC: 'kyc',
  Insurance: 'insurance',
  Ads: 'ads',
  PDFViewer: 'pdf-viewer',
  MaveloIntro: 'mavelo-intro',
  ProductComparison: 'product-comparison',
  StartRecommendation: 'start-recommendation',
  UpdateProfile: 'update-profile',
  PendingPayment: 'pending-payment',
  TSSpecialProduct: 'ts-special-product',
  ProductListing: 'product-listing',
  TermSaving: 'term-saving',
  MFOrderSuccess: 'mf-order-success',
  MFSellDetail: 'mf-sell-detail',
  MFBuyDetail: 'mf-buy-detail',
  MFDCSellDetail: 'mf-dc-sell-detail',
  MFDCBuyDetail: 'mf-dc-buy-detail',
  BankTransfer: 'bank-transfer',
  GroupSavings: 'group-savings',
  OnboardingSavingDeposit: 'onboarding-saving-deposit',
  OnboardingMutualFundBuy: 'onboarding-mf-buy',
  OnboardingStockBuy: 'onboarding-st-buy',
  OnBoardingFSDeposit: 'onboarding-fs-deposit',
  MFOpenDCAccount: 'mf-open-dc-account',
  Gifting: 'gifting',
  TierIncreased: 'tier-increased',
  TierDecreased: 'tier-decreased',
  TierTrialEnd: 'tier-trial-end',
  LoyaltyStore: 'loyalty-store',
  AINews: 'ai-news',
  Kafi: 'kafi',
  Banner: 'banner',
  AIChat: 'ai-chat',
} as const;
export type Category = (typeof Category)[keyof typeof Category];

// The part after the category.

export const AIChatEndPoint = { AI_CHAT_ONBOARDING: 'introduction' } as const;

export const TermSavingEndPoint = {
  Portfolio: 'portfolio',
  Deposit: 'deposit',
  Transactions: 'transactions',
  TSDeposit: 'ts-deposit',
  AccountDetail: 'account-detail',
} as const;

export const InsuranceEndPoint = {
  PolicyDetail: 'policy-detail',
  Input: 'input',
  ProductListing: 'product-listing',
} as const;

export const AdsEndPoint = { Detail: 'detail' } as const;

export const GroupSavingEndpoint = { Campaigns: 'campaigns' } as const;

export const LoyaltyStoreEndpoint = { MY_GIFTS: 'my-gifts' } as const;

export const KafiEndpoint = {
  ACCOUNT_APPROVED: 'account-approved',
  ACCOUNT_REJECTED: 'account-rejected',
  CONTRACT_DETAIL: 'contract-detail',
  TRANSACTION_DETAIL: 'transaction-detail',
  WITHDRAW_RESULT: 'withdraw-result',
  SELECT_DEPOSIT_PRODUCT: 'select-deposit-product',
  HOME: 'home',
} as const;
