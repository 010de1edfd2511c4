import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { forgetCustomer } from '../shared';

/** What partners have said of the customer, for a start at which they say nothing. */
export interface LastKnownState {
  /** Funds are shown: the customer holds some, or is offered them. */
  seesFunds?: boolean;
  holdsFunds?: boolean;
  holdsPartnerSavings?: boolean;
  holdsPolicies?: boolean;
}

const initialState: LastKnownState = {};

const lastKnownSlice = createSlice({
  name: 'lastKnown',
  initialState,
  reducers: {
    keepKnown: (state, { payload }: PayloadAction<LastKnownState>) => ({ ...state, ...payload }),
  },
  extraReducers: (builder) => builder.addCase(forgetCustomer, () => initialState),
});

export const lastKnownReducer = lastKnownSlice.reducer;
export const { keepKnown } = lastKnownSlice.actions;
