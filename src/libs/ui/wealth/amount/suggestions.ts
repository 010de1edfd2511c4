const MOST_CHIPS = 3;
const POWERS_OF_TEN = [1, 2, 3, 4, 5, 6, 7, 8];

export interface SuggestionRules {
  showSuggestions?: boolean;
  /** The chips while nothing is entered; shown as given. */
  initialSuggestions?: number[];
  suggestionMin?: number;
  suggestionMax?: number;
  suggestionDivisible?: number;
}

const numberOf = (amount: string) => Number(amount.replaceAll(',', ''));

/** The amounts offered under the one that is being typed: what more zeros would make of it. */
export const suggestAmounts = (amount: string, rules: SuggestionRules): number[] => {
  const { suggestionMin, suggestionMax, suggestionDivisible: unit } = rules;
  if (!rules.showSuggestions) return [];
  const typed = numberOf(amount);
  if (!typed) return rules.initialSuggestions ?? [];

  const chips: number[] = [];
  for (const power of POWERS_OF_TEN) {
    if (chips.length === MOST_CHIPS) break;
    const longer = typed * 10 ** power;
    const candidate = unit ? Math.floor(longer / unit) * unit : longer;
    if (suggestionMin !== undefined && candidate < suggestionMin) continue;
    if (suggestionMax !== undefined && candidate >= suggestionMax) return [...chips, suggestionMax];
    chips.push(candidate);
  }
  return chips;
};
