import { defineDomain } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { receiveSent, receiveTransfer, type Transfer } from './transfers.ts';
import { ownedByNumber } from './unasked.ts';

export const bank = defineDomain({
  catchUp: receiveSent,
  owns: ownedByNumber,
  controls: (store: Store) => ({
    /** A transfer arrives at the bank. */
    creditTransfer: (transfer: Transfer) => receiveTransfer(store, transfer),
  }),
});
