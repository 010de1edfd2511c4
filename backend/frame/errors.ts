import { GraphQLError } from 'graphql';

export interface Refusal {
  /** A machine key that screens test. Without one it is the message. */
  key?: string;
  details?: Record<string, unknown>;
}

/** Refuses an operation. The message is a translation key: the app shows its translation. */
export const refuse = (message: string, { key = message, details }: Refusal = {}): never => {
  throw new GraphQLError(message, { extensions: { key, ...(details && { details }) } });
};

const refused = <Nothing extends object>(error: unknown, nothing: Nothing) => {
  if (!(error instanceof GraphQLError)) throw error;
  return { ...nothing, status: 'failed', error_message: error.message };
};

/** For operations that answer a refusal as a code, and add what they have done otherwise. */
export const reply = <Done extends object, Nothing extends object>(work: () => Done, nothing: Nothing) => {
  try {
    return { ...nothing, ...work(), status: 'success', error_message: null };
  } catch (error) {
    return refused(error, nothing);
  }
};

/** The same for what takes a while. */
export const replyLater = async <Done extends object, Nothing extends object>(
  work: Promise<Done>,
  nothing: Nothing,
) => {
  try {
    return { ...nothing, ...(await work), status: 'success', error_message: null };
  } catch (error) {
    return refused(error, nothing);
  }
};
