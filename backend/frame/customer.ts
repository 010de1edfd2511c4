/** The customer as the schema's `User` reads it. Secrets (password, PIN) are kept by the identity domain. */
export interface Customer {
  id: string;
  uid: string;
  ip_address: string | null;
  email: string | null;
  phone: string | null;
  /** Others that were the customer's before. */
  earlier_phones?: string[];
  /** What was shown as theirs and may be anybody's: somebody else has proved it since, or they had only typed it in. */
  typed_phones?: string[];
  first_name: string;
  last_name: string;
  /** "invested" once the customer holds an investment, "cheating" when barred. */
  status: string;
  avatar: string | null;
  freshchat_restore_id: string | null;
  confirm_contract: boolean;
  contract_signed_at: string | null;
  documents: { url: string; created_at: string }[];
  kyc: Kyc | null;
  bank_info: BankInfo | null;
  location: Location | null;
  user_credits: { id: string; reward_balance: number; expired_at: string | null }[];
  verified_phone: boolean;
  verified_email: boolean;
  referral_code: string;
  referred_code: string | null;
  custom_referral_code: string | null;
  /** "AFFILIATE" for one who may always spend rewards. */
  referral_level: string | null;
  gift_chance: number;
  created_at: string;
  /** Whether the question challenge was answered rightly; null until it was answered. */
  completed_challenge: boolean | null;
  discourse: { is_sign_up: boolean; sign_up_at: string | null };
  invested_status: InvestedStatus;
}

export interface Kyc {
  /** "approved", "pending", or anything else for "not verified". */
  status: string;
  first_name: string;
  last_name: string;
  full_name: string;
  birthday: string | null;
  gender: string | null;
  address: string | null;
  passport_issue_date: string | null;
  passport_issue_place: string | null;
  document_type: string | null;
  document_number: string | null;
  idcard_issue_date: string | null;
  idcard_issue_place: string | null;
  idcard_expire_date: string | null;
  idcard_type: string | null;
  cmnd: string | null;
  manual_review: string | null;
  idcard_front_page: string | null;
  idcard_back_page: string | null;
  type: string | null;
}

export interface BankInfo {
  bank_name: string;
  bank_city: string | null;
  bank_branch: string | null;
  account_number: string;
  account_owner: string;
  bank_support: boolean;
  verified: boolean;
}

/** Where the customer lives, with the codes of the administrative lists. */
export interface Location {
  address: string | null;
  administrative_area: string | null;
  sub_administrative_area: string | null;
  locality: string | null;
  postal_code: string | null;
}

export interface InvestedStatus {
  certificate_of_deposit: boolean;
  savings: boolean;
  term_savings: boolean;
  real_estate: boolean;
  mutual_fund: boolean;
  group_savings: boolean;
}
