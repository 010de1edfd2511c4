import { openScreen } from './openScreen';

/** Ways into a feature that depend on what its server says. The feature brings the functions. */
export interface Openers {
  /** Answers what opens a saving group by the parts of its link, and by the way the link came. */
  groupSaving: (parts: string[], method: 'direct' | 'link' | 'notification') => Promise<unknown>;
  /** Answers what opens a gift. */
  gift: (id: string) => Promise<unknown>;
  /** Offers a gift that waits for the customer, if there is one. */
  claimGift: () => unknown;
  /** Leads on with the onboarding, if the customer has not been through it. */
  onboarding: () => unknown;
}

export const openers: Openers = {
  groupSaving: async () => () => openScreen('GSHomeScreen'),
  gift: async () => () => openScreen('GiftHomeScreen'),
  claimGift: () => undefined,
  onboarding: () => undefined,
};

export const registerOpeners = (given: Partial<Openers>) => {
  Object.assign(openers, given);
};
