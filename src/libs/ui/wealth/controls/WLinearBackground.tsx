import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';

/** The sky, blue or black, behind a screen's content; it covers its whole parent. */
export const WLinearBackground = ({ testID }: { testID?: string }) => (
  <Box testID={testID} style={StyleSheet.absoluteFill} zIndex={-1}>
    <LinearGradient colors={themeColors.svHomeBackgroundColor} style={{ flex: 7 }} />
    <Box flex={3} backgroundColor={themeColors.background700} />
  </Box>
);
