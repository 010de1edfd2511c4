import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { deepMerge, forgetCustomer } from '../shared';

/** Balances and earned interest by product, in dong. */
export interface Portfolio {
  loading_portfolio?: boolean;
  /** The sign-in's questions to the partners are on their way, and not for long yet. */
  loading_partners?: boolean;
  savings_balance?: number | null;
  savings_temp_interest?: number | null;
  term_savings_balance?: number | null;
  term_savings_interest?: number | null;
  group_savings_balance?: number | null;
  group_savings_interest?: number | null;
  certificate_of_deposit_balance?: number | null;
  certificate_of_deposit_temp_interest?: number | null;
  real_estate_balance?: number | null;
  real_estate_interest?: number | null;
  mf_balance?: number | null;
  mf_profit?: number | null;
  stock_total_balance?: number | null;
  stock_total_growth?: number | null;
}

export type PortfolioState = Portfolio | null;

export const portfolioSlice = createSlice({
  name: 'portfolio',
  initialState: null as PortfolioState,
  reducers: {
    updatePortfolio: (state, { payload }: PayloadAction<Portfolio>): PortfolioState =>
      deepMerge<Portfolio>(state, payload),
    clearPortfolio: (): PortfolioState => null,
  },
  extraReducers: (builder) => builder.addCase(forgetCustomer, (): PortfolioState => null),
});

export const portfolioReducer = portfolioSlice.reducer;
export const { updatePortfolio, clearPortfolio } = portfolioSlice.actions;
