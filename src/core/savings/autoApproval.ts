import { DocumentPath, useSubscriberDocument } from '../cloud';
import { useAppSelector } from '../state';

/** In dong; for products whose limit is not configured. */
export const AUTO_APPROVED_AMOUNT_LIMIT = 50_000_000;

/** Up to this amount a withdrawal is approved without somebody looking at it. The customer's rank may raise it. */
export const useAutoApprovedLimit = (product: 'fs' | 'ts') => {
  const { data } = useSubscriberDocument<{ fs: number; ts: number }>(DocumentPath.auto_approved_amount_limit);
  const benefit = useAppSelector(({ userTier }) => userTier.tier?.tierBenefit);
  const limit = data[product] || AUTO_APPROVED_AMOUNT_LIMIT;
  const ofRank = (benefit?.autoWithdrawalEnabled && benefit.autoWithdrawalLimit) || 0;
  return { limit: Math.max(limit, ofRank), isConfigured: !Array.isArray(data) };
};
