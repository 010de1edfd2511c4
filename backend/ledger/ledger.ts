// The books. Every dong that moves goes from one account to another, so they always add up.
import { defineState, type Store } from '../frame/store.ts';

export interface Move {
  from: string;
  to: string;
  /** Whole dong. */
  amount: number;
  memo: string;
  at: number;
}

const books = defineState('ledger', () => ({ moves: [] as Move[], balances: new Map<string, number>() }));

/** Where money comes from and goes to outside the books. */
export const OUTSIDE = 'outside';

export const balanceOf = (store: Store, account: string) => books(store).balances.get(account) ?? 0;

/** Moves money now, or at the moment when it was due. */
export const move = (
  store: Store,
  { from, to, amount, memo, at = store.clock.now() }: Omit<Move, 'at'> & { at?: number },
) => {
  if (!Number.isSafeInteger(amount) || amount < 0) throw new RangeError(`not an amount of dong: ${amount}`);
  if (amount === 0) return;
  if (from !== OUTSIDE && balanceOf(store, from) < amount) throw new RangeError(`${from} holds too little`);
  const { moves, balances } = books(store);
  balances.set(from, balanceOf(store, from) - amount);
  balances.set(to, balanceOf(store, to) + amount);
  moves.push({ from, to, amount, memo, at });
};

/** All accounts with their balances, and every move. */
export const readBooks = (store: Store) => {
  const { moves, balances } = books(store);
  return { balances: Object.fromEntries(balances), moves: [...moves] };
};
