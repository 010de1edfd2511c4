import type { ReactNode } from 'react';
import { StatusBar, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets, type Edge } from 'react-native-safe-area-context';
import { useIsPremium } from '@/core/state';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';

export interface STSafeAreaViewProps {
  /** The sides on which the phone's own parts are kept free; all of them unless given. */
  edges?: readonly Edge[];
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const ALL: readonly Edge[] = ['top', 'right', 'bottom', 'left'];

/** What every stock screen stands in. */
export const STSafeAreaView = ({ edges = ALL, containerStyle, children }: STSafeAreaViewProps) => {
  const insets = useSafeAreaInsets();
  const isPremium = useIsPremium();
  const kept = (edge: Edge) => (edges.includes(edge) ? insets[edge] : 0);
  return (
    <Box
      flex={1}
      backgroundColor={themeColors.background700}
      paddingTop={kept('top')}
      paddingRight={kept('right')}
      paddingBottom={kept('bottom')}
      paddingLeft={kept('left')}
      style={containerStyle}
    >
      <StatusBar animated showHideTransition="fade" barStyle={isPremium ? 'light-content' : 'dark-content'} />
      {children}
    </Box>
  );
};
