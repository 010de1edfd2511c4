export interface Page {
  page?: number | null;
  limit?: number | null;
}

/** Pages count from 1, and hold something. */
const placeOf = (wanted?: Page | null) => ({
  page: Math.max(1, wanted?.page ?? 1),
  limit: Math.max(1, wanted?.limit ?? 20),
});

export const pageOf = <Row>(rows: Row[], wanted?: Page | null) => {
  const { page, limit } = placeOf(wanted);
  return { total: rows.length, docs: rows.slice((page - 1) * limit, page * limit) };
};

/** The same for answers that also say where they stand. */
export const countedPageOf = <Row>(rows: Row[], wanted?: Page | null) => {
  const place = placeOf(wanted);
  return { ...pageOf(rows, wanted), ...place, pages: Math.ceil(rows.length / place.limit) };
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
