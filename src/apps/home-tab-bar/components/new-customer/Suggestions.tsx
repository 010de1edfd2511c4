import type { ReactNode } from 'react';
import { Box, SCREEN_PADDING_HORIZONTAL, WLink } from '@/libs/ui';
import { SectionTitle } from '../SectionTitle';

interface SuggestionsProps {
  title: string;
  /** Leads to all of them. */
  more?: { label: string; onPress: () => void };
  children: ReactNode;
}

/** What a new customer can begin with, one row each. */
export const Suggestions = ({ title, more, children }: SuggestionsProps) => (
  <Box>
    <SectionTitle title={title}>
      {more ? <WLink testID="home_screen.suggestions_see_all.touch_area" {...more} /> : null}
    </SectionTitle>
    <Box gap={12} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
      {children}
    </Box>
  </Box>
);
