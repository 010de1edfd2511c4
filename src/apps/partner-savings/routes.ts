/*
 * Describes the partner's savings screens to the app's navigation in two places that belong
 * together. The type part adds each screen's parameters to the shared `RouteParams`, so that they
 * are known wherever a screen is opened by name. The table below it says how each screen is loaded
 * and, where needed, which parameter it is about and whether it can be swiped away. A new screen
 * needs its entry in both, under the same name.
 */
import { defineRoutes, type RouteName } from '@/core/navigation';
import type { SavingsProduct } from '@/core/state/slices/savingKafiPartner';
import type { SavingsContract } from './api/contracts';
import { texts } from './texts';

/** Where the customer comes back to; the portfolio unless given. */
interface Returning {
  fromScreen?: RouteName;
}

/** A request for money whose code the customer has. */
interface CodeStep {
  contractId: string;
  /** What was asked for, before the profit. */
  amount: number;
  /** The customer comes back to it: a new code is needed. */
  resendRequest?: boolean;
}

/**
 * Merges into the interface of the navigation module instead of replacing it. This works because
 * the file has imports of its own and so counts as a module; without any, the block would declare
 * that module anew.
 */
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
    /**
     * Takes the whole product where the input screen takes its id, so a caller must have the
     * product already read before it can open this one.
     */
    SavingsKafiConfirmPaymentScreen: Returning & {
      product: SavingsProduct;
      paymentAmount: number;
      kafiAccountBalance?: number;
    };
    /** `canGoBack`: the customer comes from a list of what is unpaid. */
    /** `transactionId`: which of the contract's payments; the newest unpaid one unless given. */
    SavingsKafiPaymentInfoScreen: { contractId: string; transactionId?: string; canGoBack?: boolean };
    /**
     * The id is enough because the screen reads the contract itself, and so can be opened while
     * the partner is still deciding on it.
     */
    SavingsOpenContractResultScreen: Returning & { contractId: string };
    SavingsKafiPortfolioScreen: undefined;
    SavingsKafiContractDetailScreen: { contractId: string };
    SavingsKafiAccountTransactionsScreen: { contractId: string };
    SavingsKafiTransactionDetailScreen: { transactionId: string };
    /**
     * Needs the full contract, while the confirmation after it gets by with an id and an amount.
     */
    SavingsKafiWithdrawInputScreen: { contract: SavingsContract };
    SavingsKafiWithdrawConfirmScreen: { contractId: string; amount: number };
    SavingsContractWithdrawalConfirmOTPScreen: CodeStep;
    SavingsKafiSettleConfirmationScreen: { contractId: string };
    /**
     * Extends the same step as a withdrawal, so `amount` keeps its meaning here: what was asked
     * for before the profit. `netIncome` is separate from it.
     */
    SavingsContractTerminationConfirmOTPScreen: CodeStep & { netIncome?: number };
    SavingsKafiRequestResultScreen: {
      /** The newest that was asked for from the contract unless given. */
      transactionId?: string;
      /**
       * Required even where `transactionId` is given: it is what the newest request is looked up
       * by, and where closing the screen leads.
       */
      contractId: string;
      /** Shown until the transaction is read. */
      netIncome?: number;
      createdDate?: string;
      productName?: string;
      isSettle?: boolean;
    };
    /**
     * Asks for the small `ContractToPay`, so a caller can put together the few fields without
     * having a `SavingsContract`.
     */
    SavingsKafiWithdrawPinCodeScreen: { contract: ContractToPay; isSettle?: boolean };
    /**
     * Has no parameter for its contract. The id must be placed in the store with
     * `updateSettleContractId` before this screen is opened.
     */
    SavingsKafiSettlePinCodeScreen: undefined;
  }
}

/** A contract with what a withdrawal confirmed by PIN takes out of it. */
export interface ContractToPay {
  id: string;
  available_amount: number;
  /**
   * The amount that the customer takes out, to be kept apart from `available_amount`, which is
   * what could be taken.
   */
  withdraw_info: { withdraw_amount: number };
  termination_info: { net_income: number };
  product: { name?: string | null };
}

/**
 * An entry is a bare loader when there is nothing else to say, or an object when it has a subject
 * or a gesture setting.
 */
