/*
 * Draws a piggy bank in one of two colour sets. Tail and legs come first, so the body hides their
 * upper ends: the legs run to y 58 and the body stops at 54.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

/**
 * Paint names in the order body, shade, light, which Piggy unpacks by position. `as const` keeps
 * them literal, so they can index the palette.
 */
const SKINS = {
  blue: ['blue', 'deepBlue', 'sky'],
  rose: ['rose', 'deepRose', 'blush'],
} as const;

interface PiggyProps extends Place {
  skin?: keyof typeof SKINS;
}

export const Piggy = ({ skin = 'blue', ...box }: PiggyProps) => {
  // Looked up on each render, so the colours follow the look that is on.
  const [body, shade, light] = SKINS[skin].map((paint) => palette[paint]);
  return (
    <G transform={place(box)}>
      <Path d="M8 33c-4-.5-5.5-3-4.5-6" stroke={shade} strokeWidth={3} strokeLinecap="round" fill="none" />
      <Rect x={16} y={44} width={9} height={14} rx={3.5} fill={shade} />
      <Rect x={37} y={44} width={9} height={14} rx={3.5} fill={shade} />
      <Path
        d="M29 17h6c2.7 0 5.2.5 7.5 1.5L49 14c1.3-.9 3 0 3 1.6v8.9c1.7 1.9 3 4 3.8 6.5H58a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3h-3.5C51 50.5 44 54 35 54h-6C16.5 54 7 46 7 35.5S16.5 17 29 17Z"
        fill={body}
      />
      <Path d="M43 19 49 14.5c1.3-.9 3 0 3 1.6v8.4A23 23 0 0 0 43 19Z" fill={shade} />
      <Rect x={21} y={22} width={15} height={3.5} rx={1.75} fill={light} />
      <Circle cx={46.5} cy={32} r={2.3} fill={palette.white} />
    </G>
  );
};
