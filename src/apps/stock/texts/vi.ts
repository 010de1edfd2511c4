import { analysis, worth } from './vi/analysis';
import { discovery } from './vi/discovery';
import { page } from './vi/page';
import { acbs_warning, homepage, stock_news, stock_notification } from './vi/home';

export default {
  stock: {
    ...analysis,
    ...discovery,
    acbs_warning,
    homepage,
    stock_news,
    stock_notification,
    st_choose_stock: 'Chọn cổ phiếu',
    aha_profit: { title: 'Cổ phiếu của bạn đạt mốc lời mới', reach_profit: 'đạt mức lời' },
    stock_detail: { ...page, ...worth },
  },
} as const;
