import { memo, useMemo } from 'react';
import Svg, { G, Line, Path, Text as SvgText } from 'react-native-svg';
import { CHART_LINE_HEIGHT, PADDING_CHART } from '@/core/constants';
import { useIsPremium } from '@/core/state';
import { themeColors } from '@/core/theme';
import { supportedFontFamily } from '../../atoms/fontFamily';
import { barsOf, type PriceMark } from './drawing';

export interface ChartPathProps {
  width: number;
  height: number;
  /** The line's path data; null when there is none. */
  path: string | null;
  strokeColor?: string;
  strokeWidth?: number;
  showRangeValue?: boolean;
  /** The marks of the lowest and the highest price. */
  ranges?: { low: PriceMark; high: PriceMark };
  hideBottomLine?: boolean;
  /** The volumes. */
  data: readonly number[];
  visibleVolumne?: boolean;
}

/** How far a mark stands from its point. */
const MARK_DISTANCE = 24;
/** So many bars are drawn darker, since each is only a hair. */
const MANY = 200;

const { nunito } = supportedFontFamily;

/** The text stands on an edge of the ground's colour, as bars may pass behind it. */
const Mark = ({ mark: { x, y, text }, distance }: { mark: PriceMark; distance: number }) => {
  const edge = { stroke: themeColors.background700, strokeWidth: 4, strokeLinejoin: 'round' } as const;
  return [edge, undefined].map((outline) => (
    <SvgText
      key={outline ? 'edge' : 'text'}
      x={x}
      y={y + PADDING_CHART + distance}
      textAnchor="start"
      fontFamily={nunito.regular}
      fontSize="12"
      fill={themeColors.text100}
      {...outline}
    >
      {text}
    </SvgText>
  ));
};

/** The drawing of a price chart: the line with its shadow, the volumes, the marks and the base line. */
export const ChartPath = memo((props: ChartPathProps) => {
  const { width, height, path, strokeColor, strokeWidth, ranges, data, visibleVolumne } = props;
  const isOnWhite = !useIsPremium();
  const bottom = height + CHART_LINE_HEIGHT + 2 * PADDING_CHART;
  const bars = useMemo(
    () => (visibleVolumne ? barsOf(data, width, height, bottom) : undefined),
    [visibleVolumne, data, width, height, bottom],
  );
  return (
    <>
      <Svg width={width} height={bottom} style={{ overflow: 'visible' }}>
        {path && (
          <>
            {isOnWhite && (
              <G y={PADDING_CHART + 2}>
                <Path
                  d={path}
                  stroke={themeColors.gray3}
                  strokeOpacity={0.4}
                  strokeWidth={4}
                  strokeLinecap="round"
                  fill="none"
                />
              </G>
            )}
            <G y={PADDING_CHART}>
              <Path d={path} stroke={strokeColor} strokeWidth={strokeWidth} fill="none" />
            </G>
          </>
        )}
        {bars && (
          <Path
            d={bars.path}
            stroke={themeColors.text100}
            strokeOpacity={data.length > MANY ? 0.7 : 0.2}
            strokeWidth={bars.width}
          />
        )}
        {props.showRangeValue && ranges && (
          <>
            <Mark mark={ranges.low} distance={MARK_DISTANCE} />
            <Mark mark={ranges.high} distance={-MARK_DISTANCE} />
          </>
        )}
      </Svg>
      {!props.hideBottomLine && (
        <Svg width={width} height={CHART_LINE_HEIGHT}>
          <Line
            x2={width}
            stroke={themeColors.text100}
            strokeOpacity={0.5}
            strokeWidth={2}
            strokeDasharray="5,5"
          />
        </Svg>
      )}
    </>
  );
});
