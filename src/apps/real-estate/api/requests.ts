// The customer's own requests to buy and to sell.
import { appGraphql, client, sendOnce, type ResultOf } from '@/core/graphql';

export const GET_TRADING_REQUESTS = appGraphql(`
  query get_trading_requests($input: GetTradingRequestsInput) {
    get_trading_requests(input: $input) {
      limit
      total
      page
      docs {
        __typename
        ... on BuyRequestResult {
          id
          status
          created_at
          num_of_shares
          transactions {
            deposit_withdraw {
              deposit_token
            }
          }
          sell_request {
            id
            price
            investment_package {
              id
              package_id
              offer {
                id
                property {
                  id
                  featured_image
                  name
                }
              }
            }
          }
        }
        ... on SellRequestResult {
          id
          status
          created_at
          num_of_shares
          shares_left
          price
          investment_package {
            id
            package_id
            transactions {
              deposit_withdraw {
                deposit_token
              }
            }
            offer {
              id
              property {
                id
                featured_image
                name
              }
            }
          }
        }
      }
    }
  }
`);

export type TradingRequest = NonNullable<
  NonNullable<ResultOf<typeof GET_TRADING_REQUESTS>['get_trading_requests']>['docs']
>[number];

/** Nothing comes of the request any more. */
export const isOver = ({ status }: TradingRequest) => status === 'cancelled' || status === 'expired';

const readRequests = async (status: 'waiting' | 'completed') => {
  const input = { page: 1, limit: 100, filter: { status } };
  const { data } = await client.query({ query: GET_TRADING_REQUESTS, variables: { input } });
  return data?.get_trading_requests?.docs ?? [];
};

const findRequest = async (id: string, status: 'waiting' | 'completed') =>
  (await readRequests(status)).find((one) => one.id === id);

/** Whether the customer offers shares of a package; not as long as that can't be read. */
export const isOnSale = async (packageId: string) => {
  const requests = await readRequests('waiting').catch(() => []);
  return requests.some(
    (one) => one.__typename === 'SellRequestResult' && one.investment_package?.id === packageId,
  );
};

/** A request as it stands now; undefined when that can't be read. */
export const readRequest = async (id: string) => {
  try {
    return (await findRequest(id, 'waiting')) ?? (await findRequest(id, 'completed'));
  } catch {
    return undefined;
  }
};

const CANCEL_BUY_REQUEST = appGraphql(`
  mutation cancel_buy_request($id: ID) {
    cancel_buy_request(input: { id: $id }) {
      id
    }
  }
`);

const CANCEL_SELL_REQUEST = appGraphql(`
  mutation cancel_sell_request($id: ID) {
    cancel_sell_request(input: { id: $id }) {
      id
    }
  }
`);

/** Answers the id of the request once it is cancelled. */
export const cancelRequest = (id: string, isSellRequest: boolean) =>
  sendOnce<string>(
    async (context) => {
      const variables = { id };
      if (isSellRequest) {
        const { data } = await client.mutate({ mutation: CANCEL_SELL_REQUEST, variables, context });
        return data?.cancel_sell_request?.id;
      }
      const { data } = await client.mutate({ mutation: CANCEL_BUY_REQUEST, variables, context });
      return data?.cancel_buy_request?.id;
    },
    async () => {
      const found = await findRequest(id, 'completed');
      return found?.status === 'cancelled' ? found.id : undefined;
    },
  );
