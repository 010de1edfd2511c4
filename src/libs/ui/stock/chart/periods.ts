/** The periods of a price chart, the first one chosen at the start. Their names are the same in both languages. */
export const TIME_LABELS = [
  { label: '1 NGÀY', value: 'D', groupBy: '1h', title: 'Ngày trước' },
  { label: '1 TUẦN', value: '1W', groupBy: '45', title: 'Tuần trước' },
  { label: '1 THÁNG', value: '1M', groupBy: 'W', title: 'Tháng trước' },
  { label: '3 THÁNG', value: '3M', groupBy: 'M', title: '3 tháng trước' },
  { label: '1 NĂM', value: '1Y', groupBy: 'M', title: 'Năm trước' },
  { label: '5 NĂM', value: '5Y', groupBy: 'Y', title: '5 năm' },
] as const;

export type ChartPeriod = (typeof TIME_LABELS)[number];
