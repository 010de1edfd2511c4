// What members have in their groups, and what a group earns with it.
import type { Store } from '../frame/store.ts';
import { campaignOf, rateFor } from './campaigns.ts';
import { groupsWith, memberIn, presentIn, savedBy, type Group, type Member } from './groups.ts';
import { depositsOf } from './transactions.ts';

/** Money that has arrived and waits for the contract is the member's, too; it earns from the signature on. */
export const heldBy = (store: Store, member: Member) =>
  depositsOf(store, member)
    .filter(({ status }) => status === 'pending')
    .reduce((sum, { amount }) => sum + amount, savedBy(store, member));

/** What a customer has saved in all groups together. */
export const savedInGroups = (store: Store, customerId: string) =>
  groupsWith(store, customerId)
    .map((group) => memberIn(group, customerId))
    .reduce((sum, member) => sum + (member ? heldBy(store, member) : 0), 0);

/**
 * Friends raise the rate by saving: whoever has only joined may be invented. `asker` still can, also before joining, and is
 * told what the group earns with them.
 */
export const rateOfGroup = (store: Store, group: Group, asker?: string) => {
  const savers = presentIn(group).filter((member) => heldBy(store, member) > 0);
  const ids = new Set([...savers.map(({ customerId }) => customerId), ...(asker ? [asker] : [])]);
  return group.interestRate ?? rateFor(campaignOf(store, group.campaignPid), ids.size);
};
