import { Banknote } from '../../../src/assets/drawings/Banknote';
import { Chart } from '../../../src/assets/drawings/Chart';
import { Coin } from '../../../src/assets/drawings/Coin';
import { Gift } from '../../../src/assets/drawings/Gift';
import { Heart } from '../../../src/assets/drawings/Heart';
import { Person } from '../../../src/assets/drawings/Person';
import { Pie } from '../../../src/assets/drawings/Pie';
import { Piggy } from '../../../src/assets/drawings/Piggy';
import { Shield } from '../../../src/assets/drawings/Shield';
import { Towers } from '../../../src/assets/drawings/Towers';
import { Wallet } from '../../../src/assets/drawings/Wallet';
import type { PictureFile } from '../picture';
import { tile } from '../parts';

const FOLDER = 'home/mavelo-product';
const MIST = '#E5EEFF';

const savings = (
  <>
    <Piggy x={16} y={24} size={64} />
    <Coin x={34} y={11} size={26} />
  </>
);
const funds = <Pie x={20} y={19} size={56} />;
const stocks = <Chart x={20} y={20} size={56} />;
const insurance = <Shield x={19} y={18} size={58} />;
const partner = (
  <>
    <Banknote x={16} y={14} size={58} />
    <Coin x={50} y={50} size={30} />
  </>
);

/** The products' tiles on the home screen. */
export const pictures: PictureFile[] = [
  ...['sa_1', 'sa_2'].map((name) => tile(`${FOLDER}/${name}.png`, MIST, savings)),
  ...['mf_1', 'mf_2'].map((name) => tile(`${FOLDER}/${name}.png`, '#FFF3DC', funds)),
  ...['st_1', 'st_2'].map((name) => tile(`${FOLDER}/${name}.png`, MIST, stocks)),
  ...['is', 'is_2'].map((name) => tile(`${FOLDER}/${name}.png`, '#E3F7F0', insurance)),
  ...['ka', 'ka_2'].map((name) => tile(`${FOLDER}/${name}.png`, '#E3F7F0', partner)),
  tile(`${FOLDER}/sa_premium.png`, '#212121', savings),
  tile(`${FOLDER}/re_1.png`, MIST, <Towers x={18} y={18} size={60} />),
  tile(`${FOLDER}/gf_1.png`, '#FFE9F0', <Gift x={21} y={18} size={56} paper="red" />),
  tile(`${FOLDER}/rw_1.png`, '#FFF3DC', <Wallet x={20} y={20} size={56} />),
  tile(
    `${FOLDER}/ref.png`,
    '#FFE9F0',
    <>
      <Person x={11} y={26} size={46} />
      <Person x={39} y={26} size={46} clothes="rose" />
      <Heart x={37} y={10} size={22} />
    </>,
  ),
  tile('mavelo-products/sa.png', MIST, savings),
  tile('mavelo-products/sa_blank_logo.png', MIST, savings),
  tile('mavelo-products/mf_blank_logo.png', '#FFF3DC', funds),
  tile('mavelo-products/st_blank_logo.png', MIST, stocks),
];
