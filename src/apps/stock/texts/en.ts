import type { Translated } from '@/core/texts';
import { analysis, worth } from './en/analysis';
import { discovery } from './en/discovery';
import { page } from './en/page';
import { acbs_warning, homepage, stock_news, stock_notification } from './en/home';
import type vi from './vi';

export default {
  stock: {
    ...analysis,
    ...discovery,
    acbs_warning,
    homepage,
    stock_news,
    stock_notification,
    st_choose_stock: 'Choose a stock',
    aha_profit: { title: 'Your stocks have reached new profits', reach_profit: 'has gained' },
    stock_detail: { ...page, ...worth },
  },
} satisfies Translated<typeof vi>;
