import Svg, { Circle } from 'react-native-svg';
import { themeColors } from '@/core/theme';
import { Center, STText } from '@/libs/ui';

const SIZE = 64;
const RADIUS = 28;
const LENGTH = 2 * Math.PI * RADIUS;
const RING = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: 8, fill: 'none' };

/** A holding's part of its account, in percent. */
export const ShareRing = ({ percentage }: { percentage: number }) => {
  const arc = (LENGTH * percentage) / 100;
  return (
    <Center width={SIZE} height={SIZE}>
      <Svg width={SIZE} height={SIZE} style={{ position: 'absolute' }}>
        <Circle {...RING} stroke={themeColors.primary10} />
        {percentage > 0 && (
          <Circle
            {...RING}
            stroke={themeColors.primary100}
            strokeLinecap="round"
            strokeDasharray={[arc, LENGTH - arc]}
            strokeDashoffset={LENGTH / 4}
          />
        )}
      </Svg>
      <STText bold size={10} lineHeight={14}>
        {`${percentage.toFixed(1)}%`}
      </STText>
    </Center>
  );
};
