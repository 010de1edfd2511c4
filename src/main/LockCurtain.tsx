import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '@/core/theme';
import { OutOfReach } from '@/libs/ui';
import { useIsCovered } from './lockedScreens';
import { useFocusedRoute } from './useFocusedRoute';

/**
 * Hides a screen of the locked app by itself, so that it never shows beside one that slides in or out. When another
 * screen shows, what this one has opened above the app must go, too.
 */
export const LockCurtain = ({ route, children }: { route: string; children: ReactNode }) => {
  const isCovered = useIsCovered(route);
  const isWholeAppCovered = useIsCovered(useFocusedRoute());
  return (
    <OutOfReach value={isCovered && !isWholeAppCovered}>
      {children}
      {isCovered ? (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: themeColors.background700 }]} />
      ) : null}
    </OutOfReach>
  );
};
