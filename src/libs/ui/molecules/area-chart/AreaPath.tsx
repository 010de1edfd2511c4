/*
 * Draws an area chart as SVG: six dashed grid lines with their texts, a line through the data, and
 * a gradient fill under it. The path string made from the data serves twice, first for the stroke
 * and then, passed through closePath, for the filled shape. The grid is memoized apart from the
 * path, so new data with the same size, colours and label array leaves it alone.
 */
import { memo, useMemo } from 'react';
import Svg, { Defs, G, Line, LinearGradient, Path, Stop, Text as SvgText } from 'react-native-svg';
import { supportedFontFamily } from '../../atoms/fontFamily';
import { themeColors } from '@/core/theme';
import { closePath, createPath } from '@/core/utils/chart';

export interface ChartPoint {
  x: number;
  y: number;
}

export interface AreaPathProps {
  width: number;
  height: number;
  /** In drawing order. */
  data: readonly ChartPoint[];
  strokeColor?: string;
  strokeWidth?: number;
  /** Six texts, from the top grid line to the bottom one. */
  yLabels: readonly string[];
  lineColor?: string;
  /** The colour of the fill at the top. */
  linearColorStop?: string;
  /** The colour of the fill at the bottom. */
  linearColorStart?: string;
}

const LABEL_FONT = supportedFontFamily.muli.regular;
const GRID_LINES = [0, 1, 2, 3, 4, 5];

type GridProps = Pick<AreaPathProps, 'width' | 'height' | 'yLabels' | 'lineColor'> & { labelColor: string };

const Grid = memo(({ width, height, yLabels, lineColor, labelColor }: GridProps) =>
  GRID_LINES.map((line) => {
    // Six lines have five gaps between them: at a height of 200 they lie at 0, 40, 80, 120, 160
    // and 200. The top text then sits at -6, outside the drawing, and would be cut off without the
    // `overflow: 'visible'` of the Svg.
    const y = (line * height) / 5;
    return (
      <G key={line}>
        <Line
          x1={0}
          y1={y}
          x2={width}
          y2={y}
          stroke={lineColor}
          strokeWidth={1}
          strokeOpacity={0.5}
          strokeDasharray="5,5"
        />
        <SvgText x={2} y={y - 6} fill={labelColor} fontFamily={LABEL_FONT} fontSize="12" textAnchor="start">
          {yLabels[line]}
        </SvgText>
      </G>
    );
  }),
);

/** The chart's drawing: grid, line, and the area below the line. */
export const AreaPath = (props: AreaPathProps) => {
  const { width, height, data, strokeColor, strokeWidth, yLabels, lineColor } = props;
  // Goes by the identity of `data`: an array built anew for each render makes the path anew, and
  // one changed in place keeps the old line.
  const line = useMemo(
    () =>
      createPath(
        data.map(({ x, y }) => [x, y] as const),
        width,
        height,
      ),
    [data, width, height],
  );
  // The gradient runs from the bottom (`y1` at 100%) to the top, so its 0% stop is the transparent
  // lower end.
  return (
    <Svg width={width} height={height} style={{ overflow: 'visible' }}>
      <Defs>
        <LinearGradient id="grad" x1="0%" y1="100%" x2="0%" y2="0%">
          <Stop offset="0%" stopColor={props.linearColorStart} stopOpacity="0" />
          <Stop offset="100%" stopColor={props.linearColorStop} stopOpacity="1" />
        </LinearGradient>
      </Defs>
      <Grid
        width={width}
        height={height}
        yLabels={yLabels}
        lineColor={lineColor}
        labelColor={themeColors.text100}
      />
      {line && (
        <>
          <Path d={line} stroke={strokeColor} strokeWidth={strokeWidth} fill="none" />
          <Path d={closePath(line, width, height)} strokeWidth={0} fill="url(#grad)" />
        </>
      )}
    </Svg>
  );
};
