import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, Text } from '@/libs/ui';

export const ReferralScreen = () => {
  const { t } = useTranslation();
  const { noBackButton } = useRouteParams('ReferralScreen');
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('referral.title')} left={noBackButton ? null : undefined} />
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
