export const home = {
  sa_home: {
    fs: {
      interest_rate: 'Earns every day',
      description_1: 'Deposit and withdraw at any time',
      description_2: 'Start from just 200,000 đ',
    },
    ts: {
      personal_interest_rate: 'Higher rates',
      personal_description_1: 'Terms from 1 to 12 months',
      personal_description_2: 'Know your profit from the start',
      personal_gift: 'Offers just for you',
    },
  },
};
