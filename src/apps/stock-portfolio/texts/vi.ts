import { detail, proportion } from './vi/detail';
import { portfolio } from './vi/portfolio';

export default {
  common: {
    guidance_to_trade_rodizo: 'Hướng dẫn giao dịch tại Rodizo',
    regular_question: 'Câu hỏi thường gặp',
    support_and_guidance: 'Hỗ trợ và hướng dẫn',
  },
  stock: {
    ...portfolio,
    ...detail,
    portfolio_proportion_tab: { ...portfolio.portfolio_proportion_tab, ...proportion },
  },
  termination_reports: {
    reports: 'các báo cáo',
    title: 'Báo cáo tài khoản đã đóng',
    view: 'Xem',
    warning: {
      description:
        'Tài khoản chứng khoán Mavelo của bạn đã đóng. Bạn có thể xem và tải các báo cáo dưới đây.',
    },
  },
} as const;
