import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, WTabScenes } from '@/libs/ui';
import { KafiTransactions } from '../../components/KafiTransactions';
import { OverviewTab } from './OverviewTab';

const ID = 'saving_kafi_portfolio';

const HistoryTab = () => {
  const { t } = useTranslation();
  return (
    <KafiTransactions
      emptyMessage={t('saving_kafi_portfolio.empty_transaction_history')}
      testIDScreen={`${ID}_history`}
    />
  );
};

const SCENES = [
  { key: 'overview', title: 'saving_kafi_portfolio.overview_tab_bar', Scene: OverviewTab },
  { key: 'history', title: 'saving_kafi_portfolio.history_tab_bar', Scene: HistoryTab },
] as const;

/** What the customer holds at the partner, and everything that has moved it. */
export const SavingsKafiPortfolioScreen = () => {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('saving_kafi_portfolio.title_new')} testIDScreen={ID} />
      <WTabScenes scenes={SCENES} testIDScreen={ID} />
    </Box>
  );
};
