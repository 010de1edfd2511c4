// The accounts that customers transfer to.
import type { Customer } from '../frame/customer.ts';

/** Receives the transfers of customers without an account of their own. */
export const SHARED_ACCOUNT = {
  bankName: 'BIDV',
  bankCode: 'BIDV',
  bankIdNo: '970418',
  accountNumber: '12010009876543',
  accountName: 'CONG TY CO PHAN MAVELO',
  bankBranch: 'Chi nhánh Sở giao dịch 2',
  bankUrl: '',
  status: 'active',
};

const numberFor = (phone: string) => `963${phone.replace(/\D/g, '').slice(-9)}`;

/** A customer's own number at the bank: what comes in there is theirs. A phone number that was only typed in gives none. */
export const virtualAccountOf = (customer: Customer) =>
  customer.phone && customer.verified_phone
    ? {
        bank_code: 'BIDV',
        bank_id_no: '970418',
        account_number: numberFor(customer.phone),
        account_name: 'MAVELO',
        bank_branch: 'Chi nhánh Sở giao dịch 2',
        bank_url: '',
      }
    : undefined;

/** Banks keep the numbers to which money was sent before. */
export const ownNumbersOf = (customer: Partial<Customer>) => {
  const { phone, verified_phone, earlier_phones = [], typed_phones = [] } = customer;
  const isShown = phone && (verified_phone || typed_phones.includes(phone));
  return [isShown ? phone : [], earlier_phones].flat().map(numberFor);
};

/** Where a customer's money may arrive that says whose it is; the one that they are shown comes first. */
export const accountNumbersOf = (customer: Partial<Customer> = {}) => {
  const own = [...ownNumbersOf(customer), ...(customer.typed_phones ?? []).map(numberFor)];
  const { accountNumber: shared } = SHARED_ACCOUNT;
  return customer.verified_phone ? [...own, shared] : [shared, ...own];
};

/** The same where everybody is shown the shared one: banks offer the numbers to which money was sent before. */
export const sharedFirst = (customer?: Customer) => [
  SHARED_ACCOUNT.accountNumber,
  ...accountNumbersOf(customer),
];

/** Whether a partner can pay the customer: some banks confirm no accounts. */
export const hasBankAccount = ({ bank_info }: Customer) =>
  !!bank_info && (bank_info.verified || !bank_info.bank_support);
