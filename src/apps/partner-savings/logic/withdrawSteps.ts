import { replaceSteps, type ParamsOf, type RouteName } from '@/core/navigation';
import type { Requested } from '../api/withdrawals';

/** The screens that lead to money from a contract: once it was asked for, nobody comes back to them. */
const WITHDRAW_STEPS: readonly RouteName[] = [
  'SavingsKafiWithdrawInputScreen',
  'SavingsKafiWithdrawConfirmScreen',
  'SavingsContractWithdrawalConfirmOTPScreen',
  'SavingsKafiSettleConfirmationScreen',
  'SavingsContractTerminationConfirmOTPScreen',
  'SavingsKafiWithdrawPinCodeScreen',
  'SavingsKafiSettlePinCodeScreen',
];

type Result = ParamsOf<'SavingsKafiRequestResultScreen'>;

/** Shows what becomes of a request, and what is known of it until it is read. */
export const showRequestResult = (result: Result, request?: Requested) =>
  replaceSteps(WITHDRAW_STEPS, 'SavingsKafiRequestResultScreen', {
    transactionId: request?.id,
    createdDate: request?.created_at ?? undefined,
    productName: request?.contract?.product?.name ?? undefined,
    ...result,
    netIncome: result.netIncome ?? request?.amount ?? undefined,
  });

/** Where the customer finds out what became of a request that got no answer. */
export const showContractTransactions = (contractId: string) =>
  replaceSteps(WITHDRAW_STEPS, 'SavingsKafiAccountTransactionsScreen', { contractId });
