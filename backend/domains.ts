import { identity } from './identity/index.ts';

/** Every domain, in the order in which it is seeded. */
export const domains = { identity };
