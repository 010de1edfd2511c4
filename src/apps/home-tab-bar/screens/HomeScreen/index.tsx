import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePortfolioTotalBalance } from '@/core/portfolio';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, Text } from '@/libs/ui';
import { formatHeaderFirstName } from '../../logic/formatHeaderFirstName';

export const HomeScreen = () => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const firstName = useAppSelector((state) => state.user?.first_name);
  const balance = usePortfolioTotalBalance();
  return (
    <Box flex={1} paddingTop={top + 16} paddingHorizontal={24} backgroundColor={themeColors.background700}>
      <Text size={12}>{t('home.hello')}</Text>
      <Text bold size={16} lineHeight={24}>
        {formatHeaderFirstName(firstName)}
      </Text>
      <Text marginTop={24}>{t('home.invested_card_title')}</Text>
      <Text bold size={28} lineHeight={36} testID="home_screen.balance_value.text">
        {formatNumber(balance, { showCurrency: true })}
      </Text>
    </Box>
  );
};
