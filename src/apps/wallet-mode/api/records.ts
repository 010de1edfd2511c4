import type { ZLPBankAccount } from '@/core/state/slices/zlp';

export interface WalletUser {
  fullName: string;
  /** Not there for whoever has none. */
  bankAccounts?: ZLPBankAccount[];
  /** What is out of order. */
  maintenanceModeBankTransferStatus?: { deposit: boolean; withdraw: boolean };
}

export interface WalletBank {
  bankCode: string;
  bankName: string;
  bankUrl: string;
}

export interface DepositBank extends WalletBank {
  accountOwner: string;
  accountNumber: string;
  bankIdNo: string;
}

export interface Scheme {
  pid: string;
  name: string;
  productType: string;
  status: string;
  /** Yearly fractions, here and below. */
  product?: { displayInterestRate: number };
}

export interface WalletAccount {
  pid: string;
  scheme?: { name: string; interestRate: number };
  product?: { displayInterestRate: number; minWithdrawAmount?: number };
  totalBalance: number;
  totalInterest: number;
}

export const PORTFOLIO = {
  totalBalance: 0,
  totalDeposit: 0,
  totalWithdrawn: 0,
  totalTempInterest: 0,
  totalInterest: 0,
  totalPostFeeTempInterest: 0,
};

export type AccountsAnswer = { accounts?: WalletAccount[] } & Partial<typeof PORTFOLIO>;

export interface WalletTransaction {
  pid: string;
  code: string;
  /** "SUCCESS", "PENDING" or "FAILED". */
  status: string;
  /** Its kind: "DEPOSIT", "WITHDRAW", "INTEREST" and others. */
  description: string;
  totalAmount: number;
  createdAt: string;
  accountId?: string;
  displayInterestRate?: number | null;
  interestStartedAt?: string | null;
  effectedAt?: string | null;
  transferMethod?: string | null;
  bankMemo?: string | null;
}

export interface DepositOrder {
  payment?: { amount: number; bankMemo: string };
}

export interface Withdrawal {
  transaction: Pick<WalletTransaction, 'code' | 'createdAt' | 'totalAmount'>;
  productType: string;
}
