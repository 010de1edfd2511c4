import { useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { replaceSteps, useRouteParams, type RouteName } from '@/core/navigation';
import { useUnclearOrder } from '@/core/savings';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import type { PaymentMethod } from '@/libs/ui';
import { createSellOrder, type CreatedSale } from '../../api/orders';

const STEPS: readonly RouteName[] = ['MFAccountDetailScreen', 'MFSellInputScreen', 'MFSellConfirmScreen'];

/** Where the money goes; a second press places the order. */
export const useSale = (code: string) => {
  const { accountId, amount: units, percent } = useRouteParams('MFSellConfirmScreen');
  const [receivingSource, setReceivingSource] = useState<PaymentMethod>('bank_transfer');
  const [isAsking, setIsAsking] = useState(false);
  const logEvent = useLogEvent();
  const unclear = useUnclearOrder<CreatedSale>();

  const goOn = (order: CreatedSale) =>
    replaceSteps(STEPS, 'MFSellSuccessScreen', {
      assetCode: order.asset?.code ?? '',
      orderCode: order.code ?? '',
      createdAt: order.created_at ?? '',
      receivingSource: order.receive_method ?? receivingSource,
      units: order.total_units ?? units,
    });

  const [placeOnce, isPlacing] = usePlacing(async () => {
    setIsAsking(false);
    const sold = { asset_code: code, product_type: 'mf' };
    logEvent('confirm_sell', { ...sold, package_id: accountId, units });
    logEvent('mf_sell_confirm', {
      ...sold,
      partner: 'mavelo',
      quantity: units,
      receiving_account: receivingSource === 'bank_transfer' ? 'bank_account' : 'fs',
      is_over_redemption_limit: false,
    });
    const { answer, refusal, findOut } = await createSellOrder(
      { account_id: accountId, sell_units: units, receive_method: receivingSource },
      percent,
    );
    if (answer) return () => goOn(answer);
    if (refusal) return showFailure(refusal);
    unclear.begin(findOut);
  });

  return {
    units,
    receivingSource,
    setReceivingSource,
    isAsking,
    ask: () => setIsAsking(true),
    dismiss: () => setIsAsking(false),
    confirm: placeOnce,
    isPlacing,
    isUnclear: unclear.isUnclear,
    seeOrders: unclear.findOr(goOn, () => replaceSteps(STEPS, 'MFAccountListingScreen')),
  };
};
