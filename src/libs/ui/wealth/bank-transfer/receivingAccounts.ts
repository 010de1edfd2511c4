import type { GET_VA_BANK_ACCOUNT } from '@/core/savings';
import type { ResultOf } from '@/core/graphql';
import { generateQRCodeContent } from '@/core/utils';
import { DEEP_LINK_BANKS } from '../../constants/banks';
import {
  DefaultPaymentBankInfoConfig,
  REAL_ESTATE_PAYMENT_BANK_INFO,
  type PaymentBankInfo,
} from '../../constants/receivingAccounts';

type VirtualAccount = NonNullable<ResultOf<typeof GET_VA_BANK_ACCOUNT>['payment_bank_info']>[number];

/** Products that are paid to an account of the customer's own. */
const WITH_OWN_ACCOUNT = ['fs', 'gs', 'ts'];
export const hasOwnAccount = (productType = '') => WITH_OWN_ACCOUNT.includes(productType);

const bankByNumber = (number?: string | null) =>
  DEEP_LINK_BANKS.find(({ vnpt_bank_no }) => String(vnpt_bank_no) === number);

export const fromVirtualAccount = (account: VirtualAccount): PaymentBankInfo => ({
  bankName: bankByNumber(account.bank_id_no)?.bank_name || (account.bank_code ?? ''),
  bankCode: account.bank_code ?? undefined,
  bankIdNo: account.bank_id_no ?? undefined,
  accountNumber: account.account_number ?? '',
  accountName: account.account_name ?? '',
  bankBranch: account.bank_branch ?? undefined,
  bankUrl: account.bank_url ?? undefined,
  status: 'active',
});

interface AccountSources {
  /** The customer's own accounts. */
  own: readonly PaymentBankInfo[];
  /** Given by the payment screen; even an empty list stands over the configuration. */
  usingBanks?: readonly PaymentBankInfo[];
  collection: readonly PaymentBankInfo[];
  insurance: readonly PaymentBankInfo[];
}

/** An account whose number isn't known yet takes no money. */
const active = (accounts: readonly PaymentBankInfo[]) =>
  accounts.filter(({ status, accountNumber }) => status === 'active' && accountNumber);

/** The accounts that a product is paid to; the first one stands for itself where only one is shown. */
export const accountsFor = (productType: string, sources: AccountSources): readonly PaymentBankInfo[] => {
  const { usingBanks, collection, insurance } = sources;
  if (productType === 're') return REAL_ESTATE_PAYMENT_BANK_INFO;
  if (productType === 'is') return active(insurance);
  if (productType === 'zlp') return usingBanks ?? [];
  const own = active(sources.own);
  return own.length > 0 ? own : active(usingBanks ?? collection);
};

const WITHOUT_SPARE = ['re', 'is', 'zlp'];

/** The accounts of the build stand in while the configuration can't be read, for transfers by hand only. */
export const spareAccountsFor = (productType: string, usingBanks?: readonly PaymentBankInfo[]) =>
  usingBanks || WITHOUT_SPARE.includes(productType) ? [] : active(DefaultPaymentBankInfoConfig);

interface Payment {
  account?: PaymentBankInfo;
  amount: number;
  /** What the transfer must say. */
  content: string;
}

/** The text of the bank's QR code; "" while there is no account or nothing to say. */
export const transferCode = ({ account, amount, content }: Payment): string => {
  if (!account || !content) return '';
  const bank =
    DEEP_LINK_BANKS.find(({ bank_name }) => bank_name === account.bankName) ?? bankByNumber(account.bankIdNo);
  return generateQRCodeContent({
    bankAccountNumber: account.accountNumber,
    bankCode: String(bank?.vnpt_bank_no ?? 0),
    amount,
    description: content,
  });
};

/** A transfer by QR code says "QR" before the order's own content, one by hand does not. */
export const qrTransferContent = (packageId: string, noPrefix = false) =>
  packageId && !noPrefix ? `QR${packageId}` : packageId;
