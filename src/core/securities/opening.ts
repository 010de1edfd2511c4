import type { STPartnerMainAccountStatus } from '../constants/stock';
import type { TextKey } from '../texts';

interface Opening {
  content?: TextKey;
  /** Names the next step, where the customer can take one. */
  cta?: TextKey;
  /** Somebody else has to decide first. */
  waiting?: TextKey;
}

/** How far the account at the partner has come. `review` is that of the identity check. */
export const partnerOpening = (
  status?: STPartnerMainAccountStatus | null,
  review?: string | null,
): Opening => {
  const isChecked = review === 'new';
  const waiting = isChecked
    ? 'stock.create_account_cta.waiting_for_kyc_level_2'
    : 'stock.create_account_cta.waiting_for_result';
  const pending = { content: 'stock.create_account_cta.open_account_pending', waiting } as const;
  switch (status) {
    case 'NEW':
      if (isChecked) return pending;
      return {
        content: 'stock.create_account_cta.continue_open_rodizo_account',
        cta: 'stock.create_account_cta.continue',
      };
    case 'PENDING_REVIEW':
      return pending;
    case 'ACCOUNT_OPENED':
      return {
        content: 'stock.create_account_cta.account_opened',
        cta: 'stock.create_account_cta.linking_account',
      };
    case 'BINDING_FAILED':
    case 'REJECTED':
      return {
        content: 'stock.create_account_cta.open_account_try_again',
        cta: 'stock.create_account_cta.try_again',
      };
    default:
      return {};
  }
};
