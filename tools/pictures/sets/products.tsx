import { Banknote } from '../../../src/assets/drawings/Banknote';
import { Chart } from '../../../src/assets/drawings/Chart';
import { Coin } from '../../../src/assets/drawings/Coin';
import { Gift } from '../../../src/assets/drawings/Gift';
import { Heart } from '../../../src/assets/drawings/Heart';
import { palette } from '../../../src/assets/drawings/palette';
import { Person } from '../../../src/assets/drawings/Person';
import { Pie } from '../../../src/assets/drawings/Pie';
import { Piggy } from '../../../src/assets/drawings/Piggy';
import { Shield } from '../../../src/assets/drawings/Shield';
import { Towers } from '../../../src/assets/drawings/Towers';
import { Wallet } from '../../../src/assets/drawings/Wallet';
import type { PictureFile } from '../picture';
import { tile } from '../parts';

const FOLDER = 'home/mavelo-product';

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
  ...['sa_1', 'sa_2'].map((name) => tile(`${FOLDER}/${name}.png`, palette.mist, savings)),
  ...['mf_1', 'mf_2'].map((name) => tile(`${FOLDER}/${name}.png`, palette.cream, funds)),
  ...['st_1', 'st_2'].map((name) => tile(`${FOLDER}/${name}.png`, palette.mist, stocks)),
  ...['is', 'is_2'].map((name) => tile(`${FOLDER}/${name}.png`, palette.mint, insurance)),
  ...['ka', 'ka_2'].map((name) => tile(`${FOLDER}/${name}.png`, palette.mint, partner)),
  tile(`${FOLDER}/sa_premium.png`, palette.mist, savings),
  tile(`${FOLDER}/re_1.png`, palette.mist, <Towers x={18} y={18} size={60} />),
  tile(`${FOLDER}/gf_1.png`, palette.blush, <Gift x={21} y={18} size={56} paper="red" />),
  tile(`${FOLDER}/rw_1.png`, palette.cream, <Wallet x={20} y={20} size={56} />),
  tile(
    `${FOLDER}/ref.png`,
    palette.blush,
    <>
      <Person x={2} y={34} size={56} />
      <Person x={38} y={34} size={56} who="lan" clothes="rose" />
      <Heart x={38} y={9} size={21} />
    </>,
  ),
  tile('mavelo-products/sa.png', palette.mist, savings),
  tile('mavelo-products/sa_blank_logo.png', palette.mist, savings),
  tile('mavelo-products/mf_blank_logo.png', palette.cream, funds),
  tile('mavelo-products/st_blank_logo.png', palette.mist, stocks),
];
