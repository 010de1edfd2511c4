import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar } from '@/libs/ui';
import { PartnerHistory } from '../components/partner/histories';

const SCREEN = 'STRodizoTransactionByCodeScreen';

/** What the customer has ordered of one stock on one sub-account at the partner. */
export const STRodizoTransactionByCodeScreen = () => {
  const { t } = useTranslation();
  const { code, subAccountNo } = useRouteParams(SCREEN);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('stock.history_screen.of_stock', { code })}
        centerTitle={false}
        testIDScreen={SCREEN}
      />
      <PartnerHistory kind="orders" subAccountNo={subAccountNo} code={code} />
    </Box>
  );
};
