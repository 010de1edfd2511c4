import { useState } from 'react';
import { MAVELO_SAVING_PRODUCTS } from '../constants';
import { navigate, popToTop, type RouteName } from '../navigation';
import { useAppSelector } from '../state';
import { useTranslation } from '../texts';
import { serverNow } from '../utils';
import { useSavingContract } from './contract';
import { useFollowedOrder, type OrderReference } from './payableOrder';

/**
 * An unpaid order, as the payment screen by bank transfer takes it. Without a service contract the customer's word that
 * the money was sent leads to the contract, and tells the server nothing: the order stays among the unpaid ones. `screen`
 * is where the identity check began then.
 */
export const useOrderPayment = (reference: OrderReference, screen: RouteName) => {
  const { tx } = useTranslation();
  const { order, isLoading, retry } = useFollowedOrder(reference);
  const { shouldGoToContractFlow } = useSavingContract();
  const userInvested = useAppSelector(({ user }) => user?.status === 'invested');
  const [openedAt] = useState(() => new Date(serverNow()));
  const isDeclared = order?.isDeclared ?? false;
  const openContract = () => {
    popToTop();
    navigate('ContractIntroductionScreen', { fromScreen: screen });
  };
  const leadsToContract = MAVELO_SAVING_PRODUCTS.includes(reference.type) && shouldGoToContractFlow;
  return {
    productType: reference.type,
    orderId: order?.paymentId ?? '',
    packageId: order?.content ?? '',
    packageIdWithoutRefix: order?.code ?? '',
    productName: order?.productName ? tx(order.productName) : '',
    amount: order?.due ?? 0,
    reward_amount: order?.reward ?? 0,
    created_at: order?.createdAt ?? openedAt,
    isConfirmedPayment: isDeclared,
    initialVariant: isDeclared ? ('info' as const) : ('payment' as const),
    isCancelled: order?.isCancelled ?? false,
    isPaid: order?.isDone ?? false,
    isUnsigned: leadsToContract && order?.isUnsigned,
    loading: isLoading,
    onRetry: retry,
    userInvested,
    onPressConfirm: leadsToContract ? openContract : undefined,
  };
};
