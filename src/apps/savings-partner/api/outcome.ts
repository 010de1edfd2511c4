import type { ApiError } from '@/core/graphql';
import { showError } from '@/core/toast';
import i18n, { tx } from '@/core/texts';

/** What became of something that the partner was asked to do. */
export type Outcome<Reply> =
  | { kind: 'done'; reply: Reply }
  | { kind: 'refused'; code: string }
  /** No answer came: nobody knows whether it was done. */
  | { kind: 'unclear' };

interface StatusReply {
  status: string | null;
  error_message: string | null;
}

/** A browser has sent the request again by itself: the first one arrived. */
const SENT_TWICE = 'duplicate_request_id';

export const outcomeOf = <Data, Reply extends StatusReply>(
  { data, error }: { data?: Data; error?: ApiError },
  read: (data: Data) => Reply | null,
): Outcome<Reply> => {
  const reply = data && read(data);
  if (reply?.status === 'success') return { kind: 'done', reply };
  if (reply) return { kind: 'refused', code: reply.error_message ?? '' };
  const refusal = error?.graphQLErrors?.[0]?.message;
  return refusal && refusal !== SENT_TWICE ? { kind: 'refused', code: refusal } : { kind: 'unclear' };
};

const showText = (...keys: string[]) => showError(tx(keys.find((key) => i18n.exists(key)) ?? 'common.error'));

/** Shows what the partner refuses; a code that has no text reads as any other failure. */
export const showKafiError = (code: string) => showText(`sa_kafi_error.${code}`);

/** Shows a refusal of a one-time code, which is a text's key itself. */
export const showCodeError = (code: string) => showText(code, `sa_kafi_error.${code}`);
