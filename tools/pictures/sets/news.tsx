import type { ReactNode } from 'react';
import { Bank } from '../../../src/assets/drawings/Bank';
import { Banknote } from '../../../src/assets/drawings/Banknote';
import { Calendar } from '../../../src/assets/drawings/Calendar';
import { Chart } from '../../../src/assets/drawings/Chart';
import { Coin } from '../../../src/assets/drawings/Coin';
import { Piggy } from '../../../src/assets/drawings/Piggy';
import { Pie } from '../../../src/assets/drawings/Pie';
import { Sparkle } from '../../../src/assets/drawings/Sparkle';
import { Towers } from '../../../src/assets/drawings/Towers';
import { Wallet } from '../../../src/assets/drawings/Wallet';
import type { PictureFile } from '../picture';
import { cover } from '../parts';

const SIZE: [number, number] = [342, 180];

/** Lists show the middle half only: what matters stands between x = 88 and 254. */
const news = (name: string, drawing: ReactNode) =>
  cover(
    `news/${name}.png`,
    SIZE,
    'pale',
    <>
      {drawing}
      <Sparkle x={296} y={26} size={20} />
      <Sparkle x={30} y={124} size={14} />
    </>,
  );

/** Above the posts of the community. */
export const pictures: PictureFile[] = [
  news(
    'bank',
    <>
      <Bank x={90} y={34} size={106} />
      <Calendar x={182} y={76} size={70} />
    </>,
  ),
  news(
    'chart',
    <>
      <Chart x={92} y={28} size={118} />
      <Coin x={204} y={88} size={48} />
    </>,
  ),
  news(
    'piggy',
    <>
      <Piggy x={98} y={34} size={128} />
      <Coin x={146} y={12} size={36} />
      <Coin x={214} y={106} size={40} />
    </>,
  ),
  news('house', <Towers x={106} y={26} size={130} />),
  news(
    'coins',
    <>
      <Banknote x={90} y={34} size={112} />
      <Coin x={184} y={78} size={66} />
    </>,
  ),
  news(
    'pie',
    <>
      <Pie x={92} y={34} size={112} />
      <Coin x={200} y={86} size={50} />
    </>,
  ),
  news(
    'wallet',
    <>
      <Wallet x={94} y={32} size={118} />
      <Coin x={206} y={90} size={46} />
    </>,
  ),
];
