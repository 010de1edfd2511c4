// What the company has sold, and what customers offer each other.
import { Platform } from 'react-native';
import { appGraphql, client, sendOnce, type ResultOf } from '@/core/graphql';
import { showApiError } from '@/core/toast';
import { GET_TRADING_REQUESTS, isOver } from './requests';

export const PRIMARY_SELL_OFFERS = appGraphql(`
  query primary_sell_offers($page: Int, $limit: Int, $filter: OfferFilterInput) {
    primary_sell_offers(input: { page: $page, limit: $limit, filter: $filter }) {
      total
      docs {
        id
        price_per_share
        price_confirmed
        property {
          id
          apartment_info
          property_class
          featured_image
          name
          address {
            locality
          }
        }
      }
    }
  }
`);

export type PrimaryOffer = NonNullable<
  NonNullable<ResultOf<typeof PRIMARY_SELL_OFFERS>['primary_sell_offers']>['docs']
>[number];

export const SELL_REQUESTS = appGraphql(`
  query sell_requests($input: GetSellRequestsInput) {
    sell_requests(input: $input) {
      docs {
        id
        my_buy_request {
          id
        }
        user {
          id
          first_name
          avatar
        }
        shares_left
        num_of_shares
        paid_amount_per_share
        price
        diff_price
        investment_package {
          offer {
            property_price
            num_of_shares
            property {
              id
              name
              featured_image
            }
          }
        }
      }
    }
  }
`);

export type OpenSellRequest = NonNullable<
  NonNullable<ResultOf<typeof SELL_REQUESTS>['sell_requests']>['docs']
>[number];

const OPEN_SELL_REQUEST = appGraphql(`
  query open_sell_request($id: ID) {
    sell_request(input: { id: $id }) {
      id
      price
      shares_left
    }
  }
`);

/** What an offer has left by now, and for which price; nothing when that can't be read. */
export const readSellRequest = async (id: string) => {
  const { data } = await client.query({ query: OPEN_SELL_REQUEST, variables: { id } });
  return data?.sell_request;
};

const CREATE_BUY_REQUEST = appGraphql(`
  mutation create_buy_request($input: CreateBuyRequestInput) {
    create_buy_request(input: $input) {
      id
      transactions {
        id
        status
        amount
      }
    }
  }
`);

interface Purchase {
  sell_request: string;
  num_of_shares: number;
  /** Of one share. */
  price: number;
}

/** Takes shares of a sell request; answers the id of the buy request. */
export const createBuyRequest = (purchase: Purchase) =>
  sendOnce<string>(
    async (context) => {
      const { data } = await client.mutate({
        mutation: CREATE_BUY_REQUEST,
        variables: { input: { ...purchase, platform: Platform.OS } },
        context,
      });
      return data?.create_buy_request?.id;
    },
    async (isNew) => {
      const input = { page: 1, limit: 20 };
      const { data } = await client.query({ query: GET_TRADING_REQUESTS, variables: { input } });
      return data?.get_trading_requests?.docs?.find(
        (one) =>
          one.__typename === 'BuyRequestResult' &&
          one.sell_request?.id === purchase.sell_request &&
          one.num_of_shares === purchase.num_of_shares &&
          isNew(one.created_at, one.id, isOver(one)),
      )?.id;
    },
    { idsOf: (id) => [id], again: { kind: 'property_purchase', what: `${purchase.num_of_shares}` } },
  );

const BUY_REQUEST = appGraphql(`
  query buy_request($id: ID) {
    buy_request(input: { id: $id }) {
      id
      status
      sell_request {
        id
        investment_package {
          id
          prefix_package_id
          offer {
            property {
              name
            }
          }
        }
      }
      transactions {
        id
        amount
        reward_amount
        created_at
        confirmed_payment
        deposit_withdraw {
          amount
          prefix_deposit_token
          deposit_token
        }
      }
    }
  }
`);

export const readBuyRequest = async (id: string, isRepeated = false) => {
  try {
    const { data } = await client.query({ query: BUY_REQUEST, variables: { id } });
    return data?.buy_request;
  } catch (error) {
    if (!isRepeated) showApiError(error);
    return undefined;
  }
};
