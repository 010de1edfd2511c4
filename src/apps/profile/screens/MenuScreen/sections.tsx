/*
 * Describes the menu as data: which sections there are, which entries they hold and how each icon
 * is drawn. MenuScreen goes through the list from top to bottom, so the order here is the order on
 * screen. What a press does is not kept here; the entry's name leads to the function in useMenu.
 */
import type { Icon } from 'phosphor-react-native';
import { ChatCenteredTextIcon } from 'phosphor-react-native/src/icons/ChatCenteredText';
import { DeviceMobileIcon } from 'phosphor-react-native/src/icons/DeviceMobile';
import { HeadsetIcon } from 'phosphor-react-native/src/icons/Headset';
import { LockIcon } from 'phosphor-react-native/src/icons/Lock';
import { StorefrontIcon } from 'phosphor-react-native/src/icons/Storefront';
import { TranslateIcon } from 'phosphor-react-native/src/icons/Translate';
import { UserIcon } from 'phosphor-react-native/src/icons/User';
import type { ComponentType } from 'react';
import { FBIcon } from '@/assets/icons/FBIcon';
import { MaveloLogo } from '@/assets/icons/MaveloLogo';
import { YTIcon } from '@/assets/icons/YTIcon';
import type { TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { MenuEntry } from './useMenu';

/**
 * Used for the drawings here and for the icon size of the menu rows, so the two stay equal.
 */
export const ICON = 22;

/**
 * Gives back a component, not an element. It has to be called outside rendering, as in SECTIONS: a
 * call during a render would make a new component type each time, and React would mount the icon
 * afresh.
 */
const drawn = (EntryIcon: Icon) => () => <EntryIcon size={ICON} color={themeColors.primary100} />;
/**
 * Passes a size but no colour, so a logo keeps its own colours.
 */
const colours = (Logo: ComponentType<{ width: number; height: number }>) => () => (
  <Logo width={ICON} height={ICON} />
);

export interface Entry {
  label: TextKey;
  /**
   * Must be a key of open in useMenu, or the code doesn't compile. It also serves as the row's key
   * and accessibility label.
   */
  name: MenuEntry;
  EntryIcon: ComponentType;
  tag?: TextKey;
  /** Only while customers have ranks and points. */
  needsTiers?: boolean;
}

/** The titles stand as they are in every language. */
export const SECTIONS: { title: string; entries: Entry[] }[] = [
  {
    title: '',
    entries: [
      { label: 'side_menu.info', name: 'user_profile', EntryIcon: drawn(UserIcon) },
      { label: 'side_menu.invite', name: 'referrer', EntryIcon: colours(MaveloLogo) },
      { label: 'side_menu.store', name: 'store', EntryIcon: drawn(StorefrontIcon), needsTiers: true },
    ],
  },
  {
    title: 'Cài đặt ứng dụng',
    entries: [
      { label: 'side_menu.about', name: 'about_app', EntryIcon: drawn(DeviceMobileIcon) },
      { label: 'side_menu.setting', name: 'setting', EntryIcon: drawn(LockIcon) },
      { label: 'side_menu.language', name: 'language_switch', EntryIcon: drawn(TranslateIcon) },
    ],
  },
  {
    title: 'Hỗ trợ',
    entries: [
      { label: 'side_menu.feedback', name: 'feedback', EntryIcon: drawn(ChatCenteredTextIcon) },
      {
        label: 'side_menu.support',
        name: 'support',
        EntryIcon: drawn(HeadsetIcon),
        tag: 'side_menu.priority',
      },
      { label: 'side_menu.facebook', name: 'facebook', EntryIcon: colours(FBIcon) },
      { label: 'side_menu.youtube', name: 'youtube', EntryIcon: colours(YTIcon) },
    ],
  },
];
