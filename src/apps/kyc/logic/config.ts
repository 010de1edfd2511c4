/** What the configuration says of identity checks. */
export interface KycConfig {
  enabled_edit_kyc: boolean;
  /** Which authorities the customer can choose from. */
  issued_places: string[];
  /** The selfie is taken without the help of the face processor. */
  fallback: boolean;
}
