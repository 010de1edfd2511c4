// What the stock section reads.
export const stocksContent = {
  'documents/configs/stock_detail_flag': {
    evaluation_tab: true,
    evaluation_mf: true,
    investment_highlights: true,
  },
  'documents/configs/stock_banners': {
    JBSV: {
      enabled: true,
      url: '{origin}/static/mavelo-apps-v2/banners/first_stock.png',
      blog_url: '{origin}/site/ho-tro/dau-tu/huong-dan-dau-tu-tren-mavelo',
    },
  },
  'documents/configs/stock_links': {
    acbs_warning: '{origin}/site/ho-tro/dau-tu/huong-dan-dau-tu-tren-mavelo',
  },
};
