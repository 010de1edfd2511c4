// Campaigns: each opens for some days, in which friends form their groups, and then the term of all of them begins.
import { refuse } from '../frame/errors.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY, midnight } from '../frame/workingDays.ts';

const OPEN_DAYS = 14;
/** Before the end of a term nothing about it can be changed any more. */
const FROZEN_DAYS = 3;
/** From then on the customer is told that this is near. */
const NOTICE_DAYS = 10;

/** A campaign that comes again and again. */
interface Plan {
  key: string;
  name: { vi: string; en: string };
  groupSize: number;
  termDays: number;
  interestRate: number;
  /** By the number of members who save, the lowest first. */
  tiers: { minThreshold: number; matureInterestRate: number }[];
  minAmount: number;
  maxAmount: number;
  /** When the first round opens, and how long after that the next one does. */
  firstDay: number;
  everyDays: number;
}

const PLANS: Plan[] = [
  {
    key: 'travel',
    name: { vi: 'Cùng nhau du lịch', en: 'Travel together' },
    groupSize: 5,
    termDays: 90,
    interestRate: 0.062,
    tiers: [],
    minAmount: 1_000_000,
    maxAmount: 50_000_000,
    firstDay: 0,
    everyDays: OPEN_DAYS,
  },
  {
    key: 'home',
    name: { vi: 'Góp gạch xây nhà', en: 'Brick by brick' },
    groupSize: 10,
    termDays: 180,
    interestRate: 0.064,
    tiers: [
      { minThreshold: 3, matureInterestRate: 0.066 },
      { minThreshold: 5, matureInterestRate: 0.069 },
      { minThreshold: 10, matureInterestRate: 0.074 },
    ],
    minAmount: 2_000_000,
    maxAmount: 100_000_000,
    firstDay: 0,
    everyDays: OPEN_DAYS,
  },
  {
    key: 'tet',
    name: { vi: 'Tết đủ đầy', en: 'A fuller Tết' },
    groupSize: 5,
    termDays: 60,
    interestRate: 0.06,
    tiers: [],
    minAmount: 500_000,
    maxAmount: 20_000_000,
    firstDay: 7,
    everyDays: 28,
  },
];

export const PREMATURE_RATE = 0.01;
/** What one campaign takes from all groups together. */
export const CAPACITY = 20_000_000_000;

export interface Campaign extends Plan {
  pid: string;
  productPid: string;
  opensAt: number;
  closesAt: number;
  startsAt: number;
  maturesAt: number;
}

const roundOf = (plan: Plan, opensAt: number, round: number): Campaign => {
  const lastDay = opensAt + (OPEN_DAYS - 1) * DAY;
  // On the last day it is open until midnight; friends can still join and pay on the day after.
  const closesAt = lastDay + DAY - 1000;
  const startsAt = lastDay + 2 * DAY;
  return {
    ...plan,
    pid: `gsc-${plan.key}-${round}`,
    productPid: `gsp-${plan.key}-${round}`,
    opensAt,
    closesAt,
    startsAt,
    maturesAt: startsAt + plan.termDays * DAY,
  };
};

/** The rounds of each plan, the oldest first. */
const roundsOf = defineState('groupSaving.campaigns', (store) => {
  const today = midnight(store.clock.now());
  return PLANS.map((plan) => [roundOf(plan, today + plan.firstDay * DAY, 1)]);
});

/** When a round has closed, the next one is announced. */
export const openRounds = (store: Store) => {
  for (const rounds of roundsOf(store)) {
    for (let last = rounds.at(-1)!; last.closesAt <= store.clock.now(); last = rounds.at(-1)!)
      rounds.push(roundOf(last, last.opensAt + last.everyDays * DAY, rounds.length + 1));
  }
};

export const campaignsOf = (store: Store) => roundsOf(store).flat();

export const campaignOf = (store: Store, pid: string | null | undefined) =>
  campaignsOf(store).find((campaign) => campaign.pid === pid) ?? refuse('campaign_not_found');

export const isOpen = (store: Store, { opensAt, closesAt }: Campaign) =>
  opensAt <= store.clock.now() && store.clock.now() < closesAt;

export const hasStarted = (store: Store, { startsAt }: Campaign) => startsAt <= store.clock.now();

export const statusOfCampaign = (store: Store, campaign: Campaign) => {
  if (!hasStarted(store, campaign)) return 'new';
  return campaign.maturesAt <= store.clock.now() ? 'inactive' : 'active';
};

/** The days before the end of a term. */
export const isFrozen = (store: Store, { maturesAt }: Campaign) =>
  store.clock.now() >= maturesAt - FROZEN_DAYS * DAY;
export const isNearlyFrozen = (store: Store, campaign: Campaign) =>
  store.clock.now() >= campaign.maturesAt - NOTICE_DAYS * DAY && !isFrozen(store, campaign);

/** What a group with so many savers earns. */
export const rateFor = ({ interestRate, tiers }: Campaign, savers: number) =>
  tiers.findLast(({ minThreshold }) => savers >= minThreshold)?.matureInterestRate ?? interestRate;
