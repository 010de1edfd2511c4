import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { AreaChartAxisX } from '../molecules/area-chart/AreaChartAxisX';
import { AreaChartCursor } from '../molecules/area-chart/AreaChartCursor';
import { AreaPath, type AreaPathProps } from '../molecules/area-chart/AreaPath';

export interface AreaChartProps extends AreaPathProps {
  /** What the tooltip says, one text a point. */
  cursorLabels: readonly string[];
  /** Spread evenly below the chart. */
  xLabels: readonly string[];
}

/** A line over a filled area. A finger drawn across it shows the point that it stands on. */
export const AreaChart = ({ cursorLabels, xLabels, ...drawing }: AreaChartProps) => {
  const { width, height, data } = drawing;
  return (
    <>
      <Box width={width} height={height}>
        <AreaPath
          {...drawing}
          lineColor={drawing.lineColor ?? themeColors.primary40}
          linearColorStop={drawing.linearColorStop ?? themeColors.primary100}
          linearColorStart={drawing.linearColorStart ?? drawing.linearColorStop ?? themeColors.primary100}
        />
        <Box position="absolute" top={0} left={0}>
          <AreaChartCursor
            width={width}
            height={height}
            arrX={data.map(({ x }) => x)}
            arrY={data.map(({ y }) => y)}
            labels={cursorLabels}
          />
        </Box>
      </Box>
      <AreaChartAxisX xLabels={xLabels} />
    </>
  );
};
