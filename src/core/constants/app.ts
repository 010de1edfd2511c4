export const OTP_LENGTH = 6;
/** Seconds before a one-time code may be sent again. */
export const COUNTDOWN_DURATION = 60;
export const OTP_REGEX = /^\d*$/;

/** The product types whose purchase needs the savings contract. */
export const MAVELO_SAVING_PRODUCTS = ['sa', 'fs', 'gs', 'ts'];

/** Digits of an old and of a new PIN. */
export const PIN_CODE_LENGTH = 4;
export const NEW_PIN_CODE_LENGTH = 6;
