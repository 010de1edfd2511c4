export default {
  stock: {
    homepage: {
      for_you: 'Dành cho bạn',
    },
  },
} as const;
