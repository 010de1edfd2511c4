import { Rect } from 'react-native-svg';
import { Mark } from '../../../src/assets/drawings/Mark';
import { palette } from '../../../src/assets/drawings/palette';
import type { PictureFile } from '../picture';

const IMAGES = 'src/assets/images';
const onBlue = { letter: palette.white, coin: palette.sun };

/** The app's icon on the phone, its first picture, the icon of its notifications, and the browser's small icon. */
export const pictures: PictureFile[] = [
  {
    path: `${IMAGES}/app-icon.png`,
    width: 512,
    height: 512,
    drawing: (
      <>
        <Rect width={512} height={512} fill={palette.blue} />
        <Mark x={76} y={72} size={360} {...onBlue} />
      </>
    ),
  },
  {
    path: `${IMAGES}/app-icon-foreground.png`,
    width: 512,
    height: 512,
    drawing: <Mark x={146} y={143} size={220} {...onBlue} />,
  },
  { path: `${IMAGES}/splash.png`, width: 200, height: 200, drawing: <Mark x={20} y={18} size={160} /> },
  {
    path: `${IMAGES}/notification-icon.png`,
    width: 48,
    height: 48,
    // Android takes its outline alone.
    drawing: <Mark x={3} y={2.5} size={42} letter={palette.white} coin={palette.white} />,
  },
  {
    path: `${IMAGES}/favicon.png`,
    width: 48,
    height: 48,
    drawing: (
      <>
        <Rect width={48} height={48} rx={12} fill={palette.blue} />
        <Mark x={7} y={6.5} size={34} {...onBlue} />
      </>
    ),
  },
];
