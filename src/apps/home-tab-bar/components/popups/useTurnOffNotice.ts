import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { AIChatCollectionPath, DocumentPath, useQueryDocument } from '@/core/cloud';
import { useDisclosure, useFocusedRead } from '@/core/hooks';
import { handleOpenAiOnboarding } from '@/core/onboarding';
import { saveAppSetting, useAppDispatch, useAppSelector } from '@/core/state';
import { readOwnAccountWorth } from '@/core/stock';

const AUTO_VISIT = AIChatCollectionPath.AUTO_VISIT_INTRODUCTION_SCREEN;

/**
 * Tells once who still holds fractional shares that these accounts end. For everybody else that is settled, and the AI
 * assistant may introduce itself.
 */
export const useTurnOffNotice = () => {
  const dispatch = useAppDispatch();
  const { data: shares } = useQueryDocument<{ enabled_turn_off_frs_banner: boolean }>(
    DocumentPath.stock_fractional_share_config,
  );
  const { data: chat } = useQueryDocument<{ [AUTO_VISIT]: boolean }>(DocumentPath.configs_ai_chat);
  const isSeen = useAppSelector((state) => state.appSetting.isSeenTurnOffFRS);
  const { data: balance } = useFocusedRead(readOwnAccountWorth);
  const { isVisible, onShow, onHide } = useDisclosure();

  const isKnown = !Array.isArray(shares) && !Array.isArray(chat) && typeof balance === 'number';
  const isFocused = useIsFocused();
  const isChecked = useRef(false);
  useEffect(() => {
    // The balance may come late: what follows opens over the home, not over what the customer has gone to.
    if (!isKnown || !isFocused || isChecked.current) return;
    isChecked.current = true;
    const isNoticeOn = shares.enabled_turn_off_frs_banner === true;
    if (balance > 0) {
      if (isNoticeOn && !isSeen) onShow();
      return;
    }
    dispatch(saveAppSetting({ isSeenTurnOffFRS: true }));
    void handleOpenAiOnboarding(chat[AUTO_VISIT], isNoticeOn);
  }, [isKnown, isFocused, balance, shares, chat, isSeen, dispatch, onShow]);

  const onClose = () => {
    onHide();
    dispatch(saveAppSetting({ isSeenTurnOffFRS: true }));
  };
  return { isVisible, onClose };
};
