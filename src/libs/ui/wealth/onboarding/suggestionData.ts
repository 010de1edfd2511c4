import { ArrowTrendUpIcon } from '@/assets/icons/ArrowTrendUpIcon';
import { BuildingColumnsIcon } from '@/assets/icons/BuildingColumnsIcon';
import { ChartCandlestickIcon } from '@/assets/icons/ChartCandlestickIcon';
import { ChartLineUpIcon } from '@/assets/icons/ChartLineUpIcon';
import { ChartPieIcon } from '@/assets/icons/ChartPieIcon';
import { MagnifyingGlassIcon } from '@/assets/icons/MagnifyingGlassIcon';
import { MoneyBillIcon } from '@/assets/icons/MoneyBillIcon';
import { PersonIcon } from '@/assets/icons/PersonIcon';
import { PiggyBackIcon } from '@/assets/icons/PiggyBackIcon';
import type { TextKey } from '@/core/texts';

/** The products that can be recommended. */
export type SuggestedProduct = 'sa' | 'mf' | 'st';

interface Suggestion {
  header: { icon: typeof PersonIcon; content: TextKey }[];
  /** The row that says how risky the product is explains it, too. */
  table: { key: TextKey; value: TextKey; showRiskyInvestment?: boolean }[];
}

const suggestion = (
  type: SuggestedProduct,
  icons: (typeof PersonIcon)[],
  firstKey: TextKey = 'product_suggestion.table_key_1',
): Suggestion => ({
  header: icons.map((icon, index) => ({
    icon,
    content: `product_suggestion.${type}_description_${(index + 1) as 1 | 2 | 3}`,
  })),
  table: [
    { key: firstKey, value: `product_suggestion.${type}_value_1` },
    {
      key: 'product_suggestion.table_key_2',
      value: `product_suggestion.${type}_value_2`,
      showRiskyInvestment: true,
    },
    { key: 'product_suggestion.table_key_3', value: `product_suggestion.${type}_value_3` },
  ],
});

/** What each product offers. */
export const OnboardingSuggestionData: Record<SuggestedProduct, Suggestion> = {
  sa: suggestion(
    'sa',
    [PiggyBackIcon, BuildingColumnsIcon, MoneyBillIcon],
    'product_suggestion.table_sa_key_1',
  ),
  mf: suggestion('mf', [ChartLineUpIcon, MagnifyingGlassIcon, ChartPieIcon]),
  st: suggestion('st', [ArrowTrendUpIcon, ChartCandlestickIcon, PersonIcon]),
};

export const RiskyProductLevelMap = { sa: 'low', mf: 'normal', st: 'high' } as const;

/** The names of the theme's colours. */
export const RiskyProductColorMap = { sa: 'positive100', mf: 'warning100', st: 'destructive' } as const;

export const isSuggested = (type?: string): type is SuggestedProduct =>
  !!type && type in OnboardingSuggestionData;
