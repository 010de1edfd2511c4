import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STButton, STText, WLink } from '@/libs/ui';

const chooseStock = () =>
  navigate('STSelectStock', { title: 'stock.select_stock.you_pick_stock', shouldRedirectToStock: false });

const discover = () => navigate('StockApp', { screen: 'STDiscoveryScreen' });

/** An account without shares, and the way to the first ones. */
export const STPortfolioEmptyMyStock = ({ hideBuyStockButton }: { hideBuyStockButton?: boolean }) => {
  const { t } = useTranslation();
  return (
    <Box
      alignItems="center"
      gap={12}
      padding={20}
      borderRadius={16}
      backgroundColor={themeColors.sectionHeaderBackground}
    >
      <STText textAlign="center" color={themeColors.text60}>
        {t('stock.portfolio_proportion_tab.frs_my_stock_empty_message')}
      </STText>
      {hideBuyStockButton ? (
        <WLink
          label={t('stock.portfolio_proportion_tab.choose_to_buy')}
          accessibilityLabel="choose_to_buy"
          onPress={discover}
        />
      ) : (
        <STButton title={t('stock.st_buy_stock_label')} width={140} onPress={chooseStock} />
      )}
    </Box>
  );
};
