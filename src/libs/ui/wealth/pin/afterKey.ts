/** What a number pad's key makes of the digits typed so far. A complete entry takes no more of them. */
export const afterKey = (typed: string, key: string, length: number) => {
  if (key === 'del') return typed.slice(0, -1);
  return typed.length < length ? typed + key : typed;
};
