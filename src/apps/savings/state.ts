import { createSlice } from '@reduxjs/toolkit';
import { forgetCustomer, mergeField, setField } from '@/core/state/shared';

export interface SavingInterestRate {
  id?: string;
  pid?: string;
  /** "mature" is the rate at the end of the term; other values are for early withdrawals. */
  type?: string;
  /** In whole days. */
  duration?: number;
  durationKey?: string;
  /** A yearly fraction. */
  interestRate?: number;
  description?: string;
}

/** A savings product as every savings screen lists it. Amounts are whole dong, rates yearly fractions. */
export interface SavingProductInfo {
  id?: string;
  pid?: string;
  code?: string;
  createdAt?: string;
  name?: string;
  /** "fs" is the flexible product; every other value is a term product. */
  type?: string;
  description?: string;
  image?: string;
  tag?: string;
  priorityWeight?: number;
  /** Kept out of the ordinary lists. */
  specialProduct?: boolean;
  duration?: number;
  minAmount?: number;
  maxAmount?: number;
  minDepositAmount?: number;
  maxDepositAmount?: number;
  internalRemainingAmount?: number;
  externalRemainingAmount?: number;
  managementFeeRate?: number;
  matureInterestRate?: SavingInterestRate;
  interestRates?: SavingInterestRate[];
  prematureInterestRates?: SavingInterestRate[];
  endDate?: string;
  /** The rate of the ordinary product that this one stands in for. */
  oldInterestRate?: number;
  isVipProduct?: boolean;
  isCustomerTierProduct?: boolean;
  tags?: Partial<Record<'referral' | 'challenge', Partial<Record<'vi' | 'en', string>>>>;
  icon?: string;
  /** The id of the product that this promotion stands in for. */
  refProductId?: string;
}

export interface Recommendation {
  user_investing_experience?: 'invested' | 'not_invested';
  user_current_interest?: 'fixed_income' | 'investing' | 'mixed';
  user_investing_tendency?: 'safe' | 'balanced' | 'growth';
  user_investing_term?: '1to3_month' | '4to6_month' | '7to12_month' | 'over12_month' | 'not_sure';
}

export interface OnboardingV2State {
  /** The purchase in progress; the amount in whole dong. */
  saDeposit: { productInfo?: SavingProductInfo; amount?: number };
  recommendation: Recommendation;
  productType: 'fs' | 'ts';
  saBankTransferStep: 0 | 1 | 2;
}

const initialState: OnboardingV2State = {
  saDeposit: {},
  recommendation: {},
  productType: 'fs',
  saBankTransferStep: 0,
};

export const onboardingV2Slice = createSlice({
  name: 'onboardingV2',
  initialState,
  reducers: {
    updateSADepositInfo: mergeField('saDeposit'),
    updateRecommendation: mergeField('recommendation'),
    updateProductType: setField('productType'),
    updateSABankTransferStep: setField('saBankTransferStep'),
  },
  extraReducers: (builder) => builder.addCase(forgetCustomer, () => initialState),
});

export const onboardingV2Reducer = onboardingV2Slice.reducer;
export const { updateSADepositInfo, updateRecommendation, updateProductType, updateSABankTransferStep } =
  onboardingV2Slice.actions;
