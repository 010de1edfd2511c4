import type { Translated } from '@/core/texts';
import { discovery } from './en/discovery';
import { homepage, stock_news, stock_notification } from './en/home';
import type vi from './vi';

export default {
  stock: {
    ...discovery,
    homepage,
    stock_news,
    stock_notification,
  },
} satisfies Translated<typeof vi>;
