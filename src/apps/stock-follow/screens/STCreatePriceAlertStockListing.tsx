import { useCallback, useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useFRSPortfolio, useStockChoice } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { Box, STSafeAreaView, STSearchHeader, STStockChoice, STText } from '@/libs/ui';
import { STCreatePriceAlertMenu } from '../components/alerts/STCreatePriceAlertMenu';

const FROM = 'STCreatePriceAlertStockListing';
const TAB_NAMES = {
  own_stock: 'ListingInPortfolio',
  watching_list: 'ListingInWatchList',
  all_stock: 'ListingAll',
};

/** The choice of a stock for a new alert. */
export const STCreatePriceAlertStockListing = () => {
  const { t } = useTranslation();
  const { fromScreen = FROM } = useRouteParams('STCreatePriceAlertStockListing') ?? {};
  const logEvent = useLogEvent();
  const { getFRSPortfolio } = useFRSPortfolio();
  const choice = useStockChoice(getFRSPortfolio);
  const { lists, search } = choice;
  const [code, setCode] = useState('');
  const choose = useCallback(
    (chosen: string, list: keyof typeof TAB_NAMES) => {
      setCode(chosen);
      logEvent('stock_choose_stock_for_create_alert', {
        stock_code: chosen,
        tab_name: TAB_NAMES[list],
        from_screen: FROM,
      });
    },
    [logEvent],
  );
  return (
    <STSafeAreaView edges={['top']}>
      <Box paddingHorizontal={24} paddingTop={12} paddingBottom={16} gap={8}>
        <STSearchHeader
          title={t('stock.stock_price_alert.create_new_price_alert_label')}
          searchText={search.text}
          onChangeSearchText={search.change}
          onCloseSearch={search.close}
        />
        <STText>{t('stock.stock_price_alert.which_stock_does_you_want_to_create')}</STText>
      </Box>
      <STStockChoice {...choice} onChoose={choose} testIDScreen="st_create_price_alert" />
      <STCreatePriceAlertMenu
        visible={code !== ''}
        code={code}
        ownStock={lists.own_stock.some((held) => held.code === code)}
        fromScreen={fromScreen}
        onClose={() => setCode('')}
      />
    </STSafeAreaView>
  );
};
