export const home = {
  sa_home: {
    fs: {
      interest_rate: 'Sinh lời mỗi ngày',
      description_1: 'Nạp và rút bất cứ lúc nào',
      description_2: 'Bắt đầu chỉ từ 200.000 đ',
    },
    ts: {
      personal_interest_rate: 'Lãi suất cao hơn',
      personal_description_1: 'Kỳ hạn linh hoạt từ 1 đến 12 tháng',
      personal_description_2: 'Biết trước lợi nhuận khi đáo hạn',
      personal_gift: 'Ưu đãi dành riêng cho bạn',
    },
  },
} as const;
