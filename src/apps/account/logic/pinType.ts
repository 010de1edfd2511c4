import { NEW_PIN_CODE_LENGTH } from '@/libs/ui';

/** How the customer's record names a PIN by its length. */
export const pinTypeOf = (pin: string) => (pin.length === NEW_PIN_CODE_LENGTH ? '6-digit' : '4-digit');
