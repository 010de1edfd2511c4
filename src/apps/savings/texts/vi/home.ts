export const home = {
  sa_home: {
    ts: {
      personal_gift: 'Ưu đãi dành riêng cho bạn',
    },
  },
} as const;
