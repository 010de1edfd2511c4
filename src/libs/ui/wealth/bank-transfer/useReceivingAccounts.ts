import { useRef } from 'react';
import { CollectionPath, DocumentPath, useFirestoreCollection, useQueryDocument } from '@/core/cloud';
import { useWQuery } from '@/core/graphql';
import { GET_GIFT_VA_BANK_ACCOUNT, GET_VA_BANK_ACCOUNT } from '@/core/savings';
import { t } from '@/core/texts';
import { showApiError, showError } from '@/core/toast';
import type { ApiError } from '@/core/graphql';
import type { PaymentBankInfo } from '../../constants/receivingAccounts';
import { accountsFor, fromVirtualAccount, hasOwnAccount } from './receivingAccounts';

export interface ReceivingAccountsOptions {
  productType: string;
  usingBanks?: readonly PaymentBankInfo[];
  /** Savings for somebody else: the money goes to the receiver's account and to no other. */
  isGift?: boolean;
  receiverId?: string;
  onGiftRefused?: () => void;
}

/** The accounts that the customer can transfer to; none before it is known which ones. */
export const useReceivingAccounts = (options: ReceivingAccountsOptions) => {
  const { productType, usingBanks, isGift, receiverId, onGiftRefused } = options;
  const isRead = useRef(false);
  const tellGiftFailure = (error: ApiError) => {
    // Whoever comes back from the bank's app without a network still sees the account.
    if (!isGift || isRead.current) return;
    if (error.graphQLErrors?.length) showApiError(error);
    else showError(t('bank_transfer.unread_title'));
    onGiftRefused?.();
  };
  const { data, loading, refetch } = useWQuery(isGift ? GET_GIFT_VA_BANK_ACCOUNT : GET_VA_BANK_ACCOUNT, {
    variables: isGift ? { origin: 'gift_sa', receiver_id: receiverId } : {},
    skip: !hasOwnAccount(productType),
    onCompleted: ({ payment_bank_info }) => {
      isRead.current ||= !!payment_bank_info?.length;
    },
    onError: tellGiftFailure,
  });
  const { data: collection } = useFirestoreCollection<PaymentBankInfo>(CollectionPath.payment_bank_info);
  const { data: byBank } = useQueryDocument<Record<string, PaymentBankInfo>>(
    DocumentPath.insurance_bank_transfer_info,
  );

  const insurance = Object.values(byBank).filter((account) => account !== undefined);
  const own = (data?.payment_bank_info ?? []).map(fromVirtualAccount);
  const accounts = loading ? [] : accountsFor(productType, { own, usingBanks, collection, insurance });
  return { accounts, isLoading: loading, retry: () => void refetch() };
};
