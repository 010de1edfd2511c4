import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { deepMerge, forgetCustomer } from '@/core/state/shared';

/** A record that one real-estate screen hands to the next. */
type Picked = Record<string, unknown> | null;

export interface RealEstateState {
  tradingBuyInfo: Picked;
  tradingSellInfo: Picked;
  tradingRequestInfo: Picked;
  investmentPackageDetail: Picked;
}

const initialState: RealEstateState = {
  tradingBuyInfo: null,
  tradingSellInfo: null,
  tradingRequestInfo: null,
  investmentPackageDetail: null,
};

const mergePicked =
  (key: keyof RealEstateState) =>
  (state: RealEstateState, { payload }: PayloadAction<Picked>) => {
    state[key] = payload && deepMerge<Record<string, unknown>>(state[key], payload);
  };

export const realEstateSlice = createSlice({
  name: 'realEstate',
  initialState,
  reducers: {
    saveTradingBuyInfo: mergePicked('tradingBuyInfo'),
    saveTradingSellInfo: mergePicked('tradingSellInfo'),
    saveTradingRequestInfo: mergePicked('tradingRequestInfo'),
    saveInvestmentPackageDetail: mergePicked('investmentPackageDetail'),
    clearInvestmentPackageDetail: (state) => {
      state.investmentPackageDetail = null;
    },
  },
  extraReducers: (builder) => builder.addCase(forgetCustomer, () => initialState),
});

export const realEstateReducer = realEstateSlice.reducer;
export const {
  saveTradingBuyInfo,
  saveTradingSellInfo,
  saveTradingRequestInfo,
  saveInvestmentPackageDetail,
  clearInvestmentPackageDetail,
} = realEstateSlice.actions;
