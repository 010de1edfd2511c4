import type { OperationVariables } from '@apollo/client';
import type { ApiError } from '../errors';

export interface CallOptions<Result> {
  /** Beside the endpoint, which the helper sets. */
  context?: Record<string, unknown>;
  onCompleted?: (data: Result) => void;
  onError?: (error: ApiError) => void;
}

/** Options with the variables of a document; they can be left out unless the document needs some. */
export type WithVariables<Options, Variables> = object extends Variables
  ? [options?: Options & { variables?: Variables }]
  : [options: Options & { variables: Variables }];

/** What a call gives: the data or the error. */
export interface Answer<Result> {
  data?: Result;
  error?: ApiError;
}

export type Variables = OperationVariables;
