import type { ReactNode } from 'react';
import { Box, SCREEN_PADDING_HORIZONTAL, WLink } from '@/libs/ui';
import { useTranslation } from '@/core/texts';
import { SectionTitle } from '../SectionTitle';

interface SuggestionsProps {
  title: string;
  onSeeAll?: () => void;
  children: ReactNode;
}

/** What a new customer can begin with, one row each. */
export const Suggestions = ({ title, onSeeAll, children }: SuggestionsProps) => {
  const { t } = useTranslation();
  return (
    <Box>
      <SectionTitle title={title}>
        {onSeeAll ? (
          <WLink
            label={t('common.see_all')}
            testID="home_screen.suggestions_see_all.touch_area"
            onPress={onSeeAll}
          />
        ) : null}
      </SectionTitle>
      <Box gap={12} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        {children}
      </Box>
    </Box>
  );
};
