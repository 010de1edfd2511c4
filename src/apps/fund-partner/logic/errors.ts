import i18n, { tx } from '@/core/texts';
import { showError, showFailure } from '@/core/toast';

/** Whether the partner has written a sentence for the customer, and not a code that has its text here. */
export const checkDCErrorMessage = (message: string) => /\s/.test(message);

/** Shows why the partner refuses something. */
export const showDCError = (message: string) => {
  const key = `mf_open_dc_account.error.${message}`;
  if (checkDCErrorMessage(message)) showError(message);
  else if (message && i18n.exists(key)) showError(tx(key));
  else showFailure();
};
