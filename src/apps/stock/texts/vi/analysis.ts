// What a stock is worth and what others think of it. `worth` stands on its page.
export const analysis = {
  times: '{{value}} lần',
  st_hot_category_section_title: 'Cổ phiếu nổi bật',
  st_read_more: 'Xem thêm',
  st_collapse: 'Thu gọn',
  st_update_date_label: 'Cập nhật ngày',
  maintenance_screen: {
    back_to_home: 'Về trang chủ',
    description:
      'Dịch vụ chứng khoán đang được bảo trì. Tài sản của bạn vẫn an toàn, hãy quay lại sau ít phút.',
    title: 'Đang bảo trì',
  },
  rcmd_screen: {
    expected_label: 'Kỳ vọng',
    rcmd_list_label: 'Cổ phiếu được các công ty chứng khoán theo dõi',
    recommend_label: 'Khuyến nghị',
    report_detail_label: 'Báo cáo phân tích',
    reports: 'khuyến nghị',
    target_label: 'Mục tiêu',
    title: 'Khuyến nghị từ chuyên gia',
    today_label: 'Hôm nay',
    yesterday_label: 'Hôm qua',
  },
  stock_detail_index: {
    dividend: 'Cổ tức',
    market_cap: 'Vốn hoá',
    market_cap_with_unit: 'Vốn hoá (tỷ đ)',
  },
  stock_index_explain: {
    title: 'Giải thích chỉ số',
    pe: 'P/E: giá trên lợi nhuận',
    pe_explain:
      'P/E cho biết nhà đầu tư trả bao nhiêu đồng cho một đồng lợi nhuận của doanh nghiệp trong một năm. P/E 15 nghĩa là giá cổ phiếu bằng 15 năm lợi nhuận hiện tại. Bạn nên so sánh P/E của các doanh nghiệp cùng ngành.',
    pb: 'P/B: giá trên giá trị sổ sách',
    pb_explain:
      'P/B so sánh giá cổ phiếu với tài sản ròng của doanh nghiệp trên mỗi cổ phiếu. P/B dưới 1 nghĩa là cổ phiếu đang rẻ hơn phần tài sản mà nó đại diện.',
    average_trading_vol: 'Khối lượng giao dịch trung bình',
    average_trading_vol_explain:
      'Số cổ phiếu được mua bán mỗi ngày, tính trung bình trong một tháng. Khối lượng càng lớn, bạn càng dễ mua và bán ở mức giá mong muốn.',
    market_cap: 'Vốn hoá thị trường',
    market_cap_explain:
      'Giá cổ phiếu nhân với số cổ phiếu đang lưu hành: giá trị của cả doanh nghiệp theo thị trường. Doanh nghiệp vốn hoá lớn thường ổn định hơn.',
    dividend_rate: 'Tỷ suất cổ tức',
    dividend_rate_explain:
      'Cổ tức bằng tiền của một năm chia cho giá cổ phiếu. Tỷ suất 5% nghĩa là doanh nghiệp trả 5,000 đ cổ tức một năm cho mỗi 100,000 đ cổ phiếu.',
  },
} as const;

