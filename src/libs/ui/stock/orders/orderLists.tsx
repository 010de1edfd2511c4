import { TransactionType } from '@/core/constants';
import { navigate, push } from '@/core/navigation';
import type { BasketOrder } from '@/core/stock/basketOrders';
import type { Order } from '@/core/stock/orders';
import type { FrsStockTransaction } from '@/core/stock/ownAccount';
import { Box, type BoxProps } from '../../atoms/Box';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { STFRSOrderItem, STFRSOrderMSItem, STFRSThemeOrderItem } from './orderItems';
import { OrderList, type OrderListProps } from './OrderList';

const DETAILS = {
  [TransactionType.GTC]: 'STGTCTransDetailScreen',
  [TransactionType.MP]: 'STMPTransDetailScreen',
  [TransactionType.ATO]: 'STATOorATCTransDetailScreen',
  [TransactionType.ATC]: 'STATOorATCTransDetailScreen',
} as const satisfies Record<TransactionType, string>;

const openTransaction = ({ matching_type, order_no }: FrsStockTransaction) => {
  const screen = DETAILS[matching_type as TransactionType] as (typeof DETAILS)[TransactionType] | undefined;
  if (screen) navigate(screen, { orderId: order_no ?? '' });
};
const openOrder = ({ id }: Order) => {
  if (id) push('STOrderDetail', { orderId: id });
};
const openBasketOrder = (orderId?: string, themeId?: string) =>
  navigate('STThemeTransDetailScreen', { orderId, themeId });

const Row = (props: BoxProps) => <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} {...props} />;

const drawTransaction = (item: FrsStockTransaction) => (
  <Row>
    <STFRSOrderItem item={item} onPress={openTransaction} />
  </Row>
);
const drawOrder = (item: Order) => (
  <Row>
    <STFRSOrderMSItem item={item} onPress={openOrder} />
  </Row>
);
const drawBasketOrder = (item: BasketOrder) => (
  <Row>
    <STFRSThemeOrderItem item={item} onPress={openBasketOrder} />
  </Row>
);

const idOf = ({ id }: { id?: string | null }) => id ?? '';

/** Orders of the own account as the older service keeps them. */
export const STFRSOrderList = (props: OrderListProps<FrsStockTransaction>) => (
  <OrderList {...props} keyOf={idOf} renderRow={drawTransaction} hasPrices />
);

/** Orders of the own account as the order service keeps them. */
export const STFRSOrderMSList = (props: OrderListProps<Order>) => (
  <OrderList {...props} keyOf={idOf} renderRow={drawOrder} hasPrices />
);

/** Orders for whole baskets. */
export const STFRSThemeOrderList = (props: OrderListProps<BasketOrder>) => (
  <OrderList {...props} keyOf={idOf} renderRow={drawBasketOrder} />
);
