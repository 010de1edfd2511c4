import { formatPercentChange } from '@/core/stock';
import { readsAsFall } from './PriceChange';

test.each([-0.01, -0.049, -0.05, -0.051, -0.1, -1.25, 0, 0.3])(
  '%s is shown as a fall if its digits are',
  (change) => {
    expect(readsAsFall(change)).toBe(change < 0 && !/^0(\.0)?%$/.test(formatPercentChange(change)));
  },
);
