// The texts of a purchase form, and what is wrong with them.
import { t } from '@/core/texts';
import { isEmail } from '@/core/utils';
import type { VehicleForm } from './kinds';

/** Where the form keeps each text. */
export const FIELDS = {
  owner_name: 'vehicleOwnerName',
  permanent_address: 'permanentAddress',
  vehicle_brand: 'vehicleBrand',
  chassis_number: 'chassisNumber',
  license_plates: 'licensePlates',
  engine_number: 'engineNumber',
  email: 'email',
} as const satisfies Record<string, keyof VehicleForm>;

export type Field = keyof typeof FIELDS;
export type Texts = Record<Field, string>;

export type Section = 'owner' | 'vehicle' | 'email';

/** Where on the screen each text is typed. */
export const sectionOf = (field: Field): Section => {
  if (field === 'email') return 'email';
  return field === 'owner_name' || field === 'permanent_address' ? 'owner' : 'vehicle';
};

/** People and companies: letters, digits and what stands between them, also as it is pasted. */
export const isValidVehicleOwnerName = (text: string) =>
  /^[\p{L}\p{M}\p{Pd}\d\s.,:;'‘’"“”&+()/_]+$/u.test(text.trim()) && /\p{L}{2}/u.test(text.normalize('NFC'));

/** "29A1-123.45", "30H 123.45", "29MĐ1 123.45". */
export const isValidLicensePlate = (text: string) =>
  /^\d{2}[A-ZĐ]{1,2}\d{4,6}$/.test(
    text
      .normalize('NFC')
      .toUpperCase()
      .replace(/[\s.\p{Pd}]/gu, ''),
  );

const FORMATS: Partial<Record<Field, (text: string) => boolean>> = {
  owner_name: isValidVehicleOwnerName,
  license_plates: isValidLicensePlate,
  email: (text) => isEmail(text.trim()),
};

/** What is wrong with a text, or "". */
export const getErrorMessage = (field: Field, text: string) => {
  if (!text.trim()) return t('insurance.information_input.field_is_required');
  const isValid = FORMATS[field]?.(text) ?? true;
  return isValid ? '' : t('insurance.information_input.invalid_format_field');
};

interface Vehicle {
  isUseLicensePlates: boolean;
  /** Electric motorbikes are insured by a well-formed plate only. */
  needsWellFormedPlate: boolean;
}

/** Whether the purchase can go on; choices are not looked at. */
export const checkValidForm = (
  texts: Texts,
  required: readonly Field[],
  { isUseLicensePlates, needsWellFormedPlate }: Vehicle,
) => {
  const identity = isUseLicensePlates ? 'license_plates' : 'engine_number';
  const isWhole = [...required, identity as Field].every((field) => texts[field].trim());
  const isPlateFine =
    !isUseLicensePlates || !needsWellFormedPlate || isValidLicensePlate(texts.license_plates);
  return (
    isWhole &&
    isPlateFine &&
    !getErrorMessage('email', texts.email) &&
    !getErrorMessage('owner_name', texts.owner_name)
  );
};
