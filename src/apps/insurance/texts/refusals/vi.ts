/** Why a policy was not sold, by the code of the server's answer. */
export const error_message = {
  already_insured: 'Xe này đã có gói bảo hiểm này trong thời gian đó. Hãy chọn ngày hiệu lực muộn hơn.',
  balance_not_enough: 'Số dư tích luỹ linh hoạt không đủ. Hãy chọn chuyển khoản ngân hàng.',
  choice_not_offered: 'Lựa chọn về xe không còn áp dụng. Hãy quay lại và chọn lại.',
  contract_required: 'Bạn cần ký hợp đồng dịch vụ để thanh toán từ tích luỹ linh hoạt.',
  duration_not_offered: 'Thời hạn này không áp dụng cho gói bảo hiểm. Hãy chọn lại.',
  information_missing: 'Thông tin chưa đầy đủ. Hãy quay lại và điền tiếp.',
  insurance_not_open: 'Bảo hiểm chưa mở cho tài khoản của bạn.',
  invalid_email: 'Email chưa đúng. Hãy quay lại và kiểm tra.',
  kyc_required: 'Bạn cần xác minh danh tính để thanh toán từ tích luỹ linh hoạt.',
  plan_not_on_sale: 'Gói bảo hiểm này không còn được bán. Hãy chọn gói khác.',
  start_in_past: 'Ngày hiệu lực đã qua. Hãy quay lại và chọn ngày mới.',
  start_too_soon: 'Bảo hiểm có hiệu lực sớm nhất từ ngày mai. Hãy quay lại và chọn ngày mới.',
  start_too_late: 'Ngày hiệu lực quá xa. Hãy quay lại và chọn ngày sớm hơn.',
  withdrawals_rest: 'Tích luỹ linh hoạt đang tạm dừng rút tiền. Hãy quay lại sau, hoặc chọn chuyển khoản.',
} as const;
