import { keyValue } from '@/platform/key-value';

export const STORAGE_KEY_LANGUAGE = 'language';
export const LATEST_STOCK_NOTIFICATION_ID = 'latest_stock_notification_id';
export const STORAGE_USER_ID = '@user_id';
export const PROFILE_REMIDER_DONE = 'profile_remider_done';
export const ONBOARDING_STEP = 'onboarding_step';
export const STORAGE_KEY_ENABLE_BIOMETRIC = 'enable_biometric';
export const GIFT_BANNER_HIDE = 'gift_banner_hide';
export const SELECTED_PRODUCT_ONBOARDING = 'selected_product_onboarding';
export const ONBOARDING_PRODUCT = 'onboarding_product';
export const PERSIST_ROOT = 'persist:root';
export const HOME_NON_INVEST_WALKTHROUGH = 'home_non_invest_walkthrough';
export const SKIP_ONBOARDING = 'skip_onboarding';
export const IS_SEEN_AI_INTRODUCTION = 'is_seen_ai_introduction';
export const ZLP_KEY_PHONE = 'zlp_phone';
/** The insurance payments that the customer has declared made, joined by commas. */
export const INSURANCE_PAID_TRANSACTIONS = 'INSURANCE_PAID_TRANSACTIONS';

/** What sign-out removes. */
export const KEYS_TO_REMOVE = [
  STORAGE_KEY_LANGUAGE,
  LATEST_STOCK_NOTIFICATION_ID,
  STORAGE_USER_ID,
  PROFILE_REMIDER_DONE,
  ONBOARDING_STEP,
  STORAGE_KEY_ENABLE_BIOMETRIC,
  GIFT_BANNER_HIDE,
  SELECTED_PRODUCT_ONBOARDING,
  PERSIST_ROOT,
  SKIP_ONBOARDING,
];

const succeeds = (work: Promise<unknown>) =>
  work.then(
    () => true,
    () => false,
  );

/** Keeps a text on the phone; answers whether that worked. */
export const saveStorage = (key: string, value: string): Promise<boolean> =>
  succeeds(keyValue.setItem(key, value));

/** The text kept under the key; null when there is none or it can't be read. */
export const loadStorage = (key: string): Promise<string | null> => keyValue.getItem(key).catch(() => null);

export const removeStorage = (key: string): Promise<boolean> => succeeds(keyValue.removeItem(key));

export const clearStorage = (): Promise<boolean> => succeeds(keyValue.multiRemove(KEYS_TO_REMOVE));
