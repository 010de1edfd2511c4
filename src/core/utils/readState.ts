/** What is known of something that is read from a server. */
export type ReadState = 'loading' | 'failed' | 'read';

/** Data that is there stands, also while it is read anew or when that fails. */
export const readStateOf = (data: unknown, loading: boolean): ReadState => {
  if (data !== undefined && data !== null) return 'read';
  return loading ? 'loading' : 'failed';
};
