import type { RefreshControlProps } from 'react-native';
import { themeColors } from '@/core/theme';
import { RefreshControl as PlatformRefreshControl } from '@/platform/refresh-control';

/** What a list shows when the customer pulls it down. */
export const RefreshControl = (props: RefreshControlProps) => (
  <PlatformRefreshControl tintColor={themeColors.primary100} colors={[themeColors.primary100]} {...props} />
);
