/*
 * Draws an upright phone from nested rounded rectangles: ink case, mist screen and an ink notch.
 * What is on the screen depends on one prop, and the position goes to `place` like any other
 * shape's.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

interface PhoneProps extends Place {
  /**
   * 'empty' leaves the screen bare, so a caller can lay its own sign over it, as ForceUpdateImage
   * does with a badge.
   */
  screen?: 'check' | 'empty';
}

export const Phone = ({ screen = 'check', ...box }: PhoneProps) => (
  <G transform={place(box)}>
    <Rect x={14} y={2} width={36} height={60} rx={8} fill={palette.ink} />
    <Rect x={17.5} y={5.5} width={29} height={53} rx={5} fill={palette.mist} />
    <Rect x={27} y={8} width={10} height={2.6} rx={1.3} fill={palette.ink} />
    {screen === 'check' && (
      <>
        <Circle cx={32} cy={27} r={9} fill={palette.blue} />
        <Path
          d="m28 27 3 3 5.5-6"
          stroke={palette.white}
          strokeWidth={2.8}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
        <Rect x={22} y={41} width={20} height={3.5} rx={1.75} fill={palette.sky} />
        <Rect x={25} y={48} width={14} height={3.5} rx={1.75} fill={palette.sky} />
      </>
    )}
  </G>
);
