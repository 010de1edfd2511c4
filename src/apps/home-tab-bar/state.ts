import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { deepMerge, forgetCustomer, mergeField, setField } from '@/core/state/shared';

/** Balances and earned interest by product, in dong. */
export interface Portfolio {
  loading_portfolio?: boolean;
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

/** The product that the new customer's home is about: savings, funds, stocks or insurance. */
export type HomeProduct = 'sa' | 'mf' | 'st' | 'is';

export interface HomeState {
  product: HomeProduct;
  homeLoading: boolean;
  homeRefreshing: boolean;
  isUpdatePhoneFromHome: boolean;
  /** The fund that the customer last set out to buy. */
  mfBuyInfo?: { id?: string; code?: string; amount?: number };
}

const initialHome: HomeState = {
  product: 'sa',
  homeLoading: false,
  homeRefreshing: false,
  isUpdatePhoneFromHome: false,
};

export const homeSlice = createSlice({
  name: 'home',
  initialState: initialHome,
  reducers: {
    updateProduct: setField('product'),
    updateHomeLoading: setField('homeLoading'),
    updateHomeRefreshing: setField('homeRefreshing'),
    updateIsUpdatePhoneFromHome: setField('isUpdatePhoneFromHome'),
    updateMFBuyInfo: mergeField('mfBuyInfo'),
  },
  extraReducers: (builder) => builder.addCase(forgetCustomer, () => initialHome),
});

export const homeReducer = homeSlice.reducer;
export const {
  updateProduct,
  updateHomeLoading,
  updateHomeRefreshing,
  updateIsUpdatePhoneFromHome,
  updateMFBuyInfo,
} = homeSlice.actions;

export interface CatalogueProduct {
  type: string;
  /** A translation key. */
  title: string;
  image: string;
  order: number;
}

/** Whether a product's tile shows on the home tab, its tag and its place, by product type. */
export type LocalProducts = Record<string, { enabled?: boolean; tag?: string; order?: number }>;

export interface MaveloProductState {
  mavelo_products: CatalogueProduct[];
  mavelo_local_products: LocalProducts;
  mavelo_local_products_non_invest: LocalProducts;
}

const initialProducts: MaveloProductState = {
  mavelo_products: [],
  mavelo_local_products: {},
  mavelo_local_products_non_invest: {},
};

export const maveloProductSlice = createSlice({
  name: 'mavelo-product',
  initialState: initialProducts,
  reducers: {
    setMaveloProducts: setField('mavelo_products'),
    setMaveloLocalProducts: setField('mavelo_local_products'),
    setMaveloLocalProductsNonInvest: setField('mavelo_local_products_non_invest'),
  },
});

export const maveloProductReducer = maveloProductSlice.reducer;
export const { setMaveloProducts, setMaveloLocalProducts, setMaveloLocalProductsNonInvest } =
  maveloProductSlice.actions;
