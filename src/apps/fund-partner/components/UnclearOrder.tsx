import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, WUnclearResult } from '@/libs/ui';

interface UnclearOrderProps {
  title: string;
  seeOrders: () => void;
  testIDScreen: string;
}

/** Nobody knows whether the order was placed: the customer looks before ordering again. */
export const UnclearOrder = ({ title, seeOrders, testIDScreen }: UnclearOrderProps) => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      <WUnclearResult
        title={t('mf_dc_order.unclear_title')}
        description={t('mf_dc_order.unclear_description')}
        label={t('mf_dc_order.see_orders')}
        accessibilityLabel="see_orders"
        testIDScreen={testIDScreen}
        onPress={seeOrders}
      />
    </Box>
  );
};
