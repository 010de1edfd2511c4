export default {
  market_dept: { buy_price: 'Giá mua', buy_volume: 'KL mua', sell_price: 'Giá bán', sell_volume: 'KL bán' },
  rcmd_screen: {
    average_target_price_description:
      'Trung bình giá mục tiêu trong các báo cáo mới nhất của những công ty chứng khoán đang theo dõi cổ phiếu này.',
    average_target_price_title: 'Giá mục tiêu trung bình',
    buy_label: 'Mua',
    expected_return_description:
      'Mức lời nếu bạn mua ở giá hiện tại và cổ phiếu đạt giá mục tiêu trung bình. Đây là dự đoán, không phải cam kết.',
    expected_return_title: 'Lợi nhuận kỳ vọng',
    hold_label: 'Giữ',
    sell_label: 'Bán',
  },
  stock_detail: {
    price_index: {
      ceiling: 'Trần',
      explaination:
        'Trong ngày, cổ phiếu chỉ được mua bán từ giá sàn đến giá trần. Giá tham chiếu là giá đóng cửa của phiên trước.',
      floor: 'Sàn',
      price_level: 'Giá trần, sàn và tham chiếu',
      reference: 'Tham chiếu',
    },
    volume: 'KL',
  },
} as const;
