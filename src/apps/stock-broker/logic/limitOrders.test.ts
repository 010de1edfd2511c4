import { act, renderHook } from '@testing-library/react-native';
import { checkLimitOrder } from './limitOrders';
import { useUserInput } from './useUserInput';

// 100 shares at 16,100 đ cost 1,610,000 đ. The broker's fee is no matter of the buying power that it names.
const day = { side: 'Buy', floor: 15_000, ceiling: 17_200, means: 1_610_000 } as const;
const wide = { side: 'Buy', floor: 1_000, ceiling: 90_000, means: 10 ** 12 } as const;
const sale = { ...day, side: 'Sell', means: 300 } as const;

test.each([
  [16_100, 100, day, undefined],
  [16_100, 100, { ...day, means: 1_609_999 }, 'ws_buy.error_no_enough_buying_power'],
  [16_100, 200, day, 'ws_buy.error_no_enough_buying_power'],
  [0, 0, day, 'ws_buy.error_empty_shares_amount'],
  [0, 100, day, 'ws_buy.error_empty_price'],
  [16_100, 99, day, 'ws_buy.error_min_shares_amount'],
  [16_100, 500_100, day, 'ws_buy.error_max_shares_amount'],
  [16_100, 150, day, 'ws_buy.error_amount_must_be_divisible_by_100'],
  [17_250, 100, day, 'ws_buy.error_price_must_be_less_than_ceiling_price_and_gather_than_floor_price'],
  [9_990, 100, wide, undefined],
  [9_995, 100, wide, 'ws_buy.error_order_less_than_10_must_be_divisible_by_001'],
  [49_960, 100, wide, 'ws_buy.error_order_from_10_to_4995_must_be_divisible_by_005'],
  [50_050, 100, wide, 'ws_buy.error_order_from_50_and_more_must_be_divisible_by_01'],
  [15_000, 300, sale, undefined],
  [17_200, 400, sale, 'ws_sell.error_no_enough_sellable_quantity'],
])('%d đ for %d shares', (price, quantity, rules, error) => {
  expect(checkLimitOrder({ price, quantity, ...rules })).toBe(error && `stock.${error}`);
});

const bounds = { FloorPrice: 15_000, CeilingPrice: 17_200 };

test('a text that breaks the rules is turned down at once, and the last good one stands', async () => {
  const { result } = await renderHook(() => useUserInput('Buy', bounds, undefined));
  await act(async () => {
    result.current.handleChangePrice('16.123');
    expect(result.current.priceRef.current).toBe('16.12');
    result.current.handleChangePrice('161');
    expect(result.current.errorRef.current).not.toBe('');
    result.current.handleChangeQty('500,000');
    result.current.handleChangeQty('5,000,000');
  });
  expect(result.current).toMatchObject({ price: '16.12', qty: '500,000', stockPrice: 16_120 });
  expect(result.current.validateInput()).toBe(false);
});

test('no more shares can be typed than there are to sell', async () => {
  const { result } = await renderHook(() => useUserInput('Sell', bounds, 300));
  await act(async () => {
    result.current.handleChangeQty('300');
    result.current.handleChangeQty('3,000');
  });
  expect(result.current.qty).toBe('300');
});
