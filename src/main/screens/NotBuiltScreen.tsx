import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, Text } from '@/libs/ui';

/** Opens in place of a screen that is still being built. */
export const NotBuiltScreen = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar />
      <Box flex={1} justifyContent="center" padding={24}>
        <Text bold size={20} lineHeight={30} textAlign="center">
          {t('not_built_yet.title')}
        </Text>
        <Text textAlign="center" marginTop={8}>
          {t('not_built_yet.body')}
        </Text>
      </Box>
    </Box>
  );
};
