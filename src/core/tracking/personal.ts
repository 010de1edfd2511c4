import type { EventParams } from './services';

/** What tells who a customer or a friend is, where they live, or what is theirs. */
const PERSONAL: ReadonlySet<string> = new Set([
  'receiver_phone',
  'receiver_name',
  'account_no',
  'account_name',
  'vehicle_owner_name',
  'permanent_address',
  'chassis_number',
  'license_plates',
  'engine_number',
  'email',
]);

/** Phone numbers also stand in what was typed or pressed. */
const PHONE = /(?<![\p{L}\d])(?:\+?84|0)(?:\s?\d){9}(?![\p{L}\d])/gu;

const HIDDEN = '***';

/** The same parameters for outside services: they hear that there was something personal, and not what. */
export const withoutPeople = (params?: EventParams): EventParams | undefined =>
  params &&
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => {
      if (PERSONAL.has(name)) return [name, value && HIDDEN];
      return [name, typeof value === 'string' ? value.replace(PHONE, HIDDEN) : value];
    }),
  );
