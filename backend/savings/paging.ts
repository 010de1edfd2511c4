export interface Page {
  page?: number;
  limit?: number;
}

export const pageOf = <Row>(rows: Row[], { page = 1, limit = 20 }: Page = {}) => ({
  total: rows.length,
  docs: rows.slice((page - 1) * limit, page * limit),
});
