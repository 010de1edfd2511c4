/*
 * Exposes group saving as one domain: resolvers for the app, periodic upkeep, an event route, and
 * hooks that report deposits and balances. A resolver typically finds the caller in the context,
 * passes store, caller and input to a function of a neighbouring module, and reshapes the result.
 * That function holds the business rules and refuses what isn't allowed. Nothing is kept here:
 * state lives in the store, and time-driven changes such as the start and end of terms happen in
 * the upkeep pass rather than in a resolver.
 */
import { savedFor } from '../bank/unasked.ts';
import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { avatarOf } from '../frame/links.ts';
import { isPrivate } from '../referral/friends.ts';
import type { GetGsGroupFilterInput } from '../schema/generated/app.d.ts';
import { pageOf } from '../frame/paging.ts';
import {
  campaignOf,
  campaignsOf,
  CAPACITY,
  openRounds,
  statusOfCampaign,
  type Campaign,
} from './campaigns.ts';
import {
  activateWaiting,
  awaitedTransfers,
  campaignOfProduct,
  createDeposit,
  declareDeposit,
  endOverdue,
  roomFor,
} from './deposits.ts';
import {
  createGroup,
  groupOf,
  groupsOf,
  groupsWith,
  joinGroup,
  statusOfGroup,
  updateGroup,
} from './groups.ts';
import { groupsOfFriends, invitable, invite, putOff, remindInvited } from './invitations.ts';
import { remindOfCampaigns, serveEvents } from './reminders.ts';
import { groupSavings, keepTerms, previewWithdrawal, removeMember, withdraw } from './terms.ts';
import { depositsOf, memberOf, ownTransaction, transactionsOf } from './transactions.ts';
import { imageOf, invitationLink, types } from './types.ts';

type Statuses = (string | null | undefined)[] | null | undefined;

/**
 * A list that is missing, empty or holds nothing but blanks lets every campaign through. With one
 * real status in it, only campaigns whose status is listed pass.
 */
const hasStatus = (store: Store, statuses: Statuses) => (campaign: Campaign) =>
  !statuses?.some(Boolean) || statuses.includes(statusOfCampaign(store, campaign));

/**
 * Both bounds are inclusive, and a missing one leaves that side open. A bound that can't be parsed
 * becomes NaN, with which every comparison fails, so nothing matches.
 */
const isBetween = (time: number, from: string | null | undefined, to: string | null | undefined) =>
  (!from || time >= Date.parse(from)) && (!to || time <= Date.parse(to));

/** By the end of their days for forming groups. */
const campaigns = (store: Store, filter: GetGsGroupFilterInput | null | undefined) =>
  campaignsOf(store)
    .filter(hasStatus(store, filter?.statuses))
    .filter(
      ({ opensAt, closesAt }) =>
        isBetween(opensAt, filter?.groupCreationStartDateFromDate, filter?.groupCreationStartDateToDate) &&
        isBetween(closesAt, filter?.groupCreationEndDateFromDate, filter?.groupCreationEndDateToDate),
    )
    .toSorted((one, other) => one.closesAt - other.closesAt);

