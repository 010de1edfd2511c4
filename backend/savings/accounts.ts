/** The books' accounts of savings. */
export const accounts = {
  flexible: (customerId: string) => `flexible:${customerId}`,
  // The referral views recognise a spent reward by this prefix, so both have to change together.
  reward: (customerId: string) => `reward:${customerId}`,
  order: (id: string) => `order:${id}`,
  // Takes the pid of the term account, not the customer's id.
  term: (accountPid: string) => `term:${accountPid}`,
  withdrawal: (id: string) => `withdrawal:${id}`,
  tax: 'tax',
  fees: 'fees',
};