export const worth = {
  adjust_valuation_explain: 'Giá tính theo nghìn đồng. (*) Báo cáo giữ nguyên giá mục tiêu của lần trước.',
  average_label: 'Trung bình',
  no_valuation_by_expert: 'Các chuyên gia chưa đưa ra giá mục tiêu cho cổ phiếu này.',
  rcmd_description: 'Tổng hợp khuyến nghị mới nhất của các công ty chứng khoán đang theo dõi cổ phiếu này.',
  rcmd_detail_label: 'Chi tiết',
  rcmd_detail_title: 'Khuyến nghị chi tiết',
  rcmd_label: 'Khuyến nghị từ chuyên gia',
  report_date_label: 'Báo cáo',
  stock_company: 'CTCK',
  valuation: 'Định giá',
  valuation_by_expert: 'Định giá từ chuyên gia',
  holding_section: {
    dca: 'Giá vốn trung bình',
    frs: 'Chứng khoán Mavelo',
    frs_qty: 'Số lượng',
    frs_sellable_description:
      'Số in đậm là cổ phiếu bạn có thể bán ngay. Số bên cạnh là tổng số bạn đang có, gồm cả cổ phiếu trong lệnh bán chờ khớp.',
    growth: 'Lãi/lỗ',
    of_total: ' | {{qty}} cp',
    quantity_label: 'Số lượng',
    theme_holding_stock_note:
      'Cổ phiếu {{code}} trong các giỏ được giữ trong tài khoản chứng khoán Mavelo của bạn.',
    rodizo_MG: 'Rodizo ký quỹ',
    rodizo_NM: 'Rodizo thường',
    rodizo_qty: 'Số lượng',
    show_theme_detail: 'Xem giỏ cổ phiếu',
    value: 'Giá trị hiện tại',
    ws: 'Tài khoản ACBS',
    ws_qty: 'Số lượng',
    ws_sellable_description:
      'Số in đậm là cổ phiếu bạn có thể bán ngay. Số bên cạnh gồm cả cổ phiếu trong lệnh bán chờ khớp, hoặc chưa về tài khoản.',
  },
  index_section: {
    dividend_desc: 'Cổ tức bằng tiền mà doanh nghiệp trả cho mỗi cổ phiếu trong một năm.',
    eps_desc: 'Lợi nhuận của doanh nghiệp trong một năm, tính trên mỗi cổ phiếu.',
    marketcap_desc: 'Giá cổ phiếu nhân với số cổ phiếu đang lưu hành.',
    pb_desc: 'Giá cổ phiếu gấp bao nhiêu lần giá trị sổ sách của doanh nghiệp.',
    pe_desc: 'Giá cổ phiếu gấp bao nhiêu lần lợi nhuận một năm của doanh nghiệp.',
  },
  mf_invested: {
    '1_year': '/ 1 năm',
    balance_issuer: 'Quỹ cân bằng',
    etf_issuer: 'Quỹ ETF',
    high_growth_issuer: 'Quỹ tăng trưởng',
    safe_issuer: 'Quỹ trái phiếu',
  },
  stock_advantage_disadvantage: { advantage: 'Ưu điểm', disadvantage: 'Nhược điểm' },
  stock_evaluation: {
    activity_effective: 'Hiệu quả',
    dividend: 'Cổ tức',
    evaluate: 'Đánh giá chung',
    evaluation: 'Định giá',
    financial_health: 'Sức khoẻ tài chính',
    growth: 'Tăng trưởng',
    note: 'Điểm từ 0 đến 5, càng cao càng tốt. Thông tin chỉ để tham khảo.',
    tb_vn30: 'TB VN30',
    title: 'Đánh giá cổ phiếu',
    tooltip_content:
      'Mỗi cổ phiếu được chấm từ 0 đến 5 điểm theo năm tiêu chí: <bold>định giá</bold>, <bold>tăng trưởng</bold>, <bold>hiệu quả</bold>, <bold>sức khoẻ tài chính</bold> và <bold>cổ tức</bold>. Cột bên cạnh là điểm trung bình của 30 doanh nghiệp lớn nhất.',
  },
  stock_invested_mf: {
    fund: 'Quỹ',
    performance_1_year: 'Hiệu quả 1 năm',
    title: 'Quỹ đang nắm giữ {{code}}',
    tooltip_content: 'Những quỹ đầu tư trên Mavelo có cổ phiếu này trong danh mục.',
    tooltip_title: 'Quỹ đang nắm giữ',
  },
  stock_valuation_section: {
    industry_average_value: 'Trung bình ngành: {{value}}',
    pb: 'P/B',
    pb_explain:
      'Giá cổ phiếu gấp bao nhiêu lần giá trị sổ sách. Thanh này cho thấy cổ phiếu đứng ở đâu giữa mức thấp nhất và cao nhất của ngành.',
    pe: 'P/E',
    pe_explain:
      'Giá cổ phiếu gấp bao nhiêu lần lợi nhuận một năm. Thanh này cho thấy cổ phiếu đứng ở đâu giữa mức thấp nhất và cao nhất của ngành.',
    title: 'So sánh với ngành',
  },
} as const;
