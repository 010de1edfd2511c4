import { sendOnce, type ApiError, type SentOnce } from '@/core/graphql';
import i18n, { tx } from '@/core/texts';
import { serverNow } from '@/core/utils';

interface Answer {
  status: string | null;
  error_message: string | null;
}

/** An answer with a reason is none that has done anything. */
export const answerOf = (answer?: Answer | null) => ({
  isDone: answer?.status === 'success' && !answer.error_message,
  /** A code, whose text `refusalText` gives. */
  refusal: answer?.error_message ?? undefined,
});

/** Why the partner has not done something, in words; some answers are a text's key themselves. */
export const refusalText = (code = '') =>
  tx([`stock.rodizo_refusal.${code}`, code].find((key) => code && i18n.exists(key)) ?? 'common.error');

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

/** What the customer was told of: it answers no later wish for the same. */
const told: { wish: string; at: string }[] = [];

/**
 * Moves money or shares once. After a lost answer the account's history tells whether they have moved: `countMoves` says
 * how many such moves it has. `wish` names what is moved, and where.
 */
export const moveOnce = async (
  wish: string,
  send: (context: SentOnce) => Promise<Sent>,
  countMoves: (isSince: (date?: string | null) => boolean) => Promise<number>,
): Promise<Moved> => {
  const { answer, refusal } = await sendOnce<Answer>(
    async (context) => {
      const { data, error } = await send(context);
      if (error) throw error;
      return data;
    },
    async (isSince) => {
      const known = told.filter((one) => one.wish === wish && isSince(one.at)).length;
      return (await countMoves(isSince)) > known ? { status: 'success', error_message: null } : undefined;
    },
  );
  if (refusal) return { isDone: false, refusal: refusal.graphQLErrors?.[0]?.message };
  if (!answer) return { isDone: false, isUnclear: true };
  const moved = answerOf(answer);
  if (moved.isDone) told.push({ wish, at: new Date(serverNow()).toISOString() });
  return moved;
};
