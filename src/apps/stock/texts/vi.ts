import { discovery } from './vi/discovery';

export default {
  stock: {
    ...discovery,
    homepage: {
      for_you: 'Dành cho bạn',
    },
  },
} as const;
