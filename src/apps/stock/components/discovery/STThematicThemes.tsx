import { useEffect } from 'react';
import { useVisits } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { Box, SCREEN_PADDING_HORIZONTAL, STText, TextLink } from '@/libs/ui';
import { useThemes, type Theme } from '../../api/discovery';
import { STThematicThemeCard } from './STThematicThemeCard';

const FROM = 'STDiscoveryScreen';

const openTheme = ({ id }: Theme) => {
  if (id) navigate('STThemeDetail', { themeId: id, fromScreen: FROM });
};

/** The themed baskets, and the way to what they are about. */
export const STThematicThemes = ({ refreshing }: { refreshing: boolean }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { getThemes, themes } = useThemes();
  useVisits(getThemes);
  useEffect(() => {
    if (refreshing) void getThemes();
  }, [refreshing, getThemes]);

  if (!themes.length) return null;
  const learnMore = () => {
    logEvent('thematic_view_intro', { from_screen: FROM });
    navigate('STThematicIntroductionScreen');
  };
  return (
    <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
      <STText>
        {`${t('stock.st_thematic_slogan')}\n`}
        <TextLink onPress={learnMore}>{t('stock.st_learn_more')}</TextLink>
      </STText>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between">
        {themes.map((theme) => (
          <Box key={theme.id} width="48%">
            <STThematicThemeCard themeData={theme} onPress={openTheme} />
          </Box>
        ))}
      </Box>
    </Box>
  );
};
