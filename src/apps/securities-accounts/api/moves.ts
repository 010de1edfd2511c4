// What leaves a sub-account at the partner. After a lost answer its history tells whether it has left.
import { RodizoSubAccountTransactionType } from '@/core/constants/stock';
import { mustRead, stockGraphql, tellStock } from '@/core/graphql';
import { readPartnerMovements, readPartnerTransfers, type PartnerMovement } from '@/core/securities';
import { getDateRange } from '@/core/stock';
import { formatNumber, inDong } from '@/core/utils';
import { moveOnce, type HasCome } from './outcome';

/** The partner's dates carry the clock of Vietnam. */
const inVietnam = (date?: string | null) => date?.replace(/Z$/, '+07:00');

const hasLeft =
  (subAccountNo: string, isMeant: (movement: PartnerMovement) => boolean) => async (isNew: HasCome) => {
    const movements = await readPartnerMovements(subAccountNo, getDateRange(1));
    return mustRead(movements).some((one) => isMeant(one) && isNew(inVietnam(one.transaction_date)));
  };

const ST_PARTNER_VERIFY_WITHDRAWAL_OTP = stockGraphql(`
  mutation st_partner_verify_withdrawal_otp($input: StPartnerVerifyWithdrawalOTPInput!) {
    st_partner_verify_withdrawal_otp(input: $input) {
      status
      error_message
    }
  }
`);

interface ConfirmedWithdrawal {
  sub_account: string;
  amount: number;
  bank_id: string;
  transaction_id: string;
  otp: string;
}

/** The code is right: the money leaves for the bank. */
export const confirmWithdrawal = (input: ConfirmedWithdrawal) =>
  moveOnce(
    ['bank', input.sub_account, input.amount].join(),
    async (context) => {
      const { data, error } = await tellStock(ST_PARTNER_VERIFY_WITHDRAWAL_OTP, { input }, context);
      return { data: data?.st_partner_verify_withdrawal_otp, error };
    },
    hasLeft(
      input.sub_account,
      ({ type, amount }) => type === RodizoSubAccountTransactionType.WITHDRAW && amount === input.amount,
    ),
    { beside: ['otp', 'transaction_id'], again: { kind: 'withdrawal', what: inDong(input.amount) } },
  );

const TRANSFER_CASH_INTERNAL = stockGraphql(`
  mutation st_partner_transfer_cash_internal($input: TransferCashInternalInput!) {
    st_partner_transfer_cash_internal(input: $input) {
      status
      error_message
    }
  }
`);

export const transferCash = (input: {
  amount: number;
  source_account: string;
  destination_account: string;
}) =>
  moveOnce(
    Object.values(input).join(),
    async (context) => {
      const { data, error } = await tellStock(TRANSFER_CASH_INTERNAL, { input }, context);
      return { data: data?.st_partner_transfer_cash_internal, error };
    },
    hasLeft(
      input.source_account,
      ({ receive_account_no, amount }) =>
        receive_account_no === input.destination_account && amount === input.amount,
    ),
    { again: { kind: 'transfer', what: inDong(input.amount) } },
  );

const RODIZO_STOCK_TRANSFER_INTERNAL = stockGraphql(`
  mutation st_partner_transfer_internal_stock($input: StPartnerTransferInternalStockInput!) {
    st_partner_transfer_internal_stock(input: $input) {
      status
      error_message
    }
  }
`);

export const transferStock = (input: {
  quantity: number;
  stock_code: string;
  sub_account_no: string;
  receive_sub_account_no: string;
}) =>
  moveOnce(
    Object.values(input).join(),
    async (context) => {
      const { data, error } = await tellStock(RODIZO_STOCK_TRANSFER_INTERNAL, { input }, context);
      return { data: data?.st_partner_transfer_internal_stock, error };
    },
    async (isNew) => {
      const transfers = await readPartnerTransfers(input.sub_account_no, getDateRange(1));
      return mustRead(transfers).some(
        ({ transaction_date, transaction_time, stock_code, quantity, receive_sub_account }) =>
          stock_code === input.stock_code &&
          quantity === input.quantity &&
          receive_sub_account === input.receive_sub_account_no &&
          isNew(`${transaction_date}T${transaction_time}+07:00`),
      );
    },
    { again: { kind: 'transfer', what: `${formatNumber(input.quantity)} ${input.stock_code}` } },
  );
