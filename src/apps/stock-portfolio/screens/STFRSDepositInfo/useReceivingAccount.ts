import { useCallback, useRef } from 'react';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { useLazyFRSQuery } from '@/core/graphql';
import { useFocusedRead, useMissing } from '@/core/hooks';
import { GET_CASH_TRANSACTION, useFRSDepositMessage, useFRSVirtualAccount } from '@/core/stock';
import i18n, { tx } from '@/core/texts';
import { fromCDN, normalizeDate } from '@/core/utils';
import type { PaymentBankInfo } from '@/libs/ui';

/** The account that takes the transfers of customers without a number of their own. */
interface CollectionAccount {
  /** A name, or the key of a text. */
  bank_account_name: string;
  bank_account: string;
  bank_branch: string;
  bank_image: string;
}

const nameOf = (name = '') => (i18n.exists(name) ? tx(name) : name);

const collectionAccount = (account: Partial<CollectionAccount>): PaymentBankInfo => ({
  bankName: 'Vietcombank',
  accountName: nameOf(account.bank_account_name),
  accountNumber: account.bank_account ?? '',
  bankBranch: account.bank_branch,
  bankUrl: account.bank_image && fromCDN(account.bank_image),
});

interface Known {
  /** What the transfer has to say. */
  content?: string | null;
  /** Nobody has told yet what it has to say, or that it has to say nothing. */
  isContentMissing?: boolean;
  /** The customer's own number. */
  own?: ReturnType<typeof useFRSVirtualAccount>['data'] | null;
}

/** Where the customer's money for stocks goes, and what the transfer has to say. */
export const useReceivingAccount = () => {
  const { getFRSDepositMessage } = useFRSDepositMessage();
  const { getFRSVirtualAccount } = useFRSVirtualAccount();
  const { data: collection } = useQueryDocument<CollectionAccount>(
    DocumentPath.stock_fractional_share_payment_info,
  );
  /** Whoever comes back from the bank's app still copies the same, though one of both can't be read anew. */
  const known = useRef<Known>({});
  const read = useCallback(async () => {
    const [message, account] = await Promise.all([getFRSDepositMessage(), getFRSVirtualAccount()]);
    const { content, own } = known.current;
    known.current = {
      content: message.error ? content : message.data?.get_frs_stock_account?.deposit_message,
      isContentMissing: !!message.error && !content,
      own: account.error ? own : account.data?.get_frs_stock_account?.virtual_account,
    };
    // The customer's own number says whose money it is; at the shared one only the content does.
    return known.current.content || known.current.own?.account_id ? known.current : undefined;
  }, [getFRSDepositMessage, getFRSVirtualAccount]);
  const { data, state, retry } = useFocusedRead(read);
  useMissing(!!data?.isContentMissing, retry);

  const account: PaymentBankInfo = data?.own?.account_id
    ? {
        bankName: 'VPBank',
        accountName: `${data.own.name ?? ''}-ONEPAY JSC`,
        accountNumber: data.own.account_number ?? '',
      }
    : collectionAccount(collection);
  const isKnown = state !== 'read' || !!account.accountNumber;
  return { account, content: data?.content ?? '', state: isKnown ? state : 'loading', retry } as const;
};

/** When money last came into the account; 0 when none has. */
export const useReadDeposits = () => {
  const [ask] = useLazyFRSQuery(GET_CASH_TRANSACTION);
  return async () => {
    const { data } = await ask({ variables: { input: { limit: 20, skip: 0 } } });
    const answer = data?.get_cash_transactions;
    // Before the first deposit the list may be missing.
    const movements = answer ? (answer.docs ?? []) : undefined;
    return movements
      ?.filter(({ type, status }) => type === 'DEPOSIT' && status === 'SUCCESS')
      .reduce((latest, { created_at }) => Math.max(latest, normalizeDate(created_at).valueOf()), 0);
  };
};
