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
