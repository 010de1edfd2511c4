/** The gains and losses, in percent, at which an alert is offered. */
export type SuggestionLevels = Partial<
  Record<`${'profit' | 'loss'}_at_level_${1 | 2 | 3 | 4}`, number | null>
>;

interface Holding {
  average_price?: number | null;
  price_data?: { total_growth?: { growth_rate?: number | null } | null } | null;
}

const STEPS = [
  { number: 1, level: 3, gain: 1.03, loss: 0.97 },
  { number: 2, level: 5, gain: 1.05, loss: 0.95 },
  { number: 3, level: 7, gain: 1.07, loss: 0.93 },
  { number: 4, level: 10, gain: 1.1, loss: 0.9 },
] as const;

/** The next gain or loss that a customer may want to hear of, and the price at which it comes. */
export const getPriceAlertSuggestion = (holding?: Holding | null, levels?: SuggestionLevels | null) => {
  const growth = holding?.price_data?.total_growth?.growth_rate;
  const average = holding?.average_price ?? 0;
  if (typeof growth !== 'number' || average <= 0) return undefined;
  for (const { number, level, gain, loss } of STEPS) {
    const profitAt = levels?.[`profit_at_level_${number}`] ?? level;
    const lossAt = levels?.[`loss_at_level_${number}`] ?? -level;
    if (growth >= 0 && growth < profitAt)
      return { suggestionGrowth: profitAt, suggestionPrice: average * gain };
    if (growth < 0 && growth > lossAt) return { suggestionGrowth: lossAt, suggestionPrice: average * loss };
  }
  return undefined;
};
