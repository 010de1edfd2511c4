import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

const useSetting = (event: 'reduceMotionChanged' | 'screenReaderChanged', ask: () => Promise<boolean>) => {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    void ask().then(setIsOn);
    const listener = AccessibilityInfo.addEventListener(event, setIsOn);
    return () => listener?.remove();
  }, [event, ask]);
  return isOn;
};

const { isReduceMotionEnabled, isScreenReaderEnabled } = AccessibilityInfo;
/** A browser doesn't tell whether somebody listens to the page. */
const isListening = Platform.OS === 'web' ? () => Promise.resolve(false) : isScreenReaderEnabled;

/** Whether somebody listens to the phone's reader. */
export const useIsHeard = () => useSetting('screenReaderChanged', isListening);

/** Whether nothing should move by itself: the phone is set so, or somebody listens to what stands there. */
export const useStillness = () => {
  const avoidsMotion = useSetting('reduceMotionChanged', isReduceMotionEnabled);
  const listens = useIsHeard();
  return avoidsMotion || listens;
};
