/** Numbers by value, texts by their characters. */
const compare = (a: unknown, b: unknown) => {
  if (a === b) return 0;
  return (a as number) < (b as number) ? -1 : 1;
};

/** In the order of the first field, then of the next ones. "desc" turns the whole list round. */
export const sortStocks = <Row extends object>(
  rows: readonly Row[],
  fields: readonly (keyof Row)[],
  type: 'asc' | 'desc',
) => {
  const sorted = rows.toSorted(
    (a, b) => fields.map((field) => compare(a[field], b[field])).find((order) => order !== 0) ?? 0,
  );
  return type === 'desc' ? sorted.toReversed() : sorted;
};
