import { getCredentials, KEYCHAIN_KEY_ACCESS_TOKEN } from '@/core/config';
import { appGraphql, client, EndPointContext, type ApiError } from '@/core/graphql';
import { navigate, noteScreen } from '@/core/navigation';
import { store } from '@/core/state';
import { saveAccessToken } from '@/core/state/slices/auth';
import { showApiError } from '@/core/toast';

const GET_GIFT_SA_ACCOUNTS = appGraphql(`
  query get_gift_sa_accounts($page: Int, $limit: Int, $status: String, $role: String) {
    get_gift_sa_accounts(input: { page: $page, limit: $limit, filter: { status: $status, role: $role } }) {
      total
      docs {
        id
      }
    }
  }
`);

/** The id of a gift that waits for the customer, if there is one; nothing when that can't be read. */
export const getClaimableGift = async (tell = showApiError): Promise<string[] | undefined> => {
  const accessToken = await getCredentials(KEYCHAIN_KEY_ACCESS_TOKEN);
  if (accessToken) store.dispatch(saveAccessToken({ accessToken }));
  try {
    const { data } = await client.query({
      query: GET_GIFT_SA_ACCOUNTS,
      variables: { page: 1, limit: 1, role: 'receiver', status: 'claimable' },
      context: { endPoint: EndPointContext.APP },
      fetchPolicy: 'no-cache',
    });
    return (data?.get_gift_sa_accounts?.docs ?? []).flatMap(({ id }) => id ?? []);
  } catch (error) {
    tell(error as ApiError);
    return undefined;
  }
};

/** Leads a customer for whom a gift waits to it. Whoever has gone on meanwhile is led there at the next start. */
export const handleClaimGift = async (isHere = noteScreen()) => {
  const ids = await getClaimableGift();
  if (ids?.length && isHere()) navigate('GiftReceiveIntroScreen', { ids, fromDeeplink: false });
};
