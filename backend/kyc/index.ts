// Proving who a customer is: the reading of the card, the selfie, and the people who look at what was not clear.
import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { serveCamera } from './camera.ts';
import { serveAddress, serveReader } from './reader.ts';
import { checkOf, type Card } from './records.ts';
import { decide, reviewChecks } from './reviews.ts';
import { requestReview, submitResult, updateKyc, updateSelfie } from './submissions.ts';
import { keepVerifiedCards, serveVerifiedCard, VERIFIED_CARDS } from './verified.ts';

type Of<Input> = Input & { customerId: string };

export const kyc = defineDomain({
  resolvers: {
    app: {
      Query: {
        kyc_force_update: (_, __, context) => {
          const { demand = null, review } = checkOf(context.store, callerOf(context).id);
          // Whoever has sent a new check has nothing left to do until a clerk has decided.
          return { is_force_update: !!demand, reason: demand && review ? 'in_review' : demand };
        },
      },
      Mutation: {
        submit_kyc_result: (_, { input }, context) => submitResult(input ?? {}, context),
        update_kyc_selfie: (_, { input }, context) => updateSelfie(input ?? {}, context),
        update_my_kyc: (_, { input }, context) => updateKyc(input ?? {}, context),
        request_manual_review: (_, __, context) => requestReview(context),
      },
    },
  },
  routes: {
    '/proxy/fpt/api/': serveReader,
    '/maps/api/geocode/json': serveAddress,
    [VERIFIED_CARDS]: serveVerifiedCard,
  },
  backstage: { '/camera/': serveCamera },
  seed: keepVerifiedCards,
  catchUp: reviewChecks,
  controls: (store: Store) => ({
    /** Puts another card into the customer's hand: the given fields differ from the usual one. */
    holdCard: ({ customerId, ...card }: Of<Partial<Card>>) => void (checkOf(store, customerId).card = card),
    /** Puts something else before a browser's camera than the customer's face: pictures, each an address. */
    film: ({ customerId, pictures }: Of<{ pictures?: string[] }>) =>
      void (checkOf(store, customerId).film = pictures),
    /** For tests without real pictures: they show the customer's card, and its owner's face or another one. */
    pretend: ({ customerId, isAlike }: Of<{ isAlike: boolean }>) =>
      void (checkOf(store, customerId).isAlike = isAlike),
    /** A clerk decides at once. */
    review: (decision: Of<{ isApproved: boolean }>) => decide(store, decision),
    /** Demands a new identity check of a customer, or no longer. */
    demand: ({ customerId, reason }: Of<{ reason?: string }>) =>
      void (checkOf(store, customerId).demand = reason),
    /** Refuses requests for a manual review with "ID_ERROR" or "SELFIE_ERROR", or no longer. */
    refuseReview: ({ customerId, errorCode }: Of<{ errorCode?: string }>) =>
      void (checkOf(store, customerId).refusal = errorCode),
  }),
});
