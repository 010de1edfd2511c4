import { useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { setsStockTransferInfo } from '@/core/state/slices/stock';
import { calculatePlacePrice, formatStockPrice, withPriceUnit, withShareUnit } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, NavigationBar, STRowText, STText } from '@/libs/ui';
import { previewStock } from '../api/conversions';
import { PreviewPage } from '../components/conversion/PreviewPage';
import { money } from '../logic/money';

const ID = 'confirm_stock_transfer';
const text = 'stock.transfer_stock_selection';

const Promotion = ({ reward }: { reward: number }) => {
  const { t } = useTranslation();
  return (
    <Box alignItems="flex-end" gap={4}>
      <STText bold>{`+${money(reward)}`}</STText>
      <Box
        paddingHorizontal={8}
        paddingVertical={2}
        borderRadius={12}
        backgroundColor={themeColors.positive10}
      >
        <STText size={12} lineHeight={16} color={themeColors.positive100}>
          {t(`${text}.mavelo_promo`)}
        </STText>
      </Box>
    </Box>
  );
};

/** What the sale of a stock will bring to the partner, before the PIN releases it. */
export const STTransferStockConfirmScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { code } = useRouteParams('STTransferStockConfirmScreen');
  const { data, state, retry } = useFocusedRead(() => previewStock(code));
  const confirm = () => {
    if (!data) return;
    const { estimatedPrice, sellableQuantity } = data;
    // The customer buys the shares back at the partner.
    const orderPrice = calculatePlacePrice(estimatedPrice ?? 0);
    dispatch(setsStockTransferInfo({ orderPrice, orderQuantity: sellableQuantity ?? 0 }));
    navigate('STFRSTransferPinCodeScreen', { flow: 'stock', code });
  };
  const tax = data?.estimatedTaxAmount;
  const reward = data?.estimatedRewardAmount;
  return (
    <PreviewPage
      bar={<NavigationBar title={t(`${text}.confirm_info`)} centerTitle={false} testIDScreen={ID} />}
      what={t(`${text}.preview`)}
      state={state}
      retry={retry}
      isPossible={!!data}
      onConfirm={confirm}
      testIDScreen={ID}
    >
      {data && (
        <Box padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
          <STRowText label={t(`${text}.code`)} value={data.instrument ?? code} />
          <STRowText
            label={t(`${text}.quantity`)}
            value={withShareUnit(formatNumber(data.sellableQuantity ?? 0, { decimalCount: 2 }))}
          />
          <STRowText
            label={t(`${text}.temp_price`)}
            value={withPriceUnit(formatStockPrice(data.estimatedPrice ?? 0))}
          />
          <STRowText label={t(`${text}.temp_sell_value`)} value={money(data.estimatedTotalSellingAmount)} />
          <STRowText label={t(`${text}.tax`)} value={tax ? `-${money(tax)}` : money(0)} />
          <STRowText
            label={t(`${text}.transfer_promo`)}
            value={reward ? <Promotion reward={reward} /> : '--'}
          />
          <Box borderTopWidth={1} borderTopColor={themeColors.breakLine}>
            <STRowText
              label={t(`${text}.temp_total_value`)}
              value={
                <STText bold size={16} lineHeight={24} color={themeColors.primary100}>
                  {money(data.estimatedTotalTransferAmount)}
                </STText>
              }
            />
          </Box>
        </Box>
      )}
    </PreviewPage>
  );
};
