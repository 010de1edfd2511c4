/** How the customer invites friends, and by which rules. */
export const invitation = {
  referral: {
    message_sharing:
      '{{name}} mời bạn cùng tích luỹ trên Mavelo. Đăng ký qua liên kết này và bắt đầu tích luỹ để cả hai cùng nhận thưởng:',
    details_of_terms: 'Xem điều khoản chi tiết',
  },
  side_menu: { invite: 'Mời bạn bè' },
  referral_screen: {
    info_card: {
      invite_friend: 'Mời bạn bè',
      history: 'Lịch sử',
      referral_code: 'Mã giới thiệu',
      referral_link: 'Liên kết giới thiệu',
      share_link: 'Chia sẻ liên kết qua',
      other_app: 'Ứng dụng khác',
      sms: 'Tin nhắn',
      copy: 'Sao chép',
      copied: 'Đã sao chép',
    },
    policy: {
      title: 'Phần thưởng dành cho hai bạn',
      policy_1: {
        title: 'Bạn nhận đến 100,000 đ',
        description:
          '<boldGreen>50,000 đ</boldGreen> sau 7 ngày và <boldGreen>50,000 đ</boldGreen> sau 37 ngày kể từ khoản tích luỹ đầu tiên của bạn bè.',
      },
      policy_3: {
        title: 'Bạn bè nhận 50,000 đ',
        description: 'Cùng <boldGreen>lãi suất ưu đãi</boldGreen> nếu bắt đầu bằng tích luỹ 3 tháng.',
      },
      cta: 'Xem thể lệ chương trình',
    },
    contact: {
      invite: 'Mời',
      see_all: 'Xem tất cả',
      allow_permission: {
        title: 'Mời từ danh bạ',
        description:
          'Cho phép xem danh bạ để biết ai chưa dùng Mavelo. Tên và số điện thoại trong danh bạ được gửi đến Mavelo, chỉ để tìm bạn bè.',
        cta: 'Cho phép xem danh bạ',
        allow_android: {
          header: 'Cho phép xem danh bạ',
          step_1: { title: 'Mở cài đặt', description: 'Chọn “Mở cài đặt” bên dưới để đến trang của Mavelo.' },
          step_2: {
            title: 'Chọn Quyền',
            description: 'Trong trang của ứng dụng, chọn “Quyền”, rồi “Danh bạ”.',
          },
          step_3: { title: 'Chọn Cho phép', description: 'Chọn “Cho phép” rồi quay lại Mavelo.' },
        },
        allow_ios: {
          header: 'Cho phép xem danh bạ',
          title: 'Bật Danh bạ trong Cài đặt',
          description: 'Chọn “Mở cài đặt” bên dưới, bật “Danh bạ” rồi quay lại Mavelo.',
          cta: 'Mở cài đặt',
        },
      },
    },
    step: {
      title: 'Ba bước để nhận thưởng',
      step_1: {
        title: 'Gửi lời mời',
        action_1: {
          title: 'Chia sẻ liên kết',
          description: 'Gửi liên kết giới thiệu qua tin nhắn hoặc ứng dụng bất kỳ.',
        },
        action_2: {
          title: 'Hoặc đọc mã của bạn',
          description: 'Mã giới thiệu chính là số điện thoại của bạn.',
        },
      },
      step_2: {
        title: 'Bạn bè bắt đầu tích luỹ',
        action_1: {
          title: 'Đăng ký tài khoản',
          description: 'Bạn bè tải Mavelo và đăng ký bằng số điện thoại.',
        },
        action_2: { title: 'Nhập mã giới thiệu', description: 'Nhập mã của bạn ngay sau khi đăng ký.' },
        action_3: {
          title: 'Tích luỹ lần đầu',
          description:
            'Xác minh danh tính, ký hợp đồng và nạp khoản đầu tiên. Khoản tích luỹ tại Kafi không được tính.',
        },
      },
      step_3: {
        title: 'Cả hai cùng nhận thưởng',
        action_1: {
          title: 'Thưởng về sau 7 ngày',
          description: 'Mỗi người nhận 50,000 đ vào số dư tiền thưởng.',
        },
        action_2: { title: 'Thưởng thêm cho bạn', description: 'Bạn nhận thêm 50,000 đ sau 37 ngày.' },
        action_3: {
          title: 'Theo dõi từng người bạn',
          description: 'Chọn “Lịch sử” để xem ai đã tích luỹ và tiền thưởng của bạn.',
        },
        action_4: {
          title: 'Dùng tiền thưởng',
          description: 'Trừ tiền thưởng vào khoản tích luỹ tiếp theo của bạn.',
        },
      },
    },
  },
  friend_not_registered: {
    title: 'Mời từ danh bạ',
    place_holder: 'Tìm theo tên hoặc số điện thoại',
    contacts: 'danh bạ',
    empty: 'Chưa có ai trong danh bạ để mời thêm.',
    not_found: 'Không tìm thấy ai phù hợp.',
  },
  invite_friend: {
    title: 'Mời bạn bè, cùng nhận thưởng',
    description: 'Gửi liên kết cho bạn bè. Khi họ bắt đầu tích luỹ, cả hai cùng nhận tiền thưởng.',
    invite_friend: 'Mời bạn bè',
    share_invite_link: 'Gửi liên kết giới thiệu của bạn.',
    invite_code: 'Mã giới thiệu',
    invite_link: 'Liên kết giới thiệu',
    verified: 'Bạn bè bắt đầu tích luỹ',
    verify_condition: 'Bạn bè đăng ký, xác minh danh tính và nạp khoản đầu tiên.',
    double_reward: 'Cả hai nhận thưởng',
    double_reward_description: 'Tiền thưởng về số dư của hai bạn từ ngày thứ 7.',
    you_receive: 'Bạn nhận đến',
    you_receive_up_to: '100,000 đ',
    your_friend_receive: 'Bạn bè nhận',
    your_friend_receive_up_to: '50,000 đ',
  },
  policy: { terms_of_inviting_friends: 'Thể lệ mời bạn bè' },
  referral_term: {
    title: 'Thể lệ chương trình',
    reward: {
      referred: 'Quyền lợi của người được giới thiệu',
      referred_description:
        'Nhận 50,000 đ tiền thưởng, và lãi suất ưu đãi nếu bắt đầu bằng tích luỹ 3 tháng.',
      referred_description_new:
        'Nhận 50,000 đ tiền thưởng, và lãi suất ưu đãi nếu bắt đầu tích luỹ bằng sản phẩm sau:',
    },
    term: 'Điều khoản',
    term1: 'Người được giới thiệu là khách hàng mới, chưa từng tích luỹ hay đầu tư trên Mavelo.',
    term2:
      'Mã giới thiệu cần được nhập trước khoản tích luỹ hoặc đầu tư đầu tiên, và không thể thay đổi sau đó. Quà tích luỹ đã nhận cũng là khoản tích luỹ.',
    term3: 'Mỗi khách hàng chỉ có một người giới thiệu.',
    term4:
      'Người giới thiệu nhận 50,000 đ sau 7 ngày và 50,000 đ sau 37 ngày, người được giới thiệu nhận 50,000 đ sau 7 ngày, kể từ khoản tích luỹ đầu tiên của người được giới thiệu. Khoản tích luỹ tại Kafi không được tính.',
    term5:
      'Khoản đầu tiên được tính khi người được giới thiệu đã xác minh danh tính và tích luỹ được ít nhất 200,000 đ. Nếu họ xoá tài khoản, phần thưởng chưa trả sẽ không còn.',
    term6:
      'Tiền thưởng dùng để tích luỹ hoặc đầu tư tại Mavelo, không dùng được tại đối tác như Kafi, Dragon Capital và không rút trực tiếp thành tiền mặt.',
    term7: 'Tiền thưởng chưa dùng được thu hồi vào ngày hết hạn hiển thị trong mục Tiền thưởng.',
    violate: 'Vi phạm',
    violate_title: 'Khi phát hiện gian lận, Mavelo ngừng trả thưởng cho các tài khoản liên quan.',
    violate_description: 'Các trường hợp được xem là gian lận:',
    violate1: 'Tự giới thiệu bằng nhiều tài khoản của cùng một người.',
    violate2: 'Dùng thông tin hoặc giấy tờ của người khác để đăng ký.',
  },
} as const;
