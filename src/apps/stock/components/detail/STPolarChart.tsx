import { useMemo } from 'react';
import Svg, { Circle, G, Line, Path } from 'react-native-svg';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_WIDTH, STText } from '@/libs/ui';
import { axesOf, BEST, labelsOf, outlineOf, radiusIn } from '../../logic/radar';

/** What a stock is rated by, in the order in which every part of the page lists it. */
export const CRITERIA = [
  { field: 'eval_valuation', label: 'stock.stock_detail.stock_evaluation.evaluation' },
  { field: 'eval_growth_potential', label: 'stock.stock_detail.stock_evaluation.growth' },
  { field: 'eval_performance', label: 'stock.stock_detail.stock_evaluation.activity_effective' },
  { field: 'eval_financial_health', label: 'stock.stock_detail.stock_evaluation.financial_health' },
  { field: 'eval_dividend', label: 'stock.stock_detail.stock_evaluation.dividend' },
] as const satisfies readonly { field: string; label: TextKey }[];

const WIDTH = SCREEN_WIDTH;
const RADIUS = radiusIn(WIDTH);
const BANDS = [5, 4, 3, 2, 1];
const LABELS = labelsOf(CRITERIA.length, WIDTH);

/** The five scores of a stock, from 0 to 5, around a centre. */
export const STPolarChart = ({ data }: { data: readonly number[] }) => {
  const { t } = useTranslation();
  const outline = useMemo(() => outlineOf(data, RADIUS), [data]);
  return (
    <Box width={WIDTH} height={WIDTH} alignSelf="center" marginTop={-16} marginBottom={-32}>
      <Svg width={WIDTH} height={WIDTH}>
        <G x={WIDTH / 2} y={WIDTH / 2}>
          {BANDS.map((band) => (
            <Circle
              key={band}
              r={(band / BEST) * RADIUS}
              fill={band % 2 ? themeColors.sectionHeaderBackground : themeColors.background700}
            />
          ))}
          {axesOf(CRITERIA.length, RADIUS).map(([x, y], index) => (
            <Line key={index} x2={x} y2={y} stroke={themeColors.sectionHeaderBackground} strokeWidth={2} />
          ))}
          {outline && (
            <Path d={outline} fill={themeColors.primary40} stroke={themeColors.primary100} strokeWidth={1} />
          )}
        </G>
      </Svg>
      {CRITERIA.map(({ label }, index) => (
        <Box key={label} position="absolute" {...LABELS[index]}>
          <STText bold lineHeight={16} textAlign="center">
            {t(label)}
          </STText>
        </Box>
      ))}
    </Box>
  );
};
