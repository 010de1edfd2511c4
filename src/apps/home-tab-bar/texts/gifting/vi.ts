export default {
  gift_create_entry_point: {
    gifting: 'Quà tặng',
    gift_for_your_lover: 'Tặng khoản tích luỹ cho người thương',
  },
} as const;
