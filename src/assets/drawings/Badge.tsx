import { Circle, G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

const SIGNS = {
  check: { ground: 'green', sign: 'm19.5 33 9 9L45 23.5' },
  cross: { ground: 'red', sign: 'm22 22 20 20m0-20L22 42' },
  wait: { ground: 'amber', sign: 'M32 18v15l9.5 6' },
  plus: { ground: 'blue', sign: 'M32 18v28M18 32h28' },
  again: { ground: 'amber', sign: 'M45 32a13 13 0 1 1-4-9.4l4 3.9M45 17v10H35' },
  up: { ground: 'blue', sign: 'M32 46V19M20 30l12-12 12 12' },
} as const;

interface BadgeProps extends Place {
  sign: keyof typeof SIGNS;
}

/** A round mark that says how it went. */
export const Badge = ({ sign, ...box }: BadgeProps) => (
  <G transform={place(box)}>
    <Circle cx={32} cy={32} r={30} fill={palette.white} />
    <Circle cx={32} cy={32} r={26} fill={palette[SIGNS[sign].ground]} />
    <Path
      d={SIGNS[sign].sign}
      stroke={palette.white}
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </G>
);
