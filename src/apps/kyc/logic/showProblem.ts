import i18n, { tx } from '@/core/texts';
import { showError } from '@/core/toast';
import { TOAST_ABOVE_BUTTON } from '@/libs/ui';

/** Every step of the check ends in a button, which stays in reach. */
export const showProblem = (text: string) => showError(text, TOAST_ABOVE_BUTTON);

/** What the server said of a report: a text of the check, one of the app's, or the words as they came. */
export const showRefusal = (message: string) => {
  const own = `kyc.kyc_result.${message}`;
  showProblem(tx(i18n.exists(own) ? own : message));
};