export const partnerSavingsRoutes = defineRoutes(texts, {
  // `import()` puts off loading the module until the loader is called, and `then` picks the
  // component out of its named exports. The path has to stay a literal, since the bundler resolves
  // it at build time.
  SCLendingHomeScreen: () => import('./screens/SCLendingHomeScreen').then((m) => m.SCLendingHomeScreen),
  SCPendingTransactionsScreen: () =>
    import('./screens/SCPendingTransactions').then((m) => m.SCPendingTransactions),
  SavingsK7IntroductionScreen: {
    // `subject` names a parameter from the types above, as a string. Whoever renames the parameter
    // there has to rename it here too.
    screen: () => import('./screens/SavingsK7IntroductionScreen').then((m) => m.SavingsK7IntroductionScreen),
    subject: 'productId',
  },
  SavingsK90IntroductionScreen: {
    screen: () =>
      import('./screens/SavingsK90IntroductionScreen').then((m) => m.SavingsK90IntroductionScreen),
    subject: 'productId',
  },
  SavingsOpenKafiAccountScreen: () =>
    import('./screens/SavingsOpenKafiAccountScreen').then((m) => m.SavingsOpenKafiAccountScreen),
  SavingsKafiSignContractScreen: () =>
    import('./screens/SavingsKafiSignContractScreen').then((m) => m.SavingsKafiSignContractScreen),
  SavingsKafiConfirmOTPScreen: () =>
    import('./screens/SavingsKafiConfirmOTPScreen').then((m) => m.SavingsKafiConfirmOTPScreen),
  SavingsKafiOpenAccountResultScreen: {
    // With `gestureEnabled` off, a swipe doesn't lead back into steps that are already done; the
    // customer leaves by what the screen itself offers.
    screen: () =>
      import('./screens/SavingsKafiOpenAccountResultScreen').then(
        (m) => m.SavingsKafiOpenAccountResultScreen,
      ),
    gestureEnabled: false,
  },
  SavingsKafiInputScreen: {
    screen: () => import('./screens/SavingsKafiInputScreen').then((m) => m.SavingsKafiInputScreen),
    subject: 'productId',
  },
  SavingsKafiConfirmPaymentScreen: {
    // The subject is an object here, not an id as on the input screen.
    screen: () =>
      import('./screens/SavingsKafiConfirmPaymentScreen').then((m) => m.SavingsKafiConfirmPaymentScreen),
    subject: 'product',
  },
  SavingsKafiPaymentInfoScreen: {
    // Two parameters make up the subject, because one contract can have several payments waiting:
    // with the contract alone, an earlier deposit and a later one would be the same subject.
    screen: () =>
      import('./screens/SavingsKafiPaymentInfoScreen').then((m) => m.SavingsKafiPaymentInfoScreen),
    gestureEnabled: false,
    subject: ['contractId', 'transactionId'],
  },
  SavingsOpenContractResultScreen: {
    screen: () =>
      import('./screens/SavingsOpenContractResultScreen').then((m) => m.SavingsOpenContractResultScreen),
    gestureEnabled: false,
    subject: 'contractId',
  },
  SavingsKafiPortfolioScreen: () =>
    import('./screens/SavingsKafiPortfolioScreen').then((m) => m.SavingsKafiPortfolioScreen),
  SavingsKafiContractDetailScreen: {
    screen: () =>
      import('./screens/SavingsKafiContractDetailScreen').then((m) => m.SavingsKafiContractDetailScreen),
    subject: 'contractId',
  },
  SavingsKafiAccountTransactionsScreen: {
    screen: () =>
      import('./screens/SavingsKafiAccountTransactionsScreen').then(
        (m) => m.SavingsKafiAccountTransactionsScreen,
      ),
    subject: 'contractId',
  },
  SavingsKafiTransactionDetailScreen: {
    screen: () =>
      import('./screens/SavingsKafiTransactionDetailScreen').then(
        (m) => m.SavingsKafiTransactionDetailScreen,
      ),
    subject: 'transactionId',
  },
  SavingsKafiWithdrawInputScreen: {
    screen: () =>
      import('./screens/SavingsKafiWithdrawInputScreen').then((m) => m.SavingsKafiWithdrawInputScreen),
    subject: 'contract',
  },
  SavingsKafiWithdrawConfirmScreen: {
    screen: () =>
      import('./screens/SavingsKafiWithdrawConfirmScreen').then((m) => m.SavingsKafiWithdrawConfirmScreen),
    subject: 'contractId',
  },
  SavingsContractWithdrawalConfirmOTPScreen: {
    screen: () =>
      import('./screens/SavingsContractWithdrawalConfirmOTPScreen').then(
        (m) => m.SavingsContractWithdrawalConfirmOTPScreen,
      ),
    subject: 'contractId',
  },
  SavingsKafiSettleConfirmationScreen: {
    screen: () =>
      import('./screens/SavingsKafiSettleConfirmationScreen').then(
        (m) => m.SavingsKafiSettleConfirmationScreen,
      ),
    subject: 'contractId',
  },
  SavingsContractTerminationConfirmOTPScreen: {
    screen: () =>
      import('./screens/SavingsContractTerminationConfirmOTPScreen').then(
        (m) => m.SavingsContractTerminationConfirmOTPScreen,
      ),
    subject: 'contractId',
  },
  SavingsKafiRequestResultScreen: {
    // Here the transaction may be absent, and the contract then still says what the result is
    // about.
    screen: () =>
      import('./screens/SavingsKafiRequestResultScreen').then((m) => m.SavingsKafiRequestResultScreen),
    gestureEnabled: false,
    subject: ['transactionId', 'contractId'],
  },
  SavingsKafiWithdrawPinCodeScreen: {
    screen: () =>
      import('./screens/SavingsKafiWithdrawPinCodeScreen').then((m) => m.SavingsKafiWithdrawPinCodeScreen),
    subject: 'contract',
  },
  // Without parameters there is nothing to name as a subject, so the loader stands alone.
  SavingsKafiSettlePinCodeScreen: () =>
    import('./screens/SavingsKafiSettlePinCodeScreen').then((m) => m.SavingsKafiSettlePinCodeScreen),
});
