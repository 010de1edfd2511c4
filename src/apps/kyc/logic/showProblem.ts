import i18n, { tx } from '@/core/texts';
import { showError } from '@/core/toast';

export const showProblem = (text: string) => showError(text);

/** What the server said of a report: a text of the check, one of the app's, or the words as they came. */
export const showRefusal = (message: string) => {
  const own = `kyc.kyc_result.${message}`;
  showProblem(tx(i18n.exists(own) ? own : message));
};
