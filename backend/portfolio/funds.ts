// Funds to show on the home, each with its growth over the last one to twelve months.
const growthOver = (months: number, monthly: number[]) =>
  monthly.slice(-months).reduce((value, percent) => value * (1 + percent / 100), 1) - 1;

/** `monthly`: the growth of each month of the last year, in percent, the oldest first. */
const fund = (code: string, name: string, kind: string, monthly: number[]) => ({
  id: `fund-${code.toLowerCase()}`,
  code,
  name,
  class: kind,
  issuer: { id: 'issuer-mavelo', image: '/static/mf-partner/dc/logo.png' },
  growth_rates_by_months: monthly.map((_, index) => {
    const start = new Date(Date.UTC(2026, 11 - index, 1));
    return {
      year: start.getUTCFullYear(),
      month: start.getUTCMonth() + 1,
      value: growthOver(index + 1, monthly),
      fromDate: start.toISOString(),
      toDate: '2026-12-31T00:00:00.000Z',
    };
  }),
});

export const FUNDS = [
  fund(
    'MVSF',
    'Quỹ cổ phiếu tăng trưởng',
    'high_growth',
    [1.2, -0.8, 2.1, 1.4, 0.6, -1.1, 2.8, 1.9, 0.4, 1.1, -0.3, 2.2],
  ),
  fund(
    'MVBF',
    'Quỹ trái phiếu ổn định',
    'safe',
    [0.6, 0.5, 0.6, 0.7, 0.6, 0.5, 0.6, 0.6, 0.7, 0.6, 0.6, 0.6],
  ),
  fund('MVIF', 'Quỹ cân bằng', 'balanced', [0.9, 0.1, 1.2, 1.0, 0.5, -0.2, 1.5, 1.2, 0.6, 0.8, 0.2, 1.3]),
];
