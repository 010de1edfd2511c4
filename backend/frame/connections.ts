// Lists that are read from a cursor on, as the stock endpoint answers them.

interface ConnectionArgs {
  after?: string | null;
  before?: string | null;
  first?: number | null;
  last?: number | null;
  /** The newest first. */
  reverse?: boolean | null;
  /** Terms like `status:NEW,PENDING`, separated by blanks: all of them hold. */
  query?: string | null;
}

const termsOf = (query: string) =>
  query
    .split(' ')
    .filter(Boolean)
    .map((term) => {
      const [key = '', ...value] = term.split(':');
      return { key, values: value.join(':').split(',') };
    });

/** What a row answers to a term: it has one of its values, or it decides itself about each. */
type Field = string | null | ((value: string) => boolean);

const fits = (field: Field | undefined, values: string[]) =>
  typeof field === 'function' ? values.some(field) : values.includes(field ?? '');

/** A page of rows that stand in the order in which they were created. `fields` gives what a query may ask for. */
export const connectionOf = <Row extends { id: string }>(
  rows: readonly Row[],
  { after, before, first, last, reverse, query }: ConnectionArgs,
  fields: (row: Row) => Record<string, Field>,
) => {
  const terms = termsOf(query ?? '');
  const isWanted = (row: Row) => {
    const known = fields(row);
    return terms.every(({ key, values }) => fits(known[key], values));
  };
  const ordered = reverse ? rows.toReversed() : rows;
  const wanted = ordered.filter(isWanted);
  // A row that no longer fits still marks the place up to which somebody has read.
  const start = after ? ordered.findIndex(({ id }) => id === after) + 1 : 0;
  const end = before ? ordered.findIndex(({ id }) => id === before) : -1;
  const between = ordered.slice(start, end < 0 ? undefined : end).filter(isWanted);
  const nodes = last ? between.slice(-last) : between.slice(0, first ?? undefined);
  const [head, tail] = [nodes[0], nodes.at(-1)];
  return {
    nodes,
    edges: nodes.map((node) => ({ cursor: node.id, node })),
    page_info: {
      start_cursor: head?.id ?? null,
      end_cursor: tail?.id ?? null,
      has_next_page: !!tail && wanted.at(-1) !== tail,
      has_previous_page: !!head && wanted[0] !== head,
    },
  };
};
