import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { Box, STTextWithReadMore } from '@/libs/ui';
import type { Theme } from '../api/theme';
import { SectionTitle } from './SectionTitle';

/** What speaks for the theme, and how its stocks are chosen. */
export const STDescription = ({ theme }: { theme: Theme }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const logRead = (section_name: string) => () =>
    logEvent('thematic_read_more_theme_detail', {
      theme_id: theme.id,
      theme_name: theme.name,
      is_invested: !!theme.theme_basket,
      is_subscribed: !!theme.subscription && !theme.subscription.unsubscribed_at,
      section_name,
    });
  return (
    <Box gap={12} marginBottom={32}>
      <SectionTitle>
        {t('stock.theme_detail.theme_potential.title', { theme: theme.name ?? '' })}
      </SectionTitle>
      <STTextWithReadMore onExpanded={logRead('theme_potential')}>{theme.description}</STTextWithReadMore>
      <SectionTitle>{t('stock.theme_detail.theme_methodology.title')}</SectionTitle>
      <STTextWithReadMore onExpanded={logRead('theme_methodology')}>{theme.methodology}</STTextWithReadMore>
    </Box>
  );
};
