import { MaintenanceBackground } from '@/assets/images/MaintenanceBackground';
import { popTo } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  getHeight,
  getWidth,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  STText,
} from '@/libs/ui';

const leave = () => popTo('HomeTabBar');
/** A low phone keeps room for the way back. */
const PICTURE = Math.min(getWidth(90), getHeight(45));

/** Stands in a stock screen's place while the partner's service is under maintenance. */
export const STMaintenanceScreen = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar onBack={leave} testIDScreen="stock_maintenance" />
      <Box flex={1} alignItems="center" paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <Box marginVertical={24}>
          <MaintenanceBackground width={PICTURE} height={PICTURE} />
        </Box>
        <STText bold size={20} lineHeight={30} textAlign="center">
          {t('stock.maintenance_screen.title')}
        </STText>
        <STText textAlign="center" marginTop={8} marginBottom={24} color={themeColors.text80}>
          {t('stock.maintenance_screen.description')}
        </STText>
        <Button
          alignSelf="stretch"
          accessibilityLabel="back-to-home"
          label={t('stock.maintenance_screen.back_to_home')}
          onPress={leave}
        />
      </Box>
    </Box>
  );
};
