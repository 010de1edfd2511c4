/** What is known of something that is read from a server. */
export type ReadState = 'loading' | 'failed' | 'read';

/** Data that is there stands, also while it is read anew or when that fails. */
export const readStateOf = (data: unknown, loading: boolean): ReadState => {
  if (data !== undefined && data !== null) return 'read';
  return loading ? 'loading' : 'failed';
};

/** The same one each time: what is drawn from it stays as it is. */
const NONE: never[] = [];

/** The entries of a page, whose list a server may leave out when it is empty; nothing without a page. */
export const docsIn = <Entry>(page?: { docs?: Entry[] | null } | null) =>
  page ? (page.docs ?? NONE) : undefined;
