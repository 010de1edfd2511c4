import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  EKYCStatus,
  FrsPartnerConvertPromotion,
  FRSAccountStatus,
  STPartnerMainAccountStatus,
  WSAccountStatus,
} from '../../constants/stock';
import { forgetCustomer, mergeField, setField } from '../shared';

/** What the stock section hides or disables for this customer. */
export type StockFeature =
  | 'disableACBS'
  | 'displayWarningACBS'
  | 'disableFRSBuy'
  | 'disableFRSWithdrawal'
  | 'hideWalkthrough'
  | 'disableFRSConversion'
  | 'disableFRSDeposit'
  | 'hideGiftList'
  | 'hide10kGift'
  | 'hideGiftReward'
  | 'hideStockInOnboarding'
  | 'disableMPOrder'
  | 'displayWarningNotSupport'
  | 'disableWSOrder'
  | 'disableSelectAccount'
  | 'hideMPOrder'
  | 'hideBuySellButton'
  | 'hideStockInHomeScreen'
  | 'hideStockInMF'
  | 'hideStockSectionInPortfolio';

export type DisabledStockFeatures = Partial<Record<StockFeature, boolean>>;

export interface FRSAccount {
  /** Null without an account; missing until somebody has told. */
  status?: FRSAccountStatus | null;
  promotionType?: FrsPartnerConvertPromotion | null;
  frsMigrationAcceptTimestamp?: string | null;
  hasCreateAccountReward?: boolean;
}

export interface WSAccount {
  status?: WSAccountStatus;
  ekycStatus?: EKYCStatus | null;
  refId?: string | null;
  authSignedStatus?: string | null;
  isFirstApprovalVisit?: boolean;
}

/** The main account at the partner securities firm. */
export interface RodizoAccount {
  id?: string | null;
  created_at?: string | null;
  updated_at?: string | null;
  uid?: string | null;
  custody_code?: string | null;
  /** Null without an account; missing until the firm has told. */
  status?: STPartnerMainAccountStatus | null;
  binding_method?: string | null;
  vsd_status?: string | null;
  /** The login at the partner must be renewed. */
  tokenExpired?: boolean;
}

export interface RodizoSubAccount {
  sub_account_id?: string | null;
  sub_account_no?: string | null;
  sub_account_type?: string | null;
}

interface RodizoTransfer {
  sourceAccountNo: string;
  receiveAccountNo: string;
}

export interface StockState {
  frsAccount: FRSAccount;
  wsAccount: WSAccount;
  disabledStockFeatures: DisabledStockFeatures;
  isEnabledFRS: boolean;
  /** Until the configuration has said whether the own account is offered, customers who have one keep it. */
  isFRSSwitchRead?: boolean;
  /** What an order of the own account costs, as a fraction of its value; not there until it is known. */
  frsTradingFeeRate?: number;
  rodizoAccount?: RodizoAccount;
  rodizoSubAccounts?: RodizoSubAccount[];
  rodizoLoginUrl?: string;
  isUserBlockedToUseRodizo?: boolean;
  isEnabledRodizoWithdrawal?: boolean;
  isEnabledRodizoMargin?: boolean;
  isEnabledRodizoInternalStockTransfer?: boolean;
  hasNewNotification?: boolean;
  hidePortfolioAnnouncement?: boolean;
  hideWarningABCS?: boolean;
  portfolioTab?: string;
  // What one stock screen hands to the next.
  subAccountNoToBuyStock?: string;
  /** The share whose page was opened from a sub-account's list: from that page it is sold there, unless another one is chosen. */
  openedShare?: { code: string; subAccountNo: string };
  rodizoPlaceOrderInfo?: { symbol?: string; type?: string; stockIcon?: string };
  rodizoStockTransferInternalInfo?: RodizoTransfer & { quantity: number; symbol: string };
  rodizoCashTransferInternalInfo?: RodizoTransfer & {
    advanceFee: number;
    amount: number;
    totalAmount: number;
  };
  rodizoWithdrawInfo?: {
    advanceFee: number;
    amount: number;
    bankAccount: string;
    bankName: string;
    fullName: string;
    subAccountNo: string;
    totalAmount: number;
    transferFee: number;
  };
  subAccountToTransfer?: RodizoSubAccount;
  totalTransferAmount?: number;
  stockTransferInfo?: { orderPrice?: number; orderQuantity?: number };
  startRodizoOpenAccountFrom?: string;
  completedEKYC?: boolean;
  completedUpdatePhone?: boolean;
}

const initialState: StockState = {
  frsAccount: {},
  wsAccount: {},
  disabledStockFeatures: {},
  isEnabledFRS: false,
};

