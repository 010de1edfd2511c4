// The service that engages customers: it reminds whoever has asked for it when a campaign opens. It learns what they wish
// by the app's events.
import type { Route } from '../frame/domain.ts';
import { defineState, type Store } from '../frame/store.ts';
import { callerIn } from '../identity/sessions.ts';
import { notify } from '../notifications/notify.ts';
import { campaignsOf } from './campaigns.ts';

/** "customer campaign", so that nobody is told twice. */
const wishes = defineState('groupSaving.campaignReminders', () => new Set<string>());

interface Event {
  name?: unknown;
  params?: { campaign_id?: unknown };
}

export const serveEvents: Route = async (request, store) => {
  if (request.method !== 'POST') return new Response(null, { status: 405 });
  const event = (await request.json().catch(() => null)) as Event | null;
  const customer = callerIn(store, request)?.customer;
  if (!customer) return new Response(null, { status: 401 });
  const campaign = campaignsOf(store).find(({ pid }) => pid === event?.params?.campaign_id);
  const isWish = event?.name === 'remind_upcoming_campaigns';
  if (isWish && campaign && campaign.opensAt > store.clock.now())
    wishes(store).add(`${customer.id} ${campaign.pid}`);
  return new Response(null, { status: 204 });
};

/** Reminds of campaigns that have opened. */
export const remindOfCampaigns = (store: Store) => {
  for (const wish of wishes(store)) {
    const [customerId = '', campaignPid] = wish.split(' ');
    const campaign = campaignsOf(store).find(({ pid }) => pid === campaignPid);
    if (campaign && campaign.opensAt > store.clock.now()) continue;
    wishes(store).delete(wish);
    if (!campaign) continue;
    notify(store, customerId, 'campaign_opened', {
      name: campaign.name,
      day: campaign.closesAt,
      link: `group-savings/campaigns//${campaign.pid}`,
      at: campaign.opensAt,
    });
  }
};
