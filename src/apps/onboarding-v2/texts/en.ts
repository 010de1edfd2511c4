import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  onboarding_experience: {
    title: 'How would you like to start?',
    option_1_title: 'Choose a product yourself',
    option_1_description: 'See the products and pick the one that interests you.',
    option_2_title: 'Get a recommendation',
    option_2_description: 'Answer a few short questions to find what suits you.',
  },
  onboarding_select_product: {
    title: 'Which product would you like to start with?',
    sa_title: 'Savings',
    sa_description: 'Earn every day, starting from 200,000\u00a0đ.',
    mf_title: 'Mutual funds',
    mf_description: 'Experts manage the portfolio for you.',
    st_title: 'Stocks',
    st_description: 'Own a part of companies you trust.',
    is_title: 'Insurance',
    is_description: 'Motorbike and car insurance, bought in minutes.',
  },
} satisfies Translated<typeof vi>;
