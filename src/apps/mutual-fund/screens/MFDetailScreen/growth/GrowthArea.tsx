import { memo, useMemo } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { themeColors } from '@/core/theme';
import { closePath, createCurve } from '@/core/utils/chart';
import type { ChartPoint } from '@/libs/ui';

interface GrowthAreaProps {
  width: number;
  height: number;
  points: readonly ChartPoint[];
}

/** The line of prices, and the area below it. */
export const GrowthArea = memo(({ width, height, points }: GrowthAreaProps) => {
  const line = useMemo(
    () =>
      createCurve(
        points.map(({ x, y }) => [x, y] as const),
        width,
        height,
      ),
    [points, width, height],
  );
  const { primary100 } = themeColors;
  return (
    <Svg width={width} height={height}>
      <Defs>
        <LinearGradient id="growth" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={primary100} stopOpacity="0.5" />
          <Stop offset="1" stopColor={primary100} stopOpacity="0" />
        </LinearGradient>
      </Defs>
      {line ? (
        <>
          <Path d={closePath(line, width, height)} fill="url(#growth)" />
          <Path d={line} stroke={primary100} strokeWidth={2} fill="none" />
        </>
      ) : null}
    </Svg>
  );
});
