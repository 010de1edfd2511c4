// What the stock section reads.
export const stocksContent = {
  'documents/configs/stock_detail_flag': {
    evaluation_tab: true,
    evaluation_mf: true,
    investment_highlights: true,
  },
};
