import { discovery } from './vi/discovery';
import { homepage, stock_news, stock_notification } from './vi/home';

export default {
  stock: {
    ...discovery,
    homepage,
    stock_news,
    stock_notification,
  },
} as const;
