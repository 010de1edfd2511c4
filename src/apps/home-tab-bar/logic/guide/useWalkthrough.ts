import { useEffect, useState } from 'react';
import { DocumentPath, useQueryDocument, useSubscriberDocument } from '@/core/cloud';
import { HOME_NON_INVEST_WALKTHROUGH, loadStorage, saveStorage } from '@/core/config';
import { handleOpenAiOnboarding } from '@/core/onboarding';
import { saveAppSetting, store, useAppSelector, type RootState } from '@/core/state';
import { useLatest } from '@/core/utils';

/** Where something stands in the window. */
export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The screen gets this long to come to rest, in ms. */
const REST = 200;

/** Without a verified phone number the question for it covers the home. */
const isHomeInSight = ({ user, navigator, pinCode }: RootState) =>
  user?.status !== 'invested' &&
  !!user?.phone &&
  !!user.verified_phone &&
  navigator.currentScreen === 'HomeScreen' &&
  !(user.has_pin_code && pinCode.isLocked);

const keepSeen = () => void store.dispatch(saveAppSetting({ isSeenWalkThrough: true }));

/** Points once at the control whose place `measure` finds. Afterwards the AI assistant may introduce itself. */
export const useWalkthrough = (measure: () => Promise<Place | undefined>, hasControl: boolean) => {
  const isDue = useAppSelector(isHomeInSight) && hasControl;
  const [place, setPlace] = useState<Place>();
  const [isVisible, setIsVisible] = useState(false);
  const { data: chat } = useQueryDocument<{ auto_visit_introduction_screen: boolean }>(
    DocumentPath.configs_ai_chat,
  );
  const { data: stocks } = useSubscriberDocument<{ enabled_turn_off_frs_banner: boolean }>(
    DocumentPath.stock_fractional_share_config,
  );

  const check = useLatest(async () => {
    if (await loadStorage(HOME_NON_INVEST_WALKTHROUGH)) return keepSeen();
    const found = await measure();
    if (!found) return;
    await saveStorage(HOME_NON_INVEST_WALKTHROUGH, 'seen');
    setPlace(found);
    setIsVisible(true);
  });
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => void check.current(), REST);
    return () => clearTimeout(timer);
  }, [isDue, check]);

  const onHidden = () => {
    keepSeen();
    void handleOpenAiOnboarding(chat.auto_visit_introduction_screen, stocks.enabled_turn_off_frs_banner);
  };
  return { place, isVisible, hide: () => setIsVisible(false), onHidden };
};
