import type { RootState } from '@/core/state';
import { SavingsKafiOpenAccountStepCode } from './openingFlow';

const statusOf = (isDone: boolean) => (isDone ? 'SUCCESS' : 'FAILED');

/** The steps of the opening that the app itself can judge. The partner takes no passport. */
export const openAccountChecks = (user: RootState['user']) => {
  const isIdentified =
    user?.kyc?.status === 'approved' && user.kyc.document_type?.toUpperCase() !== 'PASSPORT';
  return [
    { code: SavingsKafiOpenAccountStepCode.EKYC, status: statusOf(isIdentified) },
    { code: SavingsKafiOpenAccountStepCode.PHONE, status: statusOf(!!user?.phone) },
    { code: SavingsKafiOpenAccountStepCode.EMAIL, status: statusOf(!!user?.email) },
  ];
};
