import { useCallback } from 'react';
import { useDisclosure, useFocusedRead, useSending } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useOrderPhase, withShareUnit } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showFailure } from '@/core/toast';
import { formatNumber } from '@/core/utils';
import {
  Box,
  Center,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STRowText,
  STText,
  WListState,
  WPlaceholderFacts,
  WSubmitButton,
} from '@/libs/ui';
import { readConversion, type ConversionRequest } from '../api/conversions';
import { TaxValue } from '../components/conversion/TaxValue';
import { TradingHoursNotice } from '../components/conversion/TradingHoursNotice';
import { averagePrice, money } from '../logic/money';
import { useBuyBack } from '../logic/useBuyBack';

const ID = 'conversion_detail';
const text = 'stock.conversion_detail';

const Facts = (request: ConversionRequest) => {
  const { t } = useTranslation();
  return (
    <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 12, alignItems: 'center' }}>
      <Center width={50} height={50} borderRadius={25} backgroundColor={themeColors.primary5}>
        <STText bold size={12}>
          {request.instrument}
        </STText>
      </Center>
      <STText bold size={16} lineHeight={24} textAlign="center">
        {t(`${text}.money_transferred_to_rodizo`)}
      </STText>
      <STText semiBold size={32} lineHeight={42} color={themeColors.primary100}>
        {money(request.total_transfer_amount)}
      </STText>
      <Box width="100%" paddingHorizontal={16} borderRadius={16} backgroundColor={themeColors.primary5}>
        <STRowText label={t(`${text}.order_type`)} value={t(`${text}.transfer_to_stock`)} />
        <STRowText
          label={t(`${text}.quantity`)}
          value={withShareUnit(formatNumber(request.executed_quantity ?? 0, { decimalCount: 2 }))}
        />
        <STRowText
          label={t(`${text}.average_match_price`)}
          value={averagePrice(request.average_matching_price)}
        />
        <STRowText label={t(`${text}.stock_value`)} value={money(request.total_amount_placed)} />
        <STRowText label={t(`${text}.tax`)} value={<TaxValue request={request} />} />
        <STRowText
          label={t(`${text}.transfer_promo`)}
          value={request.reward_amount ? money(request.reward_amount) : '--'}
        />
        <STRowText label={t(`${text}.total_transfer_value`)} value={money(request.total_transfer_amount)} />
        <STRowText label={t(`${text}.code`)} value={request.code ?? ''} />
      </Box>
    </ScrollView>
  );
};

/** A stock that has moved to the partner as money, and the way to buying it back there. */
export const STConversionDetailScreen = () => {
  const { t } = useTranslation();
  const { id = '' } = useRouteParams('STConversionDetailScreen');
  const read = useCallback(async () => (id ? readConversion(id) : undefined), [id]);
  const { data, state, retry } = useFocusedRead(read);
  const { readPhase } = useOrderPhase();
  const buyBack = useBuyBack();
  const { isVisible, onShow, onHide } = useDisclosure();
  const [onPressBuyStock, isAsking] = useSending(async () => {
    const { isKnown, tradingTime } = await readPhase();
    if (!isKnown) return showFailure();
    if (tradingTime !== 'in-hour') return onShow();
    if (!data) return undefined;
    const { instrument, average_matching_price: price, executed_quantity: quantity } = data;
    return buyBack(data, { symbol: instrument ?? '', price: price ?? 0, quantity: quantity ?? 0 });
  });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar testIDScreen={ID} />
      {data ? (
        <Facts {...data} />
      ) : (
        <WListState
          padding={SCREEN_PADDING_HORIZONTAL}
          state={state}
          what={t(`${text}.what`)}
          placeholder={<WPlaceholderFacts />}
          onRetry={retry}
          testIDScreen={ID}
        />
      )}
      {data ? (
        <WSubmitButton
          label={t(`${text}.place_order_by_rodizo_account`)}
          accessibilityLabel="buy-stock"
          disabled={!data.instrument}
          loading={isAsking}
          onPress={onPressBuyStock}
        />
      ) : null}
      <TradingHoursNotice visible={isVisible} onClose={onHide} />
    </Box>
  );
};
