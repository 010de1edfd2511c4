import { useMemo, useState } from 'react';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { STLineChart } from '../../stock/chart/STLineChart';
import { WListState } from '../../wealth/info/WListState';
import { Sample } from '../Sample';

const COUNTS = [2000, 240, 24, 1] as const;

/** A price that wanders, the same on each visit. */
const seriesOf = (count: number) => {
  const chance = (seed: number) => Math.abs(Math.sin(seed) * 43_758.5453) % 1;
  let y = 25_000;
  return Array.from({ length: count }, (_, x) => {
    y += (chance(x + 1) - 0.49) * (14_000 / Math.sqrt(count));
    return { x, y, v: Math.round(900_000 * chance(x * 7 + 3) ** 4) };
  });
};

export const StockChartSection = () => {
  const [count, setCount] = useState<number>(2000);
  const data = useMemo(() => seriesOf(count), [count]);
  const labels = useMemo(
    () => ({
      priceLabels: data.map(({ y }) => y),
      volumeLabels: data.map(({ v }) => formatNumber(v)),
      cursorLabels: data.map(({ x }) => `${(x % 28) + 1}/12 09:${10 + (x % 50)}`),
    }),
    [data],
  );
  const plain = { width: 342, height: 120, data: [], cursorLabels: [], priceLabels: [] };
  return (
    <>
      <Box paddingHorizontal={8}>
        <STLineChart
          width={342}
          height={200}
          data={data}
          {...labels}
          strokeColor={themeColors.positive100}
          strokeWidth={2}
          showRangeValue
          visibleVolume
          defaulHeader="25.30"
          defaultSubHeader="▲ 0.15 (0.6%)"
          defaultSubHeaderColor={themeColors.positive100}
          defaultVolumeLabel="KL: 1,234,500"
        />
      </Box>
      <Box flexDirection="row" justifyContent="space-around" marginBottom={24}>
        {COUNTS.map((each) => (
          <TouchArea key={each} onPress={() => setCount(each)}>
            <Text bold={each === count}>{each}</Text>
          </TouchArea>
        ))}
      </Box>
      <Sample name="Loading">
        <STLineChart {...plain} visibleVolume />
      </Sample>
      <Sample name="Failed">
        <STLineChart {...plain} defaulHeader="--">
          <WListState state="failed" what="biểu đồ giá" onRetry={() => undefined} testIDScreen="gallery" />
        </STLineChart>
      </Sample>
    </>
  );
};
