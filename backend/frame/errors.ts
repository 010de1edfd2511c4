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
