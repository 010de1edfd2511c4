import { appGraphql, client, endWish, sendOnce, useWQuery, type ResultOf } from '@/core/graphql';
import { docsIn } from '@/core/utils';

const PREVIEW = `
  id
  status
  senderName
  senderPhone
  amount
  type
  expired_at
  receiverName
  receiverPhone
  themeInfo {
    themeUrl
    categoryCode
  }
  message
  shareLink
` as const;

const QUERY_GIFT_DETAIL = appGraphql(`
  query get_gift_sa_account($id: String) {
    get_gift_sa_account(input: { id: $id }) { ${PREVIEW} }
  }
`);

const GET_GIFT_SA_ACCOUNTS = appGraphql(`
  query get_gift_sa_accounts($page: Int, $limit: Int, $status: String, $role: String) {
    get_gift_sa_accounts(input: { page: $page, limit: $limit, filter: { status: $status, role: $role } }) {
      total
      docs { ${PREVIEW} }
    }
  }
`);

export type ReceivedGift = NonNullable<ResultOf<typeof QUERY_GIFT_DETAIL>['get_gift_sa_account']>;

const CLAIMABLE = { page: 1, limit: 100, role: 'receiver', status: 'claimable' };

/** The gift that a link names, or every gift that waits for the customer. */
export const useReceivedGifts = (id: string | undefined) => {
  const isLink = id !== undefined;
  const one = useWQuery(QUERY_GIFT_DETAIL, {
    variables: { id },
    skip: !isLink,
  });
  const all = useWQuery(GET_GIFT_SA_ACCOUNTS, {
    variables: CLAIMABLE,
    skip: isLink,
  });
  const gift = one.data?.get_gift_sa_account;
  return {
    // A link that was cut off on its way names none.
    gifts: isLink ? one.data && (gift ? [gift] : []) : docsIn(all.data?.get_gift_sa_accounts),
    loading: isLink ? one.loading : all.loading,
    retry: () => void (isLink ? one : all).refetch(),
  };
};

const CLAIM_GIFT_SA_ACCOUNT = appGraphql(`
  mutation claim_gift_sa_accounts {
    claim_gift_sa_accounts {
      docs {
        id
        themeInfo {
          themeUrl
        }
        amount
        message
        type
        senderName
      }
      total
    }
  }
`);

/** What was claimed, to find out what became of a claim whose answer was lost. */
const CLAIMED_GIFTS = appGraphql(`
  query claimed_gifts {
    get_gift_sa_accounts(input: { page: 1, limit: 100, filter: { status: "claimed", role: "receiver" } }) {
      docs {
        id
        themeInfo {
          themeUrl
        }
        amount
        message
        type
        senderName
        claimed_at
      }
    }
  }
`);

export type ClaimedGift = NonNullable<
  NonNullable<ResultOf<typeof CLAIM_GIFT_SA_ACCOUNT>['claim_gift_sa_accounts']>['docs']
>[number];

/**
 * Puts every gift that waits for the customer into their savings. Each claim is a wish of its own: an earlier one,
 * whose answer was lost, knows nothing of the gifts that have come since.
 */
export const claimGifts = () =>
  sendOnce<ClaimedGift[]>(
    async (context) => {
      const { data } = await client
        .mutate({ mutation: CLAIM_GIFT_SA_ACCOUNT, context })
        .finally(() => endWish(context));
      return data?.claim_gift_sa_accounts?.docs;
    },
    async (isNew) => {
      const { data } = await client.query({ query: CLAIMED_GIFTS });
      const claimed = data?.get_gift_sa_accounts?.docs?.filter((gift) => isNew(gift.claimed_at, gift.id));
      return claimed?.length ? claimed : undefined;
    },
    { idsOf: (claimed) => claimed.map(({ id }) => id) },
  );
