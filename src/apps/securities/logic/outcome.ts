// How the work on a page of the partner has ended stands in the address that the page leads to.

const MARKERS = [
  ['success', '/flow/success'],
  ['failed', '/flow/failed'],
  ['pending', '/flow/pending'],
] as const;

export type Outcome = (typeof MARKERS)[number][0];

const findIn = (text = '') => MARKERS.find(([, marker]) => text.includes(marker))?.[0];

/** Nothing as long as the page goes on. The path counts first: what follows it may name another page. */
export const outcomeOf = (address: string): Outcome | undefined =>
  findIn(address.split(/[?#]/)[0]) ?? findIn(address);

/** Why the partner has failed, for our records. */
export const extractErrorParams = (address: string) => {
  const reason = { message: '', stack: '' };
  const [, query = ''] = /\?(.*)/s.exec(address) ?? [];
  try {
    for (const pair of query.split('&')) {
      const [name, value = ''] = pair.split('=');
      if (name === 'message' || name === 'stack') reason[name] = decodeURIComponent(value);
    }
    return reason;
  } catch {
    return { message: '', stack: '' };
  }
};
