import { PlusCircleIcon } from 'phosphor-react-native/src/icons/PlusCircle';
import { goBack, push } from '@/core/navigation';
import { formatAmount, withShareUnit } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  Box,
  CloseButton,
  ScrollView,
  STButton,
  STKeyboard,
  STMeansPill,
  STSafeAreaView,
  STText,
  TouchArea,
  MessageText,
} from '@/libs/ui';
import type { Side } from '../logic/limitOrders';
import { useOrderInput, type Field } from '../logic/useOrderInput';
import { MarketBox } from './MarketBox';

const LABELS = {
  Buy: {
    title: 'stock.ws_buy.buy_stock_label',
    price: 'stock.ws_buy.order_price',
    qty: 'stock.ws_buy.order_quantity_place',
    value: 'stock.ws_buy.order_value_place',
    goOn: 'stock.ws_buy.continue_label',
  },
  Sell: {
    title: 'stock.ws_sell.sell_stock_label',
    price: 'stock.ws_sell.price_want_to_sell',
    qty: 'stock.ws_sell.amount_want_to_sell',
    value: 'stock.ws_sell.selling_value',
    goOn: 'stock.ws_sell.continue_label',
  },
} as const;

/** What there is to buy for, or to sell. */
const Means = ({ side, means }: { side: Side; means?: number }) => {
  const { t } = useTranslation();
  if (side === 'Sell')
    return (
      <STMeansPill text={t('stock.ws_sell.sellable_quantity', { sellableQuantity: formatAmount(means) })} />
    );
  return (
    <STMeansPill
      accessibilityLabel="go-to-deposit"
      spokenLabel={t('stock.ws_buy.deposit')}
      text={t('stock.ws_buy.buying_power', { buyingPower: formatAmount(means, true) })}
      onPress={() => push('STWSDeposit')}
    >
      <PlusCircleIcon size={16} weight="fill" color={themeColors.primary100} />
    </STMeansPill>
  );
};

interface FieldRowProps {
  name: 'focus-price' | 'focus-quantity';
  label: string;
  value: string;
  isFocused: boolean;
  onPress: () => void;
}

const FieldRow = ({ name, label, value, isFocused, onPress }: FieldRowProps) => (
  <TouchArea
    accessibilityLabel={name}
    isChosen={isFocused}
    flexDirection="row"
    justifyContent="space-between"
    alignItems="center"
    gap={12}
    paddingHorizontal={16}
    paddingVertical={12}
    borderRadius={16}
    borderWidth={1}
    borderColor={isFocused ? themeColors.primary100 : themeColors.inputBorder}
    backgroundColor={themeColors.inputBackground}
    onPress={onPress}
  >
    <STText color={themeColors.text70}>{label}</STText>
    <STText
      bold
      size={24}
      lineHeight={32}
      flexShrink={1}
      numberOfLines={1}
      adjustsFontSizeToFit
      color={isFocused ? themeColors.primary100 : themeColors.text100}
    >
      {value}
    </STText>
  </TouchArea>
);

/** A limit order at the broker: its price and its shares are typed beside what the market offers. */
export const OrderInput = ({ side }: { side: Side }) => {
  const { t } = useTranslation();
  const input = useOrderInput(side);
  const { code, focused, setFocused } = input;
  const labels = LABELS[side];
  const leave = () => setFocused(undefined);
  const field = (name: Field) => ({
    label: t(labels[name]),
    isFocused: focused === name,
    onPress: () => setFocused(name),
  });
  return (
    <STSafeAreaView>
      <Box
        flexDirection="row"
        alignItems="flex-start"
        paddingHorizontal={24}
        paddingTop={12}
        paddingBottom={12}
      >
        <Box flex={1} gap={8}>
          <STText bold size={24} lineHeight={32}>
            {`${t(labels.title)} ${code}`}
          </STText>
          <Means side={side} means={input.means} />
        </Box>
        <CloseButton accessibilityLabel="close-frs-buy" size={24} onPress={goBack} />
      </Box>
      <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1 }}>
        <TouchArea
          flexGrow={1}
          paddingHorizontal={24}
          paddingBottom={24}
          gap={12}
          accessibilityRole="none"
          onPress={leave}
        >
          <FieldRow name="focus-price" value={input.price} {...field('price')} />
          <FieldRow name="focus-quantity" value={withShareUnit(input.qty)} {...field('qty')} />
          {input.error ? <MessageText textAlign="center">{input.error}</MessageText> : null}
          <MarketBox
            side={side}
            latestPrice={input.latestPrice}
            stats={input.stockStatsMap}
            depth={input.matchChartData}
            onRefresh={input.refresh}
          />
        </TouchArea>
      </ScrollView>
      {focused ? <STKeyboard hideSpecialKey={focused === 'qty'} onKeyPressed={input.pressKey} /> : null}
      <TouchArea
        accessibilityLabel="bottom-area"
        accessibilityRole="none"
        paddingHorizontal={24}
        paddingVertical={12}
        gap={12}
        onPress={leave}
      >
        <Box flexDirection="row" justifyContent="space-between">
          <STText color={themeColors.text70}>{t(labels.value)}</STText>
          <STText bold>{inDong(input.estimateAmount)}</STText>
        </Box>
        <STButton title={t(labels.goOn)} accessibilityLabel="continue" onPress={input.goOn} />
      </TouchArea>
    </STSafeAreaView>
  );
};
