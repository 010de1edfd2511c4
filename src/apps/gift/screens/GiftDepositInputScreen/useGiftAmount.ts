import { useCallback, useState } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useVisits } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { updatePurchaseInfo } from '@/core/state/slices/gift';
import { tx } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { useRemainingAmount } from '../../api/composing';
import { checkValidAmount } from '../../logic/amounts';
import type { GiftProductConfig } from '../../logic/productSwitch';
import type { GiftProduct } from './GiftListProduct';

export const LEAST = 200_000;
export const MOST = 10_000_000;

/** What the receiver may still be given; it is known once the receiver is a customer. */
const useRemaining = () => {
  const receiverId = useAppSelector(({ gift }) => gift.purchaseInfo.userId);
  const read = useRemainingAmount();
  const [remaining, setRemaining] = useState<{
    receiverId: string;
    most?: number | null;
    limit?: number | null;
  }>();
  const load = useLatest(async () => {
    if (!receiverId) return;
    const { data } = await read({ variables: { input: { receiverId } } });
    const { externalRemainingAmount: most, limitAmount: limit } = data?.get_gift_sa_remaining_amount ?? {};
    if (data) setRemaining({ receiverId, most, limit });
  });
  useVisits(useCallback(() => void load.current(), [load]));
  return remaining?.receiverId === receiverId ? remaining : undefined;
};

/** The amount that the sender types, judged anew whenever a limit changes. */
export const useGiftAmount = () => {
  const { phoneNumber } = useRouteParams('GiftDepositInputScreen');
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const { data: config } = useSubscriberDocument<GiftProductConfig>(DocumentPath.config_gift_product);
  const remaining = useRemaining();
  const [amount, setAmount] = useState(0);
  /** As it was typed: what is above the most stays wrong, though the field shows the most. */
  const [typed, setTyped] = useState(0);
  const [product, setProduct] = useState<GiftProduct>();

  const { min: least = LEAST, max = MOST } = config.deposit_range ?? {};
  const room = remaining?.most ?? max;
  // Less than the least gift is no room.
  const most = room < least ? 0 : room;
  const error = checkValidAmount(typed, { least, most, limit: remaining?.limit ?? max });

  const take = (value: number) => {
    setTyped(value);
    setAmount(value);
  };
  const type = (value: number) => {
    setTyped(value);
    setAmount(value > most && most !== 0 ? most : value);
  };
  const confirm = () => {
    if (error || amount < least || !product || product.type === 'other') return;
    const { id: productId, type: productType, name } = product;
    logEvent('gift_input_amount', {
      product_id: productId,
      product_name: tx(name) || productType,
      product_type: productType,
      amount,
    });
    dispatch(updatePurchaseInfo({ amount, productType, productId }));
    navigate('GiftCreationScreen', { phoneNumber });
  };
  return { amount, error, least, most, take, type, setProduct, confirm };
};
