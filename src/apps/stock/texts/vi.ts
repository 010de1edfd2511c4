import { analysis, worth } from './vi/analysis';
import { discovery } from './vi/discovery';
import { page } from './vi/page';
import { homepage, stock_news, stock_notification } from './vi/home';

export default {
  stock: {
    ...analysis,
    ...discovery,
    homepage,
    stock_news,
    stock_notification,
    st_choose_stock: 'Chọn cổ phiếu',
    select_stock: {
      only_in_mavelo_title: 'Mua cổ phiếu từ 0,01 cổ phiếu, chỉ có ở Mavelo',
      you_pick_stock: 'Chọn cổ phiếu bạn muốn bắt đầu',
    },
    aha_profit: { title: 'Cổ phiếu của bạn đạt mốc lời mới', reach_profit: 'đạt mức lời' },
    stock_detail: { ...page, ...worth },
  },
} as const;
