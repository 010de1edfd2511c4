// What has happened to a flexible balance beside its deposits, which are orders of their own.
import { defineState, type Store } from '../frame/store.ts';

export interface Movement {
  id: string;
  /** What the customer reads. */
  code: string;
  customerId: string;
  /** For instance "savings_interest"; the app has a text for each. */
  description: string;
  isIncome: boolean;
  status: 'new' | 'success' | 'failed';
  at: number;
  /** Whole dong, as they reach or leave the balance. */
  amount: number;
  grossInterest?: number;
  tax?: number;
  fee?: number;
}

const state = defineState('savings.movements', () => ({
  movements: [] as Movement[],
  count: 0,
  /** How many of them customers have been told of, where that is done afterwards. */
  told: 0,
}));

export const recordMovement = (store: Store, movement: Omit<Movement, 'id' | 'code'>): Movement => {
  const books = state(store);
  books.count += 1;
  const number = 540_000 + books.count;
  const recorded = { ...movement, id: `movement-${number}`, code: `FM${number}` };
  books.movements.push(recorded);
  return recorded;
};

export const movementsOf = (store: Store, customerId: string) =>
  state(store).movements.filter((movement) => movement.customerId === customerId);

/** Those since the last call. */
export const freshMovements = (store: Store) => {
  const books = state(store);
  const fresh = books.movements.slice(books.told);
  books.told = books.movements.length;
  return fresh;
};
