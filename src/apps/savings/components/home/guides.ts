import type { Icon } from 'phosphor-react-native';
import { MAVELO_WEBPAGE_URL } from '@/core/constants';
import { REGULAR_ICON_MAP } from '@/libs/ui';

/** A web page that explains savings. */
export interface Guide {
  code: string;
  /** A translation key. */
  title: string;
  icon?: Icon;
  link: string;
}

export interface ConfiguredGuide extends Omit<Guide, 'icon'> {
  icon?: string;
  active?: boolean;
  order?: number;
}

const guide = (code: string, title: string, icon: string, path: string): Guide => ({
  code,
  title: `sa_home.${title}`,
  icon: REGULAR_ICON_MAP[icon],
  link: MAVELO_WEBPAGE_URL + path,
});

const BUILT_IN: Guide[] = [
  guide('advantages-of-mavelo-saving', 'advantages', 'faPiggyBank', '/tich-luy'),
  guide(
    'how-to-calculate-profit',
    'calculate_profit',
    'faCalculator',
    '/ho-tro/dau-tu/tien-lai-tich-luy-duoc-tinh-va-chi-tra-nhu-the-nao/',
  ),
  guide(
    'transfer-guiding',
    'transfer_guide',
    'faWallet',
    '/ho-tro/dau-tu/huong-dan-nap-va-rut-tien-cac-san-pham-tich-luy/',
  ),
  guide(
    'invest-with-saving',
    'invest_by_saving',
    'faChartMixed',
    '/blog/huong-dan-nap-tien-chung-khoan-tu-so-du-tich-luy-cua-mavelo/',
  ),
  guide('money-limit', 'limit_deposit', 'faMoneyCheckDollar', '/tich-luy'),
  guide('who-is-your-partner', 'partners', 'faHandshakeSimple', '/'),
];

/** The guides that the configuration switches on, in its order; without a configuration our own. */
export const savingGuides = (configured?: ConfiguredGuide[]): Guide[] =>
  configured
    ?.filter(({ active }) => active)
    .toSorted((one, other) => (one.order ?? 0) - (other.order ?? 0))
    .map(({ icon = '', ...rest }) => ({ ...rest, icon: REGULAR_ICON_MAP[icon] })) ?? BUILT_IN;
