/*
 * Gives the menu its actions and the state of its sheet and questions. Most entries just navigate;
 * the support entry opens a sheet through a ref that the screen must attach. Both ways out of the
 * session log the event, hide their question and then log out, and they share one busy flag.
 */
import { useRef } from 'react';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { YOUTUBE_CHANNEL_URL } from '@/core/constants';
import { useDisclosure, useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { logout } from '@/core/session';
import { useAppSelector } from '@/core/state';
import { useLogLogout } from '@/core/tracking';
import { openFacebook } from '@/core/utils';
import type { BottomSheetRef } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';

/** Whether this customer is offered the wallet mode. */
const useIsWalletOffered = () => {
  const id = useAppSelector(({ user }) => user?.id);
  const { data } = useQueryDocument<{ enable_flag: boolean; whitelist: string[] }>(DocumentPath.configs_zlp);
  // The flag opens the offer to everyone. With the flag off, only a customer whose id is in the
  // whitelist gets it, and without an id nobody does.
  return data.enable_flag === true || (!!id && !!data.whitelist?.includes(id));
};

/** Where the menu's entries lead, and the two ways out of the session. */
export const useMenu = () => {
  const logLogout = useLogLogout();
  const question = useDisclosure();
  const walletAlert = useDisclosure();
  const support = useRef<BottomSheetRef>(null);

  const [signOut, isSigningOut] = useSending(() => {
    logLogout();
    question.onHide();
    return logout();
  });
  const [openWallet, isLeavingForWallet] = useSending(async () => {
    logLogout();
    walletAlert.onHide();
    await logout();
    // Waits for the logout to finish; if that fails, the login screen of the wallet isn't opened.
    navigate('ZLPLoginScreen');
  });

  // Left without a type on purpose of inference: MenuEntry is read from these keys, so a renamed
  // key shows up as a type error in the sections.
  const open = {
    user_profile: () => navigate('UserProfileScreen'),
    referrer: () => navigate('ReferralScreen'),
    store: () => navigate('TierLoyaltyStoreScreen'),
    about_app: () => navigate('AboutAppScreen'),
    setting: () => navigate('SettingScreen'),
    language_switch: () => navigate('LanguageSwitchScreen'),
    feedback: () => navigate('FeedbackAppScreen'),
    support: () => support.current?.present(),
    facebook: () => openFacebook(),
    youtube: () => void openUrl(YOUTUBE_CHANNEL_URL),
  };
  const isWalletOffered = useIsWalletOffered();
  return {
    open,
    support,
    question,
    signOut,
    isSigningOut: isSigningOut || isLeavingForWallet,
    walletAlert,
    openWallet,
    isWalletOffered,
  };
};

export type MenuEntry = keyof ReturnType<typeof useMenu>['open'];
