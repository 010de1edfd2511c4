/** A list cut into pages; the last one holds the rest. */
export const groupByQuantity = <Entry>(list: readonly Entry[], quantity = 6): Entry[][] =>
  Array.from({ length: Math.ceil(list.length / quantity) }, (_, page) =>
    list.slice(page * quantity, (page + 1) * quantity),
  );
