import { ApolloLink } from '@apollo/client';
import { OperationTypeNode, type GraphQLFormattedError } from 'graphql';
import { map } from 'rxjs';
import { WRONG_CODE } from '../errors';

/** Something inside the server has failed. Refusals are texts' keys, without spaces; only the broker words one. */
const isBreakdown = ({ message, extensions }: GraphQLFormattedError) =>
  extensions?.code === 'INTERNAL_SERVER_ERROR' && message.includes(' ') && !message.includes(WRONG_CODE);

/**
 * Not every error says that nothing was done. A mutation that answers its field has been done, even if a part of the
 * answer is missing. After a breakdown nobody knows, nor when a mutation answers null: that is no answer. A question may be
 * answered by null, but not by nothing at all.
 */
export const outcomeLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => {
      const isMutation = operation.operationType === OperationTypeNode.MUTATION;
      const isQuestion = operation.operationType === OperationTypeNode.QUERY;
      const isDone = isMutation && Object.values(result.data ?? {}).some((field) => field !== null);
      if (!('errors' in result) || !result.errors?.length) {
        if (isMutation ? !isDone : isQuestion && !result.data)
          throw new Error('The server has answered nothing');
        return result;
      }
      if (isDone) return { ...result, errors: undefined };
      if (result.errors.some(isBreakdown)) throw new Error('The server has broken down');
      return result;
    }),
  ),
);
