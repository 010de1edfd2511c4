import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { forgetCustomer, setField } from '../shared';

/** Dates are those of an order that is placed now. */
export interface MfPartnerFund {
  id: string;
  code?: string | null;
  name?: string | null;
  nav?: number | null;
  min_lump_sum_amount?: number | null;
  min_sell?: number | null;
  cut_off_time?: string | null;
  trading_date?: string | null;
  cash_date?: string | null;
  ccq_date?: string | null;
  /** A fraction: 0.12 is 12 %. */
  growth_one_year?: number | null;
  logo_url?: string | null;
  nav_date?: string | null;
}

export interface MfPartner {
  id: string;
  code?: string | null;
  name?: string | null;
  funds?: (MfPartnerFund | null)[] | null;
}

export interface IntegrationStepUser {
  id?: string;
  created_at?: string | null;
  updated_at?: string | null;
  user_id?: string | null;
  status?: string | null;
  payload?: unknown;
}

/** A step of the account opening at the fund partner. */
export interface IntegrationStep {
  id: string;
  code: string;
  created_at?: string | null;
  updated_at?: string | null;
  integration_step_user?: IntegrationStepUser | null;
}

export interface OpenROVOVState {
  partner?: MfPartner;
  viewedIntroScreen: boolean;
  skipBanner: boolean;
  stepsMap: Record<string, IntegrationStep>;
  /** Orders whose bank transfer the customer declared done on this phone. */
  confirmPaymentOrders: string[];
  /** Not there until the partner has said it. */
  shouldShowDCOpenAccountEntryPoint?: boolean;
  /** The partner has been asked since the sign-in, whatever came of it. */
  isAsked: boolean;
}

const initialOpening: OpenROVOVState = {
  viewedIntroScreen: false,
  skipBanner: false,
  stepsMap: {},
  confirmPaymentOrders: [],
  isAsked: false,
};

type StepUpdate = { code: string; userStep: IntegrationStepUser };

export const openROVOVSlice = createSlice({
  name: 'openROVOV',
  initialState: initialOpening,
  reducers: {
    updatePartner: (state, { payload }: PayloadAction<{ data: MfPartner }>) => {
      state.partner = payload.data;
    },
    viewIntroScreen: (state) => {
      state.viewedIntroScreen = true;
    },
    skipBanner: (state) => {
      state.skipBanner = true;
    },
    initSteps: (state, { payload }: PayloadAction<Pick<OpenROVOVState, 'stepsMap'>>) => {
      state.stepsMap = payload.stepsMap;
    },
    updateSteps: (state, { payload }: PayloadAction<{ steps: StepUpdate[] }>) => {
      for (const { code, userStep } of payload.steps) {
        const step = state.stepsMap[code];
        if (step) step.integration_step_user = userStep;
      }
    },
    updateConfirmPaymentOrder: (state, { payload }: PayloadAction<{ orderId: string }>) => {
      state.confirmPaymentOrders.push(payload.orderId);
    },
    setShouldShowDCOpenAccountEntryPoint: setField('shouldShowDCOpenAccountEntryPoint'),
    setIsAsked: setField('isAsked'),
  },
  extraReducers: (builder) => builder.addCase(forgetCustomer, () => initialOpening),
});

export const openROVOVReducer = openROVOVSlice.reducer;
export const {
  updatePartner,
  viewIntroScreen,
  skipBanner,
  initSteps,
  updateSteps,
  updateConfirmPaymentOrder,
  setShouldShowDCOpenAccountEntryPoint,
  setIsAsked,
} = openROVOVSlice.actions;
