import { conversion } from './vi/conversion';
import { guide } from './vi/guide';
import { money } from './vi/money';

export default {
  common: { complete: 'Hoàn tất', return: 'Quay lại' },
  stock: { ...money, ...conversion, ...guide },
} as const;
