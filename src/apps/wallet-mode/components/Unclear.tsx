import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, WUnclearResult } from '@/libs/ui';

interface UnclearProps {
  title: string;
  /** What was sent. */
  wish: 'deposit' | 'withdraw';
  testIDScreen: string;
}

/** Nobody knows whether it was done: the customer looks before sending it again. */
export const Unclear = ({ title, wish, testIDScreen }: UnclearProps) => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      <WUnclearResult
        title={t('zlp_unclear.title')}
        description={t(`zlp_unclear.${wish}`)}
        label={t('zlp_unclear.button')}
        accessibilityLabel="see_overview"
        testIDScreen={testIDScreen}
        onPress={() => navigate('ZLPHomeScreen')}
      />
    </Box>
  );
};
