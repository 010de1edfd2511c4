import type { ReactNode } from 'react';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { HStack } from '../molecules/HStack';

export interface MFOrderSectionProps<Order> {
  title: string;
  orders: readonly Order[];
  renderOrder: (order: Order) => ReactNode;
  /** Beside the title: the way to all of them. */
  link?: ReactNode;
}

/** Orders of a holding under their title; nothing when there are none. */
export const MFOrderSection = <Order,>({ title, orders, renderOrder, link }: MFOrderSectionProps<Order>) =>
  orders.length ? (
    <Box gap={12}>
      <HStack>
        <Text bold size={16} lineHeight={24}>
          {title}
        </Text>
        {link}
      </HStack>
      {orders.map(renderOrder)}
    </Box>
  ) : null;
