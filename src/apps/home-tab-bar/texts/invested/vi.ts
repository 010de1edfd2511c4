export default {
  home: {
    gs_section_title: 'Tích luỹ cùng bạn bè',
    saving_products: 'sản phẩm tích luỹ',
    invested_sa_card_button_label: 'Tích luỹ ngay',
  },
  ads_detail_screen: { page: 'trang chương trình', over: 'Chương trình này đã kết thúc.' },
  banner_detail_screen: { go_to_deposit_label: 'Tích luỹ ngay' },
  zalo_oa_widget: {
    title: 'Theo dõi chúng tôi trên Zalo',
    description: 'Nhận tin lãi suất và ưu đãi mới nhất',
    cta: 'Xem ngay',
  },
} as const;
