/**
 * Fixed texts for mutation results, feature flags and their values; the flags' "true" and "false"
 * are strings, so both are truthy.
 */
export const BaseMutationStatus = { FAILED: 'failed', SUCCESS: 'success' } as const;

export const AB_TEST_AI_NEWS_RELEASE = 'abtest_ai_news_release';
export const AI_NEWS_RELEASE_VALUE = { TRUE: 'true', FALSE: 'false' } as const;
export const KAFI_RELEASE_FLAG = 'kafi_release_flag';
export const KAFI_RELEASE_FLAG_VALUE = { TRUE: 'true', FALSE: 'false' } as const;
export const REMOTE_CONFIG_VALUE = {
  CD_DETAIL_BUTTON_ENABLE: 'enabled',
  CD_DETAIL_BUTTON_DISABLE: 'disabled',
} as const;
