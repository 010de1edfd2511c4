/** Why the customer must prove their identity again. */
export const ReKycReason = {
  BASIC_INFO_REJECTED: 'basic_info_rejected',
  SELFIE_REJECTED: 'selfie_rejected',
  IDCARD_TYPE_NOT_SUPPORT: 'idcard_type_not_support',
  IDCARD_EXXPIRED: 'idcard_expired',
} as const;
export type ReKycReason = (typeof ReKycReason)[keyof typeof ReKycReason];

/** What the server answers in place of the reason while a person looks at the new check. */
export const RE_KYC_IN_REVIEW = 'in_review';

/** Why a person who looked at the documents sent them back. */
export const KYC_MANUAL_REVIEW_ERROR = { ID_ERROR: 'ID_ERROR', SELFIE_ERROR: 'SELFIE_ERROR' } as const;
