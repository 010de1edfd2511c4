/** What the customer reads of a payment's id. */
export const codeOf = (id?: string) => (id ?? '').slice(-8).toUpperCase();
