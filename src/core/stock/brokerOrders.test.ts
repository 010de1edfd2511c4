import { act, renderHook } from '@testing-library/react-native';
import { checkLimitOrder, useUserInput } from './brokerOrders';

const day = { floor: 15_000, ceiling: 17_200, buyingPower: 1_610_000 };
const wide = { floor: 1_000, ceiling: 90_000, buyingPower: 10 ** 12 };

test.each([
  [16_100, 100, day, undefined],
  [16_100, 200, day, 'no_enough_buying_power'],
  [0, 0, day, 'empty_shares_amount'],
  [0, 100, day, 'empty_price'],
  [16_100, 99, day, 'min_shares_amount'],
  [16_100, 500_100, day, 'max_shares_amount'],
  [16_100, 150, day, 'amount_must_be_divisible_by_100'],
  [17_250, 100, day, 'price_must_be_less_than_ceiling_price_and_gather_than_floor_price'],
  [9_990, 100, wide, undefined],
  [9_995, 100, wide, 'order_less_than_10_must_be_divisible_by_001'],
  [49_960, 100, wide, 'order_from_10_to_4995_must_be_divisible_by_005'],
  [50_050, 100, wide, 'order_from_50_and_more_must_be_divisible_by_01'],
])('%d đ for %d shares', (price, quantity, rules, error) => {
  expect(checkLimitOrder({ price, quantity, ...rules })).toBe(error && `stock.ws_buy.error_${error}`);
});

test('a text that breaks the rules is turned down at once, and the last good one stands', async () => {
  const { result } = await renderHook(() => useUserInput({ FloorPrice: 15_000, CeilingPrice: 17_200 }));
  await act(async () => {
    result.current.handleChangePrice('16.123');
    expect(result.current.priceRef.current).toBe('16.12');
    result.current.handleChangePrice('161');
    expect(result.current.errorRef.current).not.toBe('');
    result.current.handleChangeQty('500,000');
    result.current.handleChangeQty('5,000,000');
  });
  expect(result.current).toMatchObject({ buyPrice: '16.12', qty: '500,000', stockPrice: 16_120 });
  expect(result.current.validateInput()).toBe(false);
});
