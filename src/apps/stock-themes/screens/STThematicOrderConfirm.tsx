/*
 * Shows an order for a theme once more before it is placed: the amount, a row about its costs and
 * the table of stocks. The whole order arrives as route parameters and goes on unchanged to the
 * PIN screen, so nothing is recalculated here. Confirming first asks whether orders are held for
 * maintenance, then logs the step, and then navigates.
 */
import { useSending } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { formatDong } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { Box, ScrollView, STButton, STHeader, STSafeAreaView, STStockTable, STWarningBox } from '@/libs/ui';
import { Headline } from '../components/Headline';
import { OrderFacts } from '../components/OrderFacts';
import { useOrderEvent } from '../logic/useOrderEvent';
import { useThemeMaintenance } from '../logic/useThemeAccess';

/**
 * Kept outside the component so that the table gets the same array on each render.
 */
const BY_WEIGHT = ['weight'] as const;

/** The order for a basket, stock by stock, before the PIN. */
export const STThematicOrderConfirm = () => {
  const { t } = useTranslation();
  const order = useRouteParams('STThematicOrderConfirm');
  const { theme, amount, stockWeights, type, isSellingAll } = order;
  const isBuy = type === 'BUY';
  const logOrder = useOrderEvent(order);
  const { isHeld, maintenanceAlert } = useThemeMaintenance();
  // A held order stops before the event, so the log counts just those confirmations that go on to
  // the PIN. The navigation is returned as a function, which leaves the moment of calling it to
  // useSending.
  const [confirm, isChecking] = useSending(async () => {
    if (await isHeld('thematic_group_order')) return;
    logOrder('next_confirm', isBuy ? undefined : { sell_option: isSellingAll ? 'full' : 'partial' });
    return () => navigate('STThematicOrderInputPinCode', order);
  });
  const inDong = formatDong(amount);
  const name = [t('stock.thematic_order_confirm.theme'), theme.name ?? ''] as const;
  // A purchase knows its sum and shows it with a minus in front. A sale shows a fixed phrase
  // instead of a number, as its costs come out of the proceeds.
  const costs = isBuy
    ? ([t('stock.thematic_order_confirm.take_from_bp'), `-${inDong}`] as const)
    : ([
        t('stock.thematic_order_confirm.sell_costs'),
        t('stock.thematic_order_confirm.taken_from_sale'),
      ] as const);
  return (
    <STSafeAreaView>
      <Box paddingHorizontal={24}>
        <STHeader backId="thematic-order-confirm.back" />
      </Box>
      <ScrollView contentContainerStyle={{ padding: 24, gap: 16 }}>
        <Headline
          logo={theme.logo_url}
          title={
            isBuy ? t('stock.thematic_order_confirm.buy_title') : t('stock.thematic_order_confirm.sell_title')
          }
          amount={inDong}
        />
        <OrderFacts rows={[name, costs]} />
        <STStockTable stocks={stockWeights} type={type} sortByKey={BY_WEIGHT} sortType="desc" />
        <Box flexDirection="row">
          <STWarningBox content={t('stock.thematic_order_confirm.buy_warning')} />
        </Box>
      </ScrollView>
      <Box paddingHorizontal={24} paddingVertical={12}>
        <STButton
          title={t('stock.thematic_order_confirm.confirm')}
          accessibilityLabel="thematic-order-confirm-screen.continue"
          loading={isChecking}
          onPress={() => void confirm()}
        />
      </Box>
      {maintenanceAlert}
    </STSafeAreaView>
  );
};
