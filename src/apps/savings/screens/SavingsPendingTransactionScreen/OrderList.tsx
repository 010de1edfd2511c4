import type { ReactElement } from 'react';
import type { ViewStyle } from 'react-native';
import { useWhile } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { FlashList, usePagedList, type ListPages } from '@/libs/ui';

interface OrderListProps<Order> {
  orders?: readonly Order[];
  pages: ListPages & { renew: () => unknown };
  renderOrder: (order: Order, index: number) => ReactElement;
  testIDScreen: string;
}

/** A browser must leave sideways drags to the tabs. */
const UPRIGHT = { touchAction: 'pan-y' } as ViewStyle;

/** Unpaid orders: each goes when its money has come. */
export const OrderList = <Order,>({ orders, pages, renderOrder, testIDScreen }: OrderListProps<Order>) => {
  const { t } = useTranslation();
  useWhile(!!orders?.length, pages.renew);
  const list = usePagedList({ pages, what: t('saving_pending_transaction_screen.orders'), testIDScreen });
  return (
    <FlashList
      {...list}
      data={orders}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => renderOrder(item, index)}
      contentContainerStyle={{ ...UPRIGHT, ...list.contentContainerStyle }}
    />
  );
};
