import { useNavigationState, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { covered } from '@/platform/dialogs';

/** Around each tab of a bar. Those that were turned to before stay drawn under the one that shows: no keyboard gets there. */
export const TabPage = ({ children }: { children: ReactNode }) => {
  const { key } = useRoute();
  const isShown = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  return (
    <View style={{ flex: 1 }} {...covered(!isShown)}>
      {children}
    </View>
  );
};
