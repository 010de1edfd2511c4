/*
 * Fetches the newest flexible savings offer that is not sold out, together with the customer's
 * deposit amounts, dispatches them to the store and returns them too. Both loaders pass the
 * amounts through one helper, so the store and the caller get the same object. Errors are shown
 * and end in an empty result, so callers check the result instead of catching.
 */
import { appGraphql, client } from '../graphql';
import { store } from '../state';
import {
  updateFSRemainingAmount,
  updateLatestFSOffer,
  type FSOffer,
  type FSRemainingAmount,
} from '../state/slices/fs';
import { showApiError } from '../toast';
import { foldFee } from '../utils';

const GET_FS_OFFER = appGraphql(`
  query offers($input: GetOffersInput) {
    offers(input: $input) {
      docs {
        id
        interest_rate
        management_fee
        start_date
        property {
          name
          featured_image
        }
      }
    }
    savings_remaining_amount {
      remaining_amount
      limit_savings_amount
    }
  }
`);

const GET_FS_REMAINING_AMOUNT = appGraphql(`
  query {
    savings_remaining_amount {
      remaining_amount
      limit_savings_amount
    }
  }
`);

const LATEST = { page: 1, limit: 1, filter: { offer_types: ['savings'], soldout: false } };

type Amount = { [Field in keyof FSRemainingAmount]: number | null } | null | undefined;

/**
 * Fills each null or missing amount with 0 before it is stored: a limit of 500 without a remaining
 * amount is kept as 0 and 500.
 */
const keepRemainingAmount = (amount: Amount): FSRemainingAmount => {
  const kept = {
    remaining_amount: amount?.remaining_amount ?? 0,
    limit_savings_amount: amount?.limit_savings_amount ?? 0,
  };
  store.dispatch(updateFSRemainingAmount(kept));
  return kept;
};

/** Loads the offer of flexible savings and how much the customer may still deposit; null when that fails. */
export const initFS = async () => {
  try {
    const { data } = await client.query({ query: GET_FS_OFFER, variables: { input: LATEST } });
    const [offer] = data?.offers?.docs ?? [];
    const latestFSOffer = offer ? (foldFee(offer) as FSOffer) : undefined;
    // Dispatched without an offer as well: an empty page gives undefined here, not an error.
    store.dispatch(updateLatestFSOffer(latestFSOffer));
    return { latestFSOffer, fsRemainingAmount: keepRemainingAmount(data?.savings_remaining_amount) };
  } catch (error) {
    showApiError(error);
    return null;
  }
};

/** Reads how much the customer may still deposit; nothing when that fails. */
export const getFSRemainingAmount = async (): Promise<FSRemainingAmount | undefined> => {
  try {
    const { data } = await client.query({ query: GET_FS_REMAINING_AMOUNT });
    const amount = data?.savings_remaining_amount;
    // A ceiling may be missing. Without the room, too, nothing is known.
    const isKnown = typeof (amount?.remaining_amount ?? amount?.limit_savings_amount) === 'number';
    // With both amounts missing nothing is dispatched, so the store is not overwritten with zeros.
    return isKnown ? keepRemainingAmount(amount) : undefined;
  } catch (error) {
    showApiError(error);
    return undefined;
  }
};
