import { screen } from '@testing-library/react-native';
import type { PartnerOrder } from '@/core/stock';
import { draw } from '@/testing/draw';
import { STRodizoOrderItem } from './orders';

const order = { order_id: '1', symbol: 'FPT', execute_type: 'BUY', order_quantity: 10, quote_price: 150_500 };

test.each([
  ['a cancelled one has moved nothing', { execute_value: 0, provisional_value: 1_505_000 }, '0 đ', /150\.50/],
  ['one that waits', { execute_value: null, provisional_value: 1_505_000 }, '-1,505,000 đ', /150\.50/],
  ['a filled one', { execute_quantity: 10, execute_value: 1_500_000 }, '-1,500,000 đ', /150\.50/],
])('the amount and price of an order: %s', async (_, values, amount, price) => {
  await draw(<STRodizoOrderItem {...({ ...order, match_price: 150_000, ...values } as PartnerOrder)} />);
  screen.getByText(amount);
  screen.getByText(price);
});
