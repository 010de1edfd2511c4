type Failure = { error_message?: unknown };

/** The record that a partner answered; null when it answered an error or nothing. */
export const getData = <Result extends object>(
  result: Result | null | undefined,
): Exclude<Result, { error_message: unknown }> | null =>
  result && !('error_message' in result) ? (result as Exclude<Result, { error_message: unknown }>) : null;

/** The error that a partner answered in place of a record, or null. */
export const getError = <Result extends object>(
  result: Result | null | undefined,
): Extract<Result, Failure> | null =>
  result && 'error_message' in result ? (result as Extract<Result, Failure>) : null;
