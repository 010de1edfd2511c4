/** What a product offers, for whoever doesn't know it yet. */
export const product_suggestion = {
  sa_description_1: 'Tiền sinh lời mỗi ngày, kể cả cuối tuần',
  sa_description_2: 'Lãi suất biết trước, cố định theo kỳ hạn',
  sa_description_3: 'Bắt đầu từ 200,000\u00a0đ, rút khi bạn cần',
  mf_description_1: 'Tăng trưởng cùng thị trường trong dài hạn',
  mf_description_2: 'Chuyên gia nghiên cứu và chọn khoản đầu tư',
  mf_description_3: 'Một lần mua, tiền được chia vào nhiều doanh nghiệp',
  st_description_1: 'Có thể lời nhiều, cũng có thể lỗ',
  st_description_2: 'Mua bán theo giá thị trường mỗi ngày',
  st_description_3: 'Bạn tự chọn doanh nghiệp mình tin tưởng',
  table_sa_key_1: 'Lãi suất',
  table_key_1: 'Lợi nhuận kỳ vọng',
  table_key_2: 'Mức độ rủi ro',
  table_key_3: 'Thời gian phù hợp',
  sa_value_1: '4 – 7%/năm',
  sa_value_2: 'Thấp',
  sa_value_3: 'Từ 1 tháng',
  mf_value_1: '6 – 13%/năm',
  mf_value_2: 'Trung bình',
  mf_value_3: 'Từ 1 năm',
  st_value_1: 'Theo thị trường',
  st_value_2: 'Cao',
  st_value_3: 'Từ 3 năm',
} as const;

export const risky_investment = {
  title: {
    low: 'Rủi ro thấp nghĩa là gì?',
    normal: 'Rủi ro trung bình nghĩa là gì?',
    high: 'Rủi ro cao nghĩa là gì?',
  },
  simulator_chart: 'Hình minh hoạ, không phải kết quả thực tế',
  low: 'Giá trị tăng đều',
  normal: 'Giá trị có lúc tăng, lúc giảm',
  high: 'Giá trị biến động mạnh',
  risky_description: {
    low: 'Bạn biết trước lãi suất, và khoản tích luỹ tăng lên từng ngày.',
    normal:
      'Khoản đầu tư có lúc giảm giá: quỹ cổ phiếu có thể mất trên 20% trong một năm. Thời gian nắm giữ càng dài, khả năng có lãi càng cao.',
    high: 'Khoản đầu tư có thể tăng hoặc giảm hàng chục phần trăm trong một năm. Bạn chỉ nên dùng khoản tiền chưa cần đến.',
  },
  main_affecting_factors_title: {
    low: 'Điều gì ảnh hưởng đến lợi nhuận?',
    normal: 'Điều gì ảnh hưởng đến lợi nhuận?',
    high: 'Điều gì ảnh hưởng đến lợi nhuận?',
  },
  main_affecting_factors_description: {
    low: 'Kỳ hạn bạn chọn, và việc rút tiền trước hạn.',
    normal: 'Thị trường cổ phiếu và trái phiếu, cùng lựa chọn của chuyên gia quản lý quỹ.',
    high: 'Kết quả kinh doanh của doanh nghiệp, tình hình kinh tế và tâm lý thị trường.',
  },
} as const;

export const onboarding_stock_suggestion = {
  choose_your_interest_category: 'Bạn quan tâm đến nhóm cổ phiếu nào?',
  you_can_refer: 'Hoặc bạn có thể tham khảo',
  recommended_by_experts: 'Khuyến nghị từ chuyên gia',
  find_stock_code: 'Tìm mã cổ phiếu',
  vn30: 'Doanh nghiệp hàng đầu',
  dividends: 'Cổ tức đều đặn',
  banks: 'Ngân hàng',
  consumer: 'Thương hiệu quen thuộc',
  energy: 'Năng lượng',
  below_30k: 'Giá dưới 30,000\u00a0đ',
  for_beginners: 'Dễ bắt đầu',
} as const;

export const onboarding_mf_selection = {
  title: 'Chọn quỹ bạn muốn đầu tư',
  loading: 'Đang tìm quỹ phù hợp với bạn…',
  none: 'Hiện chưa có quỹ nào thuộc nhóm này.',
  funds: 'danh sách quỹ',
} as const;

export const onboarding_deposit_amount = { popular: 'Phổ biến' } as const;
