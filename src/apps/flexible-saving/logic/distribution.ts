import type { PackageGroup, SavingsPackage } from '../api/packages';

const timeOf = ({ maturity_date }: SavingsPackage) => (maturity_date ? Date.parse(maturity_date) : -Infinity);

export const hasBalance = ({ balance, interest_amount }: SavingsPackage) =>
  balance !== 0 || interest_amount !== 0;

export const hasProfitOrBalance = (pack: SavingsPackage) => hasBalance(pack) || pack.net_temp_interest !== 0;

/** The highest rate first; in a group the latest maturity, and what has none at the end. */
export const sortGroups = (
  groups: readonly PackageGroup[],
  isKept: (pack: SavingsPackage) => boolean,
): PackageGroup[] =>
  groups
    .toSorted((a, b) => (b.interest_rate ?? 0) - (a.interest_rate ?? 0))
    .map((group) => ({
      ...group,
      pkgs: (group.pkgs ?? []).filter(isKept).toSorted((a, b) => {
        const [first, second] = [timeOf(a), timeOf(b)];
        return first === second ? 0 : second - first;
      }),
    }));
