import { combineReducers, configureStore } from '@reduxjs/toolkit';
import {
  FLUSH,
  PAUSE,
  PERSIST,
  persistReducer,
  persistStore,
  PURGE,
  REGISTER,
  REHYDRATE,
} from 'redux-persist';
import { authReducer, kycReducer, pinCodeReducer } from '@/apps/account/state';
import {
  aiChatReducer,
  communityReducer,
  discourseReducer,
  notificationReducer,
  updateDiscourseCDN,
} from '@/apps/community/state';
import { fsReducer } from '@/apps/flexible-saving/state';
import { giftReducer, giftSettingReducer } from '@/apps/gift/state';
import { gsReducer, gsReminderReducer } from '@/apps/group-saving/state';
import { homeReducer, maveloProductReducer, portfolioReducer } from '@/apps/home-tab-bar/state';
import { insuranceReducer } from '@/apps/insurance/state';
import { dcAccountReducer, openROVOVReducer } from '@/apps/mutual-fund/state';
import { onboardingReducer } from '@/apps/onboarding/state';
import { savingKafiPartnerReducer } from '@/apps/partner-savings/state';
import { profileReducer } from '@/apps/profile/state';
import { realEstateReducer } from '@/apps/real-estate/state';
import { referralReducer } from '@/apps/referral/state';
import { onboardingV2Reducer } from '@/apps/savings/state';
import { stockReducer } from '@/apps/stock/state';
import { tsReducer } from '@/apps/term-saving/state';
import { userTierReducer } from '@/apps/tier/state';
import { zlpAppReducer } from '@/apps/wallet-mode/state';
import { keyValue } from '@/platform/key-value';
import { Config } from '../config';
import { appSettingReducer } from './slices/appSetting';
import { fabReducer } from './slices/fab';
import { freshchatReducer } from './slices/freshchat';
import { navigatorReducer } from './slices/navigator';
import { remoteConfigReducer } from './slices/remoteConfig';
import { systemReducer } from './slices/system';
import { userReducer } from './slices/user';

const rootReducer = combineReducers({
  auth: authReducer,
  freshchat: freshchatReducer,
  navigator: navigatorReducer,
  user: userReducer,
  notification: notificationReducer,
  maveloProduct: maveloProductReducer,
  portfolio: portfolioReducer,
  pinCode: pinCodeReducer,
  fs: fsReducer,
  ts: tsReducer,
  gs: gsReducer,
  appSetting: appSettingReducer,
  stock: stockReducer,
  onboarding: onboardingReducer,
  kyc: kycReducer,
  re: realEstateReducer,
  profile: profileReducer,
  fab: fabReducer,
  remoteConfig: remoteConfigReducer,
  gsReminder: gsReminderReducer,
  system: systemReducer,
  openROVOV: openROVOVReducer,
  dcAccount: dcAccountReducer,
  gift: giftReducer,
  giftSetting: giftSettingReducer,
  onboardingV2: onboardingV2Reducer,
  home: homeReducer,
  referral: referralReducer,
  savingKafiPartner: savingKafiPartnerReducer,
  userTier: userTierReducer,
  discourse: discourseReducer,
  community: communityReducer,
  insurance: insuranceReducer,
  aiChat: aiChatReducer,
  zlp: zlpAppReducer,
});

/** Only these slices outlive a launch. */
const PERSISTED = ['appSetting', 'gsReminder', 'giftSetting', 'insurance'];

export const store = configureStore({
  // Without a time-out: a slow phone would go on with empty settings, and store these over the customer's own.
  reducer: persistReducer<RootState>(
    { key: 'root', storage: keyValue, whitelist: PERSISTED, timeout: 0 },
    rootReducer,
  ),
  middleware: (defaults) =>
    defaults({
      serializableCheck: { ignoredActions: [FLUSH, REHYDRATE, PAUSE, PERSIST, PURGE, REGISTER] },
    }),
});

// Until the configuration names another one.
store.dispatch(updateDiscourseCDN(Config.DISCOURSE_CDN));

/** Restores the persisted slices at once and writes them back whenever they change. */
export const persistor = persistStore(store);

export type RootState = ReturnType<typeof rootReducer>;
export type AppDispatch = typeof store.dispatch;
