import { themeColors } from '@/core/theme';

/** The colour of a group by its yearly rate before the fee. */
export const getColorForInterestRate = (rate?: number | null) => {
  const band = rate ?? 0;
  if (band >= 0.09) return themeColors.fsDistributionChartColor5;
  if (band >= 0.08) return themeColors.fsDistributionChartColor4;
  if (band >= 0.07) return themeColors.fsDistributionChartColor3;
  if (band >= 0.06) return themeColors.fsDistributionChartColor2;
  return themeColors.fsDistributionChartColor1;
};
