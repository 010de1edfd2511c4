import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar } from '@/libs/ui';
import { WebPage } from '@/screens/WebViewScreen/WebPage';
import { INTRODUCTION_URL } from '../../logic/introduction';

const ID = 're_intro_screen';

/** How shares of a building work, for whoever is new to them. */
export const REIntroScreen = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('re_trading.intro')} testIDScreen={ID} />
      <WebPage url={INTRODUCTION_URL} testIDScreen={ID} />
    </Box>
  );
};
