// Every body is signed with the shared secret, under an id of its own. A signed request that comes again, since its
// answer was lost, is done once and gets the first answer.
import { createHmac } from 'node:crypto';
import { sameText, sha256 } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { refuseWallet } from './answers.ts';

const sorted = (body: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(body).toSorted(([one], [other]) => (one < other ? -1 : 1)));

export const checkSignature = (store: Store, { headers }: Request, body: Record<string, unknown>) => {
  const checksumId = headers.get('x-checksum-id') ?? '';
  const timestamp = headers.get('x-checksum-timestamp') ?? '';
  const signed = JSON.stringify({ body: sorted(body), checksumId, timestamp });
  const right = createHmac('sha256', store.settings.walletSecret).update(signed).digest('hex');
  if (!checksumId || !sameText(headers.get('x-checksum') ?? '', right))
    refuseWallet('invalid_checksum', undefined, 401);
};

const answers = defineState('wallet.answers', () => new Map<string, { wish: string; answer: unknown }>());

export const doneOnce = (
  store: Store,
  { headers, url }: Request,
  { phone, body, act }: { phone: string; body: object; act: () => unknown },
) => {
  const key = `${phone} ${headers.get('x-checksum-id')}`;
  const wish = sha256(new URL(url).pathname + JSON.stringify(body));
  const known = answers(store).get(key);
  if (known) return known.wish === wish ? known.answer : refuseWallet('duplicate_checksum_id');
  const answer = act();
  answers(store).set(key, { wish, answer });
  return answer;
};
