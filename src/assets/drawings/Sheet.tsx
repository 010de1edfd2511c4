/*
 * Draws a white page, its folded corner, and as many text bars as asked for, the last one shorter
 * like the end of a paragraph.
 */
import { G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

interface SheetProps extends Place {
  /**
   * Bars start at y 26 and step by 8. Four fit; a fifth would end at 61.5, past the page's foot at
   * 60.
   */
  lines?: number;
}

/** A written page with a folded corner. */
export const Sheet = ({ lines = 3, ...box }: SheetProps) => (
  <G transform={place(box)}>
    <Path d="M17 4h23l13 13v37a6 6 0 0 1-6 6H17a6 6 0 0 1-6-6V10a6 6 0 0 1 6-6Z" fill={palette.white} />
    <Path d="M40 4l13 13H45a5 5 0 0 1-5-5V4Z" fill={palette.sky} />
    {Array.from({ length: lines }, (_, line) => (
      <Rect
        key={line}
        x={19}
        y={26 + line * 8}
        width={line === lines - 1 ? 16 : 26}
        height={3.5}
        rx={1.75}
        fill={palette.sky}
      />
    ))}
  </G>
);
