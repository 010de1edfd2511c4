/** The periods of a price chart by the codes of the server, the first one chosen at the start. */
export const TIME_LABELS = [
  { value: 'D', groupBy: '1h' },
  { value: '1W', groupBy: '45' },
  { value: '1M', groupBy: 'W' },
  { value: '3M', groupBy: 'M' },
  { value: '1Y', groupBy: 'M' },
  { value: '5Y', groupBy: 'Y' },
] as const;

export type ChartPeriod = (typeof TIME_LABELS)[number];
