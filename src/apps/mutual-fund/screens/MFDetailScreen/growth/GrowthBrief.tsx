import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, Caption, Text, WGrowthRate, type BoxProps } from '@/libs/ui';
import type { FundPage } from '../../../api/funds';
import { gainOver, growthOver, type Range } from '../../../logic/growth';

interface GrowthBriefProps extends BoxProps {
  mf: FundPage;
  monthRange: Range;
  testIDScreen: string;
}

/** By how much one unit has grown over a range, in dong and in percent. */
export const GrowthBrief = ({ mf, monthRange, testIDScreen, ...box }: GrowthBriefProps) => {
  const { t } = useTranslation();
  const gain = gainOver(mf, monthRange);
  const rate = growthOver(mf, monthRange);
  return (
    <Box {...box}>
      <Caption>
        {monthRange >= 12
          ? t('mf_detail.growth_by_year', { count: monthRange / 12 })
          : t('mf_detail.growth_by_month', { count: monthRange })}
      </Caption>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap={8}>
        <Text
          bold
          color={gain && gain < 0 ? themeColors.destructiveText : themeColors.positive100}
          testID={`${testIDScreen}.gain.text`}
        >
          {gain ? formatNumber(gain, { showCurrency: true, showSign: 'always' }) : '-- đ'}
        </Text>
        <WGrowthRate bold value={rate ?? 0} zeroDisplay="-- %" testIDScreen={testIDScreen} />
      </Box>
    </Box>
  );
};
