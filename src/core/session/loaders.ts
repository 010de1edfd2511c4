import type { User } from '../state';

export interface SignedInCustomer {
  user: User & { id: string };
}

type Loader<Given> = (given: Given) => unknown;

const loaders = {
  signedIn: new Map<string, Loader<SignedInCustomer>>(),
  signedOut: new Map<string, Loader<void>>(),
};

/** Runs the loader after every sign-in. One that fails stops no other. A second one of the same name replaces it. */
export const onSignedIn = (name: string, load: Loader<SignedInCustomer>) => {
  loaders.signedIn.set(name, load);
};

/** Runs after every sign-out. */
export const onSignedOut = (name: string, clear: Loader<void>) => {
  loaders.signedOut.set(name, clear);
};

const runAll = <Given>(all: Map<string, Loader<Given>>, given: Given) =>
  [...all.values()].forEach((load) => {
    new Promise((resolve) => resolve(load(given))).catch(() => undefined);
  });

export const loadForCustomer = (customer: SignedInCustomer) => runAll(loaders.signedIn, customer);
export const clearAfterCustomer = () => runAll(loaders.signedOut, undefined);
