import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, G } from 'react-native-svg';
import { themeColors } from '@/core/theme';
import { Box, Center } from '@/libs/ui';

const SWEEP = 900;
/** Between slices: neighbours may have the same colour. */
const GAP = 3;

/** From 0 to 1, quickly at first. */
const useSweep = (isReady: boolean) => {
  const [share, setShare] = useState(0);
  useEffect(() => {
    if (!isReady) return undefined;
    const begun = Date.now();
    let frame = 0;
    const turn = () => {
      const progress = Math.min(1, (Date.now() - begun) / SWEEP);
      setShare(progress === 1 ? 1 : 1 - 2 ** (-10 * progress));
      if (progress < 1) frame = requestAnimationFrame(turn);
    };
    frame = requestAnimationFrame(turn);
    return () => cancelAnimationFrame(frame);
  }, [isReady]);
  return share;
};

export interface Slice {
  value: number;
  color: string;
}

interface DonutProps {
  slices: readonly Slice[];
  diameter: number;
  ring: number;
  /** In the middle. */
  children?: ReactNode;
}

/** A ring that opens into slices as large as their values; without any it stays whole and pale. */
export const Donut = ({ slices, diameter, ring, children }: DonutProps) => {
  const share = useSweep(slices.length > 0);
  const middle = diameter / 2;
  const radius = middle - ring / 2;
  const around = 2 * Math.PI * radius;
  const total = slices.reduce((sum, { value }) => sum + value, 0) || 1;
  const gap = slices.length > 1 ? GAP : 0;
  const starts = slices.map((_, index) =>
    slices.slice(0, index).reduce((sum, { value }) => sum + value / total, 0),
  );
  return (
    <Box width={diameter} height={diameter}>
      <Svg width={diameter} height={diameter}>
        {slices.length ? null : (
          <Circle
            cx={middle}
            cy={middle}
            r={radius}
            fill="none"
            stroke={themeColors.primary10}
            strokeWidth={ring}
          />
        )}
        <G rotation={-90} origin={`${middle}, ${middle}`}>
          {slices.map(({ value, color }, index) => {
            const start = starts[index] ?? 0;
            const length = Math.max(0, Math.min(value / total, share - start) * around - gap);
            return (
              <Circle
                key={index}
                cx={middle}
                cy={middle}
                r={radius}
                fill="none"
                stroke={color}
                strokeWidth={ring}
                strokeDasharray={`${length} ${around}`}
                strokeDashoffset={-start * around}
              />
            );
          })}
        </G>
      </Svg>
      <Center style={StyleSheet.absoluteFill}>{children}</Center>
    </Box>
  );
};
