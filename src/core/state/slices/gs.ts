import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { forgetCustomer, mergeField } from '../shared';
import { updatePortfolio } from './portfolio';

/** The group deposit that the customer is preparing. */
export interface GSDepositInformation {
  groupPid?: string;
  productPid?: string;
  groupSize?: number;
  campaignStartDate?: string;
  amount?: number;
  campaignName?: string;
  interestRate?: number;
  maxDeposit?: number;
  minDeposit?: number;
  campaignPid?: string;
  groupName?: string;
  groupCreationEndDate?: string;
}

export interface GSState {
  isAllowedContact: boolean;
  gsProductEnableFlag: boolean;
  /** Until the configuration has said whether groups are offered, customers who save in one keep it. */
  isSwitchRead?: boolean;
  gsDepositInformation: GSDepositInformation | null;
}

const initialState: GSState = {
  isAllowedContact: false,
  gsProductEnableFlag: false,
  gsDepositInformation: null,
};

export const gsSlice = createSlice({
  name: 'gs',
  initialState,
  reducers: {
    updateContactsPermission: (state, { payload }: PayloadAction<Pick<GSState, 'isAllowedContact'>>) => {
      state.isAllowedContact = payload.isAllowedContact;
    },
    updateGSProductEnableFlag: (state, { payload }: PayloadAction<boolean>) => {
      state.gsProductEnableFlag = payload;
      state.isSwitchRead = true;
    },
    updateGSDepositInformation: mergeField('gsDepositInformation'),
  },
  extraReducers: (builder) =>
    builder
      .addCase(forgetCustomer, (state) => {
        state.gsDepositInformation = null;
        if (!state.isSwitchRead) state.gsProductEnableFlag = false;
      })
      .addCase(updatePortfolio, (state, { payload }) => {
        if (!state.isSwitchRead && payload.group_savings_balance) state.gsProductEnableFlag = true;
      }),
});

export const gsReducer = gsSlice.reducer;
export const { updateContactsPermission, updateGSProductEnableFlag, updateGSDepositInformation } =
  gsSlice.actions;
