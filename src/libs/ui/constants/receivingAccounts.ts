import { Config } from '@/core/config';

/** A bank account that customers transfer to. */
export interface PaymentBankInfo {
  bankName: string;
  bankCode?: string;
  bankIdNo?: string;
  accountNumber: string;
  accountName: string;
  bankBranch?: string;
  bankUrl?: string;
  status?: string;
}

// Accounts are never built in: a build without the setting has none, and an unreadable one stops it at once.
const accounts = (setting: string): PaymentBankInfo[] => (setting ? JSON.parse(setting) : []);

export const REAL_ESTATE_PAYMENT_BANK_INFO = accounts(Config.REAL_ESTATE_RECEIVING_ACCOUNTS);

/** Stands in when neither the caller nor the configuration gives accounts; only those with status "active" count. */
export const DefaultPaymentBankInfoConfig = accounts(Config.RECEIVING_ACCOUNTS);
