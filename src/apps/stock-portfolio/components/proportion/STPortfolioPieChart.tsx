/*
 * Draws an account as a ring of coloured arcs, with its market value and growth in the middle and
 * the legend below. Shares in percent become dash lengths on circles that lie on top of each
 * other, each turned to where the one before it ended. The market value decides how much is shown:
 * when it is zero or missing, a plain ring stands in, and growth and legend are left out. Hiding
 * the balance covers the amounts, while the arcs and percentages stay.
 */
import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { CaretUpIcon } from 'phosphor-react-native/src/icons/CaretUp';
import Svg, { Circle } from 'react-native-svg';
import { HIDDEN, useHideBalance } from '@/core/hooks';
import type { PieSlice } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { Box, Center, STText, UnseenTrend } from '@/libs/ui';
import { asDong, growthColor } from '../../logic/figures';
import { PIE_SIZE as SIZE, PIE_WIDTH as WIDTH } from './pie';
import { STPieChartNotations } from './STPieChartNotations';

/**
 * A stroke lies half outside its path, so the radius is cut by half the width: (280 - 25) / 2 =
 * 127.5, and 127.5 + 12.5 just reaches the edge at 140.
 */
const RADIUS = (SIZE - WIDTH) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

/** Each slice begins where the one before it ends. */
const arcsOf = (slices: readonly PieSlice[]) => {
  // The running start makes the order matter. With a LENGTH of about 801, shares of 60 and 40 give
  // arcs of about 481 and 320, starting at 0 and 481. Empty slices are dropped first.
  let start = 0;
  return slices
    .filter(({ y }) => y > 0)
    .map(({ x, y, color }) => {
      const arc = { x, color, length: (LENGTH * y) / 100, start };
      start += arc.length;
      return arc;
    });
};

/**
 * Each circle paints one dash as long as its arc, then a gap for the rest of the way round. SVG
 * starts a circle at three o'clock; the offset of a quarter LENGTH moves that to the top, and
 * subtracting start moves the arc on clockwise.
 */
const Ring = ({ slices }: { slices: readonly PieSlice[] }) => (
  <Svg width={SIZE} height={SIZE} style={{ position: 'absolute' }}>
    {arcsOf(slices).map(({ x, color, length, start }) => (
      <Circle
        key={x}
        cx={SIZE / 2}
        cy={SIZE / 2}
        r={RADIUS}
        fill="none"
        stroke={color}
        strokeWidth={WIDTH}
        strokeDasharray={[length, LENGTH - length]}
        strokeDashoffset={LENGTH / 4 - start}
      />
    ))}
  </Svg>
);

interface STPortfolioPieChartProps {
  data: readonly PieSlice[];
  /** In dong, and in percent; missing while not known. */
  growthAmount?: number | null;
  growthRate?: number | null;
  marketValue?: number | null;
}

/**
 * Amount and rate are shown without a sign, so caret, colour and UnseenTrend have to tell the
 * direction. A growth of -50,000 at -2.53 gives a caret down and "(2.5%)".
 */
const Growth = ({ growthAmount, growthRate, marketValue }: STPortfolioPieChartProps) => {
  if (typeof growthAmount !== 'number')
    return <STText color={themeColors.text60}>{asDong(growthAmount)}</STText>;
  // Zero counts as no loss: it gets the upward caret and the colour of a gain.
  const isLoss = growthAmount < 0;
  // What cost nothing has no rate.
  const rate = growthAmount === marketValue ? '' : ` (${Math.abs(growthRate ?? 0).toFixed(1)}%)`;
  const Caret = isLoss ? CaretDownIcon : CaretUpIcon;
  const color = growthColor(growthAmount);
  return (
    <Box flexDirection="row" alignItems="center" gap={4}>
      <UnseenTrend falls={isLoss} />
      <Caret size={14} weight="fill" color={color} />
      <STText color={color}>{`${asDong(Math.abs(growthAmount))}${rate}`}</STText>
    </Box>
  );
};

/**
 * A single slice of 100 has a dash of the full LENGTH and no gap, so the ring closes.
 */
const NOTHING: PieSlice[] = [{ x: 'nothing', y: 100, color: colorSet.gray2 }];

/** How an account's shares are divided among its stocks. */
export const STPortfolioPieChart = (props: STPortfolioPieChartProps) => {
  const { data, marketValue } = props;
  const { t } = useTranslation();
  const { isHidden } = useHideBalance();
  return (
    <Box gap={16}>
      <Center width={SIZE} height={SIZE} alignSelf="center">
        <Ring slices={marketValue && data.length ? data : NOTHING} />
        <STText>{t('stock.portfolio_proportion_tab.proportion_label')}</STText>
        <STText bold size={18} lineHeight={26}>
          {isHidden ? HIDDEN : asDong(marketValue ?? 0)}
        </STText>
        {marketValue && !isHidden ? <Growth {...props} /> : null}
      </Center>
      {marketValue ? <STPieChartNotations data={data} /> : null}
    </Box>
  );
};
