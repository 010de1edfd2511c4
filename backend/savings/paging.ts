export interface Page {
  page?: number | null;
  limit?: number | null;
}

export const pageOf = <Row>(rows: Row[], wanted?: Page | null) => {
  const page = wanted?.page ?? 1;
  const limit = wanted?.limit ?? 20;
  return { total: rows.length, docs: rows.slice((page - 1) * limit, page * limit) };
};

/** The same for answers that also say where they stand. */
export const countedPageOf = <Row>(rows: Row[], wanted?: Page | null) => {
  const limit = wanted?.limit ?? 20;
  return {
    ...pageOf(rows, wanted),
    page: wanted?.page ?? 1,
    limit,
    pages: Math.ceil(rows.length / limit),
  };
};

/** A part of a list that says how many rows it skips. Without a limit, or with 0, it holds all that follow. */
export const partOf = <Row>(
  rows: Row[],
  { limit, skip }: { limit?: number | null; skip?: number | null },
) => {
  const start = skip ?? 0;
  const end = limit ? start + limit : rows.length;
  return { rows: rows.slice(start, end), has_next: end < rows.length };
};
