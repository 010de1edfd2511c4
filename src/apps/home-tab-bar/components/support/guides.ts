import type { Icon } from 'phosphor-react-native';
import {
  FAQ_DEEPLINK,
  FAQ_URL,
  INVEST_GUIDE_URL,
  NEW_USER_GUIDE_DEEPLINK,
  NEW_USER_GUIDE_URL,
  SUPPORT_URL,
  WITHDRAW_DEPOSIT_GUIDE_URL,
} from '@/core/constants';
import { REGULAR_ICON_MAP } from '@/libs/ui';

/** The icons that a configured tile may name; they are drawn filled. */
export const SOLID_ICON_MAP = REGULAR_ICON_MAP;

export interface SupportTile {
  icon?: Icon;
  /** A translation key. */
  text: string;
  /** A web page; a tile without one opens the support chat. */
  url?: string;
  /** Opens the same in another app, where the phone has it. */
  deeplink?: string;
}

export interface ConfiguredTile extends Omit<SupportTile, 'icon'> {
  active?: boolean;
  order?: number;
  icon?: string;
}

const tile = (icon: string, text: string, url?: string, deeplink?: string): SupportTile => ({
  icon: SOLID_ICON_MAP[icon],
  text: `home.support_and_guide_${text}`,
  url,
  deeplink,
});

const BUILT_IN: SupportTile[] = [
  tile('faStar', 'new_user_guide', NEW_USER_GUIDE_URL, NEW_USER_GUIDE_DEEPLINK),
  tile('faCirclePlus', 'withdraw_deposit_guide', WITHDRAW_DEPOSIT_GUIDE_URL),
  tile('faChartLine', 'invest_guide', INVEST_GUIDE_URL),
  tile('faCircleQuestion', 'faq', FAQ_URL, FAQ_DEEPLINK),
  tile('faMessage', 'chat'),
  tile('faListUl', 'all_guides', SUPPORT_URL),
];

/** The tiles that the configuration switches on, in its order; without a configuration our own. */
export const supportTiles = (configured?: ConfiguredTile[]): SupportTile[] =>
  configured
    ?.filter(({ active }) => active)
    .toSorted((one, other) => (one.order ?? 0) - (other.order ?? 0))
    .map(({ icon = '', text, url, deeplink }) => ({ icon: SOLID_ICON_MAP[icon], text, url, deeplink })) ??
  BUILT_IN;
