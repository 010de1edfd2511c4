export const address = {
  update_address: {
    title: 'Địa chỉ',
    change: 'Thay đổi',
    city: 'Tỉnh, thành phố',
    choose_city: 'Chọn tỉnh, thành phố',
    district: 'Quận, huyện',
    choose_district: 'Chọn quận, huyện',
    ward: 'Phường, xã',
    choose_ward: 'Chọn phường, xã',
    address: 'Số nhà, tên đường',
    address_placeholder: 'Ví dụ: 25 Nguyễn Thị Minh Khai',
    update: 'Lưu địa chỉ',
    success: 'Đã lưu địa chỉ.',
  },
} as const;
