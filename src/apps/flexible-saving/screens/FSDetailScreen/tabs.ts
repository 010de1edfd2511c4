export const ROUTES = [
  { key: 'overview', label: 'fs_detail.tab.overview' },
  { key: 'transaction', label: 'fs_detail.tab.transaction' },
] as const;
