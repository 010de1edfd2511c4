// What is before the camera of a browser that has none: the signed-in customer's card, or the customer, who looks
// straight, to the right and to the left. The pictures of the person are NASA's; see src/assets/LICENSES.md.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Store } from '../frame/store.ts';
import { cardOf, drawCard, type Side } from './card.ts';
import { checkOf } from './records.ts';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;

const addressOf = (type: string, content: Buffer | string) =>
  `data:${type};base64,${Buffer.from(content).toString('base64')}`;

let person: string[] | undefined;
const personPictures = () =>
  (person ??= ['straight', 'right', 'left'].map((name) =>
    addressOf('image/jpeg', readFileSync(join(here, 'person', `${name}.jpg`))),
  ));

const SIDES: Record<string, Side> = { 'card-front': 'front', 'card-back': 'back' };

/** Answers pictures, which the camera shows one after another. */
export const serveCamera = (request: Request, store: Store) => {
  const url = new URL(request.url);
  const subject = url.pathname.split('/').at(-1) ?? '';
  const customer = store.customers.get(url.searchParams.get('customer') ?? '');
  if (!customer) return Response.json([], { status: 404 });
  const side = Object.hasOwn(SIDES, subject) ? SIDES[subject] : undefined;
  if (!side) return Response.json(checkOf(store, customer.id).film ?? personPictures());
  const [portrait = ''] = personPictures();
  return Response.json([addressOf('image/svg+xml', drawCard(cardOf(store, customer), side, portrait))]);
};
