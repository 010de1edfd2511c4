export default {
  onboarding_experience: {
    title: 'Bạn muốn bắt đầu thế nào?',
    option_1_title: 'Tự chọn sản phẩm',
    option_1_description: 'Xem các sản phẩm và chọn điều bạn quan tâm.',
    option_2_title: 'Nhận gợi ý phù hợp',
    option_2_description: 'Trả lời vài câu hỏi ngắn để biết sản phẩm hợp với bạn.',
  },
  onboarding_select_product: {
    title: 'Bạn muốn bắt đầu với sản phẩm nào?',
    sa_title: 'Tích luỹ',
    sa_description: 'Sinh lời mỗi ngày, bắt đầu từ 200,000\u00a0đ.',
    mf_title: 'Quỹ đầu tư',
    mf_description: 'Các chuyên gia quản lý danh mục thay bạn.',
    st_title: 'Cổ phiếu',
    st_description: 'Sở hữu cổ phiếu của những doanh nghiệp bạn tin tưởng.',
    is_title: 'Bảo hiểm',
    is_description: 'Bảo hiểm xe máy và ô tô, mua trong vài phút.',
  },
} as const;
