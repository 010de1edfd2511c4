import type { RootState } from '../state';

/** The steps of an account opening that the app itself can judge. Partners take no passport. */
export const partnerChecks = (user: RootState['user']) => {
  const isIdentified =
    user?.kyc?.status === 'approved' && user.kyc.document_type?.toUpperCase() !== 'PASSPORT';
  const checks = { EKYC: isIdentified, EMAIL: !!user?.email, PHONE: !!user?.phone };
  return Object.entries(checks).map(([code, isDone]) => ({ code, status: isDone ? 'SUCCESS' : 'FAILED' }));
};
