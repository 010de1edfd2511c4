/*
 * Draws a single star path, turned and scaled by `place` like the other shapes.
 */
import { G, Path } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

interface SparkleProps extends Place {
  /**
   * A colour string, not a paint's name. The default is read from the palette on each call that
   * leaves it out.
   */
  tint?: string;
}

/** A four-pointed star. */
export const Sparkle = ({ tint = palette.sun, ...box }: SparkleProps) => (
  <G transform={place(box)}>
    <Path
      d="M29.2 6.3c1-2.7 4.6-2.7 5.6 0l4.6 12.5a10 10 0 0 0 5.8 5.8l12.5 4.6c2.7 1 2.7 4.6 0 5.6l-12.5 4.6a10 10 0 0 0-5.8 5.8l-4.6 12.5c-1 2.7-4.6 2.7-5.6 0l-4.6-12.5a10 10 0 0 0-5.8-5.8L6.3 34.8c-2.7-1-2.7-4.6 0-5.6l12.5-4.6a10 10 0 0 0 5.8-5.8l4.6-12.5Z"
      fill={tint}
    />
  </G>
);
