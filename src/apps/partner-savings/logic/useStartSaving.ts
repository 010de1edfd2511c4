import { useDisclosure, useFocusedRead, useMissing } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { getSavingsKafiAccountInfo, SavingsKafiAccountStatus } from '@/core/partner-savings';
import { useAppSelector } from '@/core/state';
import { useIsInMaintenance } from '@/libs/ui';

/** The way from a product to a deposit, or to the account that it needs first. */
export const useStartSaving = (productId = '') => {
  const account = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiAccount);
  const { state, retry } = useFocusedRead(() => getSavingsKafiAccountInfo());
  const isUnread = !account && state === 'failed';
  // Into the store, so that the notice stands until there is an answer.
  useMissing(isUnread, () => getSavingsKafiAccountInfo());
  const holdsContracts = useIsInMaintenance('CONTRACT_MAINTENANCE');
  const holdsOpening = useIsInMaintenance('ACCOUNT_OPENING_MAINTENANCE');
  const notice = useDisclosure();
  const isOpened = !!account?.id && account.status === SavingsKafiAccountStatus.APPROVED;

  const start = () => {
    if (isOpened) return holdsContracts ? notice.onShow() : navigate('SavingsKafiInputScreen', { productId });
    if (account?.status === SavingsKafiAccountStatus.BLOCKED) {
      const reason = account.rejected_reason;
      return navigate('SavingsKafiOpenAccountResultScreen', { status: 'failed', reason });
    }
    return holdsOpening ? notice.onShow() : navigate('SavingsOpenKafiAccountScreen');
  };
  return {
    isOpened,
    /** Nobody knows yet whether there is an account. */
    isAsking: !account && state === 'loading',
    isUnread,
    retry,
    start,
    notice,
  };
};
