// What the back end's books hold, to compare with what the app shows.
import type { Journey } from './journey.ts';

export const dong = (amount: number) => `${amount.toLocaleString('en-US')} đ`;

/** The customer's savings and reward. */
export const holdings = ({ backend: { control } }: Pick<Journey, 'backend'>, customerId: string) => {
  const { balances } = control.savings.books();
  const terms = control.savings.orders({ customerId }).map(({ partId }) => balances[`term:${partId}`] ?? 0);
  const savings = terms.reduce((sum, amount) => sum + amount, balances[`flexible:${customerId}`] ?? 0);
  return { savings, reward: balances[`reward:${customerId}`] ?? 0 };
};
