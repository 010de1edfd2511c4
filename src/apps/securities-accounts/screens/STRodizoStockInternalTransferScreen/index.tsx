/*
 * Lists the stocks of one sub-account that can be transferred and opens the quantity screen for
 * the one pressed. Each read joins two sources by stock code: the portfolio gives code and logo,
 * the transfer list gives the quantity. The same read also drives pull-to-refresh, the retry and
 * the empty state.
 */
import { memo } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { formatAmount, useRodizoPortfolio, type PartnerStock } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  FlashList,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  STListTile,
  STText,
  WListState,
} from '@/libs/ui';
import { getRodizoStockTransferList } from '../../api/transferableStocks';

const SCREEN = 'STRodizoStockInternalTransferScreen';

/**
 * One row of the joined list. The quantity is what can be transferred, which may be less than what
 * is held, and it becomes the limit on the input screen.
 */
interface Transferable extends Pick<PartnerStock, 'code' | 'logo'> {
  quantity: number;
  subAccountNo: string;
}

/**
 * The item is spread into props, so memo compares its fields rather than the item object, which is
 * built anew on every read.
 */
const StockItem = memo(({ code, logo, quantity, subAccountNo }: Transferable) => {
  const { t } = useTranslation();
  const open = () =>
    navigate('STRodizoStockInternalTransferInputScreen', { code: code ?? '', quantity, subAccountNo });
  return (
    <STListTile
      logo={logo}
      leftTitle={code ?? ''}
      leftSubtitle={t('stock.rodizo_stock_internal_transfer.available_amount', {
        amount: formatAmount(quantity),
      })}
      accessibilityLabel={`transfer-${code}`}
      onPress={open}
      rightComponent={
        <STText semiBold color={themeColors.primary100}>
          {t('stock.rodizo_stock_internal_transfer.transfer')}
        </STText>
      }
    />
  );
});

/**
 * Kept outside the screen so that the list gets the same function on every render.
 */
const drawStock = ({ item }: { item: Transferable }) => <StockItem {...item} />;

/** The shares that can move to another sub-account. */
export const STRodizoStockInternalTransferScreen = () => {
  const { t } = useTranslation();
  const { subAccountNo } = useRouteParams(SCREEN);
  const { fetchData } = useRodizoPortfolio();
  const { data, state, retry, refreshing, refresh } = useFocusedRead(async () => {
    // Neither read needs the other's result, so both start at once.
    const [held, quantities] = await Promise.all([
      fetchData(subAccountNo),
      getRodizoStockTransferList(subAccountNo),
    ]);
    // If either half is missing the result is undefined, not an empty list, so a failed read stays
    // distinct from an account without transferable shares.
    if (!held || !quantities) return undefined;
    return held.myStocks.flatMap(({ code, logo }): Transferable[] => {
      const quantity = quantities.get(code ?? '');
      // Drops stocks with a quantity of zero or no entry in the transfer list. Holding A, B and C
      // with quantities of 100 for A and 0 for B leaves one row, A with 100.
      return quantity ? [{ code, logo, quantity, subAccountNo }] : [];
    });
  });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('stock.rodizo_stock_internal_transfer.title')}
        centerTitle={false}
        testIDScreen={SCREEN}
      />
      <FlashList
        data={data ?? []}
        renderItem={drawStock}
        keyExtractor={({ code }) => code ?? ''}
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        ListEmptyComponent={
          <WListState
            state={state}
            what={t('stock.rodizo_stock_internal_transfer.what')}
            emptyMessage={t('stock.rodizo_stock_internal_transfer.empty_list')}
            onRetry={retry}
            testIDScreen={SCREEN}
          />
        }
      />
    </Box>
  );
};
