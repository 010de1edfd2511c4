import { appGraphql, client, EndPointContext } from '@/core/graphql';
import { navigate } from '@/core/navigation';
import { store } from '@/core/state';

const QUERY_GIFT_DETAIL = appGraphql(`
  query get_gift_sa_account($id: String) {
    get_gift_sa_account(input: { id: $id }) {
      id
      status
      receiverId
      senderId
    }
  }
`);

/** Answers what opens a gift where its status and the customer's side of it belong. */
export const handleDeepLinkGifting = async (id: string) => {
  const { user } = store.getState();
  try {
    const { data } = await client.query({
      query: QUERY_GIFT_DETAIL,
      variables: { id },
      context: { endPoint: EndPointContext.APP },
      fetchPolicy: 'no-cache',
    });
    const gift = data?.get_gift_sa_account;
    const isSender = !!user?.id && user.id === gift?.senderId;
    if (gift?.status !== 'claimable')
      return () => navigate('GiftStatusTrackingScreen', { id: gift?.id ?? undefined });
    if (isSender) return () => navigate('GiftStatusTrackingScreen', { id });
    return () => navigate('GiftReceiveIntroScreen', { ids: [id], fromDeeplink: false });
  } catch {
    return () => navigate('GiftHomeScreen');
  }
};
