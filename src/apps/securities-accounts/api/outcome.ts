import { sendOnce, type ApiError, type Once, type SentOnce } from '@/core/graphql';
import i18n, { tx } from '@/core/texts';

interface Answer {
  status: string | null;
  error_message: string | null;
}

/** An answer with a reason is none that has done anything; some reasons come as an error. */
export const answerOf = (answer?: Answer | null, error?: ApiError) => ({
  isDone: answer?.status === 'success' && !answer.error_message,
  /** A code, whose text `refusalText` gives. */
  refusal: answer?.error_message ?? error?.graphQLErrors?.[0]?.message,
});

/** Each kind of transfer between sub-accounts has texts of its own, also for what the partner refuses. */
export type Transfer = 'rodizo_transfer_internal_confirmation' | 'rodizo_stock_internal_transfer_confirm';

/** Why the partner has not done something, in words; some answers are a text's key themselves. */
export const refusalText = (code = '', transfer?: Transfer) => {
  // The app's common texts have keys of the same names, which speak of savings.
  const keys = [transfer && `stock.${transfer}.${code}`, `stock.rodizo_refusal.${code}`, code];
  return tx(keys.find((key) => key && code && i18n.exists(key)) ?? 'common.error');
};

export interface Moved {
  isDone: boolean;
  refusal?: string;
  /** Nobody knows whether it was done. */
  isUnclear?: boolean;
}

interface Sent {
  data?: Answer | null;
  error?: ApiError;
}

/** Tells whether a movement may be the one. */
export type HasCome = (date?: string) => boolean;

/**
 * Moves money or shares once. After a lost answer the account's history tells whether they have moved. The partner's
 * answers carry no id: `wish` names what is moved, and where.
 */
export const moveOnce = async (
  wish: string,
  send: (context: SentOnce) => Promise<Sent>,
  hasMoved: (isNew: HasCome) => Promise<boolean>,
  once: Omit<Once<Answer>, 'idsOf'>,
): Promise<Moved> => {
  const { answer, refusal } = await sendOnce<Answer>(
    async (context) => {
      const { data, error } = await send(context);
      if (error) throw error;
      return data;
    },
    async (isNew) =>
      (await hasMoved((date) => isNew(date, wish))) ? { status: 'success', error_message: null } : undefined,
    { ...once, idsOf: (reply) => (answerOf(reply).isDone ? [wish] : []), sharedName: wish },
  );
  if (refusal) return answerOf(null, refusal);
  return answer ? answerOf(answer) : { isDone: false, isUnclear: true };
};
