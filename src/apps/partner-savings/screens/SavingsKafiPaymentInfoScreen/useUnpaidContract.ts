import { useRef } from 'react';
import { useStockSubcription } from '@/core/graphql';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { getKafiAccountTransactions, getSavingsKafiAccountInfo, isUnpaid } from '@/core/partner-savings';
import { useAppSelector, type RootState } from '@/core/state';
import { fullNameOf } from '@/core/utils';
import { DEEP_LINK_BANKS, type PaymentBankInfo, type WBankTransferLayoutProps } from '@/libs/ui';
import { SAVINGS_CONTRACT_STATUS_CHANGED, SavingsContractStatus } from '../../api/contracts';

const nameOf = (user: RootState['user']) => user?.bank_info?.account_owner || fullNameOf(user);

/** The customer's own account at the partner's bank; none for a bank that the app doesn't know. */
const receivingAccounts = (number: string, bankName: string, accountName: string): PaymentBankInfo[] => {
  const bank = DEEP_LINK_BANKS.find(({ bank_name }) => bank_name === bankName);
  if (!bank) return [];
  return [
    {
      bankName: bank.bank_name,
      bankCode: bank.bank_code,
      bankIdNo: bank.bank_id_no,
      accountNumber: number,
      accountName,
      bankBranch: bank.bank_branch ?? '',
      bankUrl: bank.bank_url,
      status: 'active',
    },
  ];
};

type Payment = Pick<
  WBankTransferLayoutProps,
  | 'orderId'
  | 'amount'
  | 'packageId'
  | 'packageIdWithoutRefix'
  | 'productName'
  | 'created_at'
  | 'usingBanks'
  | 'isPaid'
  | 'isCancelled'
  | 'loading'
  | 'onRetry'
>;

const UNKNOWN = { orderId: '', amount: 0, packageId: '' };
const GIVEN_UP: readonly unknown[] = ['EXPIRED', 'CANCELLED', 'FAILED'];

/** What a contract still waits for, as the payment screen takes it. */
export const useUnpaidContract = (): Payment => {
  const { contractId, transactionId } = useRouteParams('SavingsKafiPaymentInfoScreen');
  const accountName = useAppSelector(({ user }) => nameOf(user));
  const shown = useRef(transactionId);
  const { data, state, retry, refresh } = useFocusedRead(async () => {
    const [transactions, account] = await Promise.all([
      getKafiAccountTransactions({ query: `contractId:${contractId} type:OPEN,DEPOSIT` }),
      getSavingsKafiAccountInfo(),
    ]);
    const nodes = transactions?.nodes ?? [];
    // What was asked for stays when its money has arrived, whatever else the contract waits for.
    const payment = nodes.find(({ id }) => id === shown.current) ?? nodes.find(isUnpaid) ?? nodes[0];
    if (!payment || !account) return undefined;
    shown.current = payment.id;
    return { payment, account };
  });
  // Money that arrives meanwhile is not asked for any more, also when the news of it is lost.
  useWhile(!!data && isUnpaid(data.payment), refresh);
  useStockSubcription(SAVINGS_CONTRACT_STATUS_CHANGED, {
    variables: { contract_id: contractId },
    onData: ({ data: { data: event } }) => {
      if (event?.savings_contract_status_changed?.status !== SavingsContractStatus.NEW) void refresh();
    },
  });
  if (!data) return { ...UNKNOWN, loading: state === 'loading', onRetry: retry };

  const { payment, account } = data;
  const content = payment.transfer_message?.toUpperCase() ?? '';
  // The money for a contract that the partner refused has arrived all the same.
  const isCancelled = GIVEN_UP.includes(payment.status) && !payment.deposited_at;
  return {
    orderId: payment.id,
    amount: payment.amount ?? 0,
    packageId: content,
    packageIdWithoutRefix: content,
    productName: payment.contract?.product?.name ?? '',
    created_at: payment.created_at ?? undefined,
    usingBanks: receivingAccounts(
      account.virtual_account_number ?? '',
      account.virtual_account_bank_code ?? '',
      accountName,
    ),
    isCancelled,
    isPaid: !isCancelled && !isUnpaid(payment),
  };
};
