import type { ReactNode } from 'react';
import { Circle } from 'react-native-svg';
import { InDisc } from './InDisc';
import { palette } from './palette';
import { Sparkle } from './Sparkle';

/** The pale disc on which an illustration of 160 by 160 units stands. */
export const Ground = () => (
  <>
    <Circle cx={80} cy={82} r={66} fill={palette.mist} />
    <Circle cx={13} cy={52} r={4} fill={palette.sky} />
    <Circle cx={146} cy={120} r={3} fill={palette.amber} />
    <Sparkle x={132} y={18} size={20} />
    <Sparkle x={18} y={118} size={13} tint={palette.sky} />
  </>
);

/** People who stand on the disc; their shoulders end at its edge. */
export const OnGround = ({ children }: { children: ReactNode }) => (
  <InDisc x={80} y={82} radius={66}>
    {children}
  </InDisc>
);
