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
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';
import { keyValue } from '@/platform/key-value';
import { Config } from '../config';
import { aiChatReducer } from './slices/aiChat';
import { appSettingReducer } from './slices/appSetting';
import { authReducer } from './slices/auth';
import { communityReducer, updateDiscourseCDN } from './slices/community';
import { dcAccountReducer } from './slices/dcAccount';
import { discourseReducer } from './slices/discourse';
import { fabReducer } from './slices/fab';
import { freshchatReducer } from './slices/freshchat';
import { fsReducer } from './slices/fs';
import { giftReducer } from './slices/gift';
import { giftSettingReducer } from './slices/giftSetting';
import { gsReducer } from './slices/gs';
import { gsReminderReducer } from './slices/gsReminder';
import { homeReducer } from './slices/home';
import { insuranceReducer } from './slices/insurance';
import { kycReducer } from './slices/kyc';
import { lastKnownReducer } from './slices/lastKnown';
import { maveloProductReducer } from './slices/maveloProduct';
import { navigatorReducer } from './slices/navigator';
import { notificationReducer } from './slices/notification';
import { onboardingReducer } from './slices/onboarding';
import { onboardingV2Reducer } from './slices/onboardingV2';
import { openROVOVReducer } from './slices/openROVOV';
import { pinCodeReducer } from './slices/pinCode';
import { portfolioReducer } from './slices/portfolio';
import { profileReducer } from './slices/profile';
import { realEstateReducer } from './slices/re';
import { referralReducer } from './slices/referral';
import { remoteConfigReducer } from './slices/remoteConfig';
import { savingKafiPartnerReducer } from './slices/savingKafiPartner';
import { stockReducer } from './slices/stock';
import { systemReducer } from './slices/system';
import { tsReducer } from './slices/ts';
import { userReducer } from './slices/user';
import { userTierReducer } from './slices/userTier';
import { zlpAppReducer } from './slices/zlp';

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
  lastKnown: lastKnownReducer,
  aiChat: aiChatReducer,
  zlp: zlpAppReducer,
});

/** Only these slices outlive a launch. */
const PERSISTED = ['appSetting', 'gsReminder', 'giftSetting', 'insurance', 'lastKnown'];

export const store = configureStore({
  // Without a time-out: a slow phone would go on with empty settings, and store these over the customer's own.
  reducer: persistReducer<RootState>(
    {
      key: 'root',
      storage: keyValue,
      whitelist: PERSISTED,
      timeout: 0,
      // A setting that the stored ones don't know yet keeps its first value.
      stateReconciler: autoMergeLevel2,
    },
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
