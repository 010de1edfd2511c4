const ROWS = 4;

/** About as wide as a category's chip will be. */
const widthOf = ({ name }: { name?: string | null }) => 8 * (name ?? '').length + 64;

/**
 * Categories in four rows of about the same width, in their order. What finds no place isn't shown: the chips are a
 * taste of the lists.
 */
export const toCategoryRows = <Category extends { name?: string | null }>(
  categories: readonly Category[],
) => {
  const budget = categories.reduce((sum, category) => sum + widthOf(category), 0) / ROWS + 60;
  let next = 0;
  return Array.from({ length: ROWS }, () => {
    const row: Category[] = [];
    for (let width = 0; next < categories.length; next += 1) {
      width += widthOf(categories[next]!);
      if (width > budget) break;
      row.push(categories[next]!);
    }
    return row;
  });
};
