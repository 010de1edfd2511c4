/*
 * Sets short words from stroked letter paths instead of a font. Each letter is shifted right by
 * the widths and gaps before it, and the group around them then scales the row from 14-unit
 * capitals to the asked size and moves it into place.
 */
import { G, Path } from 'react-native-svg';
import { palette } from './palette';

/** Width and strokes of each letter; capitals are 14 units high, on the baseline at 14. */
const LETTERS: Record<string, [number, string]> = {
  a: [10, 'M10 9a5 5 0 1 1-10 0 5 5 0 0 1 10 0ZM10 4v10'],
  b: [10, 'M0 0v14M10 9a5 5 0 1 1-10 0 5 5 0 0 1 10 0Z'],
  d: [10, 'M10 0v14M10 9a5 5 0 1 1-10 0 5 5 0 0 1 10 0Z'],
  e: [10, 'M.2 9H10a5 5 0 1 0-1.6 3.7'],
  f: [5, 'M6 .2A3.6 3.6 0 0 0 1.5 4v10M-.5 5H5'],
  g: [10, 'M10 9a5 5 0 1 1-10 0 5 5 0 0 1 10 0ZM10 4v9.5a4.6 4.6 0 0 1-8.8 1.9'],
  i: [0, 'M0 5v9M0 .2v.01'],
  k: [7.5, 'M0 0v14M7 4.5l-7 5.5M2.8 7.9 7.5 14'],
  l: [0, 'M0 0v14'],
  m: [14, 'M0 14V4.2M0 7.7a3.5 3.5 0 0 1 7 0V14M7 7.7a3.5 3.5 0 0 1 7 0V14'],
  n: [9, 'M0 14V4.2M0 8.7a4.5 4.5 0 0 1 9 0V14'],
  o: [10, 'M10 9a5 5 0 1 1-10 0 5 5 0 0 1 10 0Z'],
  p: [10, 'M0 4v14M10 9a5 5 0 1 1-10 0 5 5 0 0 1 10 0Z'],
  r: [5, 'M0 14V4.2M0 8.5a4 4 0 0 1 5-3.9'],
  t: [5, 'M1.5.5V11a3 3 0 0 0 3.5 3M-.5 4.5H5'],
  u: [9, 'M0 4.2v5.3a4.5 4.5 0 0 0 9 0V4.2M9 4.2V14'],
  v: [9.5, 'M0 4.2 4.75 14 9.5 4.2'],
  x: [8, 'M0 4.2 8 14M8 4.2 0 14'],
  z: [8, 'M0 4.2h8L0 14h8'],
  A: [11.5, 'M0 14 5.75 0l5.75 14M2 9.3h7.5'],
  B: [9, 'M0 0v14h5.3a3.7 3.7 0 0 0 0-7.4H0h4.7a3.3 3.3 0 0 0 0-6.6H0Z'],
  C: [12, 'M12 2.4a7 7 0 1 0 0 9.2'],
  D: [11, 'M0 0v14h4a7 7 0 0 0 0-14H0Z'],
  I: [0, 'M0 0v14'],
  L: [7.5, 'M0 0v14h7.5'],
  N: [10, 'M0 14V0l10 14V0'],
  O: [14, 'M14 7A7 7 0 1 1 0 7a7 7 0 0 1 14 0Z'],
  P: [9, 'M0 14V0h5a4.2 4.2 0 0 1 0 8.4H0'],
  Q: [14, 'M14 7A7 7 0 1 1 0 7a7 7 0 0 1 14 0ZM9.5 9.8l4.3 4.2'],
  R: [9.5, 'M0 14V0h5a4.2 4.2 0 0 1 0 8.4H0M5 8.4 9.5 14'],
  S: [
    9,
    'M8.5 2.2C7.6.8 6.2 0 4.6 0 2.2 0 .5 1.4.5 3.4c0 4.8 8.5 2.4 8.5 7.1 0 2.1-1.9 3.5-4.4 3.5C2.6 14 .9 13.1 0 11.7',
  ],
  V: [11.5, 'M0 0l5.75 14L11.5 0'],
  Z: [9.5, 'M0 0h9.5L0 14h9.5'],
};

interface WordProps {
  /**
   * Each character needs an entry in LETTERS. A space or a digit has none, and unpacking its
   * missing entry would throw.
   */
  text: string;
  /** The left end of the word, or its middle when it is `centered`. */
  x?: number;
  /** The top of its capitals. */
  y?: number;
  /** The height of its capitals. */
  size?: number;
  /**
   * Line width in letter units, before scaling: weight 2.8 at size 9.5 is drawn 1.9 wide.
   */
  weight?: number;
  color?: string;
  centered?: boolean;
}

/** A word mark in one line weight. */
export const Word = ({
  text,
  x = 0,
  y = 0,
  size = 14,
  weight = 3,
  color = palette.ink,
  centered,
}: WordProps) => {
  // A stroke spreads half its weight to either side of its path, so adding the whole weight leaves
  // 1.7 units clear between neighbours, however bold the word is.
  const gap = weight + 1.7;
  let end = 0;
  // `end` is where the next letter starts. For "DC" at weight 3 the gap is 4.7: D stands at 0, C
  // at 11 + 4.7 = 15.7, and `end` finishes at 32.4.
  const letters = [...text].map((letter, index) => {
    const [width, strokes] = LETTERS[letter]!;
    const start = end;
    end += width + gap;
    return <Path key={index} d={strokes} transform={`translate(${start} 0)`} />;
  });
  const scale = size / 14;
  // The gap after the last letter is taken off before centring. "DC" at size 16 is 27.7 × 16 / 14
  // = 31.7 wide, so with x 24 it starts at about 8.2.
  const left = centered ? x - ((end - gap) * scale) / 2 : x;
  return (
    <G
      transform={`translate(${left} ${y}) scale(${scale})`}
      fill="none"
      stroke={color}
      strokeWidth={weight}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {letters}
    </G>
  );
};
