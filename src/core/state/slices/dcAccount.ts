import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { forgetCustomer } from '../shared';
import type { MfPartnerFund } from './openROVOV';

/** The customer's account at the fund partner, or the partner's answer that there is none. */
export interface MfPartnerUserDc {
  id?: string | null;
  status?: string | null;
  register_action?: string | null;
  rejected_reason?: string | null;
  partner_account_number?: string | null;
  bank_info?: {
    bank_name?: string | null;
    account_owner?: string | null;
    account_number?: string | null;
  } | null;
  error_message?: string | null;
}

/** A holding at the fund partner. */
export interface MfPartnerUserPortfolio {
  id?: string;
  balance_quantity?: number | null;
  available_quantity?: number | null;
  nav?: number | null;
  total_pending_subscription_amount?: number | null;
  total_pending_redemption_amount?: number | null;
  profit?: number | null;
  fund?: MfPartnerFund | null;
}

export interface DCAccountState {
  user?: MfPartnerUserDc;
  portfolios: MfPartnerUserPortfolio[];
  /** Until then nobody knows whether there are any. */
  arePortfoliosRead?: boolean;
}

const initialAccount: DCAccountState = { portfolios: [] };

export const dcAccountSlice = createSlice({
  name: 'dcAccountSlice',
  initialState: initialAccount,
  reducers: {
    updateUser: (state, { payload }: PayloadAction<Pick<DCAccountState, 'user'>>) => {
      state.user = payload.user && { ...state.user, ...payload.user };
    },
    updateDCPortfolios: (state, { payload }: PayloadAction<Partial<Pick<DCAccountState, 'portfolios'>>>) => {
      state.portfolios = payload.portfolios ?? [];
      state.arePortfoliosRead = true;
    },
    clearOpenROVOVSlice: () => initialAccount,
  },
  extraReducers: (builder) => builder.addCase(forgetCustomer, () => initialAccount),
});

export const dcAccountReducer = dcAccountSlice.reducer;
export const { updateUser, updateDCPortfolios, clearOpenROVOVSlice } = dcAccountSlice.actions;
