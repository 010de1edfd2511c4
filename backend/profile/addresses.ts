/*
 * Checks an address from the top down and writes it onto the customer object it was given. The
 * district is looked up among the city's districts and the ward among that district's wards, so a
 * code counts only under its parent.
 */
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { districtsOf, wardsOf } from '../system/districts.ts';

interface Address {
  address?: string | null;
  administrative_area?: string | null;
  sub_administrative_area?: string | null;
  locality?: string | null;
}

const holds = (places: { code: string }[], wanted?: string | null) =>
  places.some(({ code }) => code === wanted);

/** Keeps where the customer lives; the three codes have to belong together. */
export const updateAddress = (customer: Customer, wish: Address) => {
  const { address, administrative_area: city, sub_administrative_area: district, locality: ward } = wish;
  // City 01 with district 001 and ward 00001 passes; city 79 with the same district fails at the
  // first lookup.
  const isPlace = holds(districtsOf(city), district) && holds(wardsOf(district), ward);
  if (!address || !isPlace) return refuse('address_invalid');
  // The whole location is replaced, so the postal code, which the input cannot carry, is copied
  // over from the old one.
  customer.location = {
    address,
    administrative_area: city ?? null,
    sub_administrative_area: district ?? null,
    locality: ward ?? null,
    postal_code: customer.location?.postal_code ?? null,
  };
  return customer;
};
