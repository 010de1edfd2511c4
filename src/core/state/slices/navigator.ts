import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { forgetCustomer, setField } from '../shared';

export interface NavigatorState {
  previousScreen: string;
  currentScreen: string;
  /** A link that waits until the app is unlocked; "" means none. */
  initialUrl: string;
  isFreshChatScreen: boolean;
  isSignup: boolean;
  /** The next correct PIN first leads to the home tab. */
  isFirstVerifyPincode: boolean;
  dynamicLinkBeforeLogout: string;
  /** The customer has just signed up and created a PIN. */
  firstTimeLogged: boolean;
}

const initialState: NavigatorState = {
  previousScreen: '',
  currentScreen: '',
  initialUrl: '',
  isFreshChatScreen: false,
  isSignup: false,
  isFirstVerifyPincode: true,
  dynamicLinkBeforeLogout: '',
  firstTimeLogged: false,
};

export const navigatorSlice = createSlice({
  name: 'navigator',
  initialState,
  reducers: {
    setPreviousScreen: (state, { payload }: PayloadAction<{ previousScreen: string }>) => {
      state.previousScreen = payload.previousScreen;
    },
    setCurrentScreen: (state, { payload }: PayloadAction<{ currentScreen: string }>) => {
      state.currentScreen = payload.currentScreen;
    },
    setInitialUrl: (state, { payload }: PayloadAction<{ url: string }>) => {
      state.initialUrl = payload.url;
    },
    setIsFreshChatScreen: setField('isFreshChatScreen'),
    setIsSignup: setField('isSignup'),
    setIsFirstVerifyPincode: setField('isFirstVerifyPincode'),
    setDynamicLinkBeforeLogout: setField('dynamicLinkBeforeLogout'),
    setFirstTimeLogged: setField('firstTimeLogged'),
  },
  extraReducers: (builder) =>
    builder.addCase(forgetCustomer, (state) => {
      state.isFirstVerifyPincode = true;
      state.firstTimeLogged = false;
    }),
});

export const navigatorReducer = navigatorSlice.reducer;
export const {
  setPreviousScreen,
  setCurrentScreen,
  setInitialUrl,
  setIsFreshChatScreen,
  setIsSignup,
  setIsFirstVerifyPincode,
  setDynamicLinkBeforeLogout,
  setFirstTimeLogged,
} = navigatorSlice.actions;
