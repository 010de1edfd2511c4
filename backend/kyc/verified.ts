// The pictures of the cards that seeded customers were verified with, at addresses that nobody guesses.
import { randomToken } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { cardOf, codeOf, type Side } from './card.ts';
import { takePhoto } from './photo.ts';

export const VERIFIED_CARDS = '/identity-cards/';

/** Whose card lies under a token. */
const cardsOf = defineState('kyc.cards', () => new Map<string, string>());

export const keepVerifiedCards = (store: Store) => {
  for (const { id, kyc } of store.customers.values()) {
    if (!kyc) continue;
    const token = randomToken();
    cardsOf(store).set(token, id);
    kyc.idcard_front_page = `${VERIFIED_CARDS}${token}/front.jpg`;
    kyc.idcard_back_page = `${VERIFIED_CARDS}${token}/back.jpg`;
  }
};

export const serveVerifiedCard = (request: Request, store: Store) => {
  const [token = '', file] = new URL(request.url).pathname.slice(VERIFIED_CARDS.length).split('/');
  const customer = store.customers.get(cardsOf(store).get(token) ?? '');
  // Whoever has left has no card here any more.
  if (!customer?.kyc) return new Response('Not found', { status: 404 });
  const side: Side = file === 'back.jpg' ? 'back' : 'front';
  const photo = takePhoto(codeOf(cardOf(store, customer), side), side === 'front');
  return new Response(new Uint8Array(photo), { headers: { 'content-type': 'image/jpeg' } });
};
