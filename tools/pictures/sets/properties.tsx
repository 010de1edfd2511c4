import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Cloud } from '../../../src/assets/drawings/Cloud';
import { palette } from '../../../src/assets/drawings/palette';
import { Towers } from '../../../src/assets/drawings/Towers';
import { tile } from '../parts';
import type { PictureFile } from '../picture';

const FOLDER = 'real-estate';

const Sun = ({ x, y }: { x: number; y: number }) => <Circle cx={x} cy={y} r={9} fill={palette.amber} />;

const Water = ({ children }: { children?: ReactNode }) => (
  <>
    {children}
    <Path d="M0 76c12-5 20 5 32 0s20 5 32 0 20 5 32 0v20H0V76Z" fill={palette.sky} />
  </>
);

const Tree = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Rect x={7} y={24} width={4} height={10} fill={palette.deepBlue} />
    <Path d="M9 0 18 15H13l5 11H0L5 15H0L9 0Z" fill={palette.green} />
  </G>
);

const House = ({ x, y, width, floors }: { x: number; y: number; width: number; floors: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Path d={`M-4 14 ${width / 2} 0 ${width + 4} 14H-4Z`} fill={palette.deepBlue} />
    <Rect y={14} width={width} height={floors * 14} fill={palette.blue} />
    {Array.from({ length: floors }, (_, floor) => (
      <G key={floor} fill={palette.white}>
        <Rect x={width * 0.16} y={18 + floor * 14} width={width * 0.26} height={7} rx={1} />
        <Rect x={width * 0.58} y={18 + floor * 14} width={width * 0.26} height={7} rx={1} />
      </G>
    ))}
  </G>
);

/** The properties whose shares customers hold. */
export const pictures: PictureFile[] = [
  tile(
    `${FOLDER}/vuon-sen.png`,
    palette.mist,
    <Water>
      <Sun x={76} y={20} />
      <Towers x={17} y={14} size={62} />
    </Water>,
  ),
  tile(
    `${FOLDER}/ben-gio.png`,
    palette.cream,
    <Water>
      <Cloud x={56} y={10} size={26} />
      <House x={28} y={18} width={40} floors={3} />
    </Water>,
  ),
  tile(
    `${FOLDER}/doi-thong.png`,
    palette.mint,
    <>
      <Path d="M0 74c24-14 70-14 96 0v22H0V74Z" fill={palette.green} opacity={0.35} />
      <House x={32} y={26} width={34} floors={2} />
      <Tree x={8} y={38} />
      <Tree x={72} y={40} />
    </>,
  ),
  tile(
    `${FOLDER}/song-xanh.png`,
    palette.mist,
    <Water>
      <Sun x={20} y={22} />
      <House x={26} y={34} width={44} floors={2} />
      <Tree x={74} y={42} />
    </Water>,
  ),
];
