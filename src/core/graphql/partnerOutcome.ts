import type { ApiError } from './errors';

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

/** A browser has sent the request again by itself: the first one arrived. */
const SENT_TWICE = 'duplicate_request_id';

export const outcomeOf = <Data, Reply extends StatusReply>(
  { data, error }: { data?: Data; error?: ApiError },
  read: (data: Data) => Reply | null,
): PartnerOutcome<Reply> => {
  const reply = data && read(data);
  if (reply?.status === 'success') return { kind: 'done', reply };
  if (reply) return { kind: 'refused', code: reply.error_message ?? '' };
  const refusal = error?.graphQLErrors?.[0]?.message;
  return refusal && refusal !== SENT_TWICE ? { kind: 'refused', code: refusal } : { kind: 'unclear' };
};
