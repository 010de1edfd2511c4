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
      <Bank x={76} y={36} size={112} />
      <Calendar x={196} y={62} size={78} />
    </>,
  ),
  news(
    'chart',
    <>
      <Chart x={94} y={28} size={124} />
      <Coin x={226} y={86} size={52} />
    </>,
  ),
  news(
    'piggy',
    <>
      <Piggy x={98} y={34} size={128} />
      <Coin x={146} y={12} size={36} />
      <Coin x={236} y={98} size={44} />
    </>,
  ),
  news('house', <Towers x={106} y={26} size={130} />),
  news(
    'coins',
    <>
      <Banknote x={84} y={40} size={112} />
      <Coin x={198} y={60} size={72} />
    </>,
  ),
  news(
    'pie',
    <>
      <Pie x={96} y={34} size={112} />
      <Coin x={218} y={84} size={52} />
    </>,
  ),
  news(
    'wallet',
    <>
      <Wallet x={106} y={32} size={118} />
      <Coin x={230} y={88} size={46} />
    </>,
  ),
];
