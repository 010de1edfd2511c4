import type { RefObject } from 'react';
import { getMFDCPortfolios } from '@/core/funds';
import { client, getNewToken, sendOnce, SessionEnded } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { getSavingsKafiAccountInfo } from '@/core/partner-savings';
import { initPortfolio } from '@/core/portfolio';
import { logout } from '@/core/session';
import { t } from '@/core/texts';
import { showFailure, showSuccessToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { answerInTime } from '@/core/utils';
import type { BottomSheetRef } from '@/libs/ui';
import { DELETE_ACCOUNT } from '../api/user';

/** Whose account is gone has no session that could be renewed. */
const isGone = async () => {
  try {
    await getNewToken();
    return false;
  } catch (error) {
    return error instanceof SessionEnded;
  }
};

const endAccount = () =>
  sendOnce(
    async (context) => !!(await client.mutate({ mutation: DELETE_ACCOUNT, context })).data?.deactivate?.id,
    isGone,
  );

/** Asks before it ends the customer's account; the question stands on balances that are read anew. */
export const useDeleteAccount = (sheet: RefObject<BottomSheetRef | null>) => {
  const logEvent = useLogEvent();

  const [readHoldings, isReading] = useSending(async () => {
    await Promise.all([
      initPortfolio(),
      answerInTime(getMFDCPortfolios),
      getSavingsKafiAccountInfo({ withPortfolio: true }),
    ]);
  });
  const present = () => {
    void readHoldings();
    sheet.current?.present();
  };
  const [onDeleteAccount, isDeleting] = useSending(async () => {
    logEvent('delete_account');
    const { answer, refusal } = await endAccount();
    if (answer) {
      await logout();
      showSuccessToast(t('delete_account_modal.deleted'));
    } else showFailure(refusal);
    sheet.current?.close();
  });
  return { present, isReading, onDeleteAccount, isDeleting };
};
