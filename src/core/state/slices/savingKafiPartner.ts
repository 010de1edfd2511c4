import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { forgetCustomer, setField } from '../shared';

export interface SavingsPartner {
  id: string;
  code?: string | null;
  name?: string | null;
  status?: string | null;
}

export interface SavingsRate {
  rate?: number | null;
  /** "INTEREST" or "PENALTY". */
  type?: string | null;
  duration?: number | null;
  duration_unit?: string | null;
  /** The partner's own rate, without the promotion. */
  rateWithoutPromotion?: number | null;
  promotionRate?: number;
}

export interface SavingsProduct {
  id: string;
  code?: string | null;
  name?: string | null;
  /** A path on the static-file server. */
  logo_url?: string | null;
  min_deposit?: number | null;
  max_deposit?: number | null;
  description?: string | null;
  rates?: SavingsRate[] | null;
}

export interface SavingsAccount {
  id?: string;
  created_at?: string | null;
  updated_at?: string | null;
  status?: string | null;
  rejected_reason?: string | null;
  virtual_account_number?: string | null;
  virtual_account_bank_code?: string | null;
  portfolio?: { total_amount?: number | null; total_profit?: number | null } | null;
  balance?: number | null;
  error_message?: string | null;
}

export interface SavingsOpenAccountStep {
  id?: string;
  code: string;
  user_data?: {
    id?: string;
    created_at?: string | null;
    updated_at?: string | null;
    status?: string | null;
    payload?: unknown;
  } | null;
}

export interface SavingsPromotion {
  code: string;
  enabled: boolean;
  /** The extra yearly rate. */
  rate: number;
  bonusEligibleRemainingDeposit: number;
}

export interface SavingsMaintenance {
  isMaintenance: boolean;
  fromDate: string;
  toDate: string;
  fromTime: string;
  toTime: string;
}

export interface SavingKafiPartnerState {
  partner?: SavingsPartner;
  stepsMap?: Record<string, SavingsOpenAccountStep>;
  kafiProducts?: SavingsProduct[];
  kafiAccount?: SavingsAccount;
  kafiPendingTransactions: number;
  totalAvailableAmount: number;
  totalEstimatedProfit: number;
  settleContractId: string;
  hiddenFeatureFlag: boolean;
  /** Until the configuration has said whether all of this is offered, customers who have an account see it. */
  isSwitchRead?: boolean;
  promotion?: SavingsPromotion;
  /** By maintenance code; a code that is absent is not in maintenance. */
  maintenance: Record<string, SavingsMaintenance>;
}

const running: SavingsMaintenance = {
  isMaintenance: false,
  fromDate: '',
  toDate: '',
  fromTime: '',
  toTime: '',
};

const initialState: SavingKafiPartnerState = {
  kafiPendingTransactions: 0,
  totalAvailableAmount: 0,
  totalEstimatedProfit: 0,
  settleContractId: '',
  hiddenFeatureFlag: true,
  maintenance: { ACCOUNT_OPENING_MAINTENANCE: running, CONTRACT_MAINTENANCE: running },
};

type State = SavingKafiPartnerState;

/** The product at the rates that the customer gets now. */
export const withPromotion = (product: SavingsProduct, promotion?: SavingsPromotion): SavingsProduct => {
  const promotionRate = promotion?.enabled ? promotion.rate : 0;
  return {
    ...product,
    rates: product.rates?.map((entry) => {
      const rateWithoutPromotion = entry.rateWithoutPromotion ?? entry.rate ?? 0;
      return { ...entry, rateWithoutPromotion, promotionRate, rate: rateWithoutPromotion + promotionRate };
    }),
  };
};

/** What is hidden holds nothing; a total that was read before the switch counts once that is known. */
const countTotals = (state: State) => {
  const { total_amount, total_profit } = state.kafiAccount?.portfolio ?? {};
  state.totalAvailableAmount = state.hiddenFeatureFlag ? 0 : (total_amount ?? 0);
  state.totalEstimatedProfit = state.hiddenFeatureFlag ? 0 : (total_profit ?? 0);
};

export const savingKafiPartnerSlice = createSlice({
  name: 'savingKafiPartner',
  initialState,
  reducers: {
    updatePartner: (state, { payload }: PayloadAction<{ data: SavingsPartner }>) => {
      state.partner = payload.data;
    },
    updateOpenAccountSteps: (state, { payload }: PayloadAction<Pick<State, 'stepsMap'>>) => {
      state.stepsMap = payload.stepsMap;
    },
    updateKafiProducts: (state, { payload }: PayloadAction<Pick<State, 'kafiProducts'>>) => {
      state.kafiProducts = payload.kafiProducts?.map((product) => withPromotion(product, state.promotion));
    },
    updateKafiAccount: (state, { payload }: PayloadAction<{ kafiAccount: SavingsAccount }>) => {
      state.kafiAccount = { ...state.kafiAccount, ...payload.kafiAccount };
      if (!state.isSwitchRead && state.kafiAccount.id) state.hiddenFeatureFlag = false;
      countTotals(state);
    },
    updateKafiAccountBalance: (state, { payload }: PayloadAction<{ balance?: number | null }>) => {
      if (state.kafiAccount && typeof payload.balance === 'number')
        state.kafiAccount.balance = payload.balance;
    },
    updateKafiPendingTransactions: (
      state,
      { payload }: PayloadAction<Pick<State, 'kafiPendingTransactions'>>,
    ) => {
      state.kafiPendingTransactions = payload.kafiPendingTransactions;
    },
    updateSettleContractId: setField('settleContractId'),
    updateHiddenFeatureFlag: (state, { payload }: PayloadAction<boolean>) => {
      state.hiddenFeatureFlag = payload;
      state.isSwitchRead = true;
      countTotals(state);
    },
    updatePromotion: (state, { payload }: PayloadAction<SavingsPromotion>) => {
      state.promotion = payload;
      state.kafiProducts = state.kafiProducts?.map((product) => withPromotion(product, payload));
    },
    updateMaintenance: (state, { payload }: PayloadAction<Pick<State, 'maintenance'>>) => {
      state.maintenance = payload.maintenance;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(forgetCustomer, ({ hiddenFeatureFlag, isSwitchRead }) =>
      isSwitchRead ? { ...initialState, hiddenFeatureFlag, isSwitchRead } : initialState,
    ),
});

export const savingKafiPartnerReducer = savingKafiPartnerSlice.reducer;
export const {
  updatePartner,
  updateOpenAccountSteps,
  updateKafiProducts,
  updateKafiAccount,
  updateKafiAccountBalance,
  updateKafiPendingTransactions,
  updateSettleContractId,
  updateHiddenFeatureFlag,
  updatePromotion,
  updateMaintenance,
} = savingKafiPartnerSlice.actions;
