import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { deepMergeWithLists, forgetCustomer, type Part } from '../shared';

interface ShownProperty {
  name?: string | null;
  featured_image?: string | null;
}

/** A request to buy or to sell, in one form. */
export interface TradingRequestInfo {
  id: string;
  property?: ShownProperty | null;
  package_id: string;
  /** Of one share. */
  price: number;
  num_of_shares: number;
  created_at?: string | null;
  is_sell_request: boolean;
  status?: string | null;
  shares_left: number;
}

/** The yearly fee that is due now, or was due last. */
export interface CurrentManagementFee {
  index: number;
  schedule: string;
  amount: number;
  status: string;
  isPaid: boolean;
}

interface PropertyOffer {
  property?: ShownProperty | null;
}

/** Shares that somebody sells, and how many of them the customer takes. */
interface TradingBuyInfo {
  id?: string | null;
  /** Of one share. */
  price?: number | null;
  num_of_shares?: number | null;
  shares_left?: number | null;
  user?: { id?: string | null; first_name?: string | null } | null;
  my_buy_request?: { id?: string | null } | null;
  investment_package?: { offer?: PropertyOffer | null } | null;
  buyingShare?: number;
}

/** What the customer holds of a property, and how much of it is sold for what. */
interface TradingSellInfo {
  id?: string | null;
  num_of_shares?: number | null;
  paid_amount?: number | null;
  interest_amount?: number | null;
  management_fee_schedule?: readonly (Omit<Due, 'id'> & { status: string | null })[] | null;
  offer?: PropertyOffer | null;
  sellingShare?: number;
  profitAmount?: number;
  netAmount?: number;
}

interface Due {
  id: string | null;
  date: string | null;
  amount: number | null;
}

/** A package of the customer, as far as the screen before has read it. */
interface ShownPackage {
  id?: string | null;
  package_id?: string | null;
  amount?: number | null;
  paid_amount?: number | null;
  interest_amount?: number | null;
  interest_amount_term_end?: number | null;
  num_of_shares?: number | null;
  offer?: (PropertyOffer & { property_price?: number | null; num_of_shares?: number | null }) | null;
  pay_once?: boolean | null;
  profit_commit?: number | null;
  management_fee?: number | null;
  management_fee_schedule?: (Due & { status: string | null })[] | null;
  installments?: (Due & { total: number | null; pending: boolean | null })[] | null;
  transactions?: { id: string | null; description?: string | null }[] | null;
  current_management_fee?: CurrentManagementFee | null;
}

/** What one real-estate screen hands to the next. */
export interface RealEstateState {
  tradingBuyInfo: TradingBuyInfo | null;
  tradingSellInfo: TradingSellInfo | null;
  tradingRequestInfo: Partial<TradingRequestInfo> | null;
  investmentPackageDetail: ShownPackage | null;
}

const initialState: RealEstateState = {
  tradingBuyInfo: null,
  tradingSellInfo: null,
  tradingRequestInfo: null,
  investmentPackageDetail: null,
};

const mergePicked =
  <Key extends keyof RealEstateState>(key: Key) =>
  (state: RealEstateState, { payload }: PayloadAction<Part<RealEstateState[Key]> | null>) => {
    state[key] = (payload && deepMergeWithLists(state[key], payload)) as RealEstateState[Key];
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

export const getIsSellRequest = (request?: { __typename?: string } | null) =>
  request?.__typename === 'SellRequestResult';

export const realEstateReducer = realEstateSlice.reducer;
export const {
  saveTradingBuyInfo,
  saveTradingSellInfo,
  saveTradingRequestInfo,
  saveInvestmentPackageDetail,
  clearInvestmentPackageDetail,
} = realEstateSlice.actions;
