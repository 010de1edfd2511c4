// How the records of group saving answer the fields of their types.
import { callerOf, type Context } from '../frame/context.ts';
import type { Resolvers } from '../frame/domain.ts';
import { address, avatarOf, ownPicture, shareable } from '../frame/links.ts';
import { withoutOurName } from '../identity/ourNames.ts';
import { heldBy, rateOfGroup } from './balances.ts';
import {
  campaignOf,
  isFrozen,
  isNearlyFrozen,
  PREMATURE_RATE,
  statusOfCampaign,
  type Campaign,
} from './campaigns.ts';
import {
  groupOf,
  groupsOf,
  memberIn,
  presentIn,
  savedBy,
  statusOfGroup,
  type Group,
  type Member,
} from './groups.ts';
import { profitAtMaturity } from './terms.ts';
import { depositsOf, due, memberOf } from './transactions.ts';

const time = (milliseconds: number | undefined) =>
  milliseconds === undefined ? null : new Date(milliseconds).toISOString();

const customerOf = ({ store }: Context, id: string) => store.customers.get(id);
const uidOf = (context: Context, id: string) => customerOf(context, id)?.uid ?? null;

const rate = ({ productPid, termDays }: Campaign, type: string, interestRate: number) => ({
  id: `${productPid}-${type}`,
  pid: `${productPid}-${type}`,
  type,
  duration: termDays,
  durationKey: null,
  interestRate,
  description: null,
});

const rateIn = ({ store, customer }: Context, group: Group) => rateOfGroup(store, group, customer?.id);

/** A group's campaign, at the rate that the group has reached. */
const campaignFor = (context: Context, group: Group): Campaign => ({
  ...campaignOf(context.store, group.campaignPid),
  interestRate: rateIn(context, group),
});
const campaignBehind = (context: Context, { groupPid }: Member) =>
  campaignFor(context, groupOf(context.store, groupPid));

/** What somebody has saved is for the eyes of the group. */
const isInside = (context: Context, group: Group) => !!memberIn(group, callerOf(context).id);

/** Whoever joins by it is known to come from this customer. */
export const invitationLink = (context: Context, { pid }: Pick<Group, 'pid'>, customerId: string) => {
  const inviter = customerOf(context, customerId);
  return shareable(`group-savings/${pid}/${inviter?.uid}?referral-code=${inviter?.referral_code}`, context);
};

export const imageOf = ({ image }: Group, _: unknown, context: Context) =>
  address(ownPicture(image), context) ?? '';

const ownBalance = (group: Group, context: Context) => {
  const member = memberIn(group, callerOf(context).id);
  return member ? heldBy(context.store, member) : 0;
};

