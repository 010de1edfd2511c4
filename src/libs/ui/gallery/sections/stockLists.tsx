import type { ThemeBasketGroupOrder } from '@/core/stock/basketOrders';
import type { Order } from '@/core/stock/orders';
import type { FrsStockTransaction } from '@/core/stock/ownAccount';
import { Box } from '../../atoms/Box';
import { STStockListing } from '../../stock/lists/STStockListing';
import { STStockTable } from '../../stock/lists/STStockTable';
import { STFRSOrderItem, STFRSThemeOrderItem } from '../../stock/orders/orderItems';
import { STFRSOrderMSList } from '../../stock/orders/orderLists';
import type { MarketDepth } from '../../stock/prices/depth';
import { STMarketDept } from '../../stock/prices/STMarketDept';
import { STPriceIndex } from '../../stock/prices/STPriceIndex';
import { STRcmdCard } from '../../stock/prices/STRcmdCard';
import { Sample } from '../Sample';

const order = (id: string, more: object) =>
  ({
    id,
    created_at: id < '3' ? '2026-12-22T03:00:00Z' : '2026-12-18T03:00:00Z',
    instrument: 'VNM',
    origin: 'I',
    bidask_type: 'BUY',
    matching_type: 'MP',
    status: 'FULLY_FILLED',
    quantity: 12.5,
    matching_price: 64_300,
    total_amount_placed: 803_750,
    total_pending_amount: 803_750,
    commission: 1200,
    tax_amount: 800,
    ...more,
  }) as Order;

const ORDERS = [
  order('1', {}),
  order('2', { bidask_type: 'SELL', instrument: 'HPG', matching_type: 'GTC', status: 'QUEUED' }),
  order('3', { matching_type: 'STG', origin: 'stock_gift_first_order', quantity: 0.5 }),
  order('4', {
    instrument: 'FPT',
    matching_type: 'ATO',
    status: 'REJECTED',
    total_amount_placed: 12_803_750_000,
  }),
];

const BASKET_ORDER = {
  id: '1',
  group_order: {
    id: '1',
    bidask_type: 'BUY',
    status: 'PENDING_ACCEPTED',
    total_pending_amount: 5_000_000,
    fully_filled_order_count: 3,
    total_order_count: 8,
  },
  theme_basket: { theme: { id: '1', name: 'Năng lượng xanh' } },
} as ThemeBasketGroupOrder;

const TRANSACTION = {
  order_no: '1',
  stock_code: 'MWG',
  origin: 'I',
  bidask_type: 'S',
  matching_type: 'GTC',
  status: 'CA',
  quantity: 3,
  total_pending_amount: 190_000,
} as FrsStockTransaction;

const STOCKS = [
  {
    code: 'VNM',
    name: 'CTCP Sữa Việt Nam',
    price_data: { latest_price: 64_300, change: -150, percentage_change: -0.2 },
  },
  {
    code: 'FPT',
    name: 'CTCP FPT',
    price_data: { latest_price: 131_200, previous_close: 129_900, percentage_change: 1 },
  },
  { code: 'HPG', name: 'CTCP Tập đoàn Hoà Phát', price_data: null },
];

const DAY = { floorValue: 59_800, refValue: 64_300, ceilValue: 68_800 };

const DEPTH: MarketDepth = {
  buy: [
    [64_200, 12_300],
    [64_100, 25_000],
    [59_800, 4000],
  ],
  sell: [
    [64_300, 8200],
    [64_400, 18_000],
    [68_800, 31_000],
  ],
};

export const StockPricesSection = () => (
  <>
    <Sample name="STPriceIndex: known, unknown">
      <Box gap={12}>
        <STPriceIndex {...DAY} />
        <STPriceIndex />
      </Box>
    </Sample>
    <Sample name="STMarketDept">
      <STMarketDept data={DEPTH} {...DAY} />
    </Sample>
    <Sample name="STRcmdCard: with advice, without">
      <Box gap={12}>
        <STRcmdCard sellValue={1} holdValue={2} buyValue={5} targetPrice={72_400} profit={12.6} />
        <STRcmdCard />
      </Box>
    </Sample>
  </>
);

export const StockListsSection = () => (
  <>
    <Sample name="STFRSOrderMSList">
      <Box height={480} marginHorizontal={-16}>
        <STFRSOrderMSList orderList={ORDERS} />
      </Box>
    </Sample>
    <Sample name="STFRSOrderItem, STFRSThemeOrderItem">
      <STFRSOrderItem item={TRANSACTION} />
      <STFRSThemeOrderItem item={BASKET_ORDER} />
    </Sample>
    <Sample name="STStockTable">
      <STStockTable
        type="BUY"
        sortByKey={['quantity', 'code']}
        sortType="desc"
        stocks={[
          { code: 'VNM', quantity: 1.239, latestPrice: 64_300 },
          { code: 'FPT', quantity: 12, latestPrice: 131_200, status: 'FULLY_FILLED' },
          { code: 'HPG', quantity: 1.15, latestPrice: 27_400, status: 'QUEUED' },
        ]}
      />
    </Sample>
    <Sample name="STStockListing">
      <Box height={320} marginHorizontal={-16}>
        <STStockListing dataStockCard={STOCKS} onPress={() => undefined} refresh={() => Promise.resolve()} />
      </Box>
    </Sample>
  </>
);
