export default {
  common: {
    error: 'Đã có lỗi xảy ra. Bạn thử lại sau nhé.',
    retry: 'Thử lại',
    back: 'Quay lại',
    close: 'Đóng',
    cancel: 'Huỷ',
    confirm: 'Xác nhận',
    continue: 'Tiếp tục',
    detail: 'Xem chi tiết',
    duration: '{{months}} tháng',
    duration_day: '{{days}} ngày',
    interest_rate_per_year: '{{rate}}%/năm',
    interest_rate_without_year: '{{rate}}%',
  },
  error_toast: {
    session_expired: 'Phiên đăng nhập đã hết hạn. Bạn đăng nhập lại nhé.',
  },
  format_money: {
    billion: '{{value}} tỷ',
    million: '{{value}} triệu',
    thousand: '{{value}} nghìn',
  },
  not_built_yet: {
    title: 'Sắp ra mắt',
    body: 'Tính năng này đang được hoàn thiện. Bạn quay lại sau nhé.',
  },
  screen_error: {
    title: 'Chưa mở được màn hình này',
    body: 'Bạn kiểm tra kết nối mạng rồi thử lại nhé.',
  },
} as const;
