// The signs of the companies that manage funds.
import { Rect } from 'react-native-svg';
import { Word } from '../../../src/assets/drawings/Word';
import { palette } from '../../../src/assets/drawings/palette';
import { rovovGreen } from '../../../src/assets/drawings/partners';
import type { PictureFile } from '../picture';

const SIZE = 120;

/** The app cuts it round. */
const sign = (path: string, letters: string, ground: string): PictureFile => ({
  path: `backend/static/mf-partner/${path}`,
  width: SIZE,
  height: SIZE,
  drawing: (
    <>
      <Rect width={SIZE} height={SIZE} fill={ground} />
      <Word text={letters} x={SIZE / 2} y={39} size={42} centered color={palette.white} />
    </>
  ),
});

export const pictures = [sign('dc/sign.png', 'DC', rovovGreen), sign('mavelo/sign.png', 'm', '#0749AC')];
