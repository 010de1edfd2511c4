import type { Customer } from '../frame/customer.ts';
import type { Store } from '../frame/store.ts';
import { readUpload } from '../uploads/index.ts';
import { isOwner } from './eyes.ts';
import { checkOf } from './records.ts';
import { serveVerifiedCard, VERIFIED_CARDS } from './verified.ts';

const toBase64 = (picture: ArrayBuffer) => Buffer.from(picture).toString('base64');

const readPicture = async (store: Store, path: string | null | undefined) => {
  const url = new URL(path ?? '', 'http://localhost');
  const picture = url.pathname.startsWith(VERIFIED_CARDS)
    ? await serveVerifiedCard(new Request(url), store).arrayBuffer()
    : readUpload(store, url.pathname)?.body;
  return picture && toBase64(picture);
};

/** The front of the customer's card with this number: of the one that was read last, else of the verified one. */
export const frontOf = (store: Store, { id, kyc }: Customer, number: string) => {
  const { read, pictures } = checkOf(store, id);
  if (pictures && read?.soCmt === number) return readPicture(store, pictures.front);
  const isVerified = kyc?.status === 'approved' && kyc.document_number === number;
  return isVerified ? readPicture(store, kyc.idcard_front_page) : undefined;
};

/** Whether a picture that the customer has sent shows the person on the customer's card. */
export const showsCustomer = async (store: Store, customer: Customer, path: string) => {
  const selfie = readUpload(store, path)?.body;
  const card = await readPicture(store, customer.kyc?.idcard_front_page);
  if (!selfie || !card) return false;
  return checkOf(store, customer.id).isAlike ?? isOwner(card, toBase64(selfie));
};
