import type { RefObject } from 'react';
import { useWMutation } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { getSavingsKafiAccountInfo } from '@/core/partner-savings';
import { initPortfolio } from '@/core/portfolio';
import { logout } from '@/core/session';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import type { BottomSheetRef } from '@/libs/ui';
import { DELETE_ACCOUNT } from '../api/user';

/** Asks before it ends the customer's account; the question stands on balances that are read anew. */
export const useDeleteAccount = (sheet: RefObject<BottomSheetRef | null>) => {
  const logEvent = useLogEvent();
  const [deleteAccount] = useWMutation(DELETE_ACCOUNT, { onError: showFailure });

  const [readHoldings, isReading] = useSending(() =>
    Promise.all([initPortfolio(), getSavingsKafiAccountInfo({ withPortfolio: true })]),
  );
  const present = () => {
    void readHoldings();
    sheet.current?.present();
  };
  const [onDeleteAccount, isDeleting] = useSending(async () => {
    logEvent('delete_account');
    const { data } = await deleteAccount();
    if (data?.deactivate?.id) await logout();
    sheet.current?.close();
  });
  return { present, isReading, onDeleteAccount, isDeleting };
};
