/** The exchange's rules for orders with a price of their own. */
export default {
  ws_buy: {
    error_amount_must_be_divisible_by_100: 'Số cổ phiếu phải là bội số của 100',
    error_empty_price: 'Bạn nhập giá đặt nhé',
    error_empty_shares_amount: 'Bạn nhập số cổ phiếu nhé',
    error_max_shares_amount: 'Mỗi lệnh tối đa 500,000 cổ phiếu',
    error_min_shares_amount: 'Mỗi lệnh tối thiểu 100 cổ phiếu',
    error_no_enough_buying_power: 'Sức mua không đủ cho lệnh này',
    error_order_from_10_to_4995_must_be_divisible_by_005: 'Giá từ 10 đến 49.95 phải là bội số của 0.05',
    error_order_from_50_and_more_must_be_divisible_by_01: 'Giá từ 50 trở lên phải là bội số của 0.1',
    error_order_less_than_10_must_be_divisible_by_001: 'Giá dưới 10 phải là bội số của 0.01',
    error_price_must_be_less_than_ceiling_price_and_gather_than_floor_price:
      'Giá đặt hôm nay từ {{floorPrice}} đến {{ceilingPrice}}',
    not_loaded: 'Chưa tải được giá và sức mua. Bạn thử lại sau giây lát nhé.',
  },
} as const;
