import { useOnceRead, useSending } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { showFailure } from '@/core/toast';
import { useLogEvent, withoutToken } from '@/core/tracking';
import { readStateOf } from '@/core/utils';
import { useReceivedGifts, type ReceivedGift } from '../../api/receiving';
import { getClaimableGift } from '../../logic/claim';

const eventOf = (gift: ReceivedGift) => ({
  // Its beginning tells gifts apart. Whoever has all of it opens the gift.
  gift_id: gift.id?.split('-')[0] ?? '',
  gift_link: withoutToken(gift.shareLink ?? ''),
  receiver_phone: gift.receiverPhone ?? '',
  product_name: gift.type ?? '',
  status: gift.status ?? '',
  template: gift.themeInfo?.themeUrl ?? '',
  amount: gift.amount ?? 0,
});

const errorOf = (isPhoneNotMatch: boolean, isExpired: boolean) => {
  if (isPhoneNotMatch) return 'gift_receive_intro.phone_not_match' as const;
  return isExpired ? ('gift_receive_intro.gift_expired' as const) : undefined;
};

/** The gift of a link, or all that wait for the customer, and the way to claim them. */
export const useReceiving = () => {
  const { ids, fromDeeplink: isLink } = useRouteParams('GiftReceiveIntroScreen');
  const user = useAppSelector((state) => state.user);
  const logEvent = useLogEvent();
  const { gifts, loading, retry } = useReceivedGifts(isLink ? (ids[0] ?? '') : undefined);
  useOnceRead(gifts, (read) => {
    for (const gift of read) logEvent('gift_open_gift_preview', eventOf(gift));
  });

  const linked = isLink ? gifts?.[0] : undefined;
  const isExpired = linked?.status === 'expired';
  const isPhoneNotMatch = !!linked && !!user?.id && user.phone !== linked.receiverPhone;
  const isClaimed = linked?.status === 'claimed';

  const [confirm, isConfirming] = useSending(async () => {
    if (!user?.id)
      return navigate('GiftInputPhoneScreen', { phoneNumber: linked?.receiverPhone ?? undefined });
    if (isClaimed) return navigate('GiftManagementScreen', { role: 'receiver' });
    const claimable = await getClaimableGift(showFailure);
    // What the screen shows has been claimed elsewhere, or has expired since.
    if (!claimable?.length) return claimable && retry();
    for (const gift of gifts ?? []) {
      const template = isLink ? { template: gift.themeInfo?.categoryCode ?? '' } : {};
      logEvent('gift_claim_gift', { ...eventOf(gift), ...template });
    }
    return () => navigate('GiftClaimedScreen');
  });

  return {
    isLink,
    gifts,
    state: readStateOf(gifts, loading),
    retry,
    isExpired,
    isPhoneNotMatch,
    isClaimed,
    error: errorOf(isPhoneNotMatch, isExpired),
    confirm,
    isConfirming,
    close: () => navigate(user?.id ? 'HomeTabBar' : 'WelcomeScreen'),
  };
};
