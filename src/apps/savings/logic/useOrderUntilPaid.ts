import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { replaceSteps, type RouteName } from '@/core/navigation';
import { hasArrived, useFollowedOrder, type OrderReference } from '@/core/savings';

const STEPS: readonly RouteName[] = ['OnboardingSAPaymentScreen', 'OnboardingSAPaymentDetailScreen'];

/** An order on its way through the steps of its transfer: the result takes their place once the money has arrived. */
export const useOrderUntilPaid = ({ id, type }: OrderReference) => {
  const followed = useFollowedOrder({ id, type });
  const { order } = followed;
  const isOver = useIsFocused() && !!order && hasArrived(order);
  useEffect(() => {
    if (isOver) replaceSteps(STEPS, 'OnboardingSAPaymentResultScreen', { id, type });
  }, [isOver, id, type]);
  return followed;
};
