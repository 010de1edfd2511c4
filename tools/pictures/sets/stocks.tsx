import { Circle, G, Path } from 'react-native-svg';
import { stocks } from '../../../backend/stocks/market/stocks';
import { palette } from '../../../src/assets/drawings/palette';
import { outlines, type Outline } from '../outlines';
import { STATIC } from '../parts';
import type { PictureFile } from '../picture';

interface SignProps {
  name: Outline;
  x: number;
  size: number;
  colour: string;
}

const Sign = ({ name, x, size, colour }: SignProps) => (
  <G transform={`translate(${x} ${x}) scale(${size / 256})`}>
    <Path d={outlines[name]} fill={colour} />
  </G>
);

/** What a company does, in a colour of its own. No logo is copied. */
const COMPANIES: Record<string, [sign: Outline, colour: string]> = {
  VCB: ['bank', '#00713D'],
  BID: ['bank', '#006B68'],
  CTG: ['bank', '#00599B'],
  TCB: ['bank', '#D71921'],
  VPB: ['bank', '#00934D'],
  MBB: ['bank', '#1B2E8C'],
  STB: ['bank', '#1660A9'],
  HDB: ['bank', '#C9252C'],
  VIB: ['bank', '#0B63B0'],
  TPB: ['bank', '#6A2C91'],
  SHB: ['bank', '#E2691B'],
  LPB: ['bank', '#B5502A'],
  SSB: ['bank', '#A83250'],
  VIC: ['city', '#B22234'],
  VHM: ['buildings', '#B8862B'],
  VRE: ['shoppingBag', '#C2185B'],
  BCM: ['warehouse', '#2F6DB5'],
  KDH: ['houseLine', '#2E8B57'],
  FPT: ['cpu', '#F37021'],
  CMG: ['hardDrives', '#0077B6'],
  MWG: ['deviceMobile', '#D9A400'],
  PNJ: ['diamond', '#1F3F77'],
  FRT: ['storefront', '#D6332E'],
  VNM: ['drop', '#0055A5'],
  MSN: ['bowlFood', '#C8102E'],
  SAB: ['beerStein', '#C49000'],
  HPG: ['factory', '#1D4F91'],
  GVR: ['plant', '#2E7D32'],
  DGC: ['flask', '#00838F'],
  HSG: ['house', '#1A6FB0'],
  GAS: ['flame', '#0072BC'],
  PLX: ['gasPump', '#F26522'],
  POW: ['lightning', '#00529B'],
  PVS: ['oven', '#37698C'],
  VJC: ['airplane', '#D6001C'],
  HVN: ['airplaneTakeoff', '#006885'],
  BVH: ['umbrella', '#004E9A'],
  DHG: ['pill', '#00874A'],
  E1VFVN30: ['basket', '#5B4BC4'],
};

const CATEGORIES: Outline[] = [
  'star',
  'basket',
  'coins',
  'bank',
  'buildings',
  'shoppingBag',
  'cpu',
  'lightning',
  'factory',
  'tag',
  'chartPieSlice',
  'chartLineUp',
  'fire',
];

export const pictures: PictureFile[] = [
  ...stocks.map(({ code }) => {
    const [sign, colour] = COMPANIES[code] ?? ['buildingOffice', '#3C4A66'];
    return {
      path: `backend/static/mavelo_b2c/stock/stock_round_logos/${code.toLowerCase()}.png`,
      width: 48,
      height: 48,
      scale: 3,
      drawing: (
        <>
          <Circle cx={24} cy={24} r={24} fill={colour} />
          <Sign name={sign} x={11} size={26} colour="#FFFFFF" />
        </>
      ),
    };
  }),
  ...CATEGORIES.map((name) => ({
    path: `${STATIC}/stock/category/${name}.svg`,
    width: 24,
    height: 24,
    drawing: <Sign name={name} x={2} size={20} colour={palette.blue} />,
  })),
];
