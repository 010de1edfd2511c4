// What gift cards are decorated with. Every shape is drawn in a box of 64 units.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { palette } from '../../src/assets/drawings/palette';
import { place, type Place } from '../../src/assets/drawings/place';

export const Cake = (box: Place) => (
  <G transform={place(box)}>
    {[20, 32, 44].map((x) => (
      <G key={x}>
        <Rect x={x - 1.5} y={12} width={3} height={12} fill={palette.white} />
        <Path d={`M${x} 3c3 4 3 7 0 8-3-1-3-4 0-8Z`} fill={palette.sun} />
      </G>
    ))}
    <Rect x={12} y={24} width={40} height={16} rx={5} fill={palette.rose} />
    <Path
      d="M12 29a5 5 0 0 1 5-5h30a5 5 0 0 1 5 5v2c0 4-6 4-6 0 0 5-8 5-8 0 0 4-6 4-6 0 0 5-8 5-8 0 0 4-6 4-6 0 0 4-6 4-6 0v-2Z"
      fill={palette.white}
    />
    <Rect x={5} y={40} width={54} height={18} rx={5} fill={palette.deepRose} />
    <Rect x={5} y={40} width={54} height={6} rx={3} fill={palette.cream} />
    <Rect x={1} y={57} width={62} height={4} rx={2} fill={palette.cream} />
  </G>
);

export const Balloon = ({ tint, ...box }: Place & { tint: string }) => (
  <G transform={place(box)}>
    <Path d="M32 44c-3 6 4 10 0 18" stroke={palette.white} strokeWidth={1.5} fill="none" />
    <Ellipse cx={32} cy={22} rx={17} ry={20} fill={tint} />
    <Path d="m32 41 4 5h-8l4-5Z" fill={tint} />
    <Ellipse cx={26} cy={14} rx={3.5} ry={5.5} fill={palette.white} opacity={0.45} />
  </G>
);

const PETALS = [0, 72, 144, 216, 288];

export const Flower = ({ tint, ...box }: Place & { tint: string }) => (
  <G transform={place(box)}>
    {PETALS.map((turn) => (
      <Ellipse key={turn} cx={32} cy={17} rx={11} ry={14} fill={tint} transform={`rotate(${turn} 32 32)`} />
    ))}
    <Circle cx={32} cy={32} r={8} fill={palette.amber} />
  </G>
);

export const Lantern = (box: Place) => (
  <G transform={place(box)}>
    <Path d="M32 0v12M32 50v12M28 52v7M36 52v7" stroke={palette.sun} strokeWidth={2} />
    <Ellipse cx={32} cy={31} rx={24} ry={18} fill={palette.red} />
    <Ellipse cx={32} cy={31} rx={12} ry={18} fill={palette.orange} opacity={0.5} />
    <Rect x={22} y={10} width={20} height={5} rx={2} fill={palette.sun} />
    <Rect x={22} y={47} width={20} height={5} rx={2} fill={palette.sun} />
  </G>
);

export const Rings = (box: Place) => (
  <G transform={place(box)} fill="none" strokeWidth={5}>
    <Circle cx={23} cy={38} r={17} stroke={palette.sun} />
    <Circle cx={41} cy={38} r={17} stroke={palette.amber} />
    <Path d="m23 9 7 6-7 8-7-8 7-6Z" fill={palette.white} stroke="none" />
  </G>
);

const SPOTS = [
  [22, 40],
  [60, 18],
  [112, 34],
  [168, 16],
  [214, 44],
  [16, 120],
  [226, 130],
  [28, 300],
  [70, 338],
  [128, 322],
  [180, 342],
  [218, 296],
] as const;

/** Falls all over a card of 240 by 360 points. */
export const Confetti = () => {
  const tints = [palette.sun, palette.white, palette.sky, palette.orange];
  return SPOTS.map(([x, y], index) => (
    <Rect
      key={x}
      x={x}
      y={y}
      width={index % 3 ? 9 : 5}
      height={5}
      rx={2.5}
      fill={tints[index % tints.length]}
      transform={`rotate(${index * 37} ${x} ${y})`}
    />
  ));
};
