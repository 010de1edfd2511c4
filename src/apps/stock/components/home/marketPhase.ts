import { MoonIcon } from 'phosphor-react-native/src/icons/Moon';
import { SunIcon } from 'phosphor-react-native/src/icons/Sun';
import { SunDimIcon } from 'phosphor-react-native/src/icons/SunDim';
import { fromCDN } from '@/core/utils';

const picture = (name: string) => `static/mavelo_b2c/stock/home/${name}_bg.png`;

const OPEN = { Icon: SunIcon, text: 'stock.homepage.market_open', backdrop: picture('open_market') } as const;
const BREAK = {
  Icon: SunDimIcon,
  text: 'stock.homepage.lunch_break',
  backdrop: picture('lunch_break'),
} as const;
const CLOSED = {
  Icon: MoonIcon,
  text: 'stock.homepage.market_close',
  backdrop: picture('close_market'),
} as const;

const PHASES: Partial<Record<string, typeof OPEN | typeof BREAK>> = {
  OPENING: OPEN,
  ATO: OPEN,
  ATC: OPEN,
  LUNCH_BREAK: BREAK,
};

/** How the market's phase is shown; every other one than these means that it is closed. */
export const phaseOf = (status: string) => {
  const { backdrop, ...phase } = PHASES[status] ?? CLOSED;
  return { ...phase, backdrop: fromCDN(backdrop) };
};
