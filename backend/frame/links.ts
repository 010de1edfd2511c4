import type { Context } from './context.ts';
import type { Customer } from './customer.ts';
import { refuse } from './errors.ts';

const DOMAIN = 'https://link.tamberlow.example';

/** A file that this server keeps is told by its whole address. */
export const address = (path: string | null | undefined, { origin }: Pick<Context, 'origin'>) =>
  path?.startsWith('/') ? origin + path : path;

const PICTURES = /^\/(uploads\/files|static)\/(?!\/)/;

/**
 * Where a picture stands that a customer has chosen for others to see: among the uploads, or the pictures that we offer.
 * Nothing for an address elsewhere, whose owner would learn who looks.
 */
export const ownPicture = (chosen: string | null | undefined) => {
  const path = URL.parse(chosen ?? '', 'http://localhost')?.pathname ?? '';
  return PICTURES.test(path) ? path : undefined;
};

/** Where others see a customer's picture. */
export const avatarOf = (customer: Pick<Customer, 'avatar'> | undefined, context: Context) =>
  address(ownPicture(customer?.avatar), context) ?? null;

/** The same for what a request names. */
export const checkedPicture = (chosen: string) => ownPicture(chosen) ?? refuse('invalid_picture');

/**
 * A link into the app for a customer to share. In a browser, the friend's opens the app there: it takes a link behind
 * the "#" of its own address. Whatever page sends the request, the link leads to one of ours.
 */
export const shareable = (path: string, { request, store }: Pick<Context, 'request' | 'store'>) => {
  const page = request.headers.get('origin') ?? '';
  return store.settings.appAddresses.includes(page) ? `${page}/#${DOMAIN}/${path}` : `${DOMAIN}/${path}`;
};
