import { appGraphql, client, sendOnce, useWQuery, type ResultOf } from '@/core/graphql';
import { GET_TRADING_REQUESTS, isOver } from './requests';

export const INVESTMENT_PACKAGES = appGraphql(`
  query investment_package($input: GetInvestmentPackagesInput) {
    investment_packages(input: $input) {
      docs {
        id
        package_id
        num_of_shares
        paid_amount
        interest_amount
        offer {
          property {
            id
            name
            featured_image
          }
        }
      }
      total
    }
  }
`);

export type ResalePackage = NonNullable<
  NonNullable<ResultOf<typeof INVESTMENT_PACKAGES>['investment_packages']>['docs']
>[number];

const CREATE_SELL_REQUEST = appGraphql(`
  mutation create_sell_request(
    $investmentPackage: ID
    $numOfShares: Int
    $wholeSale: Boolean
    $openPrice: Float
  ) {
    create_sell_request(
      input: {
        investment_package: $investmentPackage
        num_of_shares: $numOfShares
        whole_sale: $wholeSale
        price: $openPrice
      }
    ) {
      id
    }
  }
`);

interface Sale {
  investmentPackage: string;
  numOfShares: number;
  wholeSale: boolean;
  /** Of one share, unrounded. */
  openPrice: number;
}

/** Puts shares up for sale; answers the id of the request. */
export const createSellRequest = (sale: Sale) =>
  sendOnce<string>(
    async (context) => {
      const { data } = await client.mutate({ mutation: CREATE_SELL_REQUEST, variables: sale, context });
      return data?.create_sell_request?.id;
    },
    async (isNew) => {
      const input = { page: 1, limit: 20 };
      const { data } = await client.query({ query: GET_TRADING_REQUESTS, variables: { input } });
      return data?.get_trading_requests?.docs?.find(
        (one) =>
          one.__typename === 'SellRequestResult' &&
          one.investment_package?.id === sale.investmentPackage &&
          one.num_of_shares === sale.numOfShares &&
          one.price === sale.openPrice &&
          isNew(one.created_at, one.id, isOver(one)),
      )?.id;
    },
    {
      idsOf: (id) => [id],
      beside: ['wholeSale'],
      again: { kind: 'property_sale', what: `${sale.numOfShares}` },
    },
  );

const SELL_REQUEST = appGraphql(`
  query sell_request($id: ID) {
    sell_request(input: { id: $id }) {
      id
      created_at
      price
      num_of_shares
      investment_package {
        package_id
        offer {
          property {
            name
          }
        }
      }
    }
  }
`);

export const useSellRequest = (id: string) => useWQuery(SELL_REQUEST, { variables: { id } });
