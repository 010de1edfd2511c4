import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setField } from '../shared';

export interface AppSettingState {
  isSeenWalkThrough: boolean;
  isHideBalance: boolean;
  isHideSavingBalance: boolean;
  isEnableBiometrics: boolean;
  isShowRETradingIntroCard: boolean;
  isSeenSAOnboarding: boolean;
  isSeenTSChangePolicy: boolean;
  isSeenFreeFeePopup: boolean;
  isSeenLastWelcomeStep: boolean;
  isSeenCommunityOnboarding: boolean;
  isSeenVirtualAccountNotify: boolean;
  isShownPriceAlertTooltip: boolean;
  isHiddenOpenKafiAccountCard: boolean;
  seenNewFeatureIntroBanner: boolean;
  isSeenTurnOffFRS: boolean;
  isSeenFrsConversionGuide: boolean;
  seenInsuranceIntroBanner: boolean;
  hideFRSTradingFeeRateWarning: boolean;
  hideFRSTradingIntWarning: boolean;
  hideFRSSellDecimalPopup: boolean;
  /** The installed version is older than the one that the configuration asks for. */
  forcedUpdate: boolean;
  mfListingSort: 'amount' | 'interest';
  mfListingInterestDisplay: 'amount' | 'percent';
  /** The reclaimed reward that has already been announced. */
  reclaimRewardId: string;
  /** null until the network has first been reported. */
  isConnected: boolean | null;
  qrSelectedBank: string;
  appTheme: 'default' | 'premium';
  lang: 'vi' | 'en';
}

const initialState: AppSettingState = {
  isSeenWalkThrough: false,
  isHideBalance: false,
  isHideSavingBalance: false,
  isEnableBiometrics: false,
  isShowRETradingIntroCard: true,
  isSeenSAOnboarding: false,
  isSeenTSChangePolicy: false,
  isSeenFreeFeePopup: false,
  isSeenLastWelcomeStep: false,
  isSeenCommunityOnboarding: false,
  isSeenVirtualAccountNotify: false,
  isShownPriceAlertTooltip: false,
  isHiddenOpenKafiAccountCard: false,
  seenNewFeatureIntroBanner: false,
  isSeenTurnOffFRS: false,
  isSeenFrsConversionGuide: false,
  seenInsuranceIntroBanner: false,
  hideFRSTradingFeeRateWarning: false,
  hideFRSTradingIntWarning: false,
  hideFRSSellDecimalPopup: false,
  forcedUpdate: false,
  mfListingSort: 'amount',
  mfListingInterestDisplay: 'amount',
  reclaimRewardId: '',
  isConnected: null,
  qrSelectedBank: '',
  appTheme: 'default',
  lang: 'vi',
};

/** The fields that `saveAppSetting` sets; the others have an action of their own. */
const SAVED_TOGETHER = [
  'isSeenWalkThrough',
  'isHideBalance',
  'isHideSavingBalance',
  'isEnableBiometrics',
  'isShowRETradingIntroCard',
  'isSeenSAOnboarding',
  'isSeenTSChangePolicy',
  'isSeenFreeFeePopup',
  'isShownPriceAlertTooltip',
  'isHiddenOpenKafiAccountCard',
  'mfListingSort',
  'mfListingInterestDisplay',
  'reclaimRewardId',
  'isSeenCommunityOnboarding',
  'seenNewFeatureIntroBanner',
  'isSeenTurnOffFRS',
  'hideFRSTradingFeeRateWarning',
  'hideFRSTradingIntWarning',
  'hideFRSSellDecimalPopup',
  'isSeenLastWelcomeStep',
] as const satisfies (keyof AppSettingState)[];

type SavedTogether = Partial<Pick<AppSettingState, (typeof SAVED_TOGETHER)[number]>>;

export const appSettingSlice = createSlice({
  name: 'appSetting',
  initialState,
  reducers: {
    saveAppSetting: (state, { payload }: PayloadAction<SavedTogether>) => {
      const given = SAVED_TOGETHER.filter((name) => payload[name] !== undefined);
      return { ...state, ...Object.fromEntries(given.map((name) => [name, payload[name]])) };
    },
    setForcedUpdate: setField('forcedUpdate'),
    setIsConnected: setField('isConnected'),
    setQrsSelectedBank: setField('qrSelectedBank'),
    setAppTheme: (state, { payload }: PayloadAction<Pick<AppSettingState, 'appTheme'>>) => {
      state.appTheme = payload.appTheme;
    },
    setIsSeenVirtualAccountNotify: setField('isSeenVirtualAccountNotify'),
    setIsSeenFrsConversionGuide: setField('isSeenFrsConversionGuide'),
    setLang: setField('lang'),
  },
});

export const appSettingReducer = appSettingSlice.reducer;
export const {
  saveAppSetting,
  setForcedUpdate,
  setIsConnected,
  setQrsSelectedBank,
  setAppTheme,
  setIsSeenVirtualAccountNotify,
  setIsSeenFrsConversionGuide,
  setLang,
} = appSettingSlice.actions;
