import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '@/core/theme';
import { UnderLock } from '@/libs/ui';
import { useIsCovered } from './lockedScreens';

/** Hides a screen of the locked app by itself, so that it never shows beside one that slides in or out. */
export const LockCurtain = ({ route, children }: { route: string; children: ReactNode }) => {
  const isCovered = useIsCovered(route);
  return (
    <UnderLock value={isCovered}>
      {children}
      {isCovered ? (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: themeColors.background700 }]} />
      ) : null}
    </UnderLock>
  );
};