export const stockSlice = createSlice({
  name: 'stock',
  initialState,
  reducers: {
    setFRSAccountStatus: (state, { payload }: PayloadAction<Pick<FRSAccount, 'status'>>) => {
      state.frsAccount.status = payload.status;
      if (!state.isFRSSwitchRead && payload.status && payload.status !== 'NEW') state.isEnabledFRS = true;
    },
    setFRSAccountPromotionType: (state, { payload }: PayloadAction<Pick<FRSAccount, 'promotionType'>>) => {
      state.frsAccount.promotionType = payload.promotionType;
    },
    setFrsMigrationAcceptTimestamp: (
      state,
      { payload }: PayloadAction<Pick<FRSAccount, 'frsMigrationAcceptTimestamp'>>,
    ) => {
      state.frsAccount.frsMigrationAcceptTimestamp = payload.frsMigrationAcceptTimestamp;
    },
    setHasCreateAccountReward: (
      state,
      { payload }: PayloadAction<Pick<FRSAccount, 'hasCreateAccountReward'>>,
    ) => {
      state.frsAccount.hasCreateAccountReward = payload.hasCreateAccountReward;
    },
    setWSAccountStatus: mergeField('wsAccount'),
    setRodizoAccount: mergeField('rodizoAccount'),
    setRodizoSubAccounts: setField('rodizoSubAccounts'),
    setRodizoLoginLink: setField('rodizoLoginUrl'),
    setIsUserBlockedToUseRodizo: setField('isUserBlockedToUseRodizo'),
    setDisableStockFeatures: (
      state,
      { payload }: PayloadAction<{ disabledFeatures: DisabledStockFeatures }>,
    ) => {
      state.disabledStockFeatures = payload.disabledFeatures;
    },
    setDisableStockMonoFeature: mergeField('disabledStockFeatures'),
    setIsEnabledFRS: (state, { payload }: PayloadAction<boolean>) => {
      state.isEnabledFRS = payload;
      state.isFRSSwitchRead = true;
    },
    updateFRSTradingFeeRate: setField('frsTradingFeeRate'),
    setIsEnabledRodizoWithdrawal: setField('isEnabledRodizoWithdrawal'),
    setIsEnabledRodizoMargin: setField('isEnabledRodizoMargin'),
    setIsEnabledRodizoInternalStockTransfer: setField('isEnabledRodizoInternalStockTransfer'),
    setHasNewNotification: (state, { payload }: PayloadAction<{ hasNew: boolean }>) => {
      state.hasNewNotification = payload.hasNew;
    },
    setHidePortfolioAnnouncement: setField('hidePortfolioAnnouncement'),
    setWarningACBS: setField('hideWarningABCS'),
    setSubAccountNoToBuyStock: (state, { payload }: PayloadAction<string | undefined>) => {
      state.subAccountNoToBuyStock = payload;
      if (payload) state.openedShare = undefined;
    },
    setOpenedShare: setField('openedShare'),
    setRodizoPlaceOrderInfo: mergeField('rodizoPlaceOrderInfo'),
    setRodizoStockTransferInternalInfo: setField('rodizoStockTransferInternalInfo'),
    setRodizoCashTransferInternalInfo: setField('rodizoCashTransferInternalInfo'),
    setRodizoWithdrawInfo: setField('rodizoWithdrawInfo'),
    setSubAccountToTransfer: setField('subAccountToTransfer'),
    setTotalTransferAmount: setField('totalTransferAmount'),
    setsStockTransferInfo: setField('stockTransferInfo'),
    setStartRodizoOpenAccountFrom: setField('startRodizoOpenAccountFrom'),
    setCompletedEKYC: setField('completedEKYC'),
    setCompletedUpdatePhone: setField('completedUpdatePhone'),
    clearStockSlice: () => initialState,
  },
  extraReducers: (builder) =>
    builder.addCase(forgetCustomer, ({ isEnabledFRS, isFRSSwitchRead }) =>
      isFRSSwitchRead ? { ...initialState, isEnabledFRS, isFRSSwitchRead } : initialState,
    ),
});

export const stockReducer = stockSlice.reducer;
export const {
  setFRSAccountStatus,
  setFRSAccountPromotionType,
  setFrsMigrationAcceptTimestamp,
  setHasCreateAccountReward,
  setWSAccountStatus,
  setRodizoAccount,
  setRodizoSubAccounts,
  setRodizoLoginLink,
  setIsUserBlockedToUseRodizo,
  setDisableStockFeatures,
  setDisableStockMonoFeature,
  setIsEnabledFRS,
  updateFRSTradingFeeRate,
  setIsEnabledRodizoWithdrawal,
  setIsEnabledRodizoMargin,
  setIsEnabledRodizoInternalStockTransfer,
  setHasNewNotification,
  setHidePortfolioAnnouncement,
  setWarningACBS,
  setSubAccountNoToBuyStock,
  setOpenedShare,
  setRodizoPlaceOrderInfo,
  setRodizoStockTransferInternalInfo,
  setRodizoCashTransferInternalInfo,
  setRodizoWithdrawInfo,
  setSubAccountToTransfer,
  setTotalTransferAmount,
  setsStockTransferInfo,
  setStartRodizoOpenAccountFrom,
  setCompletedEKYC,
  setCompletedUpdatePhone,
  clearStockSlice,
} = stockSlice.actions;
