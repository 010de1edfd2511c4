import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react';
import { Dimensions, View } from 'react-native';
import { useLatest } from '@/core/utils';

const LOOK_EVERY = 250;

export interface InViewProps {
  /** Called when at least half of the content has come onto the screen, and when it has left. */
  onChange: (isInView: boolean) => void;
  children?: ReactNode;
}

export const InView = ({ onChange, children }: InViewProps) => {
  const view = useRef<ComponentRef<typeof View>>(null);
  const isFocused = useIsFocused();
  const latest = useLatest(onChange);

  useEffect(() => {
    if (!isFocused) return undefined;
    let wasInView = false;
    const report = (isInView: boolean) => {
      if (isInView !== wasInView) latest.current(isInView);
      wasInView = isInView;
    };
    const look = () =>
      view.current?.measureInWindow((_x, top, _width, height) => {
        const end = Math.min(top + height, Dimensions.get('window').height);
        report(height > 0 && end - Math.max(top, 0) >= height / 2);
      });
    const timer = setInterval(look, LOOK_EVERY);
    return () => {
      clearInterval(timer);
      report(false);
    };
  }, [isFocused, latest]);

  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
};
