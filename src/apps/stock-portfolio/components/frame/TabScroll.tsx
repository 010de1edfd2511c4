import type { ReactNode } from 'react';
import { RefreshControl, SCREEN_PADDING_HORIZONTAL, ScrollView } from '@/libs/ui';

interface TabScrollProps {
  refreshing: boolean;
  onRefresh: () => void;
  children: ReactNode;
}

/** The content of a tab, which is read anew when it is pulled down. */
export const TabScroll = ({ children, ...refresh }: TabScrollProps) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    refreshControl={<RefreshControl {...refresh} />}
    contentContainerStyle={{
      gap: 24,
      padding: SCREEN_PADDING_HORIZONTAL,
      paddingTop: 8,
      paddingBottom: 96,
    }}
  >
    {children}
  </ScrollView>
);
