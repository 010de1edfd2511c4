import { useFocusedRead, useOnceRead, useWhile } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useLogEvent } from '@/core/tracking';
import { serverNow } from '@/core/utils';
import { useReadGift, type FollowedGift } from '../../api/following';

/** A gift as it stands at each visit, and the way to pay for it as long as its money has not arrived. */
export const useFollowedGift = () => {
  const { id } = useRouteParams('GiftStatusTrackingScreen');
  const userId = useAppSelector(({ user }) => user?.id);
  const logEvent = useLogEvent();
  const read = useReadGift();
  const sideOf = ({ senderId }: FollowedGift) => (userId && senderId === userId ? 'sender' : 'receiver');

  const reading = useFocusedRead(async (isRepeated) => {
    const { data } = await read({ variables: { id }, ...(isRepeated && { onError: () => undefined }) });
    return data?.get_gift_sa_account;
  });
  const { data: gift, repeat } = reading;
  useOnceRead(gift, (opened) =>
    logEvent('gift_view_detail', {
      package_id: opened.packageId ?? '',
      receiver_user_id: opened.receiverId ?? '',
      receiver_phone: opened.receiverPhone ?? '',
      product_id: opened.packageInfo?.offer?.id ?? '',
      product_name: 'Tích lũy không kỳ hạn',
      product_type: 'fs',
      status: opened.status ?? '',
      template: opened.themeInfo?.themeUrl ?? '',
      amount: opened.amount ?? 0,
      tab: sideOf(opened),
    }),
  );
  useWhile(gift?.status === 'new', repeat);
  const openPayment = () => {
    const { packageInfo: pack } = gift ?? {};
    navigate('GiftPaymentInfoScreen', {
      id: gift?.packageId ?? undefined,
      createdAt: pack?.created_at ?? new Date(serverNow()).toISOString(),
      amount: gift?.amount ?? undefined,
      code: pack?.prefix_package_id ?? undefined,
      status: pack?.status ?? undefined,
      codeWithoutRefix: pack?.package_id ?? undefined,
      receiverId: gift?.receiverId ?? undefined,
    });
  };
  return { ...reading, gift, side: gift && sideOf(gift), openPayment } as const;
};
