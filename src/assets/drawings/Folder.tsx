import { G, Path, Rect } from 'react-native-svg';
import { palette } from './palette';
import { place, type Place } from './place';

/** An open folder with a page looking out. */
export const Folder = (box: Place) => (
  <G transform={place(box)}>
    <Path
      d="M6 16a5 5 0 0 1 5-5h13l6 6h23a5 5 0 0 1 5 5v29a5 5 0 0 1-5 5H11a5 5 0 0 1-5-5V16Z"
      fill={palette.sky}
    />
    <Rect x={13} y={22} width={38} height={22} rx={3} fill={palette.white} />
    <Rect x={18} y={27} width={24} height={3} rx={1.5} fill={palette.mist} />
    <Path
      d="M4.3 35.5A4.5 4.5 0 0 1 8.7 30h46.6a4.5 4.5 0 0 1 4.4 5.5l-3.9 17a4.5 4.5 0 0 1-4.4 3.5H12.6a4.5 4.5 0 0 1-4.4-3.5l-3.9-17Z"
      fill={palette.blue}
    />
  </G>
);
