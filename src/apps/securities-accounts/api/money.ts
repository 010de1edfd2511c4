// Money on the customer's sub-accounts at the partner: what can leave one, what that costs, and the requests.
import { askStock, stockGraphql, tellStock } from '@/core/graphql';
import { answerOf } from './outcome';

const GET_RODIZO_WITHDRAWABLE_BALANCE = stockGraphql(`
  query get_rodizo_withdrawable_balance($subAccountNo: String!) {
    st_partner_sub_account_withdrawal_info(subAccountNo: $subAccountNo) {
      cash
      withdrawable_balance
      withdrawal_limit_per_time
      withdrawal_limit_per_day
    }
  }
`);

/** What can be taken out now, and at most; nothing when it can't be read. */
export const getRodizoWithdrawableBalance = async (subAccountNo: string) => {
  const { data } = await askStock(GET_RODIZO_WITHDRAWABLE_BALANCE, { variables: { subAccountNo } });
  const info = data?.st_partner_sub_account_withdrawal_info;
  return (
    info && {
      cash: info.cash ?? 0,
      withdrawableAmount: info.withdrawable_balance ?? 0,
      withdrawLimitPerTime: info.withdrawal_limit_per_time ?? Infinity,
      withdrawLimitPerDay: info.withdrawal_limit_per_day ?? Infinity,
    }
  );
};
export type Withdrawable = NonNullable<Awaited<ReturnType<typeof getRodizoWithdrawableBalance>>>;

const GET_RODIZO_WITHDRAW_FEES = stockGraphql(`
  query get_rodizo_withdraw_fees($subAccountNo: String!, $bankID: String!, $amount: Float!) {
    st_partner_sub_account_withdrawal_info(subAccountNo: $subAccountNo) {
      cash
      withdrawable_balance
      transfer_fee(bankID: $bankID, amount: $amount)
      advance_fee(amount: $amount) {
        advance_amount
        fee_advance
      }
    }
  }
`);

/** What a withdrawal to a bank costs; nothing when it can't be read. */
export const getRodizoWithdrawFees = async (variables: {
  subAccountNo: string;
  bankID: string;
  amount: number;
}) => {
  const { data } = await askStock(GET_RODIZO_WITHDRAW_FEES, { variables });
  const info = data?.st_partner_sub_account_withdrawal_info;
  return (
    info && {
      withdrawableAmount: info.withdrawable_balance ?? 0,
      transferFee: info.transfer_fee ?? 0,
      advanceFee: info.advance_fee?.fee_advance ?? 0,
    }
  );
};

const GET_RODIZO_TRANSFER_INTERNAL_FEES = stockGraphql(`
  query get_rodizo_transfer_internal_fees($subAccountNo: String!, $amount: Float!) {
    st_partner_sub_account_withdrawal_info(subAccountNo: $subAccountNo) {
      cash
      withdrawable_balance
      advance_fee(amount: $amount) {
        advance_amount
        fee_advance
      }
    }
  }
`);

/** What a transfer to another sub-account costs; nothing when it can't be read. */
export const getRodizoTransferInternalFees = async (variables: { subAccountNo: string; amount: number }) => {
  const { data } = await askStock(GET_RODIZO_TRANSFER_INTERNAL_FEES, { variables });
  const info = data?.st_partner_sub_account_withdrawal_info;
  return (
    info && {
      withdrawableAmount: info.withdrawable_balance ?? 0,
      advanceFee: info.advance_fee?.fee_advance ?? 0,
    }
  );
};

const VALIDATE_RODIZO_WITHDRAWAL_INFO = stockGraphql(`
  mutation st_partner_validate_withdrawal_info($input: StPartnerValidateWithdrawalInfoInput!) {
    st_partner_validate_withdrawal_info(input: $input) {
      status
      error_message
    }
  }
`);

interface Withdrawal {
  subAccountNo: string;
  amount: number;
  bankID: string;
}

/** Whether the partner would pay this. */
export const validateRodizoWithdraw = async ({ subAccountNo, amount, bankID }: Withdrawal) => {
  const input = { amount, sub_account: subAccountNo, bank_id: bankID };
  const { data, error } = await tellStock(VALIDATE_RODIZO_WITHDRAWAL_INFO, { input });
  return answerOf(data?.st_partner_validate_withdrawal_info, error);
};

const ST_PARTNER_SEND_WITHDRAWAL_OTP = stockGraphql(`
  mutation st_partner_send_withdrawal_otp($sub_account: String!, $amount: Int!) {
    st_partner_send_withdrawal_otp(sub_account: $sub_account, amount: $amount) {
      status
      error_message
      transaction_id
    }
  }
`);

/** Has the partner send a code that confirms a withdrawal. */
export const sendWithdrawalCode = async ({ subAccountNo, amount }: Omit<Withdrawal, 'bankID'>) => {
  const wish = { sub_account: subAccountNo, amount };
  const { data, error } = await tellStock(ST_PARTNER_SEND_WITHDRAWAL_OTP, wish);
  const answer = data?.st_partner_send_withdrawal_otp;
  return { ...answerOf(answer, error), transactionId: answer?.transaction_id };
};
