/*
 * Draws a shield with a white tick. The whole outline is filled in blue, then its right half, from
 * x 32, is covered in deep blue; both paths repeat the same right-hand curve, so they must be
 * changed together.
 */
import { G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

export const Shield = (box: Place) => (
  <G transform={place(box)}>
    <Path
      d="M29.7 4.9a6 6 0 0 1 4.6 0l18 7.6A6 6 0 0 1 56 18v12c0 14.5-9 25.5-21.8 30a6.5 6.5 0 0 1-4.4 0C17 55.5 8 44.5 8 30V18a6 6 0 0 1 3.7-5.5l18-7.6Z"
      fill={palette.blue}
    />
    <Path
      d="M32 4.5c.8 0 1.6.1 2.3.4l18 7.6A6 6 0 0 1 56 18v12c0 14.5-9 25.5-21.8 30-.7.3-1.5.4-2.2.4V4.5Z"
      fill={palette.deepBlue}
    />
    <Path
      d="m22 32.5 7.5 7.5L43 25"
      stroke={palette.white}
      strokeWidth={5.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </G>
);
