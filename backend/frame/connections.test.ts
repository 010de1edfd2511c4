import { connectionOf } from './connections';

test('a list is read to its end without a hole or a double, also when rows leave it meanwhile', () => {
  const orders = Array.from({ length: 7 }, (_, index) => ({ id: `order-${index}`, status: 'OPEN' }));
  const read = (after?: string) =>
    connectionOf(orders, { first: 3, after, reverse: true, query: 'status:OPEN' }, ({ status }) => ({
      status,
    }));
  const first = read();
  orders.find(({ id }) => id === first.page_info.end_cursor)!.status = 'FILLED';
  const second = read(first.page_info.end_cursor!);
  const third = read(second.page_info.end_cursor!);
  const all = [first, second, third].flatMap(({ nodes }) => nodes.map(({ id }) => id));
  expect(all).toEqual(orders.map(({ id }) => id).toReversed());
  expect(third.page_info.has_next_page).toBe(false);
});
