export const home = {
  sa_home: {
    ts: {
      personal_gift: 'Offers just for you',
    },
  },
};
