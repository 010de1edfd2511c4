import { useRoute } from '@react-navigation/native';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, Center, NavigationBar, Text } from '@/libs/ui';
import { comingFeature } from './comingFeatures';

/** Opens in place of a screen that is still being built. */
export const NotBuiltScreen = () => {
  const { t } = useTranslation();
  const { name, Picture } = comingFeature(useRoute().name);
  const isSignedIn = useAppSelector((state) => !!state.user?.id);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar />
      <Center flex={1} padding={24}>
        <Picture />
        <Text bold size={20} lineHeight={30} textAlign="center" marginTop={24}>
          {t('not_built_yet.title', { feature: t(name) })}
        </Text>
        <Text textAlign="center" marginTop={8} marginBottom={24} color={themeColors.text60}>
          {t('not_built_yet.body')}
        </Text>
        {isSignedIn ? (
          <Button
            label={t('not_built_yet.save')}
            accessibilityLabel="save"
            testIDScreen="not_built_screen"
            alignSelf="stretch"
            onPress={() => navigate('SavingsHomeScreen')}
          />
        ) : null}
      </Center>
    </Box>
  );
};
