// How the list of funds is sorted and filtered.
import type { MFListItem } from '@/libs/ui';

export type Sort = `${'growth' | 'class'}-${'asc' | 'desc'}`;

const CLASS_ORDER = ['etf', 'high_growth', 'balanced', 'safe'];
const classPlace = (name?: string | null) => CLASS_ORDER.indexOf(name ?? '');

export const yearGrowthOf = (fund: MFListItem) => fund.growth_rates_by_months?.[11]?.value ?? 0;

export interface Filter {
  issuers: readonly string[];
  classes: readonly string[];
}

export const NO_FILTER: Filter = { issuers: [], classes: [] };

/** Types begin with the riskiest one when they fall. */
const COMPARE: Record<Sort, (one: MFListItem, other: MFListItem) => number> = {
  'growth-desc': (one, other) => yearGrowthOf(other) - yearGrowthOf(one),
  'growth-asc': (one, other) => yearGrowthOf(one) - yearGrowthOf(other),
  'class-desc': (one, other) => classPlace(one.class) - classPlace(other.class),
  'class-asc': (one, other) => classPlace(other.class) - classPlace(one.class),
};

const isIn = (wanted: readonly string[], value?: string | null) =>
  !wanted.length || wanted.includes(value ?? '');

export const arranged = <Fund extends MFListItem>(funds: readonly Fund[], sort: Sort, filter: Filter) =>
  funds
    .toSorted(COMPARE[sort])
    .filter((fund) => isIn(filter.issuers, fund.issuer?.id) && isIn(filter.classes, fund.class));

/** What a press on a field's button sorts by next. */
export const nextSort = (field: 'growth' | 'class', sort: Sort): Sort =>
  sort === `${field}-asc` ? `${field}-desc` : `${field}-asc`;

/** The companies and types that the funds have. */
export const optionsOf = (funds: readonly MFListItem[]) => ({
  issuers: [...new Map(funds.map(({ issuer }) => [issuer?.id ?? '', issuer])).entries()].map(
    ([id, issuer]) => ({ id, image: issuer?.image ?? '', name: issuer?.name ?? '' }),
  ),
  classes: [...new Set(funds.map((fund) => fund.class ?? ''))].toSorted(
    (one, other) => classPlace(one) - classPlace(other),
  ),
});

export const toggled = (chosen: readonly string[], id: string) =>
  chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id];
