// Whoever comes back is known once their card is verified. What they were given by then as a new customer, and had with an
// earlier account, is taken back.
import { defineState, type Store } from '../frame/store.ts';
import { formerAccounts } from '../identity/former.ts';
import { notify } from '../notifications/notify.ts';
import { endFirstOffers } from '../savings/orders.ts';
import { ranOut, takeBackGift } from '../savings/rewards.ts';
import { givenAgain } from '../stocks/gifts/campaigns.ts';
import { rewardedAgain } from '../stocks/gifts/rewards.ts';

const known = defineState('profile.returns', () => new Set<string>());

export const recogniseReturns = (store: Store) => {
  for (const [id, customer] of store.customers) {
    if (known(store).has(id) || !formerAccounts(store, id).length) continue;
    known(store).add(id);
    const { isChanged, tooMuch } = endFirstOffers(store, id);
    if (isChanged) notify(store, id, 'first_rate_ended', { link: 'saving' });
    const rewards = Math.max(0, rewardedAgain(store, id) - ranOut(store, id));
    const amount = rewards + givenAgain(store, id) + tooMuch;
    if (!amount) continue;
    takeBackGift(store, customer, amount);
    notify(store, id, 'gift_taken_back', { amount, link: 'reward' });
  }
};