export const types: Resolvers = {
  GSCampaign: {
    name: ({ name }, _, { language }) => name[language],
    status: (campaign, _, { store }) => statusOfCampaign(store, campaign),
    image: ({ key }, _, { origin }) => `${origin}/static/mavelo-apps-v2/group-saving/campaign-${key}.png`,
    landingPage: () => null,
    estimateGroupCount: ({ pid }, _, { store }) =>
      groupsOf(store).filter(({ campaignPid }) => campaignPid === pid).length,
    groupCreationStartDate: ({ opensAt }) => time(opensAt),
    groupCreationEndDate: ({ closesAt }) => time(closesAt),
    startDate: ({ startsAt }) => time(startsAt),
    sharingContent: () => null,
    isFreezingTime: (campaign, _, { store }) => isFrozen(store, campaign),
    hasTiers: ({ tiers }) => tiers.length > 0,
    groupTiers: ({ tiers }) => tiers,
    product: (campaign) => campaign,
  },
  GSProduct: {
    pid: ({ productPid }) => productPid,
    name: ({ name }, _, { language }) => name[language],
    duration: ({ termDays }) => termDays,
    minDepositAmount: ({ minAmount }) => minAmount,
    maxDepositAmount: ({ maxAmount }) => maxAmount,
    matureInterestRate: (campaign) => rate(campaign, 'mature', campaign.interestRate),
    prematureInterestRates: (campaign) => [rate(campaign, 'premature', PREMATURE_RATE)],
    interestRates: (campaign) => [rate(campaign, 'mature', campaign.interestRate)],
  },
  GSGroup: {
    status: statusOfGroup,
    image: imageOf,
    size: ({ campaignPid }, _, { store }) => campaignOf(store, campaignPid).groupSize,
    endDate: ({ campaignPid }, _, { store }) => time(campaignOf(store, campaignPid).startsAt),
    owner: ({ ownerId }, _, context) => uidOf(context, ownerId),
    admin: ({ adminId }, _, context) => uidOf(context, adminId),
    invitationUrl: (group, _, context) =>
      isInside(context, group) ? invitationLink(context, group, callerOf(context).id) : null,
    totalBalance: (group, _, context) =>
      isInside(context, group)
        ? presentIn(group).reduce((sum, member) => sum + heldBy(context.store, member), 0)
        : null,
    balance: (group, _, context) => ownBalance(group, context),
    interestRate: (group, _, context) => rateIn(context, group),
    duration: ({ campaignPid }, _, { store }) => campaignOf(store, campaignPid).termDays,
    expectedRolloverMethod: ({ rolloverMethod }) => rolloverMethod,
    autoTriggerSource: ({ endedBy }) => endedBy ?? null,
    extendedToGroup: ({ nextPid }, _, context) => {
      const next = nextPid ? groupOf(context.store, nextPid) : undefined;
      // Whoever was in another group of the campaign, or has left since, does not go on there.
      return next && isInside(context, next) ? next : null;
    },
    campaign: (group, _, context) => campaignFor(context, group),
    members: presentIn,
    accounts: (group, _, context) => (isInside(context, group) ? presentIn(group) : []),
  },
  GSGroupMember: {
    userId: ({ customerId }) => customerId,
    uid: ({ customerId }, _, context) => uidOf(context, customerId),
    fullName: ({ customerId }, _, context) => {
      const { last_name = '', first_name = '' } = customerOf(context, customerId) ?? {};
      return withoutOurName(`${last_name} ${first_name}`.trim());
    },
    firstName: ({ customerId }, _, context) =>
      withoutOurName(customerOf(context, customerId)?.first_name ?? '') || null,
    lastName: ({ customerId }, _, context) => customerOf(context, customerId)?.last_name ?? null,
    avatar: ({ customerId }, _, context) => avatarOf(customerOf(context, customerId), context),
    balance: (member, _, context) =>
      isInside(context, groupOf(context.store, member.groupPid)) ? heldBy(context.store, member) : null,
    depositTransactionPid: (member, _, context) =>
      isInside(context, groupOf(context.store, member.groupPid))
        ? (depositsOf(context.store, member).at(-1)?.pid ?? null)
        : null,
    invitationUrl: ({ groupPid, customerId }, _, context) =>
      invitationLink(context, { pid: groupPid }, customerId),
    isNewGSUser: ({ isNew }) => isNew,
  },
  GSAccount: {
    userId: ({ customerId }) => customerId,
    balance: (member, _, { store }) => savedBy(store, member),
    interestRate: ({ groupPid }, _, context) => rateIn(context, groupOf(context.store, groupPid)),
    matureInterestAmount: (member, _, { store }) => profitAtMaturity(store, member).interest,
    approvedDate: ({ startedAt }) => time(startedAt),
    maturityDate: (member, _, context) =>
      member.startedAt ? time(campaignBehind(context, member).maturesAt) : null,
    isNotifyBeforeFreezingTime: (member, _, context) =>
      isNearlyFrozen(context.store, campaignBehind(context, member)),
    isFreezingTime: (member, _, context) => isFrozen(context.store, campaignBehind(context, member)),
    group: ({ groupPid }, _, { store }) => groupOf(store, groupPid),
    product: (member, _, context) => campaignBehind(context, member),
  },
  GSTransaction: {
    type: ({ kind }) => (kind === 'deposit' ? 'outcome' : 'income'),
    description: ({ kind }) => (kind === 'deposit' ? 'deposit' : 'withdrawal'),
    amount: due,
    totalAmount: ({ amount, interest, tax }) => amount + interest - tax,
    originalAmount: ({ amount }) => amount,
    interestAmount: ({ interest }) => interest,
    feeAmount: () => 0,
    taxAmount: ({ tax }) => tax,
    paymentMethod: ({ paymentMethod }) => paymentMethod ?? null,
    paymentConfirmed: ({ declaredAt }) => declaredAt !== undefined,
    receiveMethod: ({ kind }) => (kind === 'deposit' ? null : 'flexible_savings'),
    autoTriggerSource: ({ trigger }) => trigger ?? null,
    triggerType: ({ trigger }) => (trigger ? 'auto' : null),
    createdAt: ({ at }) => time(at),
    account: (transaction, _, { store }) => memberOf(store, transaction),
  },
};
