export const assistant = {
  comm_chat_list: { title: 'Trò chuyện với trợ lý', empty_chat: 'Bạn chưa có cuộc trò chuyện nào' },
  comm_ai_chat: {
    chat: 'cuộc trò chuyện',
    chats: 'các cuộc trò chuyện',
    not_sent: 'Chưa gửi được câu hỏi. Hãy thử lại.',
    no_answer: 'Trợ lý chưa trả lời. Bạn có thể hỏi lại, hoặc xem lại sau ít phút.',
    run_out_credit_for_today: 'Bạn đã dùng hết lượt hỏi hôm nay. Hẹn bạn ngày mai nhé.',
    quota_credit_left_today: 'Hôm nay bạn còn <bold>{{credit}}</bold> lượt hỏi',
  },
  ai_onboarding_screen: {
    what_ai_can_do: 'Trợ lý AI giúp được gì?',
    ai_can_do_1: 'Trả lời câu hỏi về tin tức tài chính',
    ai_can_do_2: 'Tìm bài viết nói về điều bạn hỏi',
    ai_can_do_3: 'Trả lời ngay, kể cả ban đêm',
    ai_can_do_4: 'Trích lời khuyên tích luỹ từ các bài viết',
    use_zalo_to_chat_with_ai: 'Trò chuyện với trợ lý ngay trong Zalo',
    use_zalo_to_chat_with_ai_description:
      'Liên kết một lần, sau đó bạn hỏi trợ lý như nhắn tin cho một người bạn.',
    guide_to_link: 'Hướng dẫn liên kết',
    try_on_zalo: 'Dùng thử trên Zalo',
    back_to_home: 'Quay lại',
    no_zalo_title: 'Chưa tìm thấy tài khoản Zalo',
    no_zalo_description:
      'Số điện thoại của bạn ở Mavelo chưa có tài khoản Zalo. Hãy đăng ký Zalo bằng số này rồi thử lại.',
    error_time_title: 'Chưa thể liên kết ban đêm',
    error_time_description:
      'Trợ lý liên kết với bạn bằng một tin nhắn Zalo, và không gửi tin này từ 22:00 đến 6:00. Hẹn bạn vào buổi sáng nhé.',
    error_no_phone: 'Hãy cập nhật số điện thoại để dùng trợ lý.',
    error_no_name: 'Hãy cập nhật họ tên để dùng trợ lý.',
  },
  ai_binding_errors: {
    phone_not_verified: 'Hãy xác minh số điện thoại của bạn để dùng trợ lý.',
    too_many_requests: 'Bạn vừa yêu cầu liên kết. Hãy đợi ít phút rồi thử lại.',
  },
  zalo_intro_screen: {
    title: 'Theo dõi Mavelo trên Zalo',
    description: 'Nhận thông tin hữu ích ở nơi bạn trò chuyện mỗi ngày.',
    description_1: 'Tin lãi suất đến ngay trên điện thoại',
    description_2: 'Bài viết mới về tích luỹ và đầu tư',
    description_3: 'Ưu đãi mới nhất',
    guide: 'Cách theo dõi',
    guiding: 'Mở trang của Mavelo trên Zalo, rồi nhấn <bold>Quan tâm</bold>.',
    follow_zalo_oa: 'Theo dõi trên Zalo',
  },
};
