// Free stocks: each new customer is given a gift, and picks the company whose shares it becomes.
import type { Customer } from '../../frame/customer.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { formerAccounts } from '../../identity/former.ts';
import { notify } from '../../notifications/notify.ts';
import { priceOf } from '../market/prices.ts';
import { stocks } from '../market/stocks.ts';
import { creditShares } from '../trading/matching.ts';
import { openOwnAccount } from './rewards.ts';

export interface Campaign {
  id: string;
  status: 'ACTIVE' | 'INACTIVE';
  description: { vi: string; en: string };
  /** Whoever has come since then is given one. */
  since: string;
  /** What the shares of one gift are worth, in dong. */
  worth: number;
  /** How many customers may pick a company, by its code. */
  slots: Record<string, number>;
}

const CAMPAIGNS: Campaign[] = [
  {
    id: 'first-shares',
    status: 'ACTIVE',
    description: {
      vi: 'Khoảng 20,000 đ cổ phiếu, Mavelo tặng bạn',
      en: 'About 20,000 đ of shares, from Mavelo',
    },
    since: '2024-06-01T00:00:00.000Z',
    worth: 20_000,
    slots: { FPT: 500, VNM: 500, HPG: 500, MWG: 500, VCB: 500, MSN: 0 },
  },
];

interface Claim {
  campaignId: string;
  code: string;
  quantity: number;
}

const state = defineState('stocks.gifts', () => ({
  campaigns: new Map(CAMPAIGNS.map((campaign) => [campaign.id, structuredClone(campaign)])),
  /** What became of the gifts, by gift. */
  claims: new Map<string, Claim>(),
}));

export const campaignsOf = (store: Store) => [...state(store).campaigns.values()];

export const changeCampaign = (store: Store, { id, ...changes }: Pick<Campaign, 'id'> & Partial<Campaign>) =>
  Object.assign(state(store).campaigns.get(id) ?? {}, changes);

/** How many gifts may still become shares of a company. */
const slotsLeft = (store: Store, { id, slots }: Campaign, code: string) => {
  const taken = [...state(store).claims.values()].filter(
    (claim) => claim.campaignId === id && claim.code === code,
  );
  return (slots[code] ?? 0) - taken.length;
};

/** The companies to pick from; none when all of the campaign's gifts are gone. */
export const candidatesOf = (store: Store, campaign: Campaign) => {
  const candidates = stocks
    .filter(({ code }) => code in campaign.slots)
    .map((stock) => ({ stock, isAvailable: slotsLeft(store, campaign, stock.code) > 0 }));
  return candidates.some(({ isAvailable }) => isAvailable) ? candidates : [];
};

const giftFrom = ({ id }: Campaign, customerId: string) => `${id}-${customerId}`;

/** What a customer has had of a campaign with an earlier account. */
const claimBefore = (store: Store, campaign: Campaign, customerId: string) =>
  formerAccounts(store, customerId)
    .map((id) => state(store).claims.get(giftFrom(campaign, id)))
    .find(Boolean);

/** The customer's gifts, claimed or not. */
export const giftsOf = (store: Store, customer: Customer) =>
  campaignsOf(store)
    .filter(({ since }) => customer.created_at >= since)
    .map((campaign) => {
      const id = giftFrom(campaign, customer.id);
      const claim = state(store).claims.get(id) ?? claimBefore(store, campaign, customer.id);
      return { id, campaign, claim };
    });

/** What the shares were worth that an account was given after an earlier one of its holder. */
export const givenAgain = (store: Store, customerId: string) =>
  campaignsOf(store)
    .filter(
      (campaign) =>
        state(store).claims.has(giftFrom(campaign, customerId)) && claimBefore(store, campaign, customerId),
    )
    .reduce((sum, { worth }) => sum + worth, 0);

/**
 * Turns a gift into shares of the chosen company, and opens an account for them where there is none. Answers why it
 * can't.
 */
export const claimGift = (store: Store, customer: Customer, giftId: string, stockId: string) => {
  const gift = giftsOf(store, customer).find(({ id }) => id === giftId);
  if (!gift) return 'free_stock_received_not_found';
  const { campaign } = gift;
  if (gift.claim) return 'gift_received_is_not_claimable';
  if (campaign.status !== 'ACTIVE') return 'gift_asset_is_inactive';
  const candidates = candidatesOf(store, campaign);
  if (!candidates.length) return 'out_of_free_stock_slot';
  const chosen = candidates.find(({ stock }) => stock.id === stockId);
  if (!chosen) return 'specified_random_stock_must_be_candidate_stock';
  if (!chosen.isAvailable) return 'out_of_free_stock_slot';
  const { code } = chosen.stock;
  const quantity = Math.max(1, Math.floor((campaign.worth * 100) / priceOf(store, code))) / 100;
  state(store).claims.set(giftId, { campaignId: campaign.id, code, quantity });
  creditShares(store, openOwnAccount(store, customer), {
    code,
    quantity,
    kind: 'STG',
    origin: `stock_gift_${campaign.id}`,
  });
  notify(store, customer.id, 'free_shares', { name: code, link: 'stock-portfolio/FRS' });
  return null;
};
