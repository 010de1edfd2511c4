import i18n, { tx } from '@/core/texts';
import { showError, showFailure } from '@/core/toast';

/** Whether the partner has written a sentence for the customer, and not a code that has its text here. */
export const checkDCErrorMessage = (message: string) => /\s/.test(message);

/** Shows why the partner refuses something. A code without a text is a refusal, too, and not a missing answer. */
export const showDCError = (message: string) => {
  if (!message) return showFailure();
  if (checkDCErrorMessage(message)) return showError(message);
  const keys = [`mf_open_dc_account.error.${message}`, message];
  showError(tx(keys.find((key) => i18n.exists(key)) ?? 'common.error'));
};
