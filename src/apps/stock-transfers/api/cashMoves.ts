// Money moves between the own account, the customer's bank account and the flexible savings. Each wish is sent once.
import {
  askFRS,
  frsGraphql,
  mustRead,
  sendOnce,
  tellFRS,
  type IsNew,
  type Repeated,
  type SentOnce,
} from '@/core/graphql';
import { GET_CASH_TRANSACTION, toSubmitted, type FrsCashTransaction, type Submitted } from '@/core/stock';
import { inDong } from '@/core/utils';

const FRS_WITHDRAW_MONEY_V2 = frsGraphql(`
  mutation create_frs_withdrawal_transaction_v2($input: CreateWithdrawalInputV2) {
    create_frs_withdrawal_transaction_v2(input: $input) {
      status
      message
      amount
      message_metadata
      withdraw_transaction_id
    }
  }
`);

const FRS_WITHDRAW_TO_FS = frsGraphql(`
  mutation withdraw_to_savings($amount: Float!, $pin_code: String!) {
    withdraw_to_savings(amount: $amount, pin_code: $pin_code) {
      status
      message
      message_metadata
      withdraw_transaction_id
    }
  }
`);

const DEPOSIT_FRS_ACCOUNT_FROM_SV = frsGraphql(`
  mutation deposit_from_savings($amount: Float!, $pin_code: String!) {
    deposit_from_savings(amount: $amount, pin_code: $pin_code) {
      status
      message
      message_metadata
      deposit_transaction_id
    }
  }
`);

export interface CashMove {
  /** As the customer reads it. */
  id: string;
  /** In dong. */
  amount: number;
}
export type SubmittedMove = Submitted<CashMove>;

interface Answer {
  status?: string | null;
  message?: string | null;
  message_metadata?: string | null;
  withdraw_transaction_id?: string | null;
  deposit_transaction_id?: string | null;
  amount?: number | null;
}

const idOf = ({ withdraw_transaction_id, deposit_transaction_id }: Answer) =>
  withdraw_transaction_id ?? deposit_transaction_id ?? '';

/** After a lost answer the account's history tells whether the money has moved. */
const moveOnce = async (
  kind: Repeated['kind'],
  amount: number,
  isSuch: (movement: FrsCashTransaction) => boolean,
  send: (context: SentOnce) => Promise<Answer | null | undefined>,
): Promise<SubmittedMove> => {
  const submit = async (context: SentOnce) => {
    const answer = await send(context);
    if (!answer) return undefined;
    if (answer.status === 'success') return { done: { id: idOf(answer), amount: answer.amount ?? amount } };
    return { refusal: { message: answer.message, metadata: answer.message_metadata } };
  };
  const find = async (isNew: IsNew) => {
    const { data } = await askFRS(GET_CASH_TRANSACTION, { variables: { input: { limit: 10, skip: 0 } } });
    const movement = mustRead(data?.get_cash_transactions).docs?.find(
      (one) =>
        one.amount === amount && isSuch(one) && isNew(one.created_at, idOf(one), one.status === 'FAILED'),
    );
    return movement && { done: { id: idOf(movement), amount } };
  };
  return toSubmitted<CashMove>(
    await sendOnce(submit, find, {
      idsOf: ({ done }) => [done?.id],
      beside: ['pin_code'],
      again: { kind, what: inDong(amount) },
    }),
  );
};

const OTHER_PLACES = /^to_(savings|partner)/;

export const withdrawToBank = (amount: number, pin_code: string) =>
  moveOnce(
    'withdrawal',
    amount,
    ({ type, transfer_message }) => type === 'WITHDRAW' && !OTHER_PLACES.test(transfer_message ?? ''),
    async (context) => {
      const { data, error } = await tellFRS(FRS_WITHDRAW_MONEY_V2, { input: { amount, pin_code } }, context);
      if (error) throw error;
      return data?.create_frs_withdrawal_transaction_v2;
    },
  );

export const withdrawToSavings = (amount: number, pin_code: string) =>
  moveOnce(
    'withdrawal',
    amount,
    ({ transfer_message }) => transfer_message === 'to_savings',
    async (context) => {
      const { data, error } = await tellFRS(FRS_WITHDRAW_TO_FS, { amount, pin_code }, context);
      if (error) throw error;
      return data?.withdraw_to_savings;
    },
  );

export const depositFromSavings = (amount: number, pin_code: string) =>
  moveOnce(
    'deposit',
    amount,
    ({ transfer_message }) => !!transfer_message?.startsWith('from_savings'),
    async (context) => {
      const { data, error } = await tellFRS(DEPOSIT_FRS_ACCOUNT_FROM_SV, { amount, pin_code }, context);
      if (error) throw error;
      return data?.deposit_from_savings;
    },
  );
