import { PIE_CHART_DEFAULT_DATA, StockAccount } from '../constants/stock';
import { t } from '../texts';
import { colorSet } from '../theme';
import { formatDong } from './numbers';

interface HoldingShare {
  code: string;
  /** In dong. */
  amount: number;
  /** From 0 to 100. */
  percentage: number;
}

export interface PieSlice {
  x: string;
  /** In percent. */
  y: number;
  color: string;
  stockCode?: string;
  v?: number;
  amount?: string;
}

/** So many stocks have a slice of their own; the rest share one. */
const OWN_SLICES = 4;
/** From here on the largest stock leaves room for one more slice only. */
const NEARLY_ALL = 99.5;
/** The partner rounds small shares to nothing; they are drawn all the same. */
const LEAST = 0.01;

const round = (value: number) => Math.round((value + Number.EPSILON) * 100) / 100;
const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** The ring of a portfolio, from its holdings, the largest first. The last slice fills it up to 100. */
export const formatDataToPiceChartFRS = (
  holdings: readonly HoldingShare[] | null | undefined,
  kind: StockAccount = StockAccount.FRS,
): PieSlice[] => {
  if (!holdings?.length) return [];
  const shown = holdings.slice(0, OWN_SLICES).map(({ code, amount, percentage }, index) => ({
    ...PIE_CHART_DEFAULT_DATA[index]!,
    y: kind === StockAccount.RODIZO && percentage === 0 ? LEAST : round(percentage),
    v: amount,
    amount: formatDong(amount),
    stockCode: code,
  }));
  const others = (slot: Pick<PieSlice, 'x' | 'color'>, own: typeof shown): PieSlice => {
    const rest = sum(holdings.map(({ amount }) => amount)) - sum(own.map(({ v }) => v));
    const y = round(100 - sum(own.map((slice) => slice.y)));
    return {
      x: slot.x,
      color: slot.color,
      y,
      v: rest,
      amount: formatDong(rest),
      stockCode: t('stock.others'),
    };
  };

  const [first] = shown as [(typeof shown)[number]];
  if (first.y >= NEARLY_ALL)
    return [first, others({ x: '5', color: colorSet.gray }, [first])].filter(({ y }) => y !== 0);

  const empty: PieSlice[] = PIE_CHART_DEFAULT_DATA.slice(shown.length).map((slot) => ({ ...slot, y: 0 }));
  if (holdings.length > OWN_SLICES)
    return [...shown, others(PIE_CHART_DEFAULT_DATA[OWN_SLICES]!, shown), ...empty.slice(1)];
  const before = sum(shown.slice(0, -1).map(({ y }) => y));
  return [...shown.slice(0, -1), { ...shown.at(-1)!, y: round(100 - before) }, ...empty];
};
