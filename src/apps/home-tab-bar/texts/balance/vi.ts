export default {
  home: {
    hello: 'Xin chào,',
    show: 'Hiện',
    hide: 'Ẩn',
    balance_unknown: 'Chưa tải được số dư. Hãy kéo xuống để thử lại.',
    without: {
      funds: 'Chưa gồm quỹ tại Dragon Capital, nếu có.',
      savings: 'Chưa gồm tích luỹ Kafi, nếu có.',
      both: 'Chưa gồm quỹ tại Dragon Capital và tích luỹ Kafi, nếu có.',
    },
    so_far: 'Tạm tính',
    invested_card_title: 'Tổng tài sản',
    not_invested_card_title: 'Bắt đầu đầu tư',
    not_invested_card_description: 'Chọn sản phẩm đầu tiên, bắt đầu chỉ từ vài trăm nghìn đồng.',
    invite_friend: 'Mời bạn bè cùng tích luỹ và nhận thưởng nhé.',
    loss_invite_friend: 'Mời bạn bè cùng tích luỹ để nhận thêm tiền thưởng nhé.',
    invite: 'Mời ngay',
    bonus_received: 'Thưởng đã nhận',
    bonus_received_description: 'Tổng tiền thưởng từ những người bạn đã mời',
  },
} as const;
