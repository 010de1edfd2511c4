import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, WTabScenes } from '@/libs/ui';
import { TradingRequestList } from './TradingRequestList';

const ID = 're_trading_management_screen';

const Pending = () => <TradingRequestList status="waiting" testIDScreen={ID} />;
const Finished = () => <TradingRequestList status="completed" testIDScreen={ID} />;

const SCENES = [
  { key: 'pending', title: 'trading_management.pending', Scene: Pending },
  { key: 'success', title: 'trading_management.success', Scene: Finished },
] as const;

/** What the customer buys and sells. */
export const RETradingManagementScreen = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('trading_management.title')} testIDScreen={ID} />
      <WTabScenes scenes={SCENES} testIDScreen={ID} />
    </Box>
  );
};
