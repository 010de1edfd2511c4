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

/** For operations that answer a refusal as a code, and add what they have done otherwise. */
export const reply = <Done extends object, Nothing extends object>(work: () => Done, nothing: Nothing) => {
  try {
    return { ...nothing, ...work(), status: 'success', error_message: null };
  } catch (error) {
    if (!(error instanceof GraphQLError)) throw error;
    return { ...nothing, status: 'failed', error_message: error.message };
  }
};
