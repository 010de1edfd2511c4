import { Platform, StyleSheet, View } from 'react-native';
import { themeColors } from '@/core/theme';

const BLUR = Platform.OS === 'web' ? ({ backdropFilter: 'blur(6px)' } as object) : undefined;

/** A light veil that blurs what lies behind it where the system can. */
export const BlurLayer = () => (
  <View
    pointerEvents="none"
    style={[StyleSheet.absoluteFill, { backgroundColor: themeColors.white20 }, BLUR]}
  />
);
