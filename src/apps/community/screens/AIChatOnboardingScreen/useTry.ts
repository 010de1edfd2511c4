/*
 * Gives a screen one action that takes the customer's phone and name from the store, has a binding
 * notification sent, and opens the link that comes back. Night and a missing chat account are kept
 * in `obstacle` for the screen to show, while a missing phone or name ends in a toast.
 */
import { useState } from 'react';
import { Platform } from 'react-native';
import { useSending } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import { t, useTranslation } from '@/core/texts';
import { showError } from '@/core/toast';
import { openUrl } from '@/platform/open-url';
import { NO_CHAT_ACCOUNT, useAIChat } from '../../api/assistant';
import { isNight } from '../../logic/night';

const openChat = async (link: string) => {
  const isOpened = await openUrl(link);
  // A browser can't tell whether another app has opened.
  if (!isOpened && Platform.OS !== 'web') showError(t('common.error'));
};

/** Opens the assistant in the chat app, or says why that is not possible now. */
export const useTry = () => {
  const { t } = useTranslation();
  const user = useAppSelector((state) => state.user);
  const { sendBindingNotification } = useAIChat();
  const [obstacle, setObstacle] = useState<'night' | 'no account'>();

  const [tryIt, isTrying] = useSending(async () => {
    if (isNight()) return setObstacle('night');
    // Without a user the destructured fields are undefined, so the attempt ends at the phone
    // check. An empty string counts as missing too, and one toast is shown at a time.
    const { phone, first_name, last_name } = user ?? {};
    if (!phone) return showError(t('ai_onboarding_screen.error_no_phone'));
    if (!first_name || !last_name) return showError(t('ai_onboarding_screen.error_no_name'));
    const { link, error } = await sendBindingNotification(phone, `${last_name} ${first_name}`);
    if (error === NO_CHAT_ACCOUNT) setObstacle('no account');
    // The opening goes back to `useSending` as a function and is not run here. Without a link
    // there is nothing to open.
    return link && (() => openChat(link));
  });
  return { tryIt, isTrying, obstacle };
};
