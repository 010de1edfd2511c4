/** Somebody whom a customer can call, for instance to have money paid out. */
export interface Hotline {
  id: string;
  customerId: string;
  name: string;
  number: string;
  /** What the customer is asked; the answer is an amount in dong. */
  question: { vi: string; en: string };
  /** Does what the customer wants, or says by SMS why not. */
  ask: (amount: number) => void;
}
