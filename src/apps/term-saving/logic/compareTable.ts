import type { TextKey } from '@/core/texts';
import { inPercent } from './formatting';

type Translate = (key: TextKey, values?: Record<string, string>) => string;

/** A term product beside a bank's deposit; the rates are yearly fractions, those for early withdrawals lowest first. */
export const getTSCompareTableData = (
  t: Translate,
  matureRate: number | undefined,
  prematureRates: readonly number[] = [],
) => {
  const rates = prematureRates.slice(0, 2).map(inPercent).join('-');
  return [
    {
      title: t('product_intro.compare_title_1'),
      left: t('product_intro.rate', { rate: inPercent(matureRate) }),
      right: t('product_intro.compare_contents_right_1'),
    },
    {
      title: t('product_intro.compare_title_2'),
      left: t('product_intro.compare_contents_left_2'),
      right: t('product_intro.compare_contents_right_2'),
    },
    {
      title: t('product_intro.compare_title_3'),
      left: t('product_intro.compare_contents_left_3', {
        rates: rates && t('product_intro.rate', { rate: rates }),
      }),
      right: t('product_intro.compare_contents_right_3'),
    },
  ];
};
