export default {
  pending_confirm_detail: {
    order: 'lệnh này',
    source: 'Nơi thực hiện',
    subtitle_mutual_fund: 'Lệnh mua chứng chỉ quỹ của bạn sẽ được xác nhận chậm nhất vào ngày {{date}}.',
    subtitle_saving: 'Khoản tích luỹ của bạn sẽ được xác nhận chậm nhất vào ngày {{date}}.',
    title_mutual_fund: 'Mua chứng chỉ quỹ',
  },
  pending_order: {
    savings_subtitle: 'Nạp tiền tích luỹ',
    savings_title: 'Tích luỹ',
  },
  portfolio: {
    insurance: 'Bảo hiểm',
    invest_now: 'Bắt đầu ngay',
    mutual_fund: 'Quỹ đầu tư',
    orders: 'các lệnh đang chờ',
    pending_confirm: 'Chờ xác nhận',
    pending_payment: 'Chờ thanh toán',
    policies: '{{total}} hợp đồng',
    real_estake: 'Bất động sản',
    reward: 'Tiền thưởng',
    saving: 'Tích luỹ',
    sc_lending_new: 'Tích luỹ Kafi',
    stock_only_support_android: 'Cổ phiếu (chỉ hỗ trợ trên Android)',
    subtitle: 'Bắt đầu chỉ với 200,000\u00a0đ',
    title: 'Tài sản của bạn sẽ hiện ở đây',
  },
} as const;
