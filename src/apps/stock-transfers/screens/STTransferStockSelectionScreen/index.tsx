import { useConversionConfig } from '@/core/securities';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WListState,
} from '@/libs/ui';
import { ConversionItemStatus, STConversionList } from '../../components/conversion/STConversionList';
import { STStockList } from './STStockList';
import { useConversions } from './useConversions';

const ID = 'transfer_stocks';

/** Which shares move to the partner, and what has become of earlier ones. */
export const STTransferStockSelectionScreen = () => {
  const { t } = useTranslation();
  const { data, state, retry, refreshing, refresh } = useConversions();
  const { enabled_mavelo_conversion_promo: enabledMaveloPromotion } = useConversionConfig();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('stock.transfer_stock_selection.transfer_stock_to_rodizo')}
        centerTitle={false}
        testIDScreen={ID}
      />
      {data ? (
        <ScrollView
          contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 24 }}
          refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        >
          <STStockList stocks={data.stocks} />
          <STConversionList
            list={data.converting}
            title={t('stock.conversion_list.converting')}
            description={t('stock.conversion_list.converting_description')}
            enabledMaveloPromotion={enabledMaveloPromotion}
          />
          <STConversionList
            list={data.sold}
            title={t('stock.conversion_list.force_sell_completed')}
            description={t('stock.conversion_list.force_sell_completed_description')}
            variant={ConversionItemStatus.FORCE_SELL_COMPLETED}
            enabledMaveloPromotion={enabledMaveloPromotion}
          />
          <STConversionList
            list={data.completed}
            title={t('stock.conversion_list.conversion_completed')}
            variant={ConversionItemStatus.COMPLETED}
            enabledMaveloPromotion={enabledMaveloPromotion}
          />
        </ScrollView>
      ) : (
        <WListState
          padding={SCREEN_PADDING_HORIZONTAL}
          state={state}
          what={t('stock.transfer_stock_selection.shares')}
          onRetry={retry}
          testIDScreen={ID}
        />
      )}
    </Box>
  );
};
