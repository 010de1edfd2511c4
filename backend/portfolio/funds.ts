// Funds to show on the home, each with a year of monthly growth.
const MONTHS = 12;

const fund = (code: string, name: string, kind: string, monthly: number[]) => ({
  id: `fund-${code.toLowerCase()}`,
  code,
  name,
  class: kind,
  issuer: { id: 'issuer-mavelo', image: '/static/mf-partner/dc/logo.png' },
  growth_rates_by_months: monthly.map((value, index) => {
    const month = new Date(Date.UTC(2026, index - MONTHS + 12, 1));
    const end = new Date(Date.UTC(2026, index - MONTHS + 13, 0));
    return {
      year: month.getUTCFullYear(),
      month: month.getUTCMonth() + 1,
      value,
      fromDate: month.toISOString(),
      toDate: end.toISOString(),
    };
  }),
});

export const FUNDS = [
  fund(
    'MVSF',
    'Quỹ cổ phiếu tăng trưởng',
    'stock',
    [1.2, -0.8, 2.1, 1.4, 0.6, -1.1, 2.8, 1.9, 0.4, 1.1, -0.3, 2.2],
  ),
  fund(
    'MVBF',
    'Quỹ trái phiếu ổn định',
    'bond',
    [0.6, 0.5, 0.6, 0.7, 0.6, 0.5, 0.6, 0.6, 0.7, 0.6, 0.6, 0.6],
  ),
  fund('MVIF', 'Quỹ cân bằng', 'balanced', [0.9, 0.1, 1.2, 1.0, 0.5, -0.2, 1.5, 1.2, 0.6, 0.8, 0.2, 1.3]),
];
