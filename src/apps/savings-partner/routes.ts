import type { SavingsProduct } from '@/apps/savings-partner/state';
import { defineRoutes, type RouteName } from '@/core/navigation';
import type { SavingsContract } from './api/contracts';
import { texts } from './texts';

/** Where the customer comes back to; the portfolio unless given. */
interface Returning {
  fromScreen?: string;
}

/** A request for money whose code the customer has. */
interface CodeStep {
  contractId: string;
  /** What was asked for, before the profit. */
  amount: number;
  /** The customer comes back to it: a new code is needed. */
  resendRequest?: boolean;
}

declare module '@/core/navigation' {
  interface RouteParams {
    SCLendingHomeScreen: object | undefined;
    SCPendingTransactionsScreen: undefined;
    SavingsK7IntroductionScreen: { productId?: string };
    SavingsK90IntroductionScreen: { productId?: string };
    SavingsOpenKafiAccountScreen: { fromScreen?: RouteName } | undefined;
    SavingsKafiSignContractScreen: undefined;
    SavingsKafiConfirmOTPScreen: undefined;
    SavingsKafiOpenAccountResultScreen: {
      status: 'pending' | 'success' | 'failed' | 'blocked';
      reason?: string | null;
    };
    /** `kafiAccountBalance`: the money that waits at the partner; above 0 it is the amount. */
    SavingsKafiInputScreen: Returning & { productId: string; kafiAccountBalance?: number };
    SavingsKafiConfirmPaymentScreen: Returning & {
      product: SavingsProduct;
      paymentAmount: number;
      kafiAccountBalance?: number;
    };
    /** `canGoBack`: the customer comes from a list of what is unpaid. */
    SavingsKafiPaymentInfoScreen: { contractId: string; canGoBack?: boolean };
    SavingsOpenContractResultScreen: Returning & { contractId: string };
    SavingsKafiPortfolioScreen: undefined;
    SavingsKafiContractDetailScreen: { contractId: string };
    SavingsKafiAccountTransactionsScreen: { contractId: string };
    SavingsKafiTransactionDetailScreen: { transactionId: string };
    SavingsKafiWithdrawInputScreen: { contract: SavingsContract };
    SavingsKafiWithdrawConfirmScreen: { contractId: string; amount: number };
    SavingsContractWithdrawalConfirmOTPScreen: CodeStep;
    SavingsKafiSettleConfirmationScreen: { contractId: string };
    SavingsContractTerminationConfirmOTPScreen: CodeStep & { netIncome?: number };
    SavingsKafiRequestResultScreen: {
      transactionId: string;
      contractId: string;
      fromScreen: string;
      /** Shown until the transaction is read. */
      createdDate: string;
      netIncome: number;
      productName: string;
      isSettle?: boolean;
    };
    SavingsKafiWithdrawPinCodeScreen: { contract: ContractToPay; isSettle?: boolean };
    SavingsKafiSettlePinCodeScreen: undefined;
  }
}

/** A contract with what a withdrawal confirmed by PIN takes out of it. */
export interface ContractToPay {
  id: string;
  available_amount: number;
  withdraw_info: { withdraw_amount: number };
  termination_info: { net_income: number };
  product: { name?: string | null };
}

export const savingsPartnerRoutes = defineRoutes(texts, {
  SCLendingHomeScreen: () => import('./screens/SCLendingHomeScreen').then((m) => m.SCLendingHomeScreen),
  SCPendingTransactionsScreen: () =>
    import('./screens/SCPendingTransactionsScreen').then((m) => m.SCPendingTransactionsScreen),
  SavingsK7IntroductionScreen: () =>
    import('./screens/SavingsK7IntroductionScreen').then((m) => m.SavingsK7IntroductionScreen),
  SavingsK90IntroductionScreen: () =>
    import('./screens/SavingsK90IntroductionScreen').then((m) => m.SavingsK90IntroductionScreen),
  SavingsOpenKafiAccountScreen: () =>
    import('./screens/SavingsOpenKafiAccountScreen').then((m) => m.SavingsOpenKafiAccountScreen),
  SavingsKafiSignContractScreen: () =>
    import('./screens/SavingsKafiSignContractScreen').then((m) => m.SavingsKafiSignContractScreen),
  SavingsKafiConfirmOTPScreen: () =>
    import('./screens/SavingsKafiConfirmOTPScreen').then((m) => m.SavingsKafiConfirmOTPScreen),
  SavingsKafiOpenAccountResultScreen: () =>
    import('./screens/SavingsKafiOpenAccountResultScreen').then((m) => m.SavingsKafiOpenAccountResultScreen),
});
