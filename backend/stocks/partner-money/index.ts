/*
 * Connects the partner firm's money matters to the stock API and to the rest of the back end.
 * Apart from the batching flag and the fee field, the resolvers first settle who calls and that
 * this customer is logged in at the firm, then look the sub-account up among that customer's own.
 * The rules themselves lie in the neighbouring modules; a mutation gets a refusal or nothing back
 * from them, and answer turns that into a status and a message. The domain also registers the bank
 * logos, the collecting of loans, the deposits to wait for and a switch for batching.
 */
import type { AwaitedTransfer } from '../../bank/transfers.ts';
import { callerOf, type Context } from '../../frame/context.ts';
import { defineDomain, type Resolvers } from '../../frame/domain.ts';
import type { Store } from '../../frame/store.ts';
import { notify } from '../../notifications/notify.ts';
import { moveCash } from '../trading/accounts.ts';
import { collectLoans, owedOf } from '../trading/loans.ts';
import { checkLogin } from '../trading/partnerLogins.ts';
import { cashIn, portfolioOf } from '../trading/records.ts';
import { LOGOS_FOLDER, payeeAccountsOf, serveLogo, toPayeeAccount } from './bankAccounts.ts';
import { contractsIn, debtIn } from './loans.ts';
import { answer, batching, findSubAccount, freeCash, subAccountsOf } from './subAccounts.ts';
import { transferableOf, transferCash, transferStock } from './transfers.ts';
import {
  askForWithdrawal,
  checkWithdrawal,
  confirmWithdrawal,
  leftToday,
  LIMIT_PER_TIME,
  transferFeeOf,
} from './withdrawals.ts';

/** Who is logged in at the firm, too. */
const customerOf = (context: Context) => {
  // The result of checkLogin is not used, so it can stop a request only by throwing.
  const customer = callerOf(context);
  checkLogin(context.store, customer.id);
  return customer;
};

/**
 * A number that belongs to somebody else is not found, just like one that does not exist.
 */
const findAccount = (context: Context, number: string) =>
  findSubAccount(context.store, customerOf(context), number);

const resolvers: Resolvers<'stock'> = {
  StPartnerWithdrawalInfo: {
    // Runs on the object that st_partner_sub_account_withdrawal_info returns, so the balance comes
    // from there and the bank and amount from the field's own arguments. With 13,299 withdrawable
    // and the same amount asked, the fee is 0; with 13,300 it is 3,300, unless the bank is the
    // firm's own.
    transfer_fee: ({ withdrawable_balance }, { bankID, amount }) =>
      transferFeeOf(bankID, amount, withdrawable_balance ?? 0),
  },
  Query: {
    // Asks for no caller, so the flag can be read without a login at the firm.
    st_partner_batching_flag: (_, __, { store }) => batching(store).isOn,
    st_partner_beneficiary_bank_accounts: (_, __, context) => {
      const customer = customerOf(context);
      // The normal sub-account comes first in the list, so its number is given to all the bank
      // accounts; the margin one serves only when there is no normal one.
      const [account] = subAccountsOf(context.store, customer);
      return account
        ? payeeAccountsOf(context.store, customer).map((one) => toPayeeAccount(one, account.number))
        : [];
    },
    st_partner_sub_account_withdrawal_info: (_, { subAccountNo }, context) => {
      const account = findAccount(context, subAccountNo);
      // An unknown number gives null here and in the two loan queries, not an error.
      if (!account) return null;
      return {
        cash: cashIn(context.store, account),
        withdrawable_balance: freeCash(context.store, account),
        withdrawal_limit_per_time: LIMIT_PER_TIME,
        withdrawal_limit_per_day: leftToday(context.store, account),
        // Depends on the bank and the amount, which the field itself is told.
        transfer_fee: null,
        // The money for sold shares is there at once.
        advance_fee: { advance_amount: 0, fee_advance: 0 },
      };
    },
    st_partner_debt_asset: (_, { input }, context) => {
      const account = findAccount(context, input.sub_account_no);
      return account ? debtIn(context.store, account) : null;
    },
    st_partner_loan_contracts: (_, { input }, context) => {
      const account = findAccount(context, input.sub_account_no);
      return account ? { loan_contracts: contractsIn(context.store, account, input) } : null;
    },
    st_partner_internal_stock_transfer_list: (_, { subAccountNo }, context) => {
      const account = findAccount(context, subAccountNo);
      // This field answers with one of two types, so a missing account is told by its type name
      // and not by null.
      if (!account)
        return { __typename: 'StPartnerSubAccountNotFoundError', error_message: 'account_not_found' };
      return {
        __typename: 'StPartnerInternalStockTransferListResult',
        internal_stock_transfer_list: transferableOf(context.store, account).map(({ code, quantity }) => ({
          stock_code: code,
          sub_account: account.number,
          can_transfer_quantity: quantity,
        })),
      };
    },
  },
  Mutation: {
    st_partner_validate_withdrawal_info: (_, { input }, context) =>
      answer(checkWithdrawal(context.store, customerOf(context), input)),
    st_partner_send_withdrawal_otp: (_, { sub_account, amount }, context) => {
      // A refusal carries no id, hence the null. Otherwise the app has to send this id back with
      // the code, or the withdrawal is not confirmed.
      const { id = null, refusal } = askForWithdrawal(
        context.store,
        customerOf(context),
        sub_account,
        amount,
      );
      return { ...answer(refusal), transaction_id: id };
    },
    st_partner_verify_withdrawal_otp: (_, { input }, context) =>
      answer(confirmWithdrawal(context.store, customerOf(context), input)),
    st_partner_transfer_cash_internal: (_, { input }, context) =>
      answer(transferCash(context.store, customerOf(context), input)),
    st_partner_transfer_internal_stock: (_, { input }, context) =>
      answer(transferStock(context.store, customerOf(context), input)),
  },
};

/** Each sub-account has a number of its own at the bank: whatever comes in there is the customer's. */
const awaitedDeposits = (store: Store): AwaitedTransfer[] =>
  [...store.customers.values()].flatMap((customer) =>
    subAccountsOf(store, customer).map((account) => ({
      id: account.id,
      customerId: customer.id,
      accountNumbers: [account.number],
      amount: null,
      content: null,
      receive: ({ amount }) => {
        // The cash is booked before the customer is told of it.
        moveCash(store, account, { type: 'DEPOSIT', amount, message: `Nạp tiền vào ${account.number}` });
        notify(store, customer.id, 'stock_deposit', { amount, link: portfolioOf(account) });
      },
    })),
  );

export const partnerMoney = defineDomain({
  resolvers: { stock: resolvers },
  routes: { [LOGOS_FOLDER]: serveLogo },
  catchUp: collectLoans,
  awaits: awaitedDeposits,
  // What is owed counts against the customer: a debt of 5,000,000 gives -5,000,000.
  holds: (store, customerId) => -owedOf(store, customerId),
  controls: (store: Store) => ({
    /** The firm closes its day, or has done so: meanwhile nothing leaves a sub-account. */
    batch: ({ isOn }: { isOn: boolean }) => void (batching(store).isOn = isOn),
  }),
});
