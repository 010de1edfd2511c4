import { useLogEvent } from '@/core/tracking';
import type { ThematicOrderParams } from './basketOrder';

/** Tells of a step of an order: `thematic_order_buy_…` or `thematic_order_sell_…`. */
export const useOrderEvent = ({ theme, type, amount, ...order }: ThematicOrderParams) => {
  const logEvent = useLogEvent();
  return (step: string, more?: object) =>
    logEvent(`thematic_order_${type === 'BUY' ? 'buy' : 'sell'}_${step}`, {
      theme_id: theme.id,
      theme_name: theme.name,
      subscription_plan: order.subscriptionPlan,
      order_type: 'MP',
      number_of_stocks: order.stockWeights.length,
      basket_amount: amount,
      ...more,
    });
};
