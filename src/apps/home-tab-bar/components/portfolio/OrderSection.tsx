import { Box, SCREEN_PADDING_HORIZONTAL, WPendingOrder, type PendingOrderItem } from '@/libs/ui';
import { HeaderSection } from './HeaderSection';

interface OrderSectionProps {
  title: string;
  orders: PendingOrderItem[];
  variant: 'payment' | 'confirm';
  testIDScreen: string;
}

/** Unfinished orders under their title; nothing when there are none. */
export const OrderSection = ({ title, orders, variant, testIDScreen }: OrderSectionProps) => {
  if (!orders.length) return null;
  return (
    <Box gap={12}>
      <Box marginHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <HeaderSection title={title} testIDScreen={testIDScreen} />
      </Box>
      {orders.map((order) => (
        <WPendingOrder
          key={`${order.type}-${order.id}`}
          item={order}
          variant={variant}
          testIDScreen={testIDScreen}
        />
      ))}
    </Box>
  );
};
