import { DocumentPath, useSubscriberDocument } from '../cloud';

/** In dong; for products whose limit is not configured. */
export const AUTO_APPROVED_AMOUNT_LIMIT = 50_000_000;

/** Up to this amount a withdrawal is approved without somebody looking at it. */
export const useAutoApprovedLimit = (product: 'fs' | 'ts') => {
  const { data } = useSubscriberDocument<{ fs: number; ts: number }>(DocumentPath.auto_approved_amount_limit);
  return { limit: data[product] || AUTO_APPROVED_AMOUNT_LIMIT, isConfigured: !Array.isArray(data) };
};
