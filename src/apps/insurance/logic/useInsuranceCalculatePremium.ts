import { useFocusedRead } from '@/core/hooks';
import type { InsurancePlanOffer } from '@/core/insurance';
import type { ExtraMetadata } from '@/core/state/slices/insurance';
import { getInsuranceCalculatePremium } from '../api/purchase';
import { choicesOf, yearsOf, type VehicleForm, type VehicleKind } from './kinds';

const hangsOn = (choice?: ExtraMetadata, parent?: ExtraMetadata) =>
  !choice?.parent_id || choice.parent_id === parent?.id;

/** What the premium hangs on. */
export const premiumInputOf = (kind: VehicleKind, offer: InsurancePlanOffer, form: VehicleForm) => ({
  plan_id: offer.id,
  insurer_id: offer.insurerPlan.insurer_id,
  duration_year: yearsOf(kind, form),
  extra_info_list: choicesOf(kind, form),
});

/** What the insurance costs as the form stands; nothing to read while a choice is missing, or follows another one. */
export const useInsuranceCalculatePremium = (
  kind: VehicleKind,
  offer: InsurancePlanOffer,
  form: VehicleForm,
) => {
  const input = premiumInputOf(kind, offer, form);
  const isChosen = input.extra_info_list.every(({ value }) => value);
  const { vehicleUsagePurpose, vehicleType, vehicleSeat } = form;
  const isSettled =
    kind === 'motor' || (hangsOn(vehicleType, vehicleUsagePurpose) && hangsOn(vehicleSeat, vehicleType));
  const { data, state, retry } = useFocusedRead(() => getInsuranceCalculatePremium(input), {
    about: isChosen && isSettled ? JSON.stringify(input) : null,
  });
  return { premium: data, state, retry, isChosen, isSettled };
};
