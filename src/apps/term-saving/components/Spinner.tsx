import { ActivityIndicator } from 'react-native';
import { themeColors } from '@/core/theme';

export const Spinner = () => (
  <ActivityIndicator size="large" color={themeColors.primary100} style={{ marginVertical: 24 }} />
);
