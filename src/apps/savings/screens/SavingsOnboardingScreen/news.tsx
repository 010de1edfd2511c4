import { CalendarPlusIcon } from 'phosphor-react-native/src/icons/CalendarPlus';
import { ChartLineUpIcon } from 'phosphor-react-native/src/icons/ChartLineUp';
import { TrayArrowUpIcon } from 'phosphor-react-native/src/icons/TrayArrowUp';
import type { ComponentType } from 'react';

/** One thing that is new; its texts are keys. */
export interface News {
  /** The path of a drawing on the static-file server, or an icon of the app's own. */
  icon?: string | ComponentType<{ size: number; color: string }>;
  title: string;
  content: string;
}

export const BUILT_IN_NEWS: News[] = [
  {
    icon: ChartLineUpIcon,
    title: 'sa_onboarding.good_interest',
    content: 'sa_onboarding.good_interest_description',
  },
  {
    icon: TrayArrowUpIcon,
    title: 'sa_onboarding.early_withdraw',
    content: 'sa_onboarding.early_withdraw_description',
  },
  {
    icon: CalendarPlusIcon,
    title: 'sa_onboarding.re_invest',
    content: 'sa_onboarding.re_invest_description',
  },
];
