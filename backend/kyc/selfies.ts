import type { Customer } from '../frame/customer.ts';
import type { Store } from '../frame/store.ts';
import { readUpload } from '../uploads/index.ts';
import { isOwner } from './eyes.ts';
import { checkOf } from './records.ts';
import { serveVerifiedCard, VERIFIED_CARDS } from './verified.ts';

const toBase64 = (picture: ArrayBuffer) => Buffer.from(picture).toString('base64');

/** The picture of the card that the customer was verified with. */
const readCardOf = async (store: Store, { kyc }: Customer) => {
  const url = new URL(kyc?.idcard_front_page ?? '', 'http://localhost');
  if (!url.pathname.startsWith(VERIFIED_CARDS)) return readUpload(store, url.pathname)?.body;
  return serveVerifiedCard(new Request(url), store).arrayBuffer();
};

/** Whether a picture that the customer has sent shows the person on the customer's card. */
export const showsCustomer = async (store: Store, customer: Customer, path: string) => {
  const selfie = readUpload(store, path)?.body;
  const card = await readCardOf(store, customer);
  if (!selfie || !card) return false;
  return checkOf(store, customer.id).isAlike ?? isOwner(toBase64(card), toBase64(selfie));
};
