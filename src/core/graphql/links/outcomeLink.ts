import { ApolloLink } from '@apollo/client';
import { OperationTypeNode, type GraphQLFormattedError } from 'graphql';
import { map } from 'rxjs';

/** Something inside the server has failed. Why it refuses something is a text's key, which has no spaces. */
const isBreakdown = ({ message, extensions }: GraphQLFormattedError) =>
  extensions?.code === 'INTERNAL_SERVER_ERROR' && message.includes(' ');

/**
 * Not every error says that nothing was done. A mutation that answers its field has been done, even if a part of the
 * answer is missing. After a breakdown nobody knows: that is no answer.
 */
export const outcomeLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => {
      if (!('errors' in result) || !result.errors?.length) return result;
      const isMutation = operation.operationType === OperationTypeNode.MUTATION;
      const isDone = isMutation && Object.values(result.data ?? {}).some((field) => field !== null);
      if (isDone) return { ...result, errors: undefined };
      if (result.errors.some(isBreakdown)) throw new Error('The server has broken down');
      return result;
    }),
  ),
);
