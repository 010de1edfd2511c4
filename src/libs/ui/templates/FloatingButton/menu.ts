import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { FABChatIcon } from '@/assets/icons/FABChatIcon';
import { FABFacebookIcon } from '@/assets/icons/FABFacebookIcon';
import { FABSTBuyIcon } from '@/assets/icons/FABSTBuyIcon';
import { FABSTSellIcon } from '@/assets/icons/FABSTSellIcon';
import type { FABMode } from '@/core/state';
import type { TextKey } from '@/core/texts';

export type FABAction = 'open_facebook' | 'open_chat' | 'open_st_sell' | 'open_st_buy';

export interface FABMenuEntry {
  text: TextKey;
  icon: ComponentType<SvgProps>;
  action: FABAction;
}

const facebook: FABMenuEntry = {
  text: 'fab.open_facebook_label',
  icon: FABFacebookIcon,
  action: 'open_facebook',
};
const chat: FABMenuEntry = { text: 'fab.open_chat_label', icon: FABChatIcon, action: 'open_chat' };
const sell: FABMenuEntry = { text: 'fab.open_st_sell_label', icon: FABSTSellIcon, action: 'open_st_sell' };
const buy: FABMenuEntry = { text: 'fab.open_st_buy_label', icon: FABSTBuyIcon, action: 'open_st_buy' };

/** What the button offers on a screen of that mode, from top to bottom. */
export const menuOf = (mode: FABMode, hideBuySellButton?: boolean): FABMenuEntry[] => {
  if (mode === 'st_full') return hideBuySellButton ? [chat] : [chat, sell, buy];
  return mode === 'st_chat' ? [chat] : [facebook, chat];
};
