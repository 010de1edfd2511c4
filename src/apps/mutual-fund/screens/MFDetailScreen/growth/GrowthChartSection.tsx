import { useMemo, useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, SCREEN_WIDTH, Text, TouchArea } from '@/libs/ui';
import type { FundPage } from '../../../api/funds';
import { firstRange, growthOver, pricesOver, RANGES, type Range } from '../../../logic/growth';
import { GrowthArea } from './GrowthArea';
import { GrowthBrief } from './GrowthBrief';
import { GrowthCursor } from './GrowthCursor';

const ID = 'mf_detail_screen';
export const GROWTH_CHART_HEIGHT = 280;
const WIDTH = SCREEN_WIDTH - 2 * SCREEN_PADDING_HORIZONTAL;

interface RangeItemProps {
  range: Range;
  active: boolean;
  disabled: boolean;
  onPress: (range: Range) => void;
}

const RangeItem = ({ range, active, disabled, onPress }: RangeItemProps) => {
  const { t } = useTranslation();
  const text = range >= 12 ? `${range / 12} ${t('common.year')}` : `${range} ${t('common.month')}`;
  const idle = disabled ? themeColors.text10 : themeColors.text60;
  return (
    <TouchArea
      isChosen={active}
      testID={`${ID}.${range}_press.touch_area`}
      label={text}
      flex={1}
      alignItems="center"
      paddingVertical={6}
      paddingHorizontal={4}
      borderRadius={100}
      backgroundColor={active ? themeColors.primary10 : undefined}
      disabled={disabled}
      onPress={() => onPress(range)}
    >
      <Text
        semiBold
        size={12}
        lineHeight={18}
        numberOfLines={1}
        adjustsFontSizeToFit
        textTransform="uppercase"
        color={active ? themeColors.primary100 : idle}
      >
        {text}
      </Text>
    </TouchArea>
  );
};

/** What a unit has cost over a range that the customer chooses. A finger on the chart reads each price. */
export const GrowthChartSection = ({ mf }: { mf: FundPage }) => {
  const { t } = useTranslation();
  const [monthRange, setMonthRange] = useState(() => firstRange(mf));
  const points = useMemo(() => pricesOver(mf, monthRange), [mf, monthRange]);
  return (
    <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
      <Text bold size={16} lineHeight={24} marginBottom={8}>
        {t('mf_detail.growth_chart_section_title')}
      </Text>
      <GrowthBrief mf={mf} monthRange={monthRange} testIDScreen={`${ID}.chart`} />
      <Box marginTop={12} marginBottom={12} width={WIDTH} height={GROWTH_CHART_HEIGHT}>
        <GrowthArea width={WIDTH} height={GROWTH_CHART_HEIGHT} points={points} />
        {points.length > 0 ? <GrowthCursor points={points} /> : null}
      </Box>
      <Box flexDirection="row">
        {RANGES.map((range) => (
          <RangeItem
            key={range}
            range={range}
            active={range === monthRange}
            disabled={growthOver(mf, range) === undefined}
            onPress={setMonthRange}
          />
        ))}
      </Box>
    </Box>
  );
};
