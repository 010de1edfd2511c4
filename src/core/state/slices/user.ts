import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { deepMerge, forgetCustomer, type Part } from '../shared';

type Text = string | null;
type Flag = boolean | null;

export interface UserKyc {
  /** "approved" is verified, "pending" is under review, anything else is not verified. */
  status?: Text;
  address?: Text;
  passport_issue_date?: Text;
  passport_issue_place?: Text;
  document_type?: Text;
  document_number?: Text;
  idcard_issue_date?: Text;
  idcard_issue_place?: Text;
  idcard_expire_date?: Text;
  idcard_type?: Text;
  cmnd?: Text;
  first_name?: Text;
  manual_review?: Text;
  last_name?: Text;
  full_name?: Text;
  birthday?: Text;
  gender?: Text;
  idcard_back_page?: Text;
  idcard_front_page?: Text;
}

export interface UserBankInfo {
  bank_name?: Text;
  bank_city?: Text;
  bank_branch?: Text;
  account_number?: Text;
  account_owner?: Text;
  bank_support?: Flag;
  verified?: Flag;
}

/** With the codes of the administrative lists. */
export interface UserLocation {
  address?: Text;
  administrative_area?: Text;
  sub_administrative_area?: Text;
  locality?: Text;
  postal_code?: Text;
}

export interface UserCredit {
  id?: Text;
  reward_balance?: number | null;
  expired_at?: Text;
}

/** The products in which the customer has invested. */
export interface InvestedStatus {
  certificate_of_deposit?: Flag;
  savings?: Flag;
  term_savings?: Flag;
  real_estate?: Flag;
  mutual_fund?: Flag;
  group_savings?: Flag;
}

export interface User {
  id?: string | null;
  ip_address?: Text;
  uid?: Text;
  email?: Text;
  phone?: Text;
  first_name?: Text;
  last_name?: Text;
  /** "invested", "cheating", or another value for the rest. */
  status?: Text;
  has_pin_code?: Flag;
  /** "4-digit" or "6-digit". */
  pin_type?: Text;
  pin_blocking_duration?: number | null;
  pin_allowed_attempts?: number | null;
  pin_unblock_at?: Text;
  pin_enable_manual_unblock?: Flag;
  freshchat_restore_id?: Text;
  avatar?: Text;
  confirm_contract?: Flag;
  contract_signed_at?: Text;
  kyc?: UserKyc | null;
  user_credits?: readonly (UserCredit | null)[] | null;
  documents?: readonly ({ url?: Text; created_at?: Text } | null)[] | null;
  verified_phone?: Flag;
  verified_email?: Flag;
  referral_code?: Text;
  referred_code?: Text;
  referral_url?: Text;
  custom_referral_code?: Text;
  referral_level?: Text;
  bank_info?: UserBankInfo | null;
  created_at?: Text;
  discourse?: { is_sign_up?: Flag; sign_up_at?: Text } | null;
  completed_challenge?: Flag;
  invested_status?: InvestedStatus | null;
  location?: UserLocation | null;
}

/** The signed-in customer; null while nobody is signed in. */
export type UserState = User | null;

export const userSlice = createSlice({
  name: 'user',
  initialState: null as UserState,
  reducers: {
    updateUserInfo: (state, { payload }: PayloadAction<Part<User> | null | undefined>): UserState =>
      payload || !state ? deepMerge<User>(state, payload) : state,
    clearUser: (): UserState => null,
  },
  extraReducers: (builder) => builder.addCase(forgetCustomer, (): UserState => null),
});

export const userReducer = userSlice.reducer;
export const { updateUserInfo, clearUser } = userSlice.actions;
