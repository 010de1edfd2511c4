import type { ApiError } from './errors';
import { isSentTwice } from './links/requestIdLink';

/** What became of something that the partner was asked to do. */
export type PartnerOutcome<Reply> =
  | { kind: 'done'; reply: Reply }
  | { kind: 'refused'; code: string }
  /** No answer came: nobody knows whether it was done. */
  | { kind: 'unclear' };

interface StatusReply {
  status: string | null;
  error_message: string | null;
}

export const outcomeOf = <Data, Reply extends StatusReply>(
  { data, error }: { data?: Data; error?: ApiError },
  read: (data: Data) => Reply | null,
): PartnerOutcome<Reply> => {
  const reply = data && read(data);
  if (reply?.status === 'success') return { kind: 'done', reply };
  if (reply) return { kind: 'refused', code: reply.error_message ?? '' };
  const errors = error?.graphQLErrors;
  const refusal = errors?.[0]?.message;
  return refusal && !isSentTwice(errors) ? { kind: 'refused', code: refusal } : { kind: 'unclear' };
};
