import type { ExtraMetadata } from '@/core/state/slices/insurance';

/** A first form begins with the third count, which most cars have. */
const USUAL = 2;

/**
 * The seats after a list has come. What is chosen stands as long as the list has it. Another type of car brings the
 * first count of its list once the customer has changed what the form began with; later forms begin without a count.
 */
export const seatsFor = (
  list: readonly ExtraMetadata[],
  chosen: ExtraMetadata | undefined,
  hasChanged: boolean,
): ExtraMetadata | undefined => {
  const same = list.find(({ id }) => id === chosen?.id);
  if (same) return same;
  if (!hasChanged) return list[USUAL];
  return chosen && list[0];
};