export const groupSaving = defineDomain({
  resolvers: {
    app: {
      ...types,
      Query: {
        // Though a query, this writes: it stores a reminder that `remindInvited` sends once it is
        // due. With ten hours left until the campaign starts it falls due after five, and asking
        // again replaces the earlier reminder.
        gs_remind_invitation: (_, { input }, context) => {
          putOff(context.store, callerOf(context), input);
          return { status: 'success' };
        },
        gs_campaigns: (_, { input }, { store }) => pageOf(campaigns(store, input?.filter), input),
        // Only the statuses narrow this list. Without them it holds every campaign, whatever its
        // dates.
        gs_current_campaigns: (_, { input }, { store }) =>
          pageOf(campaigns(store, { statuses: input?.statuses }), input),
        gs_campaign: (_, { input }, { store }) => campaignOf(store, input?.pid),
        gs_group: (_, { input }, context) => callerOf(context) && groupOf(context.store, input?.pid),
        gs_groups_by_user: (_, { input }, context) => {
          const { status, campaignPid } = input?.filter ?? {};
          // Filtering comes before paging, so that a page is cut from matching groups alone.
          const groups = groupsWith(context.store, callerOf(context).id)
            .filter((group) => !status || statusOfGroup(group) === status)
            .filter((group) => !campaignPid || group.campaignPid === campaignPid);
          return pageOf(groups, input);
        },
        gs_groups_by_user_contacts: (_, { input }, context) => {
          const found = groupsOfFriends(context.store, callerOf(context), input?.filter ?? {});
          // A group comes up once, with the first friend in the phone book through whom it was
          // found. Its member list leaves out whoever has left and whoever is private, so it can
          // be shorter than `group.members`.
          const rows = found.map(({ group, contact }) => ({
            pid: group.pid,
            groupName: group.name,
            groupImage: imageOf(group, {}, context),
            uid: contact.customer?.uid ?? null,
            contactName: contact.name,
            contactPhone: contact.phone,
            avatar: avatarOf(contact.customer, context),
            members: group.members.filter(
              ({ leftAt, customerId }) => !leftAt && !isPrivate(context.store, customerId),
            ),
          }));
          return pageOf(rows, input);
        },
        gs_product_remaining: (_, { input }, context) => ({
          externalRemainingAmount: roomFor(
            context.store,
            callerOf(context),
            campaignOfProduct(context.store, input?.productPid),
          ),
          limitSavingsAmount: CAPACITY,
        }),
        preview_gs_withdrawal: (_, { input }, context) => {
          const wish = input ?? { accountPid: '', withdrawalAmount: 0 };
          const preview = previewWithdrawal(context.store, callerOf(context), wish);
          // `totalAmount` is the saved amount plus the profit's `net`. The fee is a constant that
          // doesn't enter the sum, so changing it here alone would make the figures disagree.
          return {
            amount: preview.amount,
            interestAmount: preview.interest,
            feeAmount: 0,
            taxAmount: preview.tax,
            totalAmount: preview.total,
          };
        },
        gs_transaction: (_, { input }, context) =>
          ownTransaction(context.store, callerOf(context).id, input?.pid),
        gs_transactions: (_, { input }, context) =>
          pageOf(transactionsOf(context.store, callerOf(context).id), input),
        get_list_referrable_from_contacts: (_, { input }, context) => {
          // A contact who is no customer gets a null `userId` and counts as new, because no
          // membership can match a missing id.
          const rows = invitable(context.store, callerOf(context), input?.filter ?? {}).map((contact) => ({
            userId: contact.customer?.id ?? null,
            contactName: contact.name,
            contactPhone: contact.phone,
            avatar: avatarOf(contact.customer, context),
            isInvited: contact.isInvited,
            isMaveloUser: !!contact.customer,
            isNewGSUser: contact.isNew,
          }));
          return pageOf(rows, input);
        },
      },
      Mutation: {
        create_gs_group: (_, { input }, context) =>
          createGroup(context.store, callerOf(context), input ?? {}),
        update_gs_group: (_, { input }, context) => {
          const { pid } = updateGroup(context.store, callerOf(context), input ?? { groupPid: '' });
          return { pid, message: 'success' };
        },
        add_member_to_gs_group: (_, { input }, context) =>
          joinGroup(context.store, callerOf(context), input.groupPid),
        // Serves leaving too: `removeMember` takes the caller's own uid as a wish to leave, and
        // any other uid requires the administrator.
        kick_member_from_gs_group: (_, { input }, context) =>
          removeMember(context.store, callerOf(context), input ?? { groupPid: '', kickedMemberUid: '' }),
        send_gs_invitation: (_, { input }, context) => {
          const customer = callerOf(context);
          const groupPid = input?.groupPid ?? '';
          // Entries without a phone vanish: two members, one of them with a null phone, give one
          // number. The fallback must stay an empty list, since `isAmong` reads a missing list as
          // the whole phone book and everybody in it would be invited.
          const phones = (input?.members ?? []).flatMap(({ phone }) => phone ?? []);
          const link = invitationLink(context, { pid: groupPid }, customer.id);
          // Numbers outside the caller's phone book and friends invited before are skipped
          // silently, so success can also mean that nobody was written to.
          invite(context.store, customer, { groupPid, phones, link });
          return { status: 'success' };
        },
        create_gs_deposit: (_, { input }, context) =>
          createDeposit(
            context.store,
            callerOf(context),
            input ?? { groupPid: '', productPid: '', amount: 0 },
          ),
        confirm_gs_payment: (_, { input }, context) => {
          // The lookup takes the caller's id along with the pid, and its result is what gets
          // declared.
          declareDeposit(context.store, ownTransaction(context.store, callerOf(context).id, input.pid));
          return { message: 'success' };
        },
        create_gs_withdrawal: (_, { input }, context) => withdraw(context.store, callerOf(context), input),
      },
    },
  },
  // The order counts. `keepTerms` follows the calls that work on campaigns and deposits, so it
  // decides on their results. Reminders come last, so that `remindInvited` checks groups after
  // this pass has started or ended them.
  catchUp: (store) => {
    openRounds(store);
    endOverdue(store);
    activateWaiting(store);
    keepTerms(store);
    remindInvited(store);
    remindOfCampaigns(store);
  },
  routes: { '/engagement/events': serveEvents },
  awaits: awaitedTransfers,
  // One entry per deposit, pairing its customer with the memo of the member it belongs to. A
  // member with several deposits therefore appears several times with the same memo.
  owns: (store) =>
    depositsOf(store).map((deposit) =>
      savedFor(store, { customerId: deposit.customerId, content: memberOf(store, deposit).memo }),
    ),
  // Counts the savings alone; the interest that `groupSavings` also works out is left aside.
  holds: (store, customerId) => groupSavings(store, customerId).totalBalance,
  controls: (store: Store) => ({
    /** Every group as the back end keeps it. */
    groups: () => groupsOf(store),
    /** The same of one customer's transactions, the latest first. */
    transactions: ({ customerId }: { customerId: string }) => transactionsOf(store, customerId),
  }),
});
