import type { Translated } from '@/core/texts';
import type vi from './vi';

const TAndC = [
  '<bold>1. The Mavelo stock account</bold>',
  'With this account you buy and sell shares of listed companies. You buy single stocks in whole shares, for 10,000 đ or more and fewer than 100 shares an order; fractions come from baskets and gifts. The shares that you buy are yours, and Mavelo records them in an account in your name.',
  '<bold>2. Money in and out</bold>',
  'You deposit money from your flexible savings, or by bank transfer with your account’s message. To withdraw to a bank, 50,000 đ or more at a time, you verify your identity, sign the contract and link a bank account in your own name. Money that has not bought shares earns nothing.',
  '<bold>3. Orders</bold>',
  'During trading hours an order is filled at once at the market price. In the ATO and ATC auctions it is filled when the auction ends. At other times it waits for the next session, and can be cancelled before that begins. From 14:45 to 16:00 on trading days we take no orders.',
  '<bold>4. Fees and tax</bold>',
  'Each order has a fee, which you see before you confirm. When you sell, a tax of 0.1% of the value is deducted as the law asks.',
  '<bold>5. Risk</bold>',
  'Prices can fall, and you may get back less than you invested. Past results say nothing certain about the future.',
].join('<br/>');

export default {
  /** The terms of the own account. */
  TAndC,
  frs_t_and_c: {
    enter_email_placeholder: 'Email for stock news (required)',
    read_and_agree: 'I have read this and agree',
    terms_of_use: 'Terms of use',
  },
} satisfies Translated<typeof vi>;
